import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { current } from '../../core/current';

/** One tag; the page gets it back whole, with whatever else it holds. */
export interface TagItem {
  tag: string;
  hideCloseIcon?: boolean;
}

/** Short texts in a wrapping row, such as active filters. A tap reports one, and the page takes it out of the list. */
@Component({ tag: 'tw-tag', styleUrl: 'tw-tag.css', shadow: true })
export class TwTag {
  @Prop() elementsList: TagItem[];

  @Event() update: EventEmitter<TagItem>;

  render() {
    if (!this.elementsList?.length) return <div />;
    const now = current(() => this.elementsList, 'tag');
    return (
      <div class="box-tags">
        {this.elementsList.map((item) => (
          <button type="button" class="tag touch-target" onClick={() => this.update.emit(now(item))}>
            <span class="text">{item.tag}</span>
            {!item.hideCloseIcon && <span class="close">x</span>}
          </button>
        ))}
      </div>
    );
  }
}
