import type { Row, Sample } from '../../showcase/samples.ts';

export const row = { encapsulation: 'none', properties: 'name:S size:S color:S' } satisfies Row;

export default [
  { title: 'iOS glyph', properties: { name: 'ios-arrow-forward', size: '2.4rem' } },
  {
    title: 'Material glyph by its bare name',
    properties: { name: 'menu', size: '2.4rem', color: '#c5281c' },
  },
  { title: 'Brand glyph by its full name', properties: { name: 'ion-logo-rss', size: '32px' } },
  { title: 'Names of an earlier edition', properties: { name: 'ios-mic-outline', size: '2.4rem' } },
  ...[
    'e02-my-agent-icon-w',
    'f01-adjust-contract-r',
    'f02-open-claims-w',
    'f09-edit',
    'f11-search-r',
    'f22-callback',
    'f24-find-agent-w',
    'f36-policy-documents-r',
    'g01-ask-question-r',
    'g15-appointment',
    'g19-flow-item-process-is-blocked-r',
    'g22-question-mark-circle',
    'g25-esclamation-mark-rounded-pos-r',
    'g54-info-outline-r',
    'g73-clock',
    'right-arrow',
    'mic-outline',
    'mic',
    'funnel-outline',
    'double-arrow-forward',
    'double-arrow-backward',
    'arrow-dropleft-circle',
    'arrow-dropright-circle',
    'locked',
  ].map((name) => ({ title: name, properties: { name: `tw-i-${name}`, size: '2.4rem' } })),
] satisfies Sample[];
