import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { Icon } from '../../core/icon';

/** One badge; the page gets it back whole, with whatever else it holds. */
export interface StatusBadgeItem {
  /** An icon's file, without its extension. */
  icon: string;
  circleColor: string;
  hasCircleShadow?: boolean;
  /** Shown at full strength. */
  isActive: boolean;
  textLabel: string;
  secondLabel: string;
}

/** States side by side, each an icon in a circle with its name and value. The page decides which are active. */
@Component({
  tag: 'tw-status-badge',
  styleUrls: ['../../core/columns.css', 'tw-status-badge.css'],
  shadow: true,
})
export class TwStatusBadge {
  @Prop() statusBadgeItems: StatusBadgeItem[] = [];
  @Prop() padding = false;
  @Prop() ext = '.png';

  @Event() badgeSelected: EventEmitter<StatusBadgeItem>;

  render() {
    return (
      <div class={{ padding: this.padding }}>
        <div class="badges columns ruled">
          {this.statusBadgeItems?.map((item) => (
            <button
              type="button"
              class={`divider ${item.isActive ? 'active' : 'inactive'}`}
              aria-pressed={String(!!item.isActive)}
              onClick={() => this.badgeSelected.emit(item)}
            >
              <span
                class={{ circle: true, 'box-shadow': !!item.hasCircleShadow }}
                style={{ background: item.circleColor }}
              >
                <Icon name={`${item.icon}${this.ext}`} size="2.4rem" />
              </span>
              <span class="texts">
                <span class="label">{item.textLabel}</span>
                <span class="second-label">{item.secondLabel}</span>
              </span>
            </button>
          ))}
        </div>
      </div>
    );
  }
}
