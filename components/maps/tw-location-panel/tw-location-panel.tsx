import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { given, firstGiven } from '../../core/given';
import { IconButton } from '../../core/icon';
import { mapped, pointOf, type MapView } from '../map';

/** An address and where it is on a small map, with a link below. */
@Component({ tag: 'tw-location-panel', styleUrl: 'tw-location-panel.css', shadow: true })
export class TwLocationPanel extends Mixin(mapped) {
  @Prop() lat: number | string;
  @Prop() lng: number | string;
  @Prop() address: string;
  /** A caption above the address. */
  @Prop() positionLabel: string;
  /** A picture before the address. */
  @Prop() iconLeft = '';
  @Prop() textLink: string;
  /** A glyph; the link shows only when it has both. */
  @Prop() iconLink: string;
  @Prop() padding: boolean;
  /** The map can be moved. */
  @Prop() mapGesture = true;
  /** Without meaning. */
  @Prop() text: string;

  /** A tap on the address or on the link. */
  @Event() checkEvent: EventEmitter<MouseEvent>;
  /** A tap on the icon before the address. */
  @Event() iconClicked: EventEmitter<MouseEvent>;

  override hasMapControls = true;

  override drawMap(map: MapView): void {
    const place = pointOf(this.lat, this.lng);
    if (!place) return;
    map.allowGestures(this.mapGesture);
    map.show([place], 15);
    map.mark([{ at: place }]);
  }

  render() {
    return (
      <div class={this.padding ? 'shape-padding' : 'shape'}>
        {given(this.positionLabel) && <div class="position-label">{this.positionLabel}</div>}
        <div class="position">
          {given(this.iconLeft) && (
            <IconButton
              class="icon touch-target"
              name={this.iconLeft}
              size="2.4rem"
              label={firstGiven(this.positionLabel, this.address)}
              onClick={(event) => this.iconClicked.emit(event)}
            />
          )}
          <button type="button" class="address" onClick={(event) => this.checkEvent.emit(event)}>
            <span class="own-lines">{this.address}</span>
          </button>
        </div>
        <div class="map">
          <div hidden={!pointOf(this.lat, this.lng)} ref={this.holdMap} />
        </div>
        {given(this.textLink) && given(this.iconLink) && (
          <tw-link-with-icon
            iconsize
            padding={false}
            componentText={this.textLink}
            icon={this.iconLink}
            onCheckEvent={({ detail }) => this.checkEvent.emit(detail)}
            onTextEvent={({ detail }) => this.checkEvent.emit(detail)}
          />
        )}
      </div>
    );
  }
}
