import type { Sample } from '../../showcase/samples.ts';

const taps = [{ on: 'button', raises: 'buttonClicked', detail: 'the tap' }];
const onColour = 'background: #c5281c';

export default [
  { title: 'Main action', properties: { text: 'Reportar', big: true, redButton: true }, taps },
  { title: 'Second action', properties: { text: 'Cancelar', big: true, outlineButton: true }, taps },
  {
    title: 'Main action, not possible yet',
    properties: { text: 'Aplicar filtros', big: true, redButton: true, disabled: true },
  },
  {
    title: 'On a colour',
    properties: { text: 'Entrar', big: true, whiteButton: true, padding: true },
    style: onColour,
  },
  {
    title: 'On a colour, second action',
    properties: { text: 'Ahora no', big: true, backgroundButton: true },
    style: onColour,
  },
  {
    title: 'Long text, cut',
    properties: {
      text: 'Crear una tarea relacionada con este cliente',
      big: true,
      redButton: true,
      padding: false,
    },
  },
  { title: 'Medium', properties: { text: 'Ver más tareas', medium: true, redButton: true } },
  { title: 'Small', properties: { text: 'Añadir', small: true, outlineButton: true }, taps },
  { title: 'Without a size there are no colours', properties: { text: 'Abrir', redButton: true } },
] satisfies Sample[];
