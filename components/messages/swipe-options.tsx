import { h, type EventEmitter, type FunctionalComponent } from '@stencil/core';
import { Icon } from '../core/icon';
import { SwipeButton } from '../core/swipe-button';

/** A button under a message. */
export interface SwipeOption {
  text: string;
  /** Any CSS colour. */
  color: string;
  /** An address, or a glyph with `iconQDX`. */
  icon: string;
  iconQDX?: boolean;
}

export interface TappedOption {
  event: MouseEvent;
  /** The option's text. */
  label: string;
  item: SwipeOption;
}

/** The buttons under a message, in the order of the list. */
export const SwipeOptions: FunctionalComponent<{
  options: SwipeOption[] | undefined;
  tapped: EventEmitter<TappedOption>;
}> = ({ options, tapped }) =>
  (options ?? []).map((item) => (
    <SwipeButton
      color={item.color}
      text={item.text}
      onClick={(event) => tapped.emit({ event, label: item.text, item })}
    >
      <Icon
        name={item.icon}
        kind={item.iconQDX ? 'iconName' : 'fullPath'}
        size={item.iconQDX ? '27px' : '2.4rem'}
        color="#c5281c"
      />
    </SwipeButton>
  ));
