import type { Sample } from '../../showcase/samples.ts';

const style = 'height: 560px';
const currentPosition = { latitude: 40.4183, longitude: -3.6967 };
const texts = { searchBarText: 'Buscar una dirección', searchHereText: 'Buscar aquí' };

export default [
  {
    title: 'Places to find, and to search for elsewhere',
    properties: {
      ...texts,
      enableMultiMarker: true,
      enableSearchMore: true,
      micActive: true,
      arrayOfMarker: [
        { lat: 40.42, lng: -3.7018, isOpen: true, tappable: true },
        { lat: 40.4183, lng: -3.6967, isOpen: false },
        { lat: 40.4159, lng: -3.7002, icon: './assets/img/icons/circle-green.svg' },
      ],
    },
    style,
    taps: [
      {
        on: '.map img[src*=Pin]',
        raises: 'emitMarkerPosition',
        detail: { element: { lat: 40.42, lng: -3.7018, isOpen: true, tappable: true }, index: 0 },
      },
    ],
  },
  {
    title: 'Where the user is, with all controls',
    properties: {
      ...texts,
      currentPosition,
      showMyMarker: true,
      firstTitle: 'Estoy aquí',
      secondText: 'Calle de Alcalá, 42',
      iconLink: 'md-navigate',
      controlIconActive: true,
      positionIconActive: true,
      navigationActive: true,
      isDevice: true,
    },
    style,
    taps: [
      { on: '.update', raises: 'updateLocation', detail: 'the tap' },
      { on: '.share', raises: 'shareLocation', detail: 'the tap' },
      { on: '.navigate', raises: 'navigaTion', detail: 'the tap' },
      { on: 'tw-marker-popover .icon', raises: 'customMarkerClick' },
      {
        on: '.locate',
        raises: 'centerChangedSearchMore',
        detail: { lat: 40.4183, lng: -3.6967, radius: 650, test: '' },
      },
    ],
  },
  {
    title: 'A place to choose under the pin',
    properties: { currentPosition, showMyMarker: true, showMyCarMarker: false, showSearchBar: false },
    style,
    taps: [{ on: '.pin', raises: 'chargeDetail', detail: 'the tap' }],
  },
] satisfies Sample[];
