import { h, type FunctionalComponent } from '@stencil/core';
import { safeAddress } from './addresses';
import { firstGiven } from './given';
import { testPlatform } from './platform';

/** One part of a text, of which some are links. */
export interface ClickableTextPart {
  text: string;
  clickableActive?: boolean;
  url?: string;
}

/** What a tap on a part that is a link reports; `alt` is its text. */
export interface LinkTap {
  event: MouseEvent;
  item: ClickableTextPart;
  alt: string;
}

/** A link within a text; without an address a tap is only reported. The tag's style gives `a` its look. */
export const TextLink: FunctionalComponent<{
  url?: string;
  target?: string;
  class?: string;
  onClick: (event: MouseEvent) => void;
}> = ({ url, target = '_blank', ...rest }, text) => {
  const address = safeAddress(url);
  // Browsers leave out what has no address when somebody comes by keyboard.
  const reachable = address ? {} : { role: 'button', tabIndex: 0, onKeyDown: clickOnEnter };
  return (
    <a href={address} target={target} rel="noopener" {...reachable} {...rest}>
      {text}
    </a>
  );
};

function clickOnEnter({ key, currentTarget }: KeyboardEvent): void {
  if (key === 'Enter') (currentTarget as HTMLElement).click();
}

/**
 * A sentence of such parts. On phones a link leads on from the page itself, elsewhere it opens beside it. It keeps its
 * taps from a `<label>` around it.
 */
export const LinkedText: FunctionalComponent<{
  parts: ClickableTextPart[] | undefined;
  hyperlinkClicked: { emit(tap: LinkTap): unknown };
}> = ({ parts, hyperlinkClicked }) => {
  const target = testPlatform('ios') || testPlatform('android') ? '_self' : '_blank';
  return (parts ?? []).map((item) =>
    item.clickableActive ? (
      <TextLink
        url={item.url}
        target={target}
        onClick={(event) => hyperlinkClicked.emit({ event, item, alt: item.text })}
      >
        {item.text}
      </TextLink>
    ) : (
      <span>{` ${firstGiven(item.text)} `}</span>
    ),
  );
};
