import type { CustomerData } from '../../app/services/clients/client-data.records.ts';
import type { ClaimRow, PolicyRow, Receipt } from '../../app/services/clients/client-profile.records.ts';
import { InsuranceBranch } from '../../app/services/tasks/task-codes.ts';
import { branchNames } from '../catalogues.ts';
import { fromToday, isoDay, spanishDay } from '../dates.ts';
import { storeClientDocument } from '../documents.ts';
import type { DocumentType } from '../documents.ts';
import { fullName, newId } from '../state.ts';
import type { Client, State } from '../state.ts';
import { pdf, photo } from './files.ts';

/** The people of the sample, in the order of their identifiers: name, surnames, sex, marital status. */
const people: [name: string, surname1: string, surname2: string, sex: 'V' | 'H', maritalStatus: string][] = [
  ['Carmen', 'Navarro', 'Ibáñez', 'H', 'C'],
  ['Andreu', 'Bosch', 'Camps', 'V', 'S'],
  ['Isabel', 'Moreno', 'Pastor', 'H', 'D'],
  ['Francisco Javier', 'Gutiérrez', 'Salas', 'V', 'C'],
  ['Núria', 'Casanovas', 'Vila', 'H', 'P'],
  ['Tomás', 'Herrero', 'Blanco', 'V', 'V'],
  [
    'María de los Ángeles Concepción',
    'Fernández de Córdoba y Figueroa',
    'Álvarez de las Asturias Bohórquez',
    'H',
    'C',
  ],
  ['Omar', 'El Amrani', '', 'V', 'C'],
  ['Laia', 'Serrat', 'Pons', 'H', 'S'],
  ['Miguel Ángel', 'Castaño', 'Redondo', 'V', 'C'],
  ['Rosa', 'Giménez', 'Tena', 'H', 'V'],
  ['Adrián', 'Lorca', 'Benítez', 'V', 'S'],
  ['Pilar', 'Escudero', 'Marín', 'H', 'C'],
  ['Joan', 'Riera', 'Mas', 'V', 'C'],
  ['Teresa', 'Aguilar', 'Duarte', 'H', 'R'],
  ['Víctor', 'Santamaría', 'Crespo', 'V', 'P'],
  ['Inés', 'Carrasco', 'Nogués', 'H', 'S'],
  ['Ramón', 'Calvo', 'Estévez', 'V', 'C'],
  ['Sofía', 'Montero', 'Quiroga', 'H', 'C'],
  ['Eduard', 'Fontanals', 'Rius', 'V', 'D'],
  ['Yolanda', 'Prieto', 'Cuesta', 'H', 'C'],
  ['Daniel', 'Bermejo', 'Arias', 'V', 'S'],
  ['Mercè', 'Torrents', 'Sala', 'H', 'C'],
  ['Alejandro', 'Vidal', 'Cortés', 'V', 'C'],
];

const companies = [
  'Transportes Montseny, S.L.',
  'Panadería La Espiga de Gràcia, S.L.',
  'Comunidad de Propietarios Provença 312',
  'Talleres Mecánicos Hermanos Duarte, S.A.',
];

const potentials: [name: string, surname1: string, surname2: string, sex: 'V' | 'H'][] = [
  ['Gemma', 'Arnau', 'Coll', 'H'],
  ['Raúl', 'Domínguez', 'Paz', 'V'],
  ['Aitana', 'Sempere', 'Llorca', 'H'],
  ['Cristian', 'Popescu', '', 'V'],
  ['Beatriz', 'Olmedo', 'Sáez', 'H'],
  ['Marc', 'Figueras', 'Roig', 'V'],
];

const places = [
  {
    street: 'Carrer de Provença 214, 3º 1ª',
    postalCode: '08036',
    city: 'Barcelona',
    province: 'Barcelona',
    at: [41.3917, 2.1553],
  },
  {
    street: 'Avinguda de Gaudí 58, 5º 2ª',
    postalCode: '08025',
    city: 'Barcelona',
    province: 'Barcelona',
    at: [41.4083, 2.1745],
  },
  {
    street: 'Carrer de Sant Joan 12',
    postalCode: '08202',
    city: 'Sabadell',
    province: 'Barcelona',
    at: [41.5463, 2.1086],
  },
  {
    street: 'Rambla de la Llibertat 31, 2º',
    postalCode: '17004',
    city: 'Girona',
    province: 'Girona',
    at: [41.9833, 2.8249],
  },
  {
    street: 'Calle de Fuencarral 120, 4º izda.',
    postalCode: '28010',
    city: 'Madrid',
    province: 'Madrid',
    at: [40.4296, -3.7026],
  },
  {
    street: 'Passeig Marítim 7, bajos',
    postalCode: '08860',
    city: 'Castelldefels',
    province: 'Barcelona',
    at: [41.2655, 1.9755],
  },
] as const;

/** What the company sells: the branch, its code in the policy numbers, the risk and the yearly fee. */
const products: [branch: InsuranceBranch, code: string, risk: string, fee: number][] = [
  [InsuranceBranch.AUTOS_PARTICULARES, 'U0', 'Turismo gasolina, matrícula 4821 KXT', 412.35],
  [InsuranceBranch.MULTIRRIESGO_HOGAR, 'E0', 'Vivienda habitual de 92 m²', 268.9],
  [InsuranceBranch.SALUD, '06', 'Cuadro médico completo, 3 asegurados', 1894.2],
  [InsuranceBranch.VIDA_RIESGO_PARTICULARES, 'A0', 'Capital de 120.000 €', 231.6],
  [InsuranceBranch.DECESOS, 'W1', 'Unidad familiar', 148.75],
  [InsuranceBranch.VIDA_AHORRO_PARTICULARES_PPA, 'S0', 'Aportación periódica mensual', 1200],
  [InsuranceBranch.ACCIDENTES_PARTICULARES, '50', 'Actividad profesional y ocio', 96.4],
];

const companyProducts: typeof products = [
  [InsuranceBranch.AUTOS_EMPRESAS, 'U1', 'Flota de 6 furgonetas', 4310.8],
  [InsuranceBranch.MULTIRRIESGO_COMERCIOS, 'E4', 'Local de 180 m² a pie de calle', 742.15],
  [InsuranceBranch.ACCIDENTES_EMPRESAS, '53', 'Convenio colectivo, 14 trabajadores', 618.9],
];

/** What usually happens; the other branches have no claims in the sample. */
const causes: Partial<Record<InsuranceBranch, string>> = {
  [InsuranceBranch.AUTOS_PARTICULARES]: 'Colisión con otro vehículo',
  [InsuranceBranch.AUTOS_EMPRESAS]: 'Rotura de luna',
  [InsuranceBranch.MULTIRRIESGO_HOGAR]: 'Daños por agua',
  [InsuranceBranch.MULTIRRIESGO_COMERCIOS]: 'Robo con fuerza',
  [InsuranceBranch.SALUD]: 'Intervención quirúrgica',
};

const bank = 'Banco Mediterráneo del Ahorro';

/** How many policies each client in turn has: some have none. */
const policyCounts = [5, 2, 3, 1, 4, 2, 3, 0];

export function addSampleClients(state: State): void {
  addSalesMaterial(state);
  people.forEach(([name, surname1, surname2, sex, maritalStatus], index) => {
    const daysOld = 365 * (28 + ((index * 7) % 45)) + index * 11;
    const client = newClient(index, {
      name,
      surname1,
      surname2,
      sex,
      maritalStatus,
      personType: '2',
      nif: nif(38_104_211 + index * 913_337),
      customerId: String(10_000_001 + index).padStart(10, '0'),
      birthDate: spanishDay(fromToday(-daysOld)),
      driverLicenseDate: index % 5 === 4 ? '' : spanishDay(fromToday(365 * 19 - daysOld)),
      childNumber: String(index % 4),
      cno: ['211', '223', '361', '511', '713'][index % 5],
      rating: ['PT', 'AU', 'AG', 'BR', 'CU', ''][index % 6],
    });
    addBusiness(state, client, index, products, policyCounts[index % policyCounts.length]);
    if (name === 'Teresa') addGaps(client);
    state.clients.push(client);
  });
  companies.forEach((name, index) => {
    const turn = people.length + index;
    const client = newClient(turn, {
      name,
      personType: name.endsWith('S.A.') ? '1' : '3',
      nif: `B${String(60_412_773 + index * 1_009).slice(0, 7)}${index}`,
      customerId: String(20_000_001 + index).padStart(10, '0'),
      cnae: ['49', '10', '68', '45'][index],
      rating: 'AU',
    });
    addBusiness(state, client, turn, companyProducts, companyProducts.length);
    state.clients.push(client);
  });
  potentials.forEach(([name, surname1, surname2, sex], index) => {
    const place = places[index % places.length];
    const account = index % 2 === 1 ? iban(`21000418${String(4_502_900_817 + index)}`.padEnd(20, '2')) : '';
    const client = newClient(people.length + companies.length + index, {
      name,
      surname1,
      surname2,
      sex,
      personType: '2',
      nif: nif(47_200_118 + index * 77_345),
      potentialId: String(90_000_001 + index).padStart(10, '0'),
      birthDate: '23/09/1990',
      potentialAddress: place.street,
      potentialPostalCode: place.postalCode,
      potentialTown: place.city,
      potentialProvince: place.province,
      potentialBankAccount: account,
    });
    client.addresses = [];
    if (account) client.accounts = [{ accountNumber: account, bank, linkedTo: '', policyNumber: '' }];
    client.holder = false;
    client.excluded = index === potentials.length - 1;
    state.clients.push(client);
  });
}

function newClient(index: number, person: Partial<CustomerData>): Client {
  const place = places[index % places.length];
  const mailName = `${person.name} ${person.surname1 ?? ''}`
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .match(/[a-z]{3,}/g)
    ?.slice(0, 3)
    .join('.');
  const telephone1 = `93${String(4_120_310 + index * 137)}`;
  return {
    mediatorCode: ['01234', '01234', '05678', '07777', '01234', '04321', '01234', '01234'][index % 8],
    person: {
      name: '',
      surname1: '',
      surname2: '',
      nif: '',
      personType: '2',
      telephone1,
      telephone2: '',
      cellphone1: `6${String(30_410_222 + index * 1_913)}`,
      cellphone2: '',
      email1: `${mailName}@example.com`,
      email2: '',
      digitalCustomer: index % 2 === 0,
      advertisement: index % 4 === 3,
      birthDate: '',
      sex: '',
      nationalityCode: '108',
      driverLicenseDate: '',
      maritalStatus: '',
      childNumber: '',
      potentialBankAccount: '',
      potentialAddress: '',
      potentialPostalCode: '',
      potentialTown: '',
      potentialProvince: '',
      cno: '',
      cnae: '',
      fatca: '00',
      potentialId: '',
      customerId: '',
      languageCode: index % 2 === 0 ? 'ES' : 'CA',
      preferredContactType: ['MV', 'EM', 'TL', 'VP'][index % 4],
      lastContactDate: spanishDay(fromToday(-3)),
      employee: false,
      rating: '',
      digitalCustomerComunication: index % 2 === 0 ? 'T' : 'S',
      ecliente: index % 2 === 0 ? 'S' : 'N',
      ...person,
    },
    holder: true,
    insured: false,
    excluded: false,
    riskProfile: '',
    usesPortal: false,
    wellness: 'NO_STATUS',
    addresses: [
      {
        address: place.street,
        postalCode: place.postalCode,
        city: place.city,
        province: place.province,
        function: '9',
        telephone1,
        telephone2: '',
        adressCode: '00',
        geoIconHidden: false,
        xlatit: String(place.at[0]),
        xlongi: String(place.at[1]),
      },
    ],
    accounts: [],
    healthCards: [],
    policies: [],
    claims: [],
    receipts: [],
    notes: [],
    documents: [],
    timeline: [],
    relations: {},
    projects: [],
    business: { insuranceCost: 0, rankingPosition: 0, rankingTotal: 0, likelihoodrecommend: { value: null } },
    recommended: undefined,
  };
}

/** Everything that comes with being a customer; whoever has no policies has nothing else either. */
function addBusiness(
  state: State,
  client: Client,
  index: number,
  offer: typeof products,
  count: number,
): void {
  if (count === 0) return;
  const chosen = Array.from({ length: count }, (_, turn) => offer[(index + turn) % offer.length]);
  const numbers = chosen.map((_, turn) => String(48_213_370 + index * 1_207 + turn * 31));
  const policyNumbers = chosen.map(([, code], turn) => `Q${code}${numbers[turn]}`);
  client.policies = chosen.map(([cluster, , insuredRisk, fee], turn): PolicyRow => {
    const years = 1 + ((index + turn * 3) % 12);
    const isHolder = !(turn === 2 && index % 2 === 0);
    const isCancelled = turn === 3;
    const due = fromToday(20 + turn * 55);
    return {
      cluster,
      polizyNumber: policyNumbers[turn],
      antiquity: years,
      tomador: isHolder,
      tap: turn === 0 ? { tap: index % 2 === 0 ? 3.5 : -1.2, status: 'TAP' } : null,
      insuredRisk,
      yearlyFee: amount(fee),
      effectiveDate: spanishDay(new Date(due.getFullYear() - years, due.getMonth(), due.getDate())),
      dueDate: spanishDay(due),
      cancellationDate: isCancelled ? spanishDay(fromToday(-40)) : null,
      urlCorvanetPoliciesCurrentDate: `pol_policyWeb/policy?number=${policyNumbers[turn]}`,
    };
  });
  client.receipts = chosen.flatMap(([ramoComun, ramoExterno, , fee], turn): Receipt[] => {
    const receipt = {
      ramoComun,
      ciaPoliza: 'Q',
      ramoExterno,
      numPoliza: numbers[turn],
      primaTota: amount(fee / 2),
    };
    const paid = `R${numbers[turn]}1`;
    const due = `R${numbers[turn]}2`;
    const isReturned = turn === 1 && index % 3 === 0;
    return [
      {
        ...receipt,
        estadoRecibo: isReturned ? 'Devuelto' : 'Pendiente',
        colorTag: isReturned ? 'orange' : 'gold',
        numRecibo: due,
        medioCobro: 'Domiciliación bancaria',
        fechaVencimiento: isoDay(fromToday(12 + turn * 9)).replaceAll('-', ''),
        // Some links still lead through the sign-on gateway.
        urlCorvanetRecibo: `wsgateway/authEai?redirUrl=rec_receiptWeb/receipt?number=${due}`,
      },
      {
        ...receipt,
        estadoRecibo: 'Cobrado',
        colorTag: 'green',
        numRecibo: paid,
        medioCobro: turn === 0 ? 'Tarjeta' : 'Domiciliación bancaria',
        fechaVencimiento: isoDay(fromToday(-170 + turn * 9)).replaceAll('-', ''),
        urlCorvanetRecibo: `rec_receiptWeb/receipt?number=${paid}`,
      },
    ].filter(({ numRecibo }) => numRecibo === paid || !client.policies[turn].cancellationDate);
  });
  client.claims = chosen
    .slice(0, 2)
    .flatMap((product, turn) => claimsOf(product, client.policies[turn], index + turn));
  client.insured = true;
  client.riskProfile = ['Conservador', 'Moderado', 'Decidido', ''][index % 4]!;
  client.usesPortal = index % 2 === 0;
  client.wellness = ['GOLD', 'SILVER', 'NO_CONTRACT', 'PLATINUM', 'BRONZE'][index % 5]!;
  client.accounts = [
    {
      accountNumber: iban(`21000418${String(4_502_000_513 + index * 7)}`.padEnd(20, '1')),
      bank,
      linkedTo: 'Pago de recibos',
      policyNumber: client.policies[0].polizyNumber,
    },
  ];
  client.healthCards = client.policies.flatMap(({ cluster, polizyNumber, dueDate }, turn) =>
    cluster === InsuranceBranch.SALUD
      ? {
          insuredFullName: fullName(client),
          cardNumber: `9724 ${numbers[turn].slice(0, 4)} ${numbers[turn].slice(4)}`,
          expirationDate: dueDate,
          policyNumber: polizyNumber,
        }
      : [],
  );
  client.business = {
    insuranceCost: Math.round(
      chosen.reduce((sum, [, , , fee], turn) => sum + (client.policies[turn].cancellationDate ? 0 : fee), 0),
    ),
    rankingPosition: 1 + ((index * 13) % 120),
    rankingTotal: 120,
    likelihoodrecommend: { value: [9, 7, null, 10, 4][index % 5]! },
  };
  client.recommended = offer.find((product) => !chosen.includes(product))?.[0];
  client.timeline = [
    { itemDate: `${isoDay(fromToday(-3))}T12:05:00`, itemText: 'Consulta de recibos en el área de clientes' },
    { itemDate: `${isoDay(fromToday(-26))}T09:15:00`, itemText: 'Llamada al servicio de atención' },
    { itemDate: `${isoDay(fromToday(-88))}T17:40:00`, itemText: 'Renovación de la póliza de hogar' },
  ];
  client.projects =
    index % 2 === 0
      ? [{ emissionDate: isoDay(fromToday(-15)), clusterName: 'Vida Riesgo', totalAmount: '19,30' }]
      : [];
  client.relations = relationsOf(index);
  client.policies.forEach((policy, turn) =>
    state.files.set(policyNumbers[turn], conditions(fullName(client), policy)),
  );
  client.documents = documentsOf(state, client);
  addNotes(state, client, index);
}

/** One customer about whom the back end lacks something everywhere, and whose first document has no type. */
function addGaps(client: Client): void {
  const { family, friends } = client.relations;
  leaveOut(client.person, 'surname2', 'birthDate', 'cno', 'email1', 'telephone1', 'rating');
  leaveOut(client.person, 'nationalityCode', 'languageCode', 'digitalCustomerComunication');
  leaveOut(client.addresses[0], 'postalCode', 'xlatit');
  leaveOut(client.accounts[0], 'bank');
  leaveOut(client.healthCards[0], 'insuredFullName');
  leaveOut(family?.relationTags?.[0]?.relations?.[0], 'surNames');
  leaveOut(friends?.relationTags?.[0], 'relations');
  leaveOut(client.policies[0], 'antiquity', 'effectiveDate');
  leaveOut(client.claims[0], 'ramo', 'dateAperture');
  leaveOut(client.receipts[0], 'estadoRecibo', 'fechaVencimiento');
  leaveOut(client.projects[0], 'emissionDate', 'totalAmount');
  leaveOut(client.timeline[1], 'itemText');
  leaveOut(client.notes[0], 'text', 'lastModificationAnotate');
  leaveOut(client.business, 'likelihoodrecommend');
  leaveOut(client.documents[0]?.bexDocumentBean, 'tipo', 'container');
}

function leaveOut<Fields extends object>(record: Fields | null | undefined, ...fields: (keyof Fields)[]) {
  Object.assign(record!, Object.fromEntries(fields.map((field) => [field, null])));
}

function addSalesMaterial(state: State): void {
  for (const [branch, name] of branchNames) {
    state.files.set(
      `argumentario-${branch}`,
      pdf(`Argumentario: ${name}`, ['Qué cubre', 'Qué nos diferencia', 'Preguntas frecuentes']),
    );
    state.files.set(`folleto-${branch}`, pdf(name, ['La tranquilidad de tenerlo todo en un mismo sitio.']));
  }
}

function claimsOf(
  [ramoGroup, ramo]: (typeof products)[number],
  policy: PolicyRow,
  index: number,
): ClaimRow[] {
  const causeDesc = causes[ramoGroup];
  if (!causeDesc) return [];
  const claim = {
    ramoGroup,
    ramo,
    domRiesgo: policy.insuredRisk,
    numPolice: policy.polizyNumber,
    causeCode: '014',
    causeDesc,
  };
  const rows = [
    { days: 6 + index * 5, closed: false, cost: 0 },
    { days: 190 + index * 3, closed: true, cost: 684.5 },
  ];
  return rows
    .filter(({ closed }) => closed || index % 3 !== 1)
    .map(({ days, closed, cost }) => {
      const claimNumber = `${fromToday(-days).getFullYear()}${ramo}${String(31_407 + index * 97 + days)}`;
      return {
        ...claim,
        claimNumber,
        cost,
        dateAperture: spanishDay(fromToday(-days), '-'),
        dateClosed: closed ? spanishDay(fromToday(21 - days), '-') : null,
        dateLastPayed: closed ? spanishDay(fromToday(19 - days), '-') : null,
        urlTracking: `cla_trackingWeb/claim?number=${claimNumber}`,
        urlCorvanet: `cla_commercialWeb/claim?number=${claimNumber}`,
      };
    });
}

function relationsOf(index: number): Client['relations'] {
  const [name, surname1, surname2] = people[(index + 5) % people.length];
  const [friend, friendSurname1, friendSurname2] = people[(index + 11) % people.length];
  if (index % 3 === 1) return {};
  return {
    family: {
      code: 'FAM',
      relationTags: [{ name: 'Cónyuge', relations: [{ name, surNames: `${surname1} ${surname2}` }] }],
    },
    friends: {
      code: 'AMI',
      relationTags: [
        {
          name: 'Recomendado por',
          relations: [{ name: friend, surNames: `${friendSurname1} ${friendSurname2}` }],
        },
      ],
    },
  };
}

function documentsOf(state: State, client: Client): Client['documents'] {
  const policy = client.policies[0];
  const samples: {
    filename: string;
    titulo: string;
    alias: DocumentType;
    file: Parameters<typeof storeClientDocument>[2];
  }[] = [
    {
      filename: `Condiciones ${policy.polizyNumber}.pdf`,
      titulo: 'Condiciones particulares vigentes',
      alias: '1269595803312KQQVEWISWVWTIS',
      file: conditions(fullName(client), policy),
    },
    {
      filename: 'Foto golpe aleta.jpg',
      titulo: 'Golpe en la aleta delantera',
      alias: '1524658004239KQYUKQITWVSSWU',
      file: photo,
    },
    {
      filename: 'DNI.pdf',
      titulo: 'Documento de identidad',
      alias: '1269595719847KQQVEWISWVWTIS',
      file: pdf('Documento de identidad', [fullName(client), client.person.nif ?? '']),
    },
  ];
  return samples.map(({ file, ...document }) => storeClientDocument(state, document, file));
}

function conditions(holder: string, policy: PolicyRow): ReturnType<typeof pdf> {
  return pdf('Condiciones particulares', [
    `Póliza: ${policy.polizyNumber}`,
    `Tomador: ${holder}`,
    `Riesgo: ${policy.insuredRisk}`,
    `Prima anual: ${policy.yearlyFee} EUR`,
    `Efecto: ${policy.effectiveDate}   Vencimiento: ${policy.dueDate}`,
  ]);
}

function addNotes(state: State, client: Client, index: number): void {
  const texts: [category: string, subCategory: string, text: string][] = [
    [
      'NE',
      'NE01',
      'Quiere ampliar la cobertura del hogar después de la reforma de la cocina.\nPrefiere que le llamemos por la tarde.',
    ],
    ['FA', 'FA01', 'Su hija mayor se saca <b>el carnet de conducir</b> este verano.<br>Buscará coche.'],
    ['NE', 'NE02', 'Pregunta por un plan de ahorro para los estudios de los niños.'],
    ['PR', 'PR01', 'Ha cambiado de trabajo: ahora viaja a menudo a Lisboa.'],
    ['TA', 'TA01', 'No estaba en casa: dice su vecina que vuelve el lunes.'],
  ];
  client.notes = texts.slice(0, 1 + (index % texts.length)).map(([category, subCategory, text], turn) => ({
    // The notes of tasks are counted apart.
    ...(category === 'TA'
      ? { id: null, idNotaTarea: String(newId(state)) }
      : { id: newId(state), idNotaTarea: null }),
    customerId: Number(client.person.customerId),
    potentialCustomerId: null,
    origin: category === 'TA' ? 'OP' : 'PER',
    category,
    subCategory,
    text,
    date: spanishDay(fromToday(-9 - turn * 34)),
    lastModificationAnotate: spanishDay(fromToday(-2 - turn * 30)),
    mediatorCode: client.mediatorCode,
  }));
}

function nif(number: number): string {
  return `${number}${'TRWAGMYFPDXBNJZSQVHLCKE'[number % 23]}`;
}

/** A Spanish account number in groups of four; "ES" counts as 1428 in its check digits. */
function iban(account: string): string {
  const check = String(98n - (BigInt(`${account}142800`) % 97n)).padStart(2, '0');
  return `ES${check}${account}`.replace(/(.{4})(?=.)/g, '$1 ');
}

function amount(value: number): string {
  return value.toLocaleString('es-ES', { minimumFractionDigits: 2, maximumFractionDigits: 2 });
}
