import type { Sample } from '../../showcase/samples.ts';

const history = [
  { label: 'Propuesta enviada al cliente', date: '14.10.2026', status: 0 },
  { label: 'Llamada, sin respuesta', date: '09.10.2026', status: 1 },
  { label: 'Visita en su domicilio', date: '02.10.2026', status: 2 },
  { label: 'Tarea asignada', date: '28.09.2026', status: 2 },
];

const report =
  'El perito ha visitado la vivienda y ha comprobado los daños en la cocina y en el pasillo. La avería está en la ' +
  'bajante del edificio, que cubre el seguro de la comunidad, de modo que se reclamará a su compañía el importe de la ' +
  'reparación. El cliente prefiere que se le avise por la tarde.';

const claim = [
  { label: 'Parte recibido', description: 'Por teléfono,', date: '03.11.2026', status: 2 },
  {
    label: 'Peritación',
    date: '05.11.2026',
    status: 1,
    text: report,
    id: 'report',
    readMore: true,
    readMoreString: 'Leer más',
    readLessString: 'Leer menos',
    button: { id: 'photos', label: 'Ver las fotos', icon: 'ios-images' },
  },
  { label: 'Indemnización', status: 0 },
];

export default [
  { title: 'Steps alone', properties: { claimTracking: history } },
  {
    title: 'Header, badge, notice and links',
    properties: {
      claimTracking: claim,
      padding: true,
      componentText: 'Daños por agua',
      titleBlack: true,
      overlineSubtitle: 'Hogar',
      subtitle: 'Póliza 0123 4567',
      iconLeftActive: true,
      iconLeft: 'a74-house-r',
      iconRightActive: true,
      iconRight: 'ios-information-circle-outline',
      badgeActive: true,
      badgetitle: 'En curso',
      colorbadge: 'white',
      notificationText: 'El perito irá el jueves por la mañana.',
      linkWithIconActive: true,
      linkText: 'Llamar al cliente',
      linkIcon: 'ios-call',
    },
    taps: [
      { on: '.icon-left', raises: 'onSelectIconLeft' },
      { on: '.icon-right', raises: 'onSelectIconRight' },
      { on: '.badge', raises: 'selectedBadge' },
      {
        on: 'li tw-link-with-icon .text',
        raises: 'checkEvent',
        detail: { id: 'photos', label: 'Ver las fotos', index: 1 },
      },
      { on: '.link-row .text', raises: 'checkEvent' },
    ],
  },
  {
    title: 'A short list as a card',
    properties: {
      claimTracking: history.slice(2),
      cardActive: true,
      padding: true,
      notificationText: 'Falta el recibo firmado.',
      isNotificationPositive: false,
    },
  },
] satisfies Sample[];
