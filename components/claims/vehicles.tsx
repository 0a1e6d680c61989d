import { h, type FunctionalComponent } from '@stencil/core';

/** Attributes rather than styles: the picture made of a drawing knows no stylesheet. */
const looks = {
  tyre: { fill: '#3c3c43' },
  body: { fill: '#e5e5ea', stroke: '#6f7072', 'stroke-width': 2 },
  top: { fill: '#f2f2f7', stroke: '#b0b2b3', 'stroke-width': 1.5 },
  glass: { fill: '#a9bccb' },
  light: { fill: '#fff', stroke: '#6f7072', 'stroke-width': 1.5 },
  dark: { fill: '#6f7072' },
  bar: { fill: 'none', stroke: '#6f7072', 'stroke-width': 7 },
  seam: { fill: 'none', stroke: '#b0b2b3', 'stroke-width': 1.5 },
};

/** What is drawn "twice" stands at the right, and mirrored at the left. */
type Shape = [look: keyof typeof looks, outline: string, twice?: 'twice'];

/** Where a circle can stand, and the part's name. */
type Place = [x: number, y: number, spanish: string, english: string];

export interface Vehicle {
  name: [spanish: string, english: string];
  /** From the lowest to the topmost. */
  shapes: Shape[];
  /** By the id of their circle: from front to rear, and from left to right. At least a fingertip apart. */
  places: Place[];
}

/** All are seen from above, front up, on a ground of this size. */
export const ground = { width: 240, height: 440 };

export const car: Vehicle = {
  name: ['Coche', 'Car'],
  shapes: [
    [
      'tyre',
      'M186 70h11a4 4 0 0 1 4 4v38a4 4 0 0 1-4 4h-11zM186 322h11a4 4 0 0 1 4 4v38a4 4 0 0 1-4 4h-11z',
      'twice',
    ],
    ['body', 'M190 158l16-5q6-1 6 5v5q0 4-5 4h-17z', 'twice'],
    [
      'body',
      'M120 14C152 14 176 20 186 36C195 52 197 80 197 110L195 200L197 320C197 356 196 388 188 404C180 420 152 426 120 426C88 426 60 420 52 404C44 388 43 356 43 320L45 200L43 110C43 80 45 52 54 36C64 20 88 14 120 14Z',
    ],
    ['seam', 'M170 24C176 60 176 100 174 136M181 142L195 140M195 222H184M183 296L197 310', 'twice'],
    ['seam', 'M90 40Q120 34 150 40M62 392Q120 404 178 392'],
    [
      'glass',
      'M66 148Q120 122 174 148L164 186Q120 174 76 186ZM78 304Q120 312 162 304L172 336Q120 352 68 336Z',
    ],
    ['glass', 'M180 156L170 190V240L183 240L184 180ZM170 246V300L178 324L183 300V246Z', 'twice'],
    ['top', 'M78 192Q120 180 162 192Q166 245 161 298Q120 306 79 298Q74 245 78 192Z'],
    ['light', 'M186 40C176 30 164 25 152 24C156 38 172 50 190 56Z', 'twice'],
    ['dark', 'M188 400C178 408 166 412 154 413L156 404C168 402 180 396 191 388Z', 'twice'],
  ],
  places: [
    [120, 28, 'Parachoques delantero', 'Front bumper'],
    [58, 84, 'Aleta delantera izquierda', 'Left front wing'],
    [120, 88, 'Capó', 'Bonnet'],
    [182, 84, 'Aleta delantera derecha', 'Right front wing'],
    [120, 158, 'Parabrisas', 'Windscreen'],
    [54, 196, 'Puerta delantera izquierda', 'Left front door'],
    [120, 244, 'Techo', 'Roof'],
    [186, 196, 'Puerta delantera derecha', 'Right front door'],
    [54, 272, 'Puerta trasera izquierda', 'Left rear door'],
    [186, 272, 'Puerta trasera derecha', 'Right rear door'],
    [120, 324, 'Luneta trasera', 'Rear window'],
    [58, 350, 'Aleta trasera izquierda', 'Left rear wing'],
    [120, 370, 'Maletero', 'Boot'],
    [182, 350, 'Aleta trasera derecha', 'Right rear wing'],
    [120, 414, 'Parachoques trasero', 'Rear bumper'],
  ],
};

export const truck: Vehicle = {
  name: ['Camión', 'Truck'],
  shapes: [
    [
      'tyre',
      'M192 62h10a4 4 0 0 1 4 4v36a4 4 0 0 1-4 4h-10zM196 304h10a4 4 0 0 1 4 4v34a4 4 0 0 1-4 4h-10zM196 356h10a4 4 0 0 1 4 4v34a4 4 0 0 1-4 4h-10z',
      'twice',
    ],
    ['dark', 'M80 120H160V150H80Z'],
    ['body', 'M194 56l14-6q6-1 6 5v18q0 4-5 4h-15z', 'twice'],
    [
      'body',
      'M120 8Q158 8 178 14Q196 20 197 40V122Q197 128 190 128H50Q43 128 43 122V40Q44 20 62 14Q82 8 120 8Z',
    ],
    ['glass', 'M56 50Q120 32 184 50L174 76Q120 62 66 76Z'],
    ['glass', 'M189 62L180 82V106H189Z', 'twice'],
    ['top', 'M70 84Q120 70 170 84V114Q170 118 166 118H74Q70 118 70 114Z'],
    ['light', 'M189 36Q184 22 164 18L166 26Q178 29 189 36Z', 'twice'],
    ['body', 'M42 138H198Q204 138 204 144V424Q204 430 198 430H42Q36 430 36 424V144Q36 138 42 138Z'],
    ['top', 'M50 150H190V418H50Z'],
    ['seam', 'M50 203H190M50 257H190M50 311H190M50 365H190'],
  ],
  places: [
    [120, 21, 'Frontal', 'Front'],
    [120, 63, 'Parabrisas', 'Windscreen'],
    [56, 94, 'Puerta izquierda de la cabina', 'Left cab door'],
    [120, 105, 'Techo de la cabina', 'Cab roof'],
    [184, 94, 'Puerta derecha de la cabina', 'Right cab door'],
    [48, 177, 'Caja, lateral izquierdo delantero', 'Body, left side, front'],
    [120, 177, 'Caja, techo delantero', 'Body, roof, front'],
    [192, 177, 'Caja, lateral derecho delantero', 'Body, right side, front'],
    [48, 284, 'Caja, lateral izquierdo central', 'Body, left side, middle'],
    [120, 284, 'Caja, techo central', 'Body, roof, middle'],
    [192, 284, 'Caja, lateral derecho central', 'Body, right side, middle'],
    [48, 391, 'Caja, lateral izquierdo trasero', 'Body, left side, rear'],
    [120, 412, 'Puertas traseras', 'Rear doors'],
    [192, 391, 'Caja, lateral derecho trasero', 'Body, right side, rear'],
  ],
};

export const motorbike: Vehicle = {
  name: ['Moto', 'Motorbike'],
  shapes: [
    [
      'tyre',
      'M120 8Q133 8 133 28V100H107V28Q107 8 120 8ZM120 432Q135 432 135 410V330H105V410Q105 432 120 432Z',
    ],
    ['bar', 'M120 150Q160 138 182 148L200 156M152 138L186 114M120 250H172', 'twice'],
    ['tyre', 'M184 143L216 157L212 167L180 153Z', 'twice'],
    ['body', 'M178 98Q196 92 208 104Q210 114 202 118Q188 120 180 112Z', 'twice'],
    ['body', 'M120 36Q136 36 137 56L139 92H101L103 56Q104 36 120 36Z'],
    ['body', 'M120 66C146 66 164 88 166 120Q166 142 156 154H84Q74 142 74 120C76 88 94 66 120 66Z'],
    ['light', 'M100 86Q120 72 140 86L134 96Q120 90 106 96Z'],
    ['glass', 'M88 112Q120 96 152 112L146 138Q120 126 94 138Z'],
    ['body', 'M152 286H182Q192 286 192 296V366Q192 376 182 376H160Q152 376 150 368Z', 'twice'],
    ['seam', 'M160 300H184M160 362H184', 'twice'],
    ['body', 'M102 330H138L133 396Q120 404 107 396Z'],
    ['dark', 'M104 226H136Q152 250 150 284Q148 324 138 350H102Q92 324 90 284Q88 250 104 226Z'],
    ['body', 'M120 148Q158 148 160 182Q158 216 140 238H100Q82 216 80 182Q82 148 120 148Z'],
    ['top', 'M120 160Q142 160 144 184Q142 208 131 226H109Q98 208 96 184Q98 160 120 160Z'],
  ],
  places: [
    [120, 26, 'Rueda delantera', 'Front wheel'],
    [120, 108, 'Carenado y faro', 'Fairing and headlight'],
    [38, 154, 'Manillar y retrovisor izquierdos', 'Left handlebar and mirror'],
    [202, 154, 'Manillar y retrovisor derechos', 'Right handlebar and mirror'],
    [120, 194, 'Depósito', 'Tank'],
    [66, 246, 'Lateral izquierdo', 'Left side'],
    [174, 246, 'Lateral derecho', 'Right side'],
    [120, 288, 'Asiento', 'Seat'],
    [68, 332, 'Maleta izquierda', 'Left pannier'],
    [172, 332, 'Maleta derecha', 'Right pannier'],
    [120, 408, 'Rueda trasera', 'Rear wheel'],
  ],
};

export const Outlines: FunctionalComponent<{ of: Vehicle }> = ({ of: vehicle }) =>
  vehicle.shapes.flatMap(([look, outline, twice]) => [
    <path d={outline} {...looks[look]} />,
    twice && <path d={outline} {...looks[look]} transform={`matrix(-1 0 0 1 ${ground.width} 0)`} />,
  ]);
