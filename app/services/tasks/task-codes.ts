/** The short codes in which the task screens and the back end speak. Codes are compared exactly: case and blanks count. */

export const TaskKind = {
  OPORTUNIDAD: 'OP',
  ALARMA: 'AL',
  AVISO: 'AV',
  TAREA_LIBRE: 'NA',
} as const;
export type TaskKind = (typeof TaskKind)[keyof typeof TaskKind];

/** The colour class of a task kind's chip. */
export const TaskTypeColor = {
  OP: 'green',
  AL: 'red',
  AV: 'white',
  NA: 'blue',
} as const satisfies Record<TaskKind, string>;
export type TaskTypeColor = (typeof TaskTypeColor)[keyof typeof TaskTypeColor];

export const TaskCategoryCode = {
  CATEGORIA_CLIENTE: 'CLI',
  CATEGORIA_NO_CLIENTE: 'NCL',
  CATEGORIA_CLIENTE_POTENCIAL: 'POT',
  CATEGORIA_OTROS: 'OTR',
} as const;
export type TaskCategoryCode = (typeof TaskCategoryCode)[keyof typeof TaskCategoryCode];

export const CategoryTaskTypeCode = {
  REFERENCIA: 'RF',
  EMAIL_CLIENTE: 'EMACLI',
  LLAMADA_CLIENTE: 'LLACLI',
  VISITA_CLIENTE: 'VISCLI',
  EMAIL_VENCIMIENTO_REFERENCIA_CLIENTE: 'EVRCLI',
  LLAMADA_VENCIMIENTO_REFERENCIA_CLIENTE: 'LVRCLI',
  VISITA_VENCIMIENTO_REFERENCIA_CLIENTE: 'VRVCLI',
  EMAIL_CLIENTE_POTENCIAL: 'EMAPOT',
  LLAMADA_CLIENTE_POTENCIAL: 'LLAPOT',
  VISITA_CLIENTE_POTENCIAL: 'VISPOT',
  EMAIL_VENCIMIENTO_REFERENCIA_CLIENTE_POTENCIAL: 'EVRPOT',
  LLAMADA_VENCIMIENTO_REFERENCIA_CLIENTE_POTENCIAL: 'LVRPOT',
  VISITA_VENCIMIENTO_REFERENCIA_CLIENTE_POTENCIAL: 'VRVPOT',
  EMAIL_NO_CLIENTE: 'EMANCL',
  LLAMADA_NO_CLIENTE: 'LLANCL',
  VISITA_NO_CLIENTE: 'VISNCL',
  EMAIL_VENCIMIENTO_NO_CLIENTE: 'EVRNCL',
  LLAMADA_VENCIMIENTO_NO_CLIENTE: 'LVRNCL',
  VISITA_VENCIMIENTO_NO_CLIENTE: 'VRVNCL',
  REUNION_COMPANYA_SEGUIMIENTO_RESULTADO: 'RCSR',
  REUNION_COMPANYA_FORMACION: 'RCFO',
  REUNION_AUXILIARES: 'RAUX',
  REUNION_EMPLEADOS: 'REMP',
  OTRAS_TAREAS_PROFESIONALES: 'OT',
  TAREA_PRIVADA: 'TL',
} as const;
export type CategoryTaskTypeCode = (typeof CategoryTaskTypeCode)[keyof typeof CategoryTaskTypeCode];

export const CompetitorInsurer = {
  ALLIANZ: 'A',
  AXA: 'B',
  BANCO_SANTANDER: 'C',
  BBVA: 'D',
  CASER: 'E',
  GRUPO_CATALANA: 'F',
  LACAIXA: 'G',
  MAPFRE: 'H',
  MUTUA_MADRILENYA: 'I',
  SANITAS: 'J',
  SANTALUCIA: 'K',
  VIDACAIXA: 'L',
  ZURICH: 'M',
  OTHER: 'N',
} as const;
export type CompetitorInsurer = (typeof CompetitorInsurer)[keyof typeof CompetitorInsurer];

export const InsuranceBranch = {
  AUTOS_PARTICULARES: '01',
  AUTOS_EMPRESAS: '02',
  MULTIRRIESGO_HOGAR: '03',
  MULTIRRIESGO_EDIFICIOS: '04',
  MULTIRRIESGO_COMERCIOS: '05',
  SALUD: '06',
  DECESOS: '07',
  EMBARCACIONES: '08',
  CASCOS_AVIACION: '09',
  MERCANCIAS: '10',
  INGENIERIA: '11',
  GARANTIA_DECENAL: '12',
  R_CIVIL_R_NUCLEARES_ASISTENCIA_JURIDICA: '13',
  INCENDIOS_ROBO_CONTINGENCIAS: '14',
  VARIOS: '15',
  MULTIRRIESGO_INDUSTRIAL: '16',
  SERVICIOS: '17',
  OTROS_MULTIRRIESGOS: '18',
  AGROSEGURO_AGRO: '19',
  VIDA_RIESGO_PARTICULARES: '20',
  VIDA_AHORRO_PARTICULARES_PPA: '21',
  VIDA_INVERSION_PARTICULARES: '22',
  VIDA_EMPRESAS: '23',
  PENSIONES: '24',
  ACCIDENTES_PARTICULARES: '25',
  ACCIDENTES_EMPRESAS: '26',
  SISTEMAS_PREVISION: '27',
  MERCANCIAS_CORPORATE: '28',
  INGENIERIA_CORPORATE: '29',
  R_CIVIL_CORPORATE: '30',
  DANYOS_CORPORTATE: '31',
} as const;
export type InsuranceBranch = (typeof InsuranceBranch)[keyof typeof InsuranceBranch];

/** Who a task is assigned to: the mediator or one of the employees. */
export const Employee = {
  AGENT: 'AGENT',
  EMP1: 'EMP01',
  EMP2: 'EMP02',
  EMP3: 'EMP03',
  EMP4: 'EMP04',
  EMP5: 'EMP05',
  EMP6: 'EMP06',
  EMP7: 'EMP07',
  EMP8: 'EMP08',
  EMP9: 'EMP09',
  EMP10: 'EMP10',
  EMP11: 'EMP11',
  EMP12: 'EMP12',
} as const;
export type Employee = (typeof Employee)[keyof typeof Employee];

/** The person type of a potential client typed in a new task; client records have person types of their own. */
export const PotentialPersonType = {
  PERSONA_FISICA: '0',
  PERSONA_JURIDICA: '1',
} as const;
export type PotentialPersonType = (typeof PotentialPersonType)[keyof typeof PotentialPersonType];

export const PotentialLevel = {
  BAJO: '1',
  MEDIO: '2',
  ALTO: '3',
} as const;
export type PotentialLevel = (typeof PotentialLevel)[keyof typeof PotentialLevel];

export const ReminderType = {
  NONE: 'NONE',
  M5: '5_MIN',
  M15: '15_MIN',
  M30: '30_MIN',
  H1: '1_HOUR',
  H2: '2_HOUR',
  D1: '1_DAY',
  D2: '2_DAY',
  W1: '1_WEEK',
} as const;
export type ReminderType = (typeof ReminderType)[keyof typeof ReminderType];

export const TaskState = {
  NUEVA: 'P',
  REPLANIFICADA: 'R',
  ENCURSO: 'E',
  FINALIZADA: 'F',
} as const;
export type TaskState = (typeof TaskState)[keyof typeof TaskState];

/** The states that a listed task can have: also finished without success, expired, unread and undefined. */
export type ListedTaskState = TaskState | 'S' | 'V' | 'X' | 'C';

export const TaskAction = {
  ACTIONOK: 'OK',
  ACTIONKO: 'KO',
  ACTIONRESCHEDULE: 'RE',
  FINISH: 'FS',
} as const;
export type TaskAction = (typeof TaskAction)[keyof typeof TaskAction];

/** In which state a task is once such a report of it was accepted. */
export const stateAfter = {
  OK: 'F',
  KO: 'S',
  RE: 'R',
  FS: 'F',
} as const satisfies Record<TaskAction, ListedTaskState>;

/** The report type sent with a report. A reschedule goes out as a success, with its own `TaskAction` beside it. */
export const ReportOperation = {
  REPORTOK: 'reportarOK',
  REPORTKO: 'reportarKO',
  REPORTRESCHEDULE: 'reportarOK',
} as const;
export type ReportOperation = (typeof ReportOperation)[keyof typeof ReportOperation];

/** The first member of a table that has a code text; nothing when the code is not of the table. */
export function memberOf<Member extends string>(
  table: Readonly<Record<Member, string>>,
  code: string,
): Member | undefined {
  return (Object.keys(table) as Member[]).find((member) => table[member] === code);
}

/** The colour class of a task kind as the back end sends it; empty for a kind outside the table. */
export function taskTypeColor(kind: string | null): TaskTypeColor | '' {
  return Object.hasOwn(TaskTypeColor, kind ?? '') ? TaskTypeColor[kind as TaskKind] : '';
}
