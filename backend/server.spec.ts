/*
 * Drives the back end over real HTTP, from signing in to fetching the built app's files. One
 * server, started on a free port with a small app in a temporary folder, lives for the whole run.
 * Before each test its state is put back to the sample data and a new sign-in fills `token`, which
 * `post` then sends with its calls. The tests share that server, its record of posts and its queue
 * of chosen answers, so they count on running one after another. `rawRequest` writes to a socket
 * instead, for addresses and status codes that must pass unaltered.
 */
import { mkdtemp, mkdir, rm, writeFile } from 'node:fs/promises';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { afterAll, beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { BackendControl } from './control.ts';
import { fromToday, isoDay, spanishMoment } from './dates.ts';
import { operations } from './operations.ts';
import { startServer } from './server.ts';
import type { RunningServer } from './server.ts';

/**
 * Has no slash at the start because `post` puts one between the server's address and the path. The
 * keys of `operations` are written the same way, so the constant serves for looking up an example
 * too.
 */
const PORTAL = 'com_commercialAppsWebServices/rest/portalapc';
const customer = { customerId: '0010000001', potentialId: '', scopeList: [] };

let folder: string;
let server: RunningServer;
let control: BackendControl;
/**
 * The session that `post` sends. While it is empty no Authorization header goes out. Tests
 * overwrite it to act as another user or with an ended session, and the next `beforeEach` replaces
 * it.
 */
let token: string;

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'app-'));
  // Being recursive, this makes `app` as well, which the files written below need.
  await mkdir(join(folder, 'app/assets/icon'), { recursive: true });
  // Lies beside `app`, not in it, so its text in an answer would show that a path had climbed out
  // of the served folder.
  await writeFile(join(folder, 'secret.txt'), 'tesoro');
  await writeFile(join(folder, 'app/index.html'), '<title>Agentes</title>');
  // The name ends in a mark of its content, which the caching test needs. The 400 repeated
  // characters give the compressed forms something to shrink.
  await writeFile(join(folder, 'app/main-NJP5JBO6.js'), 'start();'.repeat(50));
  await writeFile(join(folder, 'app/assets/icon/icon-contacts.svg'), '<svg />');
  // No port is given, so the system picks a free one. The address is known only now, which is why
  // the control is made after the start.
  server = await startServer({ app: join(folder, 'app') });
  control = new BackendControl(server.url);
});

beforeEach(async () => {
  // Comes before the sign-in because a reset also empties the record of posts. In this order each
  // test starts with exactly one recorded call, the login.
  await control.reset();
  // Emptied first, or the sign-in would carry the session that the test before left behind.
  token = '';
  token = (await post(`${PORTAL}/login/login`, { company: 'Q', user: 'AGT0001', password: 'Agente2026' }))
    .body.sesion;
});

afterAll(async () => {
  // The server stops before its folder is removed, so no request can still be reading from it.
  await server.close();
  await rm(folder, { recursive: true });
});

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- a test may look at any field of an answer
async function post(path: string, body: unknown): Promise<{ status: number; body: any }> {
  // A string goes out untouched, which lets a test send broken JSON. Anything else is serialised,
  // so null travels as the four characters `null`, which is valid JSON.
  const response = await fetch(`${server.url}/${path}`, {
    method: 'POST',
    headers: token ? { Authorization: `Bearer ${token}` } : {},
    body: typeof body === 'string' ? body : JSON.stringify(body),
  });
  // Expects JSON from refusals too. A dropped connection makes the returned promise reject.
  return { status: response.status, body: await response.json() };
}

/** The whole answer to a request whose address is sent as it stands. */
function rawRequest(method: string, path: string, headers: string[] = []): Promise<string> {
  // `fetch` would resolve `..` in an address before sending it, so such paths have to be written
  // by hand.
  const socket = connect(server.port, 'localhost');
  // The two empty strings at the end make the blank line that closes the headers: the last header
  // is followed by `\r\n\r\n`. `Connection: close` asks the server to end the socket after its
  // answer.
  socket.write(
    [`${method} ${path} HTTP/1.1`, 'Host: localhost', 'Connection: close', ...headers, '', ''].join('\r\n'),
  );
  // Gathers everything up to the end of the socket, status line and headers included. If the
  // server kept the connection open, this would go on waiting.
  return text(socket);
}

describe('every operation', () => {
  /** A field of each answer that the app reads, one of every part of it. */
  const answers: Record<string, string[]> = {
    'login/login': ['sesion'],
    'login/getDocumentToken': ['resData.statusToken'],
    'login/operationAllowed': ['data.permission'],
    'login/getAgentProfile': [
      'data.perfil.tipo',
      'data.ambitos.0.codigoMediador',
      'data.wpropi',
      'data.wsocia',
    ],
    'login/getScopes': ['ambitos.0.nombreMediador'],
    'login/userHasPermission': ['hasPermission'],
    'login/clientVisibleToMediator': [],
    'login/getConfigurationData': ['version', 'showMiCorvanta', 'showWellgrid', 'showTarjetaVisita'],
    'rest/checkSystemConfigHandler': [],
    'login/getMediatorData': ['mediatorData.profileImageUrl'],
    'login/checkUserFuncionality': ['userFuncionality'],
    'login/loadEnabledQuotes': ['enabledQuotesList.3'],
    'login/buildUrlWithToken': ['urlWithToken'],
    'portalapc/getBannerImagesUrl': ['bannerImagesUrl.0.image', 'bannerImagesUrl.0.link'],
    'rest/getTidewellLinksService': ['links.0.key', 'links.0.value'],
    'rest/registerDeviceHandler': ['result'],
    'rest/checkNotificationsStatusHandler': ['notificationStatus'],
    'rest/manageNotificationsHandler': ['status'],
    'loadDataLists/loadListTaskTypeCategory': ['labelList.0.label', 'labelList.0.value'],
    'loadDataLists/getListaTiposPorCategoria': ['genArrayList.0.value'],
    'loadDataLists/loadListClusters': ['genArrayList.0.value', 'status'],
    'loadDataLists/loadListCompany': ['genArrayList.0.value'],
    'loadDataLists/loadListEmployee': ['genArrayList.0.value'],
    'loadDataLists/loadListReasonsOK': ['status', 'codeValueObjectArray.0.value'],
    'loadDataLists/loadListReasonsKO': ['status', 'codeValueObjectArray.0.value'],
    'priorityTasks/getPriorityTasksByMediatorService': [
      'data.0.mediatorName',
      'data.0.listTasks.0.taskDateStart',
    ],
    'task/getTasksPaginable': [
      'listaTasksFecha.0.fecha',
      'listaTasksFecha.0.listaTareas.0.subtaskId',
      'lastPage',
    ],
    'task/getAgendaTasksPaginable': ['listaTasksFecha.0.listaTareas.0.customerName', 'lastPage'],
    'task/getCalendarMarks': ['listaMarksFecha.0.date', 'listaMarksFecha.0.marks.0'],
    'task/addTask': ['status'],
    'task/getTaskFilters': ['filters.0.codType', 'filters.0.key', 'filters.0.elements.0.code'],
    'task/getAgendaTaskFilters': ['filters.0.elements.0.value'],
    'task/getDetailTask': [
      'detailTask.idDetailTask',
      'detailTask.listaNotasTarea.0.value',
      'detailTask.taskTimeline.0.actionOrigin',
      'detailTask.taskDocuments.planDocumentation.files.0.url',
      'detailTask.taskDocuments.taskDocumentation.files.0.extension',
    ],
    'taskNotes/addTaskNote': ['noteID'],
    'taskNotes/modTaskNote': [],
    'taskNotes/delTaskNote': [],
    'reporting/reportTask': ['status', 'message', 'validationMessages'],
    'reporting/getReportTask': [
      'actionsMonitoring.status',
      'actionsMonitoring.actionMonitoringOk.reasonList.0.label',
      'actionsMonitoring.actionMonitoringKo.reasonList.0.label',
      'actionsMonitoring.actionMonitoringReplan.date',
    ],
    'portalapc/getPersonalDataClient': [
      'data.customerData.name',
      'data.customerData.age',
      'data.healthCardData.0.cardNumber',
      'addressesClient.0.adressCode',
      'contactDataBank.0.accountNumber',
    ],
    'client/checkClientAddress': ['clientAddressData.city'],
    'client/updateClientDataUnified': ['status', 'validationMessages'],
    'portalapc/search': ['resultado.0.name', 'resultado.0.customerId', 'resultado.0.potentialId'],
    'portalapc/getTimelineClient': ['timelineData.0.itemDate', 'timelineData.0.itemText'],
    'portalapc/getRelacionesClient': ['client.family.relationTags.0.relations.0.surNames'],
    'opalav/getOPALAVClient': ['listaOPALAV.0.tipoOPALAV'],
    'portalapc/getClientProjects': ['projects.0.emissionDate'],
    'portalapc/getNBP': [
      'table.rows.0.hiredCluster',
      'table.rows.0.soportesComerciales.urls.0.listDocumentation.0.name',
    ],
    'portalapc/getCustomerBusinessAmount': [
      'economicData.insuranceCost',
      'economicData.likelihoodrecommend.value',
    ],
    'portalapc/getCurrentCustomerBusiness': ['numHolderPolicies', 'tablePolicies.rows.0.polizyNumber'],
    'portalapc/getClaims': [
      'clientClaimsOpened.listClaims.0.claimNumber',
      'clientClaimsClosed.listClaims.0.cost',
    ],
    'portalapc/getSuitabilityTest': ['profile', 'url'],
    'portalapc/getFinancialPosition': ['financialPosition'],
    'rest/accessFinancialPositionUrl': ['refId'],
    'portalapc/getCCPPUrl': ['urlCorvanetDocumentoCondicionesParticulares'],
    'portalapc/getReceiptsClient': ['rows.0.numRecibo', 'rows.0.fechaVencimiento'],
    'portalapc/getCustomerNotes': ['contactListNotes.0.text', 'contactListNotes.0.category'],
    'customerNotes/getCustomerNotesByCategory': ['contactListNotesByCategory.0.contactListNotes.0.id'],
    'loadDataLists/loadListCategoriesNotes': ['data.0.categoria.label', 'data.0.subcategorias.0.value'],
    'portalapc/insertCustomerNoteRequest': ['status'],
    'customerNotes/updateCustomerNote': ['status'],
    'customerNotes/deleteCustomerNote': ['status'],
    'document/getDocumentsClient': ['documents.0.documentId', 'documents.0.bexDocumentBean.container.nombre'],
    'document/addDocumentClient': ['status'],
    'document/deleteDocumentClient': ['status'],
    'loadDataLists/loadListAliasDocuments': ['aliasDocuments.0.key'],
    'document/addDocumentTask': ['status', 'documents.0.id'],
    'document/deleteDocumentTask': [],
    'rest/viewDocumentService': ['content'],
  };

  // Walks the path one name at a time, and a number picks an item of a list:
  // `data.ambitos.0.codigoMediador` reads the code of the first scope. A null or absent step gives
  // undefined instead of throwing, so an empty list counts as a missing field.
  const fieldAt = (answer: unknown, path: string) =>
    path.split('.').reduce<unknown>((part, name) => (part as Record<string, unknown> | null)?.[name], answer);

  test('answers a valid request with the fields that the app reads', async () => {
    const missing: string[] = [];
    // Each operation is called with its own example, so the examples must stay valid requests. All
    // calls work on one state, since it is reset between tests and not between calls.
    for (const [path, { example }] of operations) {
      // Keeps the last two parts of the address, which form the keys of `answers`:
      // `.../portalapc/login/login` becomes `login/login`.
      const name = path.split('/').slice(-2).join('/');
      const { status, body } = await post(path, example);
      // The second argument puts the operation and its answer into the failure message, as one
      // test covers them all.
      expect(status, `${name}: ${JSON.stringify(body)}`).toBe(200);
      // An answer without a status passes; one that has a status must say OK, in capitals or not.
      expect(body.status ?? 'OK', name).toMatch(/^ok$/i);
      // An operation with no entry in `answers` gets the field `?`, which no answer is expected to
      // have, so it is reported by name. An empty entry asks for nothing. False, 0 and an empty
      // text count as present; only null and undefined are missing. Gaps are gathered so that one
      // run shows them all.
      missing.push(
        ...(answers[name] ?? ['?'])
          .filter((field) => fieldAt(body, field) == null)
          .map((f) => `${name} ${f}`),
      );
    }
    expect(missing).toEqual([]);
    // The check above finds operations without an entry; this one finds entries left over after an
    // operation was removed or renamed.
    expect(operations.size).toBe(Object.keys(answers).length);
  });

  test('but sign-in, configuration and public links needs a session', async () => {
    // A text that was never given out as a session, so every operation that needs one must answer
    // 403.
    token = 'expired';
    const open: string[] = [];
    for (const [path, { example }] of operations) {
      // Any status but 403 counts as open. A new operation that forgets to ask for a session
      // therefore turns up in this list and fails the test.
      if ((await post(path, example)).status !== 403) open.push(path.split('/').at(-1) ?? '');
    }
    expect(open.sort()).toEqual([
      'checkSystemConfigHandler',
      'getConfigurationData',
      'getTidewellLinksService',
      'login',
    ]);
  });
});

// `agt0002` signs in although it is written in small letters. `NOP0001` shows that signing in and
// being allowed to use the app are separate: it gets a session and a scope, but no permission.
test.each([
  ['AGT0001', 'Agente2026', 'AG', ['01234', '05678'], 'true'],
  ['agt0002', 'Agente2026', 'AG', ['04321'], 'true'],
  ['OFI0001', 'Agente2026', 'CO', ['07777'], 'true'],
  ['NOP0001', 'Agente2026', 'AG', ['02245'], 'false'],
])(
  '%s signs in with its scopes, and may use the app: %4$s',
  async (user, password, type, codes, permission) => {
    // Replaces the shared session, so the two calls below are made as this user.
    token = (await post(`${PORTAL}/login/login`, { company: 'Q', user, password })).body.sesion;
    const { data } = (await post(`${PORTAL}/login/getAgentProfile`, { userCod: user })).body;
    expect(data.perfil.tipo).toBe(type);
    expect(data.ambitos.map((scope: { codigoMediador: string }) => scope.codigoMediador)).toEqual(codes);
    // The permission is the text `true` or `false`, not a boolean; `false` as a text would count
    // as true in a condition.
    const allowed = await post(`${PORTAL}/login/operationAllowed`, { userCode: user, operation: 'X8KAPDOW' });
    expect(allowed.body.data.permission).toBe(permission);
  },
);

test('a session outlives a restart of the back end', async () => {
  // A second server with its own state and port accepts the session given out by the first. This
  // holds because `isSession` is handed the token alone, and nothing in `Backend` keeps a list of
  // sign-ins.
  const restarted = await startServer();
  const { status } = await fetch(`${restarted.url}/${PORTAL}/search`, {
    method: 'POST',
    headers: { Authorization: `Bearer ${token}` },
    body: JSON.stringify({ tipoBusqueda: 1, scopeList: [] }),
  });
  // Closed before the expectation, so that a failure does not leave the second server running.
  await restarted.close();
  expect(status).toBe(200);
});

test('staff find an agent by area and by code', async () => {
  const { ambitos: areas } = (await post(`${PORTAL}/login/getAgentProfile`, { userCod: 'EMP0001' })).body
    .data;
  // The scope of staff stands for an area, so it has no agent's code. Its area and branch codes
  // are what the search below starts from.
  expect(areas[0].codigoMediador).toBeNull();
  const scopes = async (filter: object) =>
    (await post(`${PORTAL}/login/getScopes`, { codigoCompanyia: 'Q', ...filter })).body.ambitos;
  const { codigoTerritorial, codigoSucursal } = areas[0];
  expect((await scopes({ codigoTerritorial, codigoSucursal })).length).toBeGreaterThan(1);
  // A list in `toMatchObject` must have the same length, so each code gives exactly one scope. An
  // unknown code still gives one, with a null name, not an empty list.
  expect(await scopes({ codigoMediador: '04321' })).toMatchObject([{ nombreMediador: 'Javier Ortega Ruiz' }]);
  expect(await scopes({ codigoMediador: '99999' })).toMatchObject([{ nombreMediador: null }]);
});

// Covers a password in the wrong case and an unknown user. Both get the same answer, in which
// `sesion` is the text `null`, not the JSON value.
test.each([
  ['AGT0001', 'agente2026'],
  ['AGT9999', 'Agente2026'],
])('%s with the password %s is answered "null"', async (user, password) => {
  expect((await post(`${PORTAL}/login/login`, { company: 'Q', user, password })).body).toEqual({
    sesion: 'null',
  });
});

describe('what is written is there at the next read', () => {
  // Reads the tasks from the server at each call, so a test sees what was stored and not what the
  // report answered.
  const priorityTasks = async () =>
    (
      await post('com_commercialAppsWebServices/rest/priorityTasks/getPriorityTasksByMediatorService', {
        listMediatorCode: [1234],
      })
    ).body.data[0].listTasks as { subtaskId: string; codigoEstadoTarea: string; taskDateStart: string }[];

  // Counted from today, so the test does not age. It is worked out once, so the date sent and the
  // date expected are the same text.
  const nextWeek = spanishMoment(fromToday(7, '10:15'));

  // Each outcome leaves its own state on the task: OK gives F, KO gives S and RE gives R. RE alone
  // carries a date, to which the task must move.
  test.each([
    ['OK', 'F', undefined],
    ['KO', 'S', undefined],
    ['RE', 'R', nextWeek],
  ])('a task reported as %s', async (accion, state, date) => {
    const example = operations.get(`${PORTAL}/reporting/reportTask`)?.example;
    // For OK and KO the date is undefined, and `JSON.stringify` leaves such a field out, so
    // `actionMonitoringReplan` arrives as an empty object.
    const report = { ...example, accion, actionMonitoringReplan: { date } };
    expect((await post(`${PORTAL}/reporting/reportTask`, report)).body.status).toBe('OK');
    // The report keeps the task of the operation's example, so this id has to be the one named
    // there. A reported task must also stay in the list: if it were gone, the state read below
    // would be undefined.
    const task = (await priorityTasks()).find(({ subtaskId }) => subtaskId === '500001');
    expect(task?.codigoEstadoTarea).toBe(state);
    if (date) expect(task?.taskDateStart).toBe(date);
  });

  test('a new task, in the agenda of its day', async () => {
    const day = fromToday(2, '16:45');
    await post(`${PORTAL}/task/addTask`, {
      ...operations.get(`${PORTAL}/task/addTask`)?.example,
      date: spanishMoment(day),
      scope: { mediatorCode: '01234' },
      comment: 'Llevar las llaves.',
    });
    // `isoDay` leaves the time out, and the same day at both ends limits the agenda to that one
    // day.
    const agenda = await post(`${PORTAL}/task/getAgendaTasksPaginable`, {
      listMediatorCode: ['01234'],
      filtros: [{ codType: 1, key: 'fechaActuacion', value: [isoDay(day), isoDay(day)] }],
      page: 1,
      limit: 9999,
    });
    // The new task is looked for at the end of its day, so the sample tasks of that day must come
    // before 16:45.
    expect(agenda.body.listaTasksFecha[0].listaTareas.at(-1).taskDateStart).toBe(spanishMoment(day));
  });

  test('a note, its change and its removal', async () => {
    const notes = async () => (await post(`${PORTAL}/getCustomerNotes`, customer)).body.contactListNotes;
    const [first] = await notes();
    // The copy of an existing note has every field that the operation asks for, and the null id
    // marks it as new.
    await post(`${PORTAL}/insertCustomerNoteRequest`, { ...first, id: null, text: 'Nueva' });
    // Taking the first item again relies on the newest note heading the list.
    const [added] = await notes();
    expect(added.text).toBe('Nueva');
    await post(`${PORTAL}/customerNotes/updateCustomerNote`, { ...added, text: 'Cambiada' });
    await post(`${PORTAL}/customerNotes/deleteCustomerNote`, first);
    // The lists must be equally long, so exactly one note may remain. That works because the
    // sample customer starts with one: adding makes two, and deleting `first` leaves the changed
    // one, under the id it was given.
    expect(await notes()).toMatchObject([{ id: added.id, text: 'Cambiada' }]);
  });

  test('the address of a potential client, with its province', async () => {
    const potential = { customerId: '', potentialId: '0090000001' };
    // No province is posted, yet the read below must give one. It has to fit the postcode: Spanish
    // codes beginning with 41 belong to Sevilla.
    await post(`${PORTAL}/client/updateClientDataUnified`, {
      ...potential,
      mediatorCode: 1234,
      cia: 'Q',
      data: [
        { key: 'potentialPostalCode', value: '41018' },
        { key: 'potentialTown', value: 'Sevilla' },
      ],
    });
    const read = await post(`${PORTAL}/getPersonalDataClient`, {
      ...potential,
      reference: '',
      scopeList: [],
    });
    expect(read.body.data.customerData).toMatchObject({
      potentialTown: 'Sevilla',
      potentialProvince: 'Sevilla',
    });
  });

  test('a document, whose address gives the very file', async () => {
    const document = {
      filename: 'foto.jpg',
      titulo: 'Foto',
      description: 'Foto',
      alias: 'X',
      fichero: '/9j/4AA=',
    };
    const request = { customerId: '0010000001', potentialCustomer: false, codMediador: 1234, codCia: 'Q' };
    await post(`${PORTAL}/document/addDocumentClient`, { ...request, documents: [document] });
    const read = await post(`${PORTAL}/document/getDocumentsClient`, {
      customerId: '0010000001',
      fullDocument: true,
    });
    // The address in the answer is relative, without a slash at the start. It is opened by a plain
    // GET with no Authorization header, as a browser would open a link. The first document is the
    // new one, so here too the newest leads.
    const file = await fetch(`${server.url}/${read.body.documents[0].url}`);
    expect(file.headers.get('content-type')).toBe('image/jpeg');
    // Comparing as base64 checks every byte against what was posted.
    expect(Buffer.from(await file.arrayBuffer()).toString('base64')).toBe(document.fichero);
  });
});

test('pages of tasks give every task once, in the order of their days', async () => {
  const found: string[] = [];
  const days: string[] = [];
  // `lastPage` starts as false so that the first page is always asked for, and then each answer
  // decides whether to go on. Pages count from 1.
  for (let page = 1, lastPage = false; !lastPage; page++) {
    const request = {
      listMediatorCode: ['01234'],
      filtros: [{ codType: 0, key: 'estadoTarea', value: ['P'] }],
    };
    const { body } = await post(`${PORTAL}/task/getTasksPaginable`, { ...request, page, limit: 7 });
    for (const { fecha, listaTareas } of body.listaTasksFecha) {
      // A day whose tasks are split between two pages is added twice, which the check of the order
      // allows.
      days.push(fecha);
      found.push(...listaTareas.map(({ subtaskId }: { subtaskId: string }) => subtaskId));
    }
    lastPage = body.lastPage;
  }
  // At 7 tasks a page, more than 14 means at least three pages, so the test crosses a page border
  // more than once.
  expect(found.length).toBeGreaterThan(14);
  // A set drops repeated ids, so it is smaller than the list if any task came on two pages.
  expect(new Set(found).size).toBe(found.length);
  // The days are compared as texts, so `fecha` must be written in a form that sorts by date.
  // `toSorted` returns a copy; `sort` would reorder `days` itself and the check would always pass.
  expect(days).toEqual(days.toSorted());
});

// The cases follow the order of the checks: the address is decoded, then the operation is looked
// up, then the body is parsed and compared with the example. That is why an empty object sent to
// an unknown operation gives 404 and not 400. `%E0%A4%A` breaks off in the middle of an escape, so
// it cannot be decoded.
test.each([
  ['no JSON', `${PORTAL}/search`, '{"tipoBusqueda":', 400, /not JSON/],
  ['a missing field', `${PORTAL}/search`, { tipoBusqueda: 1 }, 400, /scopeList is missing/],
  [
    'a text for a number',
    `${PORTAL}/search`,
    { tipoBusqueda: '1', scopeList: [] },
    400,
    /tipoBusqueda must be a number/,
  ],
  [
    'a value for a list',
    `${PORTAL}/search`,
    { tipoBusqueda: 1, scopeList: 'Q' },
    400,
    /scopeList must be a list/,
  ],
  ['null for the body', `${PORTAL}/search`, null, 400, /must be an object/],
  ['an unknown operation', `${PORTAL}/searchAll`, {}, 404, /no operation/],
  ['a badly written address', '%E0%A4%A', {}, 400, /address/],
])('%s is refused, and the next call is answered', async (_name, path, body, status, message) => {
  const refused = await post(path, body);
  expect(refused).toMatchObject({ status, body: { error: expect.stringMatching(message) } });
  // A valid call straight afterwards shows that the refusal left the server working.
  expect((await post(`${PORTAL}/search`, { tipoBusqueda: 1, scopeList: [] })).status).toBe(200);
});

test('doubled slashes in an address count as one', async () => {
  // `post` adds a slash before this one, so the request starts with `//` and has another pair in
  // the middle. Both must shrink to one.
  const path = '/com_commercialAppsWebServices/rest//portalapc/loadDataLists/loadListClusters';
  expect((await post(path, {})).body.status).toBe('OK');
});

test('pages of other origins may send the headers of the app', async () => {
  // Node's `fetch` sends no preflight by itself, so the request that a browser would make is
  // written out here.
  const response = await fetch(`${server.url}/${PORTAL}/search`, {
    method: 'OPTIONS',
    headers: { Origin: 'http://localhost', 'Access-Control-Request-Headers': 'authorization,iv-compania-k' },
  });
  expect(response.headers.get('access-control-allow-origin')).toBe('*');
  expect(response.headers.get('access-control-allow-headers')).toBe('authorization,iv-compania-k');
});

describe('a test or a demonstration', () => {
  const search = () => post(`${PORTAL}/search`, { tipoBusqueda: 1, scopeList: [] });

  test('reads what was posted, in order', async () => {
    await search();
    const calls = await control.posted();
    // The login is the one from `beforeEach`. Calls to the control, such as the one that reads
    // this record, are not in it.
    expect(calls.map(({ operation }) => operation.split('/').at(-1))).toEqual(['login', 'search']);
    expect(await control.posted('portalapc/search')).toMatchObject([
      { body: { tipoBusqueda: 1 }, headers: { authorization: `Bearer ${token}` } },
    ]);
  });

  test('chooses the next answers of one operation', async () => {
    // Answers wait in the order they were given. The first serves two calls and is used up, the
    // second serves one, as `times` is 1 when left out, and the fourth call reaches the real
    // operation again.
    await control.answer('search', { status: 801, times: 2 });
    await control.answer('search', { body: { resultado: [] } });
    expect((await search()).status).toBe(801);
    expect((await search()).status).toBe(801);
    expect((await search()).body).toEqual({ resultado: [] });
    expect((await search()).body.resultado.length).toBeGreaterThan(0);
  });

  test('delays an answer and drops a connection', async () => {
    // A delay with neither status nor body only postpones the real answer, so the results are
    // still there.
    await control.answer('search', { delay: 80 });
    const start = performance.now();
    expect((await search()).body.resultado.length).toBeGreaterThan(0);
    // The 5 ms below the chosen delay leave room for differences between the timer and the clock
    // that measures it.
    expect(performance.now() - start).toBeGreaterThan(75);
    await control.answer('search', { drop: true });
    await expect(search()).rejects.toThrow();
  });

  test('gets the codes below 100 as they are', async () => {
    await control.answer('search', { status: 3, body: { error: 'Requiere customerId' } });
    // The chosen answer is sent before the session and the body are checked, so a request with
    // neither is enough.
    const answer = await rawRequest('POST', `/${PORTAL}/search`, ['Content-Length: 0']);
    expect(answer).toMatch(/^HTTP\/1.1 3 /);
    expect(answer).toContain('\r\n\r\n{"error":"Requiere customerId"}');
  });

  test('is not obeyed when it is a page of another site', async () => {
    // The Origin header alone causes the refusal; without it, this request would reset the state.
    const request = { method: 'POST', headers: { Origin: 'https://example.com' }, body: '{}' };
    expect((await fetch(`${server.url}/_control/reset`, request)).status).toBe(403);
    expect((await search()).status).toBe(200);
  });
});

describe('the built app', () => {
  const open = (path: string, headers = {}) => fetch(`${server.url}${path}`, { headers });

  test('opens at every address of a screen, but not in place of a missing file', async () => {
    // There is no such file, but the request accepts HTML, so it gets the index and the app can
    // open the screen itself. The request for `missing.json` below does not name HTML and gets
    // 404, not a page in place of data.
    const response = await open('/main/home/tasks', { Accept: 'text/html' });
    expect(await response.text()).toContain('Agentes');
    expect(response.headers.get('cache-control')).toBe('no-cache');
    expect((await open('/assets/missing.json')).status).toBe(404);
  });

  test('comes compressed, and is kept by the browser when it is named by its content', async () => {
    // A HEAD request over a socket shows the headers as they were sent. Both encodings are
    // accepted, and Brotli must win.
    const answer = await rawRequest('HEAD', '/main-NJP5JBO6.js', ['Accept-Encoding: gzip, br']);
    expect(answer).toMatch(/content-encoding: br/i);
    expect(answer).toMatch(/cache-control: public, max-age=31536000, immutable/i);
    // `fetch` unpacks the answer by itself, so the text must equal the file as written.
    expect(await (await open('/main-NJP5JBO6.js')).text()).toBe('start();'.repeat(50));
    // `icon-contacts` also ends in a dash and eight letters, like `main-NJP5JBO6`, but is a plain
    // name. Kept as immutable, a changed icon would not reach the browser for a year.
    expect((await open('/assets/icon/icon-contacts.svg')).headers.get('cache-control')).toBe('no-cache');
  });

  test.each(['/../secret.txt', '/assets/..%2f..%2fsecret.txt', '/%2e%2e/secret.txt'])(
    'gives nothing from outside its folder: %s',
    async (path) => {
      // `fetch` would tidy these paths before sending them. Decoded, the second one is
      // `assets/../../secret.txt`, which from `app` leads exactly to the file beside it.
      const answer = await rawRequest('GET', path);
      expect(answer).toMatch(/^HTTP\/1.1 404/);
      expect(answer).not.toContain('tesoro');
    },
  );
});

test('the sign-on gateway takes the session of the app, and web tools answer a page', async () => {
  // The gateway reads the session from a header of its own, not from Authorization. The doubled
  // slash at the start is part of the address as called.
  const signOn = (session: string) =>
    fetch(`${server.url}//wsgateway/authEai`, { headers: { 'x-vezozovad-statustoken': session } });
  expect((await signOn(token)).status).toBe(200);
  expect((await signOn('expired')).status).toBe(403);
  // Opened without any session, and with a query, which plays no part in finding the page.
  const tool = await fetch(`${server.url}/cla_commercialWeb/mvc/myClaims?mediatorCode=01234`);
  expect(tool.headers.get('content-type')).toContain('text/html');
});
