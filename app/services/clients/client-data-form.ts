import { type ValidatorFn, Validators } from '@angular/forms';
import type { TranslationService } from '../../framework/translation.service';
import type { ClientBankAccount, ClientDataParams, CustomerData } from './client-data.records';
import { isLegalPerson, npsBand } from './client-rules';
import { leftPadZeros } from '../left-pad-zeros';
import { joined } from '../sparse';
import {
  bankAccountValidator,
  dateFormatValidator,
  emailValidator,
  fixedPhoneValidator,
  mobilePhoneValidator,
  nifPattern,
  postalCodeValidator,
} from '../validators';

/** Whose data a form shows. The lists of types in a form also know a type 2, which no screen has. */
export const ClientType = { CUSTOMER: 0, POTENTIAL: 1 } as const;

export const ClientControlType = { TEXT: 0, CHOICE: 1, DATE: 2 } as const;

export interface ClientFormControl {
  label: string;
  /** The field of the client's record that it edits. */
  key: keyof CustomerData;
  value: string | null;
  validators: ValidatorFn[];
  typeControl: (typeof ClientControlType)[keyof typeof ClientControlType];
  /** The keyboard for a text that is a number. */
  inputmode?: 'numeric' | 'tel';
  /** What a choice offers. */
  elements?: { code: string; value: string }[];
}

/** One piece of a client's data: the lines that show it and the controls that edit it. */
export interface ClientFormElement {
  label: string;
  texts: { text: string | null; class?: 'subtext' }[];
  showByClientType: readonly number[];
  editableByClientType: readonly number[];
  class: 'oneColumn' | 'address' | 'dataBank';
  controls: ClientFormControl[];
}

export interface ClientFormGroup {
  label: string;
  class: 'oneColumn' | 'twoColumn';
  formElements: ClientFormElement[];
}

export interface ClientFormEntries {
  name: ClientFormElement;
  nif: ClientFormElement;
  birthDate: ClientFormElement;
  career: ClientFormElement;
  email1: ClientFormElement;
  cellphone1: ClientFormElement;
  addressesClient: ClientFormGroup;
  contactDataBank: ClientFormGroup;
  healthCardData: ClientFormGroup;
  rating: ClientFormElement;
  riskProfileValue: ClientFormElement;
  likelihoodrecommend: ClientFormElement;
  morePersonalData: ClientFormGroup;
  moreContactData: ClientFormGroup;
}

/** Describes the form of a client's data. */
export interface ClientDataForm extends ClientFormEntries {
  /** The entries in the order in which they show. */
  sortElementsForm: (keyof ClientFormEntries)[];
}

/** What the user may change, and what the app shows at all. */
export interface ClientDataRights {
  contactData: boolean;
  /** To take a client who is left out of advertising back into it. */
  advertisement: boolean;
  communication: boolean;
  showWellgrid: boolean;
}

const FORM = 'CLIENT_DATA_PAGE.PERSONAL_DATA_FORM.';

const all = [0, 1, 2];
const customers = [0, 2];
const customersOnly = [ClientType.CUSTOMER];
const potentials = [ClientType.POTENTIAL];
const none: number[] = [];

export function describeClientData(
  client: ClientDataParams,
  rights: ClientDataRights,
  translation: TranslationService,
): ClientDataForm {
  const text = (key: string) => translation.instant(FORM + key);
  const named = (list: string, code: string | null) =>
    shown(translation.ofCode(`${FORM}${list}.CODES`, code));

  const element = (
    label: string,
    texts: string | ClientFormElement['texts'],
    more: Partial<ClientFormElement> = {},
  ): ClientFormElement => ({
    label: label && text(label),
    texts: typeof texts === 'string' ? [{ text: texts }] : texts.filter((line) => line.text),
    showByClientType: all,
    editableByClientType: none,
    class: 'oneColumn',
    controls: [],
    ...more,
  });
  const forPotentials = (...controls: ClientFormControl[]) => ({
    editableByClientType: potentials,
    controls,
  });
  const forContact = (...controls: ClientFormControl[]) => ({
    editableByClientType: rights.contactData ? all : none,
    controls,
  });

  const field = (
    key: keyof CustomerData,
    label: string,
    validators: ValidatorFn[] = [],
    more: Partial<ClientFormControl> = {},
  ): ClientFormControl => ({
    label: text(label),
    key,
    value: client[key] as string | null,
    validators,
    typeControl: ClientControlType.TEXT,
    ...more,
  });
  const date = (key: keyof CustomerData, label: string) =>
    field(key, label, [dateFormatValidator()], { typeControl: ClientControlType.DATE });
  const choice = (key: keyof CustomerData, label: string, list: string, more?: Partial<ClientFormControl>) =>
    field(key, label, [], {
      typeControl: ClientControlType.CHOICE,
      elements: optionsOf(translation.group(list)),
      ...more,
    });

  const isLegal = isLegalPerson(client.personType);
  const [career, careers] = isLegal ? (['cnae', 'CNAE'] as const) : (['cno', 'CNO'] as const);
  const nameLength = [Validators.minLength(3), Validators.maxLength(60)];
  const mailChecks = [emailValidator(), Validators.maxLength(100)];
  const nps = shown(client.likelihoodrecommend);
  const band = npsBand(client.likelihoodrecommend);
  const preferredContact = String(client.preferredContactType) === '-1' ? '' : client.preferredContactType;
  const isDigital = !['S', 'G', 'F', 'B', ''].includes(client.digitalCustomerComunication?.trim() ?? '');
  const advertisement = yesOrNo(client.advertisement);

  const entries: ClientFormEntries = {
    name: element(
      'NAME.LABEL',
      joined(' ', client.name, client.surname1, client.surname2),
      forPotentials(
        field('name', 'NAME.NAME', [Validators.required, ...nameLength]),
        ...(isLegal
          ? []
          : [
              field('surname1', 'NAME.SURNAME1', [Validators.required, ...nameLength]),
              field('surname2', 'NAME.SURNAME2', nameLength),
            ]),
      ),
    ),
    nif: element(
      'DNI.LABEL',
      shown(client.nif),
      forPotentials(field('nif', 'DNI.DNI', [Validators.pattern(nifPattern)])),
    ),
    birthDate: element(
      'BIRTHDATE.TITLE',
      shown(client.birthDate),
      forPotentials(date('birthDate', 'BIRTHDATE.LABEL')),
    ),
    career: element(
      'CAREER.TITLE',
      shown(translation.ofCode(careers, client[career])),
      forPotentials(choice(career, 'CAREER.LABEL', careers)),
    ),
    email1: element(
      'EMAIL1.LABEL',
      shown(client.email1),
      forContact(field('email1', 'EMAIL1.EMAIL', mailChecks)),
    ),
    cellphone1: element(
      'CELLPHONE1.LABEL',
      shown(client.cellphone1),
      forContact(field('cellphone1', 'CELLPHONE1.PHONE', [mobilePhoneValidator()], { inputmode: 'tel' })),
    ),
    addressesClient: {
      label: text('ADDRESSES_CLIENT'),
      class: 'oneColumn',
      formElements: [
        element('', shown(potentialAddress(client)), {
          ...forPotentials(
            field('potentialAddress', 'ADDRESS.ADDRESS', [Validators.maxLength(40)]),
            field('potentialPostalCode', 'ADDRESS.POSTAL_CODE', [postalCodeValidator()], {
              inputmode: 'numeric',
            }),
            field('potentialTown', 'ADDRESS.CITY'),
          ),
          showByClientType: potentials,
          class: 'address',
        }),
        ...client.addressesClient.map(
          ({ address, postalCode, city, province, function: use, telephone1, telephone2 }) =>
            element(
              '',
              [
                { text: joined(' ', address, postalCode, city, province) },
                { text: use && named('ADDRESS.FUNCTION', use) },
                ...subtexts(telephone1, telephone2),
              ],
              { showByClientType: customersOnly, class: 'address' },
            ),
        ),
      ],
    },
    contactDataBank: {
      label: text('CONTACT_DATA_BANK.TITLE'),
      class: 'oneColumn',
      formElements: [
        ...potentialAccounts(client).map(({ accountNumber, bank, linkedTo }) =>
          element('', [{ text: shown(accountNumber) }, ...subtexts(shown(bank), linkedTo)], {
            ...forPotentials(
              field('potentialBankAccount', 'CONTACT_DATA_BANK.ACCOUNT_NUMBER', [bankAccountValidator()], {
                value: accountNumber,
              }),
            ),
            showByClientType: potentials,
            class: 'dataBank',
          }),
        ),
        ...client.contactDataBank.map(({ accountNumber, bank, linkedTo, policyNumber }) =>
          element('', [{ text: accountNumber }, ...subtexts(bank, linkedTo, policyNumber)], {
            showByClientType: customersOnly,
            class: 'address',
          }),
        ),
      ],
    },
    healthCardData: {
      label: text('HEALTH_CARD_DATA.TITLE'),
      class: 'oneColumn',
      formElements: client.healthCardData
        .filter((card) => card !== null)
        .map(({ insuredFullName, cardNumber, expirationDate, policyNumber }) =>
          element(
            '',
            [
              { text: insuredFullName?.toUpperCase() ?? '' },
              ...subtexts(
                `${text('HEALTH_CARD_DATA.CARD_NUMBER')}: ${shown(cardNumber)}`,
                `${text('HEALTH_CARD_DATA.EXPIRATION_DATE')}: ${shown(expirationDate)}`,
                `${text('HEALTH_CARD_DATA.POLICY_NUMBER')}: ${shown(policyNumber)}`,
              ),
            ],
            { showByClientType: customersOnly, class: 'address' },
          ),
        ),
    },
    rating: element(
      'RATING.TITLE',
      client.rating ? translation.ofCode('CLIENT_DATA.RATING', client.rating) : '-',
    ),
    riskProfileValue: element('RISK_PROFILE_VALUE.TITLE', shown(client.riskProfileValue)),
    likelihoodrecommend: element(
      'LIKELIHOODRECOMMEND.TITLE',
      nps === '-' ? nps : `${nps} - ${band ? text(`LIKELIHOODRECOMMEND.NOTES.${band}`) : ''}`,
    ),
    morePersonalData: {
      label: text('MORE_PERSONAL_DATA'),
      class: 'twoColumn',
      formElements: [
        element('CUSTOMER_ID.TITLE', shown(client.customerId), { showByClientType: customers }),
        element('POTENTIAL_ID.TITLE', shown(client.potentialId), { showByClientType: potentials }),
        element('PERSON_TYPE.LABEL', text(`PERSON_TYPE.${isLegal ? 'LEGAL' : 'PHYSICAL'}_PERSON`)),
        element(
          'SEX.TITLE',
          named('SEX', client.sex),
          forPotentials(choice('sex', 'SEX.LABEL', `${FORM}SEX.CODES`)),
        ),
        element('AGE.TITLE', shown(client.age)),
        element(
          'LANGUAGE.LABEL',
          named('LANGUAGE', client.languageCode),
          forPotentials(choice('languageCode', 'LANGUAGE.LANGUAGE', `${FORM}LANGUAGE.CODES`)),
        ),
        element(
          'NATIONALITY.TITLE',
          named('NATIONALITY', client.nationalityCode),
          forPotentials(choice('nationalityCode', 'NATIONALITY.LABEL', `${FORM}NATIONALITY.CODES`)),
        ),
        element(
          'MARITAL_STATUS.TITLE',
          named('MARITAL_STATUS', client.maritalStatus),
          forPotentials(choice('maritalStatus', 'MARITAL_STATUS.LABEL', `${FORM}MARITAL_STATUS.CODES`)),
        ),
        element(
          'CHILD_NUMBER.TITLE',
          shown(client.childNumber),
          forPotentials(
            field(
              'childNumber',
              'CHILD_NUMBER.LABEL',
              [Validators.maxLength(1), Validators.pattern(/^\d+$/)],
              { inputmode: 'numeric' },
            ),
          ),
        ),
        element(
          'DRIVER_LICENSE_DATE.TITLE',
          shown(client.driverLicenseDate),
          forPotentials(date('driverLicenseDate', 'DRIVER_LICENSE_DATE.LABEL')),
        ),
        element('FATCA.TITLE', client.fatca === null ? '-' : named('FATCA', client.fatca), {
          showByClientType: customers,
        }),
        element('EMPLOYEE.TITLE', named('EMPLOYEE', yesOrNo(client.employee)), {
          showByClientType: customers,
        }),
      ],
    },
    moreContactData: {
      label: text('MORE_CONTACT_DATA'),
      class: 'oneColumn',
      formElements: [
        element('WELLGRID.LABEL', named('WELLGRID', client.wellgrid), {
          showByClientType: client.wellgrid && rights.showWellgrid ? all : none,
        }),
        element(
          'TELEPHONE1.LABEL',
          shown(client.telephone1),
          forContact(field('telephone1', 'TELEPHONE1.PHONE', [fixedPhoneValidator()], { inputmode: 'tel' })),
        ),
        element('TELEPHONE2.LABEL', shown(client.telephone2), { showByClientType: customers }),
        element(
          'EMAIL2.LABEL',
          shown(client.email2),
          forContact(field('email2', 'EMAIL2.EMAIL', mailChecks)),
        ),
        element('CLIENT_TYPE.TITLE', named('CLIENT_TYPE', isDigital ? 'DIGITAL' : 'STANDARD'), {
          showByClientType: customers,
        }),
        element(
          'DIGITAL_CUSTOMER_COMUNICATION.TITLE',
          named('DIGITAL_CUSTOMER_COMUNICATION', client.digitalCustomerComunication),
          {
            showByClientType: customers,
            editableByClientType: rights.communication ? customers : none,
            controls: [
              choice(
                'digitalCustomerComunication',
                'DIGITAL_CUSTOMER_COMUNICATION.LABEL',
                `${FORM}DIGITAL_CUSTOMER_COMUNICATION.CODES`,
              ),
            ],
          },
        ),
        element('PREFERRED_CONTACT_TYPE.TITLE', named('PREFERRED_CONTACT_TYPE', preferredContact), {
          editableByClientType: rights.communication ? all : none,
          controls: [
            choice(
              'preferredContactType',
              'PREFERRED_CONTACT_TYPE.LABEL',
              `${FORM}PREFERRED_CONTACT_TYPE.CODES`,
              { value: preferredContact },
            ),
          ],
        }),
        element('LAST_CONTACT_DATE.TITLE', shown(client.lastContactDate), { showByClientType: customers }),
        element('ADVERTISEMENT.TITLE', named('ADVERTISEMENT', advertisement), {
          editableByClientType:
            rights.contactData && (!client.advertisement || rights.advertisement) ? all : none,
          controls: [
            choice('advertisement', 'ADVERTISEMENT.LABEL', `${FORM}ADVERTISEMENT.CODES`, {
              value: advertisement,
            }),
          ],
        }),
      ],
    },
  };
  return { ...entries, sortElementsForm: Object.keys(entries) as (keyof ClientFormEntries)[] };
}

function shown(value: string | number | null | undefined): string {
  return String(value ?? '') || '-';
}

function subtexts(...texts: (string | null)[]): ClientFormElement['texts'] {
  return texts.map((text) => ({ text, class: 'subtext' }));
}

function yesOrNo(isSet: boolean | null): 'YES' | 'NO' {
  return isSet ? 'YES' : 'NO';
}

/** In the order of the texts; numbers by their value, as an object has "111" before "001". */
function optionsOf(names: Record<string, string>): ClientFormControl['elements'] {
  return Object.entries(names)
    .sort(([one], [other]) => Number(one) - Number(other))
    .map(([code, value]) => ({ code, value }));
}

function potentialAddress(client: ClientDataParams): string {
  const { potentialAddress, potentialPostalCode, potentialTown, potentialProvince } = client;
  if (!potentialAddress) return '';
  const postalCode = potentialPostalCode && leftPadZeros(potentialPostalCode, 5);
  return joined(
    '\n',
    joined(' ', potentialAddress, postalCode),
    joined(' ', potentialTown, potentialProvince),
  );
}

/** The one account of a potential client who has any; the list of accounts may lack it, or its number. */
function potentialAccounts({ contactDataBank, potentialBankAccount }: ClientDataParams): ClientBankAccount[] {
  if (!potentialBankAccount) return [];
  const [listed = { accountNumber: null, bank: '', linkedTo: '', policyNumber: '' }] = contactDataBank;
  return [{ ...listed, accountNumber: listed.accountNumber ?? potentialBankAccount }];
}
