import { type MixedInCtor } from '@stencil/core';
import { given } from '../core/given';
import { onSize } from '../core/size';

export interface Point {
  lat: number;
  lng: number;
}

/** A place on the earth. There is none where a coordinate is missing, nor at 0,0, which is how records say the same. */
export function pointOf(lat: unknown, lng: unknown): Point | undefined {
  if (!given(lat) || !given(lng)) return undefined;
  const point = { lat: Number(lat), lng: Number(lng) };
  const isPlace = Number.isFinite(point.lat) && Number.isFinite(point.lng) && (point.lat || point.lng);
  return isPlace ? point : undefined;
}

/** A place as the maps service itself tells it. */
export interface PositionOfService {
  lat(): number;
  lng(): number;
}

/** What the service suggests for a typed text. */
export interface PlaceSuggestion {
  description: string;
  place_id: string;
}

export interface ResolvedAddress {
  address: string;
  completeAddress: { long_name: string; short_name: string; types: string[] }[];
}

export interface Mark {
  at: Point;
  /** The picture's address; without one the maps service shows its own. */
  icon?: string;
  /** Where in the picture the place is, in pixels; unless given, in the middle of its lower edge. */
  anchor?: [x: number, y: number];
  tapped?: () => void;
}

const lookOf = (mark: Mark | undefined): string =>
  JSON.stringify(mark && [mark.at, mark.icon, mark.anchor, !!mark.tapped]);

/**
 * One map of the maps service, changed in place. Each method may be called again and again: what is on the map already
 * stays as it is, and so does the part of it to which the user has moved.
 */
export class MapView {
  private readonly map: google.maps.Map;
  private shown = '';
  private zoom?: number;
  private searched?: { area: google.maps.LatLngBounds | null; zoom?: number };
  private line?: google.maps.Polyline;
  private marks: (Mark | undefined)[] = [];
  private markers: (google.maps.Marker | undefined)[] = [];

  constructor(element: HTMLElement, hasControls: boolean) {
    this.map = new google.maps.Map(element, {
      center: { lat: 0, lng: 0 },
      zoom: 15,
      mapTypeId: 'roadmap',
      disableDefaultUI: !hasControls,
      fullscreenControl: false,
      styles: hasControls ? [] : [{ featureType: 'poi', stylers: [{ visibility: 'off' }] }],
    });
    this.allowGestures(false);
  }

  allowGestures(areAllowed: boolean): void {
    this.map.setOptions({
      gestureHandling: areAllowed ? 'auto' : 'none',
      clickableIcons: areAllowed,
      keyboardShortcuts: areAllowed,
    });
  }

  /** Tells when the user lets go of the map, and whenever the map has come to rest. */
  listen(event: 'dragend' | 'idle', handler: () => void): void {
    this.map.addListener(event, handler);
  }

  centre(): Point {
    return this.map.getCenter()!.toJSON();
  }

  setZoom(zoom: number): void {
    this.zoom = zoom;
    this.map.setZoom(zoom);
  }

  /** The zoom on the screen, if the user has chosen it. */
  userZoom(): number | undefined {
    const zoom = this.map.getZoom();
    return zoom === this.zoom ? undefined : zoom;
  }

  panTo(point: Point): void {
    this.map.panTo(point);
  }

  /** Moves to the middle of these places, and says so, unless they were the last ones to be shown. */
  show(points: Point[], zoom?: number): boolean {
    const places = JSON.stringify(points);
    if (this.shown === places) return false;
    this.shown = places;
    this.map.setCenter(around(points).getCenter());
    if (zoom !== undefined) this.setZoom(zoom);
    return true;
  }

  /** Shows all these places at once. */
  fit(points: Point[]): void {
    // All of a trip may have been in one street.
    this.map.setOptions({ maxZoom: 17 });
    this.map.fitBounds(around(points));
  }

  /** Remembers where the user has searched; the radius is in metres. */
  noteSearch(center: Point, radius: number): void {
    this.searched = {
      area: new google.maps.Circle({ center, radius }).getBounds(),
      zoom: this.map.getZoom(),
    };
  }

  /** Whether the map shows something else than at the last search. */
  isElsewhere(): boolean {
    const { area, zoom } = this.searched ?? {};
    return this.map.getZoom() !== zoom || !area?.contains(this.map.getCenter()!);
  }

  /** New marks drop in. */
  mark(marks: (Mark | undefined)[]): void {
    const { marks: before, markers } = this;
    this.marks = marks;
    this.markers = Array.from({ length: Math.max(before.length, marks.length) }, (_, index) => {
      if (lookOf(before[index]) === lookOf(marks[index])) return markers[index];
      markers[index]?.setMap(null);
      return marks[index] && this.dropMarker(marks[index], index);
    });
  }

  private dropMarker({ at, icon, anchor, tapped }: Mark, index: number): google.maps.Marker {
    const marker = new google.maps.Marker({
      map: this.map,
      position: at,
      animation: google.maps.Animation.DROP,
      icon: icon && { url: icon, anchor: anchor && new google.maps.Point(...anchor) },
      clickable: !!tapped,
    });
    marker.addListener('click', () => this.marks[index]?.tapped?.());
    return marker;
  }

  /** Draws the way along these places. */
  trace(points: Point[]): void {
    this.line ??= new google.maps.Polyline({
      map: this.map,
      geodesic: true,
      strokeColor: '#FF0000',
      strokeOpacity: 1,
      strokeWeight: 2,
    });
    this.line.setPath(points);
  }
}

function around(points: Point[]): google.maps.LatLngBounds {
  const bounds = new google.maps.LatLngBounds();
  for (const point of points) bounds.extend(point);
  return bounds;
}

/** The place of an address, if the service knows it. */
export async function findPlace(address: string): Promise<Point | undefined> {
  const { Geocoder } = await google.maps.importLibrary('geocoding');
  const { results } = await new Geocoder().geocode({ address });
  return results[0]?.geometry.location.toJSON();
}

/** The second address that the service finds there: the first one is often more exact than people would say it. */
export async function findAddress(place: Point | PositionOfService): Promise<ResolvedAddress | undefined> {
  const location = place as google.maps.LatLngLiteral;
  const { Geocoder } = await google.maps.importLibrary('geocoding');
  const [, found] = (await new Geocoder().geocode({ location })).results;
  return found && { address: found.formatted_address, completeAddress: found.address_components };
}

export async function suggestPlaces(input: string): Promise<PlaceSuggestion[]> {
  const { AutocompleteSuggestion } = await google.maps.importLibrary('places');
  const { suggestions } = await AutocompleteSuggestion.fetchAutocompleteSuggestions({ input });
  return suggestions.flatMap(({ placePrediction }) =>
    placePrediction ? [{ description: placePrediction.text.text, place_id: placePrediction.placeId }] : [],
  );
}

/** Resolves once the page has loaded the maps service, which on a bad network may take long. */
async function mapsLoaded(signal: AbortSignal): Promise<void> {
  for (;;) {
    try {
      await Promise.all([google.maps.importLibrary('maps'), google.maps.importLibrary('marker')]);
      return;
    } catch {
      // Whatever the page loads next may be the service, and at least tells that the network is back.
      await new Promise((loaded) => {
        document.addEventListener('load', loaded, { capture: true, once: true, signal });
      });
    }
  }
}

/**
 * For tags that show a map, in the element with `ref={this.holdMap}`: say in `drawMap` what is on it. That runs after each
 * render, as soon as there is a map, and whenever it gets another size. While the element is hidden it needs no map.
 */
export const mapped = <Base extends MixedInCtor>(base: Base) => {
  class Mapped extends base {
    /** The service's own buttons and points of interest. */
    hasMapControls = false;
    map?: MapView;
    mapElement?: HTMLElement | null;
    areMapsLoaded = false;
    waiting?: AbortController;

    drawMap?(map: MapView): void;

    readonly watchMapSize = onSize(() => this.updateMap());

    readonly holdMap = (element?: HTMLElement | null): void => {
      this.mapElement = element;
      this.watchMapSize(element);
    };

    connectedCallback(): void {
      this.waiting = new AbortController();
      void mapsLoaded(this.waiting.signal).then(() => {
        this.areMapsLoaded = true;
        this.updateMap();
      });
    }

    disconnectedCallback(): void {
      this.waiting?.abort();
    }

    componentDidRender(): void {
      this.updateMap();
    }

    updateMap(): void {
      if (!this.areMapsLoaded || !this.mapElement?.offsetWidth) return;
      this.map ??= new MapView(this.mapElement, this.hasMapControls);
      this.drawMap?.(this.map);
    }
  }
  return Mapped;
};
