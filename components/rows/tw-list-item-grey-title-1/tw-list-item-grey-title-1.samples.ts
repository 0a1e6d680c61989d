import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A field with its note',
    properties: {
      firstTitle: 'ana.perez@example.com',
      subtitle: 'Correo electrónico',
      verificationText: 'Verificado',
      iconLeftActive: true,
      icon: 'f17-envelope',
      iconRightActive: true,
      ionicIcon: true,
      icon1: 'ios-arrow-forward',
      padding: true,
    },
    taps: [{ on: '.subtitle', raises: 'checkEvent' }],
  },
  {
    title: 'Edited in place',
    properties: {
      firstTitle: '612 345 678',
      subtitle: 'Teléfono móvil',
      verificationText: 'Sin verificar',
      isTextVerified: false,
      isTitleEditable: true,
      inputType: 'tel',
      iconRightActive: true,
      icon2: 'f09-edit-r',
      padding: true,
    },
    taps: [{ on: 'input', raises: 'checkEvent' }],
  },
  {
    title: 'A person, and a badge',
    properties: {
      firstTitle: 'Ana Pérez Gil',
      subtitle: 'Tomadora',
      iconLeftActive: true,
      isNameBox: true,
      nameBox: { firstLetter: 'ana', secondLetter: 'pérez', isBoxRed: false },
      badgeActive: true,
      badgetitle: 'Activa',
      badgeBgColor: '#1f7a35',
      isLoyaltyConfiguration: true,
      padding: true,
    },
  },
  {
    title: 'A password',
    properties: {
      firstTitle: 'secreto12',
      subtitle: 'Contraseña',
      inputType: 'password',
      colorBg: 'grey',
      padding: true,
    },
  },
  {
    title: 'A large picture and long texts',
    properties: {
      firstTitle: 'Comunidad de Propietarios de la Calle Mayor, 12, de Alcalá de Henares, portal izquierdo',
      subtitle: 'Domicilio del riesgo asegurado',
      verificationText: 'Pendiente de comprobar',
      isTextVerified: false,
      iconLeftActive: true,
      isIconWithOutPath: true,
      leftIcon: './assets/img/icons/default.jpg',
      isLeftIconBig: true,
      padding: true,
    },
  },
  {
    title: 'An image',
    properties: {
      firstTitle: 'Seguro de hogar',
      subtitle: 'Póliza 0451 223 118',
      iconLeftActive: true,
      imageBigSize: true,
      leftImgBigSize: './assets/img/icons/default.jpg',
      padding: true,
    },
  },
] satisfies Sample[];
