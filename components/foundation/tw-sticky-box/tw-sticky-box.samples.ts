import type { Sample } from '../../showcase/samples.ts';

const closing = { closeIcon: true, icon: 'close-circle', padding: true };
const style = 'display: block; height: 110px';

export default [
  {
    title: 'Good news',
    properties: { ...closing, green: true, text: 'La tarea se ha creado correctamente.' },
    style,
  },
  {
    title: 'An error, closed with a tap',
    properties: {
      ...closing,
      text: 'No se ha podido enviar el reporte. Compruebe la conexión e inténtelo de nuevo.',
    },
    style,
    taps: [{ on: '.close', raises: 'hideEvent', detail: { hideNotification: true } }],
  },
  {
    title: 'Goes away after a while',
    properties: { ...closing, green: true, timerOn: true, timer: 10_000, text: 'Cliente actualizado.' },
    style,
  },
  {
    title: 'At the bottom, without a close icon',
    properties: { padding: true, bottom: '0px', text: 'Sin conexión' },
    style,
  },
] satisfies Sample[];
