import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { current } from '../../core/current';
import { iconPath } from '../../core/icon';

/** One tab. */
export interface BottomNavigationItem {
  icon: string;
  text: string;
  /** Handed back when the tab is tapped, such as a route. */
  destination: string;
  /** Written by the bar, in the page's own records. */
  highlighted: boolean;
}

/** The tabs at the bottom of the page. */
@Component({ tag: 'tw-bottom-navigation-bar', styleUrl: 'tw-bottom-navigation-bar.css', shadow: true })
export class TwBottomNavigationBar {
  @Prop({ mutable: true }) navigationItems: BottomNavigationItem[] = [];

  @Event() destination: EventEmitter<{ destination: string; index: number }>;

  private choose(chosen: BottomNavigationItem, index: number): void {
    for (const item of this.navigationItems) item.highlighted = item === chosen;
    this.navigationItems = [...this.navigationItems];
    this.destination.emit({ destination: chosen.destination, index });
  }

  render() {
    const now = current(() => this.navigationItems, 'text');
    return (
      <nav>
        {(this.navigationItems ?? []).map((item, index) => (
          <button
            type="button"
            class={{ highlighted: item.highlighted }}
            aria-current={item.highlighted ? 'page' : undefined}
            onClick={() => this.choose(now(item), index)}
          >
            <img src={iconPath(item.icon, 'png')} alt="" />
            <span class="text">{item.text}</span>
          </button>
        ))}
      </nav>
    );
  }
}
