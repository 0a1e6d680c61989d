import DOMPurify from 'dompurify';
import { escapeFalseTags } from './false-tags';

/** A text of the page with its markup, to set as `innerHTML`: whatever would run a script is gone. */
export const safeMarkup = (markup: string | undefined): string => DOMPurify.sanitize(markup ?? '');

const forUsers = DOMPurify(window);
forUsers.addHook('afterSanitizeAttributes', (element) => {
  if (element.localName !== 'a') return;
  element.setAttribute('target', '_blank');
  element.setAttribute('rel', 'noopener noreferrer');
});

/**
 * The same for what a user has written, such as a chat partner: only formatted words and links stay, so that it can't
 * pass for a part of the page. Its links open beside the page.
 */
export const usersMarkup = (markup: string | undefined): string =>
  forUsers.sanitize(escapeFalseTags(markup), {
    ALLOWED_TAGS: 'a b blockquote br code del em i ins li ol p pre s small span strong sub sup u ul'.split(
      ' ',
    ),
    ALLOWED_ATTR: ['href'],
    ALLOW_ARIA_ATTR: false,
    ALLOW_DATA_ATTR: false,
    ALLOWED_URI_REGEXP: /^(https?|mailto|tel):/i,
  });
