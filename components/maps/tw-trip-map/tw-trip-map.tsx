import { Component, h, Mixin, Prop } from '@stencil/core';
import { iconPath } from '../../core/addresses';
import { TripMarkerCode } from '../../core/enumerations';
import { mapped, pointOf, type Mark, type MapView } from '../map';

export interface TripMapItem {
  latitude: number;
  longitude: number;
  /** One of `TripMarkerCode`; other points stand on the way without a marker. */
  status: string;
}

const pictures = new Map<string, Omit<Mark, 'at'>>([
  [TripMarkerCode.TRIPSTART, { icon: iconPath('i-am-here'), anchor: [9, 10] }],
  [TripMarkerCode.GREEN, { icon: iconPath('circle-green'), anchor: [10, 10] }],
  [TripMarkerCode.YELLOW, { icon: iconPath('circle-yellow'), anchor: [10, 10] }],
  [TripMarkerCode.ORANGE, { icon: iconPath('circle-orange'), anchor: [10, 10] }],
  [TripMarkerCode.TRIPEND, { icon: iconPath('f25-find-agent-fill') }],
]);

/** The way of a trip, with how it was driven, on a map that stands still. It fills the place it is given. */
@Component({ tag: 'tw-trip-map', styleUrl: 'tw-trip-map.css', shadow: true })
export class TwTripMap extends Mixin(mapped) {
  /** In the order of the trip. */
  @Prop() tripMapItems: TripMapItem[] = [];

  private way() {
    return (this.tripMapItems ?? []).flatMap(({ latitude, longitude, status }) => {
      const at = pointOf(latitude, longitude);
      return at ? [{ at, picture: pictures.get(status) }] : [];
    });
  }

  override drawMap(map: MapView): void {
    const way = this.way();
    const points = way.map(({ at }) => at);
    map.trace(points);
    map.mark(way.map(({ at, picture }) => picture && { at, ...picture }));
    map.fit(points);
  }

  render() {
    return <div class="map" hidden={this.way().length === 0} ref={this.holdMap} />;
  }
}
