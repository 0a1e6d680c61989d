import { Component, Event, h, Method, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { iconPath } from '../../core/addresses';
import { firstGiven } from '../../core/given';
import { Icon, IconButton, ownLabel } from '../../core/icon';
import { opened } from '../../core/outside';
import {
  findAddress,
  findPlace,
  mapped,
  pointOf,
  suggestPlaces,
  type MapView,
  type Mark,
  type PlaceSuggestion,
  type Point,
  type PositionOfService,
  type ResolvedAddress,
} from '../map';

export interface PositionCoords {
  latitude: number;
  longitude: number;
}

export interface MapMarkerEntry {
  lat: number;
  lng: number;
  /** The picture's address; otherwise `isOpen` picks one. */
  icon?: string;
  isOpen?: boolean;
  /** A tap on it is reported. */
  tappable?: boolean;
}

export interface SearchAreaDetail extends Point {
  /** In metres. */
  radius: number;
  /** Always empty. */
  test: string;
}

export interface MarkerTapDetail {
  element: MapMarkerEntry;
  index: number;
}

/** How far around the middle of the map a search goes, in metres, from zoom 8 on. */
const radii = [80_000, 40_000, 20_000, 10_000, 5_000, 2_500, 1_300, 650];

function radiusAt(zoom: number): number {
  const step = Math.round(zoom) - 8;
  return step < 0 ? 100_000 : (radii[step] ?? 2_000);
}

/** These icons of the controls are pictures, whatever the page says of them. */
const pictures = ['directions', 'g10-share', 'f53-update', 'center-location'];

/** Uses the answer to the latest question alone; there is none where the question failed or there was no question. */
function latest<Answer>(use: (answer?: Answer) => void) {
  let asked = 0;
  return async (question?: Promise<Answer>): Promise<void> => {
    const own = ++asked;
    const answer = await question?.catch(() => undefined);
    if (own === asked) use(answer);
  };
}

/** A map to find places on: around the user, around an address, or wherever the user moves it. */
@Component({ tag: 'tw-map-detail', styleUrl: 'tw-map-detail.css', shadow: true })
export class TwMapDetail extends Mixin(mapped) {
  /** The map is about the user's position, and otherwise about the places. */
  @Prop() showMyMarker: boolean;
  @Prop() currentPosition: PositionCoords;
  /** A bubble above the middle of the map, and otherwise a pin in it. */
  @Prop() showMyCarMarker = true;
  /** The texts and the icon of the bubble, see `tw-marker-popover`. */
  @Prop() firstTitle: string;
  @Prop() secondText: string;
  @Prop() tooltipMarker: boolean;
  @Prop() textArray: string[];
  @Prop() textLink: string;
  @Prop() iconLink: string;
  /** Hides the icon. */
  @Prop() iconMarker: boolean;
  @Prop() isIonicIcon = true;
  @Prop() enableMultiMarker: boolean;
  /** The places, shown with `enableMultiMarker`. */
  @Prop() arrayOfMarker: MapMarkerEntry[] = [];
  /** Offers to search again once the map shows another area. */
  @Prop() enableSearchMore: boolean;
  /** The locate control only reports. */
  @Prop() enableSecondMarker: boolean;
  @Prop({ mutable: true }) mapZoom = 15;
  @Prop() mapGesture = true;
  @Prop() showSearchBar = true;
  @Prop() searchBarText = 'Search here';
  @Prop() searchHereText = 'Search Address';
  @Prop() micActive: boolean;
  @Prop() controlIconActive: boolean;
  @Prop() positionIconActive: boolean;
  @Prop() navigationActive: boolean;
  /** Sharing is reported, and otherwise opens an e-mail. */
  @Prop() isDevice: boolean;
  /** The icons of the controls: navigate, share, update, locate. */
  @Prop() icon1 = 'directions';
  @Prop() icon2 = 'g10-share';
  @Prop() icon3 = 'f53-update';
  @Prop() icon5 = 'center-location';
  /** The icon is a picture, otherwise a glyph. */
  @Prop() navigateIconQDX: boolean;
  @Prop() shareIconQDX: boolean;
  @Prop() updateIconQDX: boolean;
  @Prop() locateIconQDX: boolean;
  /** Without meaning. */
  @Prop() shareIconActive: boolean;
  /** Without meaning. */
  @Prop() disableMarkers = false;

  @State() mapLoaded = false;
  @State() autocompleteItems: PlaceSuggestion[] = [];
  @State() isSearchOffered = false;
  /** Where the page has moved the map, instead of the user's position. */
  @State() target?: Point;

  /** The middle of the map, after the user or the page has moved it. */
  @Event() centerChangedMapDragged: EventEmitter<Point>;
  /** The area in which the user wants to find places. */
  @Event() centerChangedSearchMore: EventEmitter<SearchAreaDetail>;
  @Event() searchedAddress: EventEmitter<PlaceSuggestion>;
  @Event() emitMarkerPosition: EventEmitter<MarkerTapDetail>;
  /** A tap on the bubble's icon or link. */
  @Event() customMarkerClick: EventEmitter<void>;
  @Event() navigaTion: EventEmitter<MouseEvent>;
  /** A tap on the pin. */
  @Event() chargeDetail: EventEmitter<MouseEvent>;
  @Event() locateIt: EventEmitter<number>;
  @Event() shareLocation: EventEmitter<MouseEvent>;
  @Event() updateLocation: EventEmitter<MouseEvent>;
  /** The user's position, once there is a map and when the locate control asks for it. */
  @Event() currentLocation: EventEmitter<PositionCoords>;

  private searchBar?: HTMLTwSearchBarElement;

  private readonly suggest = latest<PlaceSuggestion[]>((suggestions = []) => {
    this.autocompleteItems = suggestions;
  });

  private readonly closeSuggestions = (): void => {
    void this.suggest();
  };

  private readonly holdSuggestions = opened(this.closeSuggestions);

  private readonly moveTo = latest<Point | undefined>((place) => {
    if (!place) return;
    this.target = place;
    this.map?.panTo(place);
    this.centerChangedMapDragged.emit(place);
  });

  /** Moves the map to an address, as soon as that is found. */
  @Method()
  async getCurrentLatLng(address: string): Promise<void> {
    void this.moveTo(findPlace(address));
  }

  @Method()
  async updateCurrentPosition(lat: number, lng: number): Promise<void> {
    await this.moveTo(Promise.resolve(pointOf(lat, lng)));
  }

  @Method()
  async setZoom(zoom: number): Promise<void> {
    this.mapZoom = zoom;
    this.map?.setZoom(zoom);
  }

  /** Fails with an empty text where no address is found. */
  @Method()
  async getCurrentAddress(position: Point | PositionOfService): Promise<ResolvedAddress> {
    const address = await findAddress(position).catch(() => undefined);
    if (!address) throw '';
    return address;
  }

  @Watch('mapZoom')
  zoomChanged(): void {
    this.map?.setZoom(this.zoom());
  }

  @Watch('currentPosition')
  positionChanged(position: PositionCoords | undefined, before: PositionCoords | undefined): void {
    const isSame = position?.latitude === before?.latitude && position?.longitude === before?.longitude;
    if (this.target && !isSame) this.target = this.position();
  }

  private zoom(): number {
    return this.mapZoom ?? 15;
  }

  private position(): Point | undefined {
    return pointOf(this.currentPosition?.latitude, this.currentPosition?.longitude);
  }

  /** Where the user's marker stands. */
  private here(): Point | undefined {
    return this.target ?? (this.showMyMarker ? this.position() : undefined);
  }

  private places(): (Mark | undefined)[] {
    if (!this.enableMultiMarker) return [];
    return (this.arrayOfMarker ?? []).map((element, index) => {
      const at = pointOf(element.lat, element.lng);
      const pin = element.isOpen ? 'Pin-Green-Dot' : 'f25-find-agent-fill';
      const tapped = () => this.emitMarkerPosition.emit({ element, index });
      return (
        at && {
          at,
          icon: firstGiven(element.icon, iconPath(pin)),
          tapped: element.tappable ? tapped : undefined,
        }
      );
    });
  }

  override drawMap(map: MapView): void {
    const isNew = !this.mapLoaded;
    if (isNew) this.start(map);
    map.allowGestures(this.mapGesture);

    const places = this.places();
    const position = this.position();
    if (this.showMyMarker) {
      if (position) map.show([position], this.zoom());
    } else {
      const points = places.flatMap((place) => place?.at ?? []);
      const zoom = this.zoom() - 1;
      // Who has zoomed out and searched there sees all that was found.
      const isWide = !map.isElsewhere() && (map.userZoom() ?? zoom) < zoom;
      if (points.length > 0 && map.show(points, isWide ? undefined : zoom)) this.noteSearch(map.centre());
    }
    if (isNew && this.target) map.panTo(this.target);

    const here = this.here();
    map.mark([here && { at: here, icon: iconPath('i-am-here'), anchor: [9, 10] }, ...places]);
  }

  private start(map: MapView): void {
    map.setZoom(this.zoom());
    this.noteSearch(map.centre());
    map.listen('dragend', () => this.centerChangedMapDragged.emit(map.centre()));
    map.listen('idle', () => {
      this.isSearchOffered ||= map.isElsewhere();
    });
    this.mapLoaded = true;
    this.currentLocation.emit(this.currentPosition);
  }

  private noteSearch(centre: Point): number {
    const radius = radiusAt(this.map?.userZoom() ?? this.zoom());
    this.map?.noteSearch(centre, radius);
    this.isSearchOffered = false;
    return radius;
  }

  private search(centre: Point): void {
    this.centerChangedSearchMore.emit({ ...centre, radius: this.noteSearch(centre), test: '' });
  }

  private readonly searchHere = (): void => {
    if (this.map) this.search(this.map.centre());
  };

  private readonly locate = (event: MouseEvent): void => {
    this.locateIt.emit(event.detail);
    if (!this.showMyMarker) {
      this.currentLocation.emit(this.currentPosition);
      return;
    }
    const position = this.position();
    if (this.enableSecondMarker || !position) return;
    this.target = undefined;
    this.map?.panTo(position);
    this.search(position);
  };

  private choose(suggestion: PlaceSuggestion): void {
    if (this.searchBar) this.searchBar.ngModelVar = suggestion.description;
    this.closeSuggestions();
    this.searchedAddress.emit(suggestion);
  }

  private renderSearch() {
    return (
      <div class="search">
        <div class="search-bar">
          <tw-search-bar
            ref={(searchBar) => (this.searchBar = searchBar)}
            padding
            iconLeftActive
            text={this.searchBarText}
            micIsActive={this.micActive}
            micActive="tw-i-mic"
            micInactive="tw-i-mic-outline"
            onTextUpdate={({ detail }) =>
              void this.suggest(detail ? suggestPlaces(detail as string) : undefined)
            }
            onClearSearch={this.closeSuggestions}
          />
        </div>
        {this.autocompleteItems.length > 0 && (
          <ul class="results" ref={this.holdSuggestions}>
            {this.autocompleteItems.map((suggestion) => (
              <li>
                <button type="button" class="result" onClick={() => this.choose(suggestion)}>
                  <span class="result-text">{suggestion.description}</span>
                </button>
              </li>
            ))}
          </ul>
        )}
        {this.enableSearchMore && !this.showMyMarker && this.isSearchOffered && (
          <tw-primary-button
            class="search-here"
            medium
            whiteButton
            text={this.searchHereText}
            onButtonClicked={this.searchHere}
          />
        )}
      </div>
    );
  }

  private renderMarker() {
    if (!this.showMyCarMarker) {
      return (
        <IconButton
          class="pin"
          name="f25-find-agent-fill"
          label={ownLabel('Este lugar', 'This place')}
          onClick={(event) => this.chargeDetail.emit(event)}
        />
      );
    }
    return (
      this.mapLoaded &&
      this.here() && (
        <tw-marker-popover
          topText={this.firstTitle}
          bottomText={this.secondText}
          isTooltipMarker={this.tooltipMarker}
          arrayBottomText={this.textArray}
          textLink={this.textLink}
          hideIcon={this.iconMarker}
          iconName={this.iconLink}
          isIonicIcon={this.isIonicIcon}
          onIconClick={() => this.customMarkerClick.emit()}
        />
      )
    );
  }

  private renderControls() {
    const icon = (name: string, isPicture: boolean) => {
      const glyph = !isPicture && !pictures.includes(name);
      return { name, glyph, size: glyph ? '30px' : undefined, color: '#c5281c' };
    };
    const update = icon(this.icon3, this.updateIconQDX);
    const share = icon(this.icon2, this.shareIconQDX);
    const locate = icon(this.icon5, this.locateIconQDX);
    const navigate = icon(this.icon1, this.navigateIconQDX);
    const sharing = ownLabel('Compartir', 'Share');
    return (
      <div class="controls">
        {this.controlIconActive && (
          <IconButton
            {...update}
            class="control touch-target update"
            label={ownLabel('Actualizar', 'Update')}
            onClick={(event) => this.updateLocation.emit(event)}
          />
        )}
        {this.isDevice ? (
          <IconButton
            {...share}
            class="control touch-target share"
            label={sharing}
            onClick={(event) => this.shareLocation.emit(event)}
          />
        ) : (
          <a class="control touch-target share" href="mailto:?subject=&body=" aria-label={sharing}>
            <Icon {...share} />
          </a>
        )}
        {this.positionIconActive && (
          <IconButton
            {...locate}
            class="control touch-target locate"
            label={ownLabel('Mi posición', 'My position')}
            onClick={this.locate}
          />
        )}
        {this.navigationActive && (
          <IconButton
            {...navigate}
            class="control touch-target navigate"
            label={ownLabel('Cómo llegar', 'Directions')}
            onClick={(event) => this.navigaTion.emit(event)}
          />
        )}
      </div>
    );
  }

  render() {
    return (
      <div class="whole">
        <div class="map" ref={this.holdMap} onPointerDown={this.closeSuggestions} />
        {this.showMyMarker && this.renderMarker()}
        {this.renderControls()}
        {this.showSearchBar && this.renderSearch()}
      </div>
    );
  }
}
