import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { FormControl } from '@angular/forms';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { Subject } from 'rxjs';
import { operation } from '../../http/back-end';
import { AgentCodeService } from '../session/agent-code.service';
import { AuthService } from '../session/auth.service';
import { CallsService } from '../overlays/calls.service';
import type { ClientFormElement } from './client-data-form';
import type { ClientDataParams } from './client-data.records';
import { ClientDataService } from './client-data.service';
import { ConfigurationAppService } from '../session/configuration-app.service';
const { default: texts } = await import('../../../assets/i18n/es.json');

const sessionEnds = new Subject<void>();
const rights = { isAgentOrOffice: true, contact: false, advertisement: false };
const person = {
  name: 'Gemma',
  surname1: 'Arnau',
  personType: '2',
  nif: '',
  cno: '001',
  telephone1: '931200300',
  preferredContactType: '-1',
  contactDataBank: [],
  addressesClient: [],
  healthCardData: [],
};
const account = { accountNumber: 'ES91 2100', bank: 'Banco', linkedTo: 'Recibos', policyNumber: 'Q1' };
const customer = {
  ...person,
  customerId: '0010000001',
  fatca: '',
  digitalCustomerComunication: 'T ',
  wellgrid: 'GOLD',
  contactDataBank: [account],
  addressesClient: [{ address: 'Calle Mayor 1', city: 'Madrid', function: '9', telephone1: '911' }],
  healthCardData: [null, { insuredFullName: 'Gemma Arnau', cardNumber: '97', policyNumber: 'Q2' }],
};
const potential = {
  ...person,
  potentialId: '0090000001',
  potentialAddress: 'Calle Mayor 1',
  potentialPostalCode: '8010',
  potentialTown: 'Barcelona',
  potentialBankAccount: 'ES12 0001',
};
const company = { ...customer, name: 'Talleres Duarte', surname1: '', personType: 1, cnae: '45' };

describe('ClientDataService', () => {
  let service: ClientDataService;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        provideTranslateService(),
        { provide: AgentCodeService, useValue: { isAgentOrOffice: () => rights.isAgentOrOffice } },
        { provide: CallsService, useValue: {} },
        { provide: ConfigurationAppService, useValue: { getCurrentShowWellgrid: () => true } },
        {
          provide: AuthService,
          useValue: {
            hasCLI00018Permission: () => rights.contact,
            hasX8KROBINPermission: () => rights.advertisement,
            onLogout: () => sessionEnds,
          },
        },
      ],
    });
    const translate = TestBed.inject(TranslateService);
    translate.setTranslation('es', texts);
    translate.use('es');
    service = TestBed.inject(ClientDataService);
  });

  /** All that the form has for a type of client: its elements one after the other. */
  function describeClient(client: object): { type: number; elements: ClientFormElement[] } {
    const form = service.getDataFormGeneratorObject(client as ClientDataParams);
    const type = 'potentialId' in client ? 1 : 0;
    const elements = form.sortElementsForm.flatMap((name) => {
      const entry = form[name];
      return 'formElements' in entry ? entry.formElements : entry;
    });
    return { type, elements: elements.filter(({ showByClientType }) => showByClientType.includes(type)) };
  }

  const linesOf = (client: object) =>
    describeClient(client).elements.map(({ label, texts }) =>
      [label, ...texts.map(({ text }) => text)].filter(Boolean).join(' | '),
    );
  const editableKeys = (client: object) => {
    const { type, elements } = describeClient(client);
    return elements
      .filter(({ editableByClientType }) => editableByClientType.includes(type))
      .flatMap(({ controls }) => controls.map(({ key }) => key));
  };

  it('shows a customer, also what is missing, in Spanish', () => {
    expect(linesOf(customer)).toEqual([
      'Nombre | Gemma Arnau',
      'DNI | -',
      'Fecha de nacimiento | -',
      'Profesión | Oficiales y suboficiales de las fuerzas armadas',
      'Email | -',
      'Teléfono móvil | -',
      'Calle Mayor 1 Madrid | Fiscal / Contacto | 911',
      'ES91 2100 | Banco | Recibos | Q1',
      'GEMMA ARNAU | Número de tarjeta: 97 | Fecha de caducidad: - | Número de póliza: Q2',
      'Rating | -',
      'Perfil de inversión | -',
      'Nota de NPS | -',
      'Id cliente | 0010000001',
      'Tipo | Persona física',
      'Sexo | -',
      'Edad | -',
      'Idioma | -',
      'Nacionalidad | -',
      'Estado civil | -',
      'Nº Hijos | -',
      'Carnet de conducir | -',
      'Fatca | No clasificado',
      'Empleado de la compañia | No',
      'Wellgrid | Oro',
      'Teléfono fijo | 931200300',
      'Teléfono fijo alternativo | -',
      'Email alternativo | -',
      'Tipo de cliente | Digital',
      'Vía comunicación | e-Cliente',
      'Medio contacto preferido | -',
      'Fecha último contacto | -',
      'Excluir publicidad | No',
    ]);
  });

  it('shows a potential client with the own address and account, listed or not', () => {
    const lines = linesOf(potential);
    expect(lines).toContain('Calle Mayor 1 08010\nBarcelona');
    expect(lines).toContain('ES12 0001 | -');
    expect(linesOf({ ...potential, contactDataBank: [account] })).toContain('ES91 2100 | Banco | Recibos');
    expect(lines).toContain('Id Potencial | 0090000001');
    expect(lines.join()).not.toMatch(/Id cliente|Fatca|Empleado|alternativo \| 9|Tipo de cliente|último/);
  });

  it('shows a company by its activity, and edits no surnames', () => {
    expect(linesOf(company)).toContain('Profesión | Venta y reparación de vehículos de motor y motocicletas');
    expect(editableKeys({ ...company, potentialId: '1' })).not.toContain('surname1');
  });

  it.each([
    [0, '0 - Detractor'],
    [6, '6 - Detractor'],
    [8, '8 - Neutro'],
    [10, '10 - Promotor'],
    [11, '11 - '],
    ['', '-'],
    [null, '-'],
  ])('names the score %s "%s"', (likelihoodrecommend, line) => {
    expect(linesOf({ ...customer, likelihoodrecommend })).toContain(`Nota de NPS | ${line}`);
  });

  const contact = ['email1', 'cellphone1', 'telephone1', 'email2'];
  const channels = ['digitalCustomerComunication', 'preferredContactType'];
  const staff = { isAgentOrOffice: false };
  it.each([
    ['an agent', {}, false, [...contact, ...channels, 'advertisement']],
    ['staff without the permission', staff, false, []],
    ['staff with the permission', { ...staff, contact: true }, false, [...contact, 'advertisement']],
    ['an agent', {}, true, [...contact, ...channels]],
    [
      'staff with both permissions',
      { ...staff, contact: true, advertisement: true },
      true,
      [...contact, 'advertisement'],
    ],
  ])(
    'lets %s (%o) change of a customer (without advertising: %s) only %j',
    (_, user, advertisement, keys) => {
      Object.assign(rights, { isAgentOrOffice: true, contact: false, advertisement: false }, user);
      expect(editableKeys({ ...customer, advertisement }).sort()).toEqual([...keys].sort());
    },
  );

  it.each([
    ['cno', 171, '001', '9999'],
    ['nationalityCode', 258, '101', '999'],
    ['languageCode', 23, '', 'VA'],
    ['digitalCustomerComunication', 7, 'G', 'T'],
  ])('offers for %s %i codes from "%s" to "%s", each with a name', (key, count, first, last) => {
    const form = service.getDataFormGeneratorObject(customer as never);
    const controls = [
      form.career,
      ...form.morePersonalData.formElements,
      ...form.moreContactData.formElements,
    ];
    const { elements = [] } = controls.flatMap((element) => element.controls).find((one) => one.key === key)!;
    expect(elements).toHaveLength(count);
    expect([elements[0].code, elements.at(-1)!.code]).toEqual([first, last]);
    expect(elements.every(({ value }) => value)).toBe(true);
  });

  it.each([
    ['nif', ['12345678Z', 'x1234567l', 'B1234567J', ''], ['1234567Z', 'I1234567J', '12345678Z1']],
    ['childNumber', ['3', ''], ['12', 'a']],
    ['potentialPostalCode', ['8010', '08010', ''], ['080100', '801']],
    ['name', ['Ana'], ['', 'Al', 'a'.repeat(61)]],
  ])('takes as %s %j, but not %j', (key, right, wrong) => {
    const { elements } = describeClient(potential);
    const { validators } = elements.flatMap(({ controls }) => controls).find((one) => one.key === key)!;
    expect(right.filter((text) => new FormControl(text, validators).invalid)).toEqual([]);
    expect(wrong.filter((text) => new FormControl(text, validators).valid)).toEqual([]);
  });

  it("never lists another client's documents, however late they come, nor any to the next user", () => {
    const requests = TestBed.inject(HttpTestingController);
    const answer = (customerId: string) =>
      requests
        .expectOne(({ body }) => body.customerId === customerId, operation('document/getDocumentsClient'))
        .flush({ documents: [{ documentId: customerId }] });
    service.listDocuments('1');
    answer('1');
    expect(service.getDocumentList()).toHaveLength(1);
    service.listDocuments('2');
    expect(service.getDocumentList()).toEqual([]);
    service.listDocuments('3');
    answer('3');
    answer('2');
    expect(service.getDocumentList()).toEqual([{ documentId: '3' }]);
    sessionEnds.next();
    expect(service.getDocumentList()).toEqual([]);
  });
});
