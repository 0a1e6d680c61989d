/**
 * The glyphs of the font `tw-icons` in the order of their code points, which start at U+E900. Each has its drawing
 * beside this file; a drawing that ends in a digit is one layer of a glyph that is drawn in several.
 */
export const glyphs = [
  'e02-my-agent-icon-w',
  'f01-adjust-contract-r',
  'f02-open-claims-w',
  'f09-edit',
  'f11-search-r',
  'f22-callback',
  'f24-find-agent-w',
  'f36-policy-documents-r',
  'g01-ask-question-r',
  'g01-ask-question-w',
  'g15-appointment',
  'g19-flow-item-process-is-blocked-r',
  'g22-question-mark-circle',
  'g25-esclamation-mark-rounded-pos-r',
  'g54-info-outline-r',
  'g73-clock',
  'info-outline-red',
  'info-red.1',
  'info-red.2',
  'right-arrow',
  'smart-menu-button-open.1',
  'smart-menu-button-open.2',
  'smart-menu-button-open.3',
  'mic-outline',
  'mic',
  'funnel-outline',
  'double-arrow-forward',
  'double-arrow-backward',
  'arrow-dropleft-circle',
  'arrow-dropright-circle',
  'locked',
];

export const firstGlyph = 0xe900;
