/*
 * Stands in for the maps service, as far as the library uses it: streets that a finger drags and a wheel or a double tap
 * zooms, with what is drawn on them where it belongs, and a town of four addresses. The map's element tells where it is.
 */
(() => {
  const tile = 256;
  const locations = {
    'Calle de la Montera, 24, 28013 Madrid': { lat: 40.42, lng: -3.7018 },
    'Calle de Alcalá, 42, 28014 Madrid': { lat: 40.4183, lng: -3.6967 },
    'Calle de Atocha, 105, 28012 Madrid': { lat: 40.4109, lng: -3.6938 },
    'Avenida de la Constitución, 1, 41004 Sevilla': { lat: 37.3858, lng: -5.9931 },
  };

  /** On a map of the whole earth that is one wide and one high. */
  const project = ({ lat, lng }) => ({
    x: (lng + 180) / 360,
    y: (1 - Math.asinh(Math.tan((lat * Math.PI) / 180)) / Math.PI) / 2,
  });
  const unproject = ({ x, y }) => ({
    lat: (Math.atan(Math.sinh(Math.PI * (1 - 2 * y))) * 180) / Math.PI,
    lng: x * 360 - 180,
  });
  const latLng = ({ lat, lng }) => ({ lat: () => lat, lng: () => lng, toJSON: () => ({ lat, lng }) });

  class Target {
    handlers = [];
    addListener(name, handler) {
      this.handlers.push({ name, handler });
    }
    tell(...names) {
      for (const { name, handler } of this.handlers) if (names.includes(name)) handler();
    }
  }

  class LatLngBounds {
    points = [];
    extend(point) {
      this.points.push(point);
    }
    edges() {
      const [lats, lngs] = ['lat', 'lng'].map((name) => this.points.map((point) => point[name]));
      return [lats, lngs].map((all) => [Math.min(...all), Math.max(...all)]);
    }
    getCenter() {
      const [lat, lng] = this.edges().map(([least, most]) => (least + most) / 2);
      return latLng({ lat, lng });
    }
    contains(point) {
      const [[south, north], [west, east]] = this.edges();
      const { lat, lng } = point.toJSON();
      return lat >= south && lat <= north && lng >= west && lng <= east;
    }
  }

  class Circle {
    constructor({ center: { lat, lng }, radius }) {
      const high = radius / 111_320;
      const wide = high / Math.cos((lat * Math.PI) / 180);
      this.corners = [-1, 1].map((side) => ({ lat: lat + side * high, lng: lng + side * wide }));
    }
    getBounds() {
      return Object.assign(new LatLngBounds(), { points: this.corners });
    }
  }

  class Map extends Target {
    drawn = new Set();
    centre = { lat: 0, lng: 0 };
    zoom = 0;

    constructor(element, options) {
      super();
      this.element = element;
      this.options = options;
      Object.assign(element.style, {
        position: 'relative',
        overflow: 'hidden',
        touchAction: 'none',
        background: `linear-gradient(#fff 10px, #0000 10px) 0 0 / 128px 96px,
          linear-gradient(90deg, #fff 6px, #0000 6px) 0 0 / 80px 96px, #e3e8de`,
      });
      element.addEventListener('pointerdown', (event) => this.grab(event));
      element.addEventListener('wheel', ({ deltaY }) => this.zoomBy(-Math.sign(deltaY)), { passive: true });
      element.addEventListener('dblclick', () => this.zoomBy(1));
    }

    setOptions(options) {
      Object.assign(this.options, options);
    }
    getCenter() {
      return latLng(this.centre);
    }
    setCenter(point) {
      this.centre = point.toJSON?.() ?? point;
      this.moved('center_changed');
    }
    panTo(point) {
      this.setCenter(point);
    }
    getZoom() {
      return this.zoom;
    }
    setZoom(zoom) {
      this.zoom = zoom;
      this.moved('zoom_changed');
    }
    fitBounds(bounds) {
      const [west, east] = bounds.points.map(project).reduce(
        ([least, most], { x, y }) => [
          { x: Math.min(least.x, x), y: Math.min(least.y, y) },
          { x: Math.max(most.x, x), y: Math.max(most.y, y) },
        ],
        [
          { x: 1, y: 1 },
          { x: 0, y: 0 },
        ],
      );
      const { clientWidth, clientHeight } = this.element;
      const room = Math.min((clientWidth - 90) / (east.x - west.x), (clientHeight - 90) / (east.y - west.y));
      this.setCenter(bounds.getCenter());
      this.setZoom(Math.min(Math.floor(Math.log2(room / tile)), this.options.maxZoom));
    }

    zoomBy(steps) {
      if (this.options.gestureHandling !== 'none') this.setZoom(this.zoom + steps);
    }
    grab(down) {
      if (this.options.gestureHandling === 'none') return;
      const start = this.pixel(this.centre);
      const drag = ({ clientX, clientY }) => {
        const [x, y] = [start.x + down.clientX - clientX, start.y + down.clientY - clientY];
        this.setCenter(unproject({ x: x / this.width(), y: y / this.width() }));
      };
      const drop = (up) => {
        this.element.removeEventListener('pointermove', drag);
        if (up.clientX !== down.clientX || up.clientY !== down.clientY) this.tell('dragend');
      };
      this.element.addEventListener('pointermove', drag);
      this.element.addEventListener('pointerup', drop, { once: true });
      if (!(down.target instanceof HTMLImageElement)) this.element.setPointerCapture(down.pointerId);
    }

    width() {
      return tile * 2 ** this.zoom;
    }
    pixel(point) {
      const { x, y } = project(point);
      return { x: x * this.width(), y: y * this.width() };
    }
    moved(name) {
      const { x, y } = this.pixel(this.centre);
      this.element.style.backgroundPosition = `${-x}px ${-y}px`;
      this.element.dataset.centre = [this.centre.lat, this.centre.lng].map((part) => part.toFixed(4)).join();
      this.element.dataset.zoom = this.zoom;
      for (const drawn of this.drawn) drawn.draw();
      this.tell(name);
      clearTimeout(this.rest);
      this.rest = setTimeout(() => this.tell('idle'), 50);
    }
    /** Where a place is in the element, from its upper left corner. */
    spot(point) {
      const [there, here] = [this.pixel(point), this.pixel(this.centre)];
      const { clientWidth, clientHeight } = this.element;
      return { x: clientWidth / 2 + there.x - here.x, y: clientHeight / 2 + there.y - here.y };
    }
  }

  const pin = `data:image/svg+xml,${encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" width="26" height="36"><path d="M13 36C13 24 26 22 26 13a13 13 0 0 0-26 0c0 9 13 11 13 23" fill="#c5281c"/></svg>',
  )}`;

  class Marker extends Target {
    constructor(options) {
      super();
      this.options = options;
      this.picture = Object.assign(new Image(), { src: options.icon?.url ?? pin, alt: '', draggable: false });
      Object.assign(this.picture.style, { position: 'absolute', cursor: options.clickable ? 'pointer' : '' });
      this.picture.onload = () => this.draw();
      if (options.clickable) this.picture.onclick = () => this.tell('click');
      options.map.element.append(this.picture);
      options.map.drawn.add(this);
    }
    draw() {
      const { map, position, icon } = this.options;
      const { x, y } = map.spot(position);
      const anchor = icon?.anchor ?? { x: this.picture.width / 2, y: this.picture.height };
      Object.assign(this.picture.style, { left: `${x - anchor.x}px`, top: `${y - anchor.y}px` });
    }
    setMap() {
      this.picture.remove();
      this.options.map.drawn.delete(this);
    }
  }

  class Polyline {
    constructor(options) {
      this.options = options;
      options.map.element.insertAdjacentHTML(
        'afterbegin',
        `<svg width="100%" height="100%" style="position: absolute"><polyline fill="none" stroke="${options.strokeColor}"
          stroke-width="${options.strokeWeight}" /></svg>`,
      );
      options.map.drawn.add(this);
    }
    setPath(path) {
      this.path = path;
      this.draw();
    }
    draw() {
      const { map } = this.options;
      const points = this.path.map((point) => map.spot(point)).map(({ x, y }) => `${x},${y}`);
      map.element.querySelector('polyline').setAttribute('points', points.join(' '));
    }
  }

  class Geocoder {
    async geocode({ address, location }) {
      const results = Object.entries(locations)
        .filter(([known]) => location || known.includes(address))
        .map(([known, at]) => ({
          formatted_address: known,
          address_components: known
            .split(', ')
            .map((part) => ({ long_name: part, short_name: part, types: [] })),
          geometry: { location: latLng(at) },
        }));
      if (results.length === 0) throw new Error('ZERO_RESULTS');
      return { results };
    }
  }

  const AutocompleteSuggestion = {
    async fetchAutocompleteSuggestions({ input }) {
      const found = Object.keys(locations).filter((known) =>
        known.toLowerCase().includes(input.toLowerCase()),
      );
      return {
        suggestions: found.map((text, index) => ({
          placePrediction: { placeId: `place-${index}`, text: { text } },
        })),
      };
    },
  };

  const maps = { Map, Marker, Polyline, Circle, LatLngBounds, Geocoder, Animation: { DROP: 2 } };
  maps.Point = class {
    constructor(x, y) {
      Object.assign(this, { x, y });
    }
  };
  maps.places = { AutocompleteSuggestion };
  maps.importLibrary = async () => ({ ...maps, AutocompleteSuggestion });
  window.google = { maps };
})();
