import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'With its strength and rules',
    properties: {
      label: 'Contraseña nueva',
      ngModelVar: 'Olmo24',
      strengthLabel: 'Seguridad: ',
      passwordStrenght: { text: 'media', strenght: 2 },
      validatorItemList: [
        { status: true, message: 'Al menos ocho letras o cifras' },
        { status: false, message: 'Una mayúscula' },
        { status: false, message: 'Una cifra' },
      ],
    },
    taps: [
      { on: 'input', raises: 'click' },
      { on: '.eye', raises: 'showEvent' },
    ],
  },
  { title: 'Alone', properties: { placeholder: 'Contraseña', padding: true } },
  {
    title: 'Disabled',
    properties: { label: 'Contraseña', ngModelVar: 'Olmo24', disabled: true },
    knownFaults: { 'color-contrast': 'Whatever is disabled is drawn pale' },
  },
] satisfies Sample[];
