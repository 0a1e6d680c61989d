import { Component, Event, forceUpdate, h, Prop, type EventEmitter } from '@stencil/core';
import { current } from '../../core/current';
import { drawnButton } from '../../core/drawn-button';
import { given } from '../../core/given';
import { ownLabel } from '../../core/icon';
import { car, ground, motorbike, Outlines, truck, type Vehicle } from '../vehicles';

/** One part of a vehicle that can be marked. */
export interface DamageCircle {
  /** Which part: `vehicles.tsx` lists them. */
  id: number;
  /** The part is damaged. */
  filled: boolean;
}

/** Half a fingertip, on the drawing's ground. */
const REACH = 21;

/** So that the picture is sharp when somebody enlarges it. */
const PICTURE_SCALE = 2;

/** A vehicle on which the user marks the damaged parts; what it shows then is reported as a picture. */
@Component({ tag: 'tw-car-damage', styleUrl: 'tw-car-damage.css', shadow: true })
export class TwCarDamage {
  /** "CAR", "TRUCK" or "BIKE", a motorbike. */
  @Prop() svg: string;
  /** The parts that carry a circle; a tap writes into these records if `clickable`. */
  @Prop() carCircleList: DamageCircle[] = [];
  @Prop() truckCircleList: DamageCircle[] = [];
  @Prop() bikeCircleList: DamageCircle[] = [];
  /** A tap marks the part or takes the mark back. */
  @Prop() clickable: boolean;
  @Prop() caption = '';
  /** Shows a button that reports the picture. */
  @Prop() showButton: boolean;
  @Prop() padding = false;

  /** A tap on a circle, with its id. */
  @Event() checkEvent: EventEmitter<number>;
  /** The tapped circle as it is after the tap, or would be if not `clickable`. */
  @Event() checked: EventEmitter<DamageCircle>;
  /** The address of the picture, with its data in it. */
  @Event() pngGenerated: EventEmitter<string>;
  /** The same, right afterwards. */
  @Event() download: EventEmitter<string>;

  private drawing?: SVGElement;
  /** The pictures come one after the other, in the order of the taps. */
  private pictures = Promise.resolve();

  private tapped(circle: DamageCircle): void {
    this.checkEvent.emit(circle.id);
    const marked = this.clickable ? circle : { ...circle };
    marked.filled = !marked.filled;
    this.checked.emit(marked);
    if (!this.clickable) return;
    forceUpdate(this);
    // Not stopped when the tag is removed: a page that goes on right after the last mark still gets it.
    setTimeout(this.report, 300);
  }

  private readonly report = (): void => {
    this.pictures = this.pictures.then(() => this.svgToPng());
  };

  private async svgToPng(): Promise<void> {
    if (!this.drawing) return;
    const image = new Image();
    const loaded = new Promise((resolve) => (image.onload = resolve));
    const text = new XMLSerializer().serializeToString(this.drawing);
    image.src = `data:image/svg+xml,${encodeURIComponent(text)}`;
    await loaded;
    const { width, height } = image;
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    canvas.getContext('2d')?.drawImage(image, 0, 0);
    const picture = canvas.toDataURL('image/png');
    this.pngGenerated.emit(picture);
    this.download.emit(picture);
  }

  /** The vehicle to draw, with its circles. */
  private shown(): [vehicle: Vehicle, circles: DamageCircle[] | undefined] | undefined {
    if (this.svg === 'CAR') return [car, this.carCircleList];
    if (this.svg === 'TRUCK') return [truck, this.truckCircleList];
    if (this.svg === 'BIKE') return [motorbike, this.bikeCircleList];
    return undefined;
  }

  private renderDrawing(vehicle: Vehicle, circles: DamageCircle[]) {
    const now = current(() => this.shown()?.[1], 'id');
    return (
      <svg
        class="drawing"
        viewBox={`0 0 ${ground.width} ${ground.height}`}
        width={ground.width * PICTURE_SCALE}
        height={ground.height * PICTURE_SCALE}
        role="group"
        aria-label={ownLabel(...vehicle.name)}
        ref={(drawing) => (this.drawing = drawing)}
      >
        <Outlines of={vehicle} />
        {circles.map((circle) => {
          const place = vehicle.places[circle.id];
          if (!place) return null;
          const [x, y, ...names] = place;
          const tapped = (): void => this.tapped(now(circle));
          return (
            <g class="part" onClick={tapped} {...drawnButton(ownLabel(...names), circle.filled, tapped)}>
              <rect
                x={x - REACH}
                y={y - REACH}
                width={2 * REACH}
                height={2 * REACH}
                fill="none"
                pointer-events="all"
              />
              <circle
                cx={x}
                cy={y}
                r={11}
                fill={circle.filled ? 'RED' : 'WHITE'}
                stroke="#3c3c43"
                stroke-width={1.5}
              />
            </g>
          );
        })}
      </svg>
    );
  }

  render() {
    const [vehicle, circles] = this.shown() ?? [];
    return (
      <div class={{ 'shape-padding': this.padding }}>
        {given(this.caption) && <div class="caption-text centered-text">{this.caption}</div>}
        {vehicle && this.renderDrawing(vehicle, circles ?? [])}
        {this.showButton && (
          <div class="button-container centered-text">
            <button
              type="button"
              class={{ 'outline-button': true, activated: !!vehicle }}
              disabled={!vehicle}
              onClick={this.report}
            >
              {ownLabel('Descargar el dibujo', 'Download the drawing')}
            </button>
          </div>
        )}
      </div>
    );
  }
}
