import { InsuranceBranch, TaskKind } from '../app/services/tasks/task-codes.ts';

/** A commercial plan, which produces tasks of one kind. */
export interface Plan {
  code: string;
  name: string;
  kind: TaskKind;
  description: string;
  origin: string;
  branch: InsuranceBranch | undefined;
}

const { OPORTUNIDAD, ALARMA, AVISO, TAREA_LIBRE } = TaskKind;
const { AUTOS_PARTICULARES, MULTIRRIESGO_HOGAR, SALUD } = InsuranceBranch;

export const plans = {
  homeSale: plan(
    'CRUHOG',
    'Venta cruzada hogar',
    OPORTUNIDAD,
    'Tiene el coche con nosotros y la vivienda sin asegurar.',
    'PLA',
    MULTIRRIESGO_HOGAR,
  ),
  healthSale: plan(
    'CRUSAL',
    'Salud para la familia',
    OPORTUNIDAD,
    'Ha pedido precio de salud para tres personas desde el área de clientes.',
    'DIG',
    SALUD,
  ),
  lead: plan(
    'LEADMD',
    'Lead de campaña digital',
    OPORTUNIDAD,
    'Ha dejado su teléfono en la web para que le llamemos hoy.',
    'DIG',
    AUTOS_PARTICULARES,
  ),
  dueDate: plan(
    'PROVEN',
    'Promesa de vencimiento',
    OPORTUNIDAD,
    'Su seguro de hogar en otra compañía vence el mes que viene.',
    'CLI',
    MULTIRRIESGO_HOGAR,
  ),
  potentialDueDate: plan(
    'PRMVCP',
    'Promesa de vencimiento de cliente potencial',
    OPORTUNIDAD,
    'Su seguro de coche en otra compañía vence pronto.',
    'POT',
    AUTOS_PARTICULARES,
  ),
  returnedReceipt: plan(
    'RECDEV',
    'Recibo devuelto',
    ALARMA,
    'El banco ha devuelto el último recibo. Hay que acordar otra forma de pago.',
    'CON',
    AUTOS_PARTICULARES,
  ),
  cancellation: plan(
    'ANUPOL',
    'Petición de anulación',
    ALARMA,
    'Ha pedido la baja de la póliza al vencimiento por el precio.',
    'SAC',
    AUTOS_PARTICULARES,
  ),
  openClaim: plan(
    'SINABI',
    'Siniestro abierto',
    AVISO,
    'El perito ha entregado su informe. Conviene explicar al cliente los siguientes pasos.',
    'SIN',
    AUTOS_PARTICULARES,
  ),
  released: plan(
    'OPLIBE',
    'Operación liberada',
    AVISO,
    'La operación que esperaba autorización ya se puede emitir.',
    'EMI',
    MULTIRRIESGO_HOGAR,
  ),
  free: plan(
    'TARLIB',
    'Tarea libre',
    TAREA_LIBRE,
    'Repasar con el cliente todas sus pólizas.',
    'AGM',
    undefined,
  ),
} satisfies Record<string, Plan>;

function plan(
  code: string,
  name: string,
  kind: TaskKind,
  description: string,
  origin: string,
  branch: InsuranceBranch | undefined,
): Plan {
  return { code, name, kind, description, origin, branch };
}
