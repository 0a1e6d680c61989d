import type { Sample } from '../../showcase/samples.ts';

const icons = 'assets/img/icons';

export default [
  {
    title: 'Links, pictures and the legal line',
    properties: {
      logoImage: 'assets/img/Corvanta_logo_Horizontal_white.svg',
      operationalLink: ['Dar un parte', 'Pagar un recibo', 'Cambiar mis datos'],
      footerLink: ['Preguntas frecuentes', 'Busque su oficina', 'Atención al cliente'],
      rightIcon: `${icons}/chevron-right-circle-white.svg`,
      socialText: 'Síganos',
      socialIcons: [`${icons}/f17-envelope-white.svg`, `${icons}/g12-phone-w.svg`],
      appText: 'Descargue la aplicación',
      appIcons: [`${icons}/g15-appointment-w.svg`, `${icons}/f24-find-agent-w.svg`],
      companyInfo: 'Compañía de Seguros y Reaseguros, S. A.',
      linksArea: ['Aviso legal', 'Privacidad', 'Cookies'],
    },
    taps: [
      { on: '.support .link:nth-child(2)', raises: 'linkRightClicked', detail: { id: 1 } },
      { on: '.social button', raises: 'socialIconClick', detail: { id: 0 } },
      { on: '.apps button', raises: 'appIconClick', detail: { id: 0 } },
      { on: '.company', raises: 'companyLinkClick' },
      { on: '.legal-links .link:nth-child(2)', raises: 'lastRowClick', detail: { id: 1 } },
    ],
  },
] satisfies Sample[];
