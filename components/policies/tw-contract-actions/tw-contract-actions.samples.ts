import type { Sample } from '../../showcase/samples.ts';

const icons = 'assets/img/icons';
const claim = { icon: `${icons}/f02-open-claims-r.svg`, title: 'Dar un parte' };
const contractActions = [
  claim,
  { icon: `${icons}/f36-policy-documents-r.svg`, title: 'Ver los documentos' },
  { icon: `${icons}/g12-phone-r.svg`, title: 'Llamar' },
];

export default [
  {
    title: 'Three actions',
    properties: { contractActions },
    taps: [{ on: 'button', raises: 'eventButton', detail: claim }],
  },
  {
    title: 'Black, with space around them',
    properties: { contractActions: contractActions.slice(1), isBlackVersion: true, padding: true },
  },
] satisfies Sample[];
