import type {
  CodeListResponse,
  LabelValue,
  TaskCategoriesResponse,
  TaskTypesRequest,
} from '../app/services/tasks/tasks.records.ts';
import type { ReportReasonsResponse } from '../app/services/tasks/task-reports.records.ts';
import {
  CategoryTaskTypeCode,
  CompetitorInsurer,
  Employee,
  InsuranceBranch,
  TaskCategoryCode,
} from '../app/services/tasks/task-codes.ts';
import { operation, Refusal } from './operation.ts';

/** The branches in the order and with the names in which the company sells them. */
export const branchNames: [code: InsuranceBranch, name: string][] = [
  [InsuranceBranch.AUTOS_PARTICULARES, 'Autos particulares'],
  [InsuranceBranch.AUTOS_EMPRESAS, 'Autos empresas'],
  [InsuranceBranch.MULTIRRIESGO_HOGAR, 'Hogar'],
  [InsuranceBranch.MULTIRRIESGO_EDIFICIOS, 'Edificios y comunidades'],
  [InsuranceBranch.MULTIRRIESGO_COMERCIOS, 'Comercios y oficinas'],
  [InsuranceBranch.SALUD, 'Salud'],
  [InsuranceBranch.DECESOS, 'Decesos'],
  [InsuranceBranch.EMBARCACIONES, 'Embarcaciones'],
  [InsuranceBranch.R_CIVIL_R_NUCLEARES_ASISTENCIA_JURIDICA, 'Responsabilidad civil y asistencia jurídica'],
  [InsuranceBranch.MULTIRRIESGO_INDUSTRIAL, 'Pyme industrial'],
  [InsuranceBranch.VIDA_RIESGO_PARTICULARES, 'Vida riesgo'],
  [InsuranceBranch.VIDA_AHORRO_PARTICULARES_PPA, 'Vida ahorro'],
  [InsuranceBranch.VIDA_INVERSION_PARTICULARES, 'Vida inversión'],
  [InsuranceBranch.PENSIONES, 'Planes de pensiones'],
  [InsuranceBranch.ACCIDENTES_PARTICULARES, 'Accidentes'],
  [InsuranceBranch.ACCIDENTES_EMPRESAS, 'Accidentes empresas'],
];

const insurerNames: [CompetitorInsurer, string][] = [
  [CompetitorInsurer.ALLIANZ, 'Allianz'],
  [CompetitorInsurer.AXA, 'AXA'],
  [CompetitorInsurer.BANCO_SANTANDER, 'Banco Santander'],
  [CompetitorInsurer.BBVA, 'BBVA'],
  [CompetitorInsurer.CASER, 'Caser'],
  [CompetitorInsurer.GRUPO_CATALANA, 'Grupo Catalana'],
  [CompetitorInsurer.LACAIXA, 'La Caixa'],
  [CompetitorInsurer.MAPFRE, 'Mapfre'],
  [CompetitorInsurer.MUTUA_MADRILENYA, 'Mutua Madrileña'],
  [CompetitorInsurer.SANITAS, 'Sanitas'],
  [CompetitorInsurer.SANTALUCIA, 'Santalucía'],
  [CompetitorInsurer.VIDACAIXA, 'VidaCaixa'],
  [CompetitorInsurer.ZURICH, 'Zurich'],
  [CompetitorInsurer.OTHER, 'Otra compañía'],
];

const categoryNames: [TaskCategoryCode, string][] = [
  [TaskCategoryCode.CATEGORIA_CLIENTE, 'Cliente'],
  [TaskCategoryCode.CATEGORIA_NO_CLIENTE, 'No cliente'],
  [TaskCategoryCode.CATEGORIA_CLIENTE_POTENCIAL, 'Cliente potencial'],
  [TaskCategoryCode.CATEGORIA_OTROS, 'Otros'],
];

const typeNames: Record<TaskCategoryCode, [CategoryTaskTypeCode, string][]> = {
  CLI: [
    [CategoryTaskTypeCode.LLAMADA_CLIENTE, 'Llamada'],
    [CategoryTaskTypeCode.VISITA_CLIENTE, 'Visita'],
    [CategoryTaskTypeCode.EMAIL_CLIENTE, 'Email'],
    [CategoryTaskTypeCode.LLAMADA_VENCIMIENTO_REFERENCIA_CLIENTE, 'Llamada vencimiento'],
    [CategoryTaskTypeCode.VISITA_VENCIMIENTO_REFERENCIA_CLIENTE, 'Visita vencimiento'],
    [CategoryTaskTypeCode.EMAIL_VENCIMIENTO_REFERENCIA_CLIENTE, 'Email vencimiento'],
    [CategoryTaskTypeCode.REFERENCIA, 'Referencia'],
  ],
  POT: [
    [CategoryTaskTypeCode.LLAMADA_CLIENTE_POTENCIAL, 'Llamada'],
    [CategoryTaskTypeCode.VISITA_CLIENTE_POTENCIAL, 'Visita'],
    [CategoryTaskTypeCode.EMAIL_CLIENTE_POTENCIAL, 'Email'],
    [CategoryTaskTypeCode.LLAMADA_VENCIMIENTO_REFERENCIA_CLIENTE_POTENCIAL, 'Llamada vencimiento'],
    [CategoryTaskTypeCode.VISITA_VENCIMIENTO_REFERENCIA_CLIENTE_POTENCIAL, 'Visita vencimiento'],
    [CategoryTaskTypeCode.EMAIL_VENCIMIENTO_REFERENCIA_CLIENTE_POTENCIAL, 'Email vencimiento'],
  ],
  NCL: [
    [CategoryTaskTypeCode.LLAMADA_NO_CLIENTE, 'Llamada'],
    [CategoryTaskTypeCode.VISITA_NO_CLIENTE, 'Visita'],
    [CategoryTaskTypeCode.EMAIL_NO_CLIENTE, 'Email'],
    [CategoryTaskTypeCode.LLAMADA_VENCIMIENTO_NO_CLIENTE, 'Llamada vencimiento'],
    [CategoryTaskTypeCode.VISITA_VENCIMIENTO_NO_CLIENTE, 'Visita vencimiento'],
    [CategoryTaskTypeCode.EMAIL_VENCIMIENTO_NO_CLIENTE, 'Email vencimiento'],
  ],
  OTR: [
    [
      CategoryTaskTypeCode.REUNION_COMPANYA_SEGUIMIENTO_RESULTADO,
      'Reunión con compañía seguimiento resultados',
    ],
    [CategoryTaskTypeCode.REUNION_COMPANYA_FORMACION, 'Reunión con compañía formación'],
    [CategoryTaskTypeCode.REUNION_AUXILIARES, 'Reunión con auxiliares'],
    [CategoryTaskTypeCode.REUNION_EMPLEADOS, 'Reunión con empleados'],
    [CategoryTaskTypeCode.OTRAS_TAREAS_PROFESIONALES, 'Otras tareas profesionales'],
    [CategoryTaskTypeCode.TAREA_PRIVADA, 'Tarea privada'],
  ],
};

export const successReasons: LabelValue[] = [
  { label: 'Contrata el producto', value: '01' },
  { label: 'Solicita presupuesto', value: '02' },
  { label: 'Mantiene la póliza', value: '03' },
  { label: 'Aporta la documentación', value: '04' },
];

export const failureReasons: LabelValue[] = [
  { label: 'No interesado', value: '51' },
  { label: 'Precio demasiado alto', value: '52' },
  { label: 'Ya lo tiene en otra compañía', value: '53' },
  { label: 'No localizado', value: '54' },
];

export const catalogues = {
  'portalapc/loadDataLists/loadListTaskTypeCategory': operation({}, (): TaskCategoriesResponse => ({
    labelList: listOf(categoryNames),
  })),

  'portalapc/loadDataLists/getListaTiposPorCategoria': operation(
    { categoria: 'CLI' },
    ({ categoria }: TaskTypesRequest): CodeListResponse => {
      if (!Object.hasOwn(typeNames, categoria)) throw new Refusal(12, `There is no category "${categoria}".`);
      return { genArrayList: listOf(typeNames[categoria as TaskCategoryCode]) };
    },
  ),

  'portalapc/loadDataLists/loadListClusters': operation({}, (): CodeListResponse => ({
    genArrayList: listOf(branchNames),
    status: 'OK',
  })),

  'portalapc/loadDataLists/loadListCompany': operation({}, (): CodeListResponse => ({
    genArrayList: listOf(insurerNames),
  })),

  'portalapc/loadDataLists/loadListEmployee': operation({}, (): CodeListResponse => ({
    genArrayList: [
      { label: 'Mediador', value: Employee.AGENT },
      { label: 'Berta Quintana', value: Employee.EMP1 },
      { label: 'Hugo Salinas', value: Employee.EMP2 },
      { label: 'Noa Requena', value: Employee.EMP3 },
    ],
  })),

  'portalapc/loadDataLists/loadListReasonsOK': operation({}, (): ReportReasonsResponse => ({
    status: 'OK',
    codeValueObjectArray: successReasons,
  })),

  'portalapc/loadDataLists/loadListReasonsKO': operation({}, (): ReportReasonsResponse => ({
    status: 'OK',
    codeValueObjectArray: failureReasons,
  })),
};

export function branchName(branch: InsuranceBranch | undefined): string {
  return branchNames.find(([code]) => code === branch)?.[1] ?? '';
}

function listOf(names: [code: string, name: string][]): LabelValue[] {
  return names.map(([value, label]) => ({ label, value }));
}
