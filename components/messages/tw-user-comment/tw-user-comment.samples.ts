import type { Sample } from '../../showcase/samples.ts';

const picture = './assets/img/icons/default.jpg';
const properties = {
  userName: 'Luis Ortega',
  userComment: 'Con el parte amistoso firmado, la indemnización llegó en diez días.',
  commentDate: '2026-03-05T15:05:00',
  commentDateActive: true,
  languageDate: 'es',
  dateText: { today: 'Hoy', yesterday: 'Ayer' },
  profileIcon: picture,
  profileIconActive: true,
  reply: 'Responder',
  padding: true,
};

export default [
  {
    title: 'A comment',
    properties,
    taps: [
      { on: '.avatar', raises: 'profileIconClicked' },
      { on: '.reply', raises: 'replyClicked' },
    ],
  },
  {
    title: 'An answer, with long texts',
    properties: {
      ...properties,
      userName: 'María de los Ángeles Fernández de Córdoba',
      userComment:
        'Yo llamé el mismo día, y aun así el perito tardó dos semanas en venir, porque faltaba una foto del techo. Mi consejo: haga todas las fotos antes de que el fontanero abra la pared, y guarde las facturas de lo que haya pagado ya.',
      replyActive: true,
      replyComment: 'Con el parte amistoso firmado, la indemnización llegó en diez días.',
      replyIcon: picture,
      replyIconActive: true,
    },
  },
  {
    title: 'Without pictures, the date as it came',
    properties: { ...properties, profileIconActive: false, dateFormat: '', commentDate: '05/03/2026' },
  },
] satisfies Sample[];
