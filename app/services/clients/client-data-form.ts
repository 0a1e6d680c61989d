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
  /** The keyboard for what is no plain text. */
  inputmode?: 'email' | 'numeric' | 'tel';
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

const mailChecks = [emailValidator(), Validators.maxLength(100)];

/** Describes the form of a client's data as it is for a user with these rights. */
export function describeClientData(
  client: ClientDataParams,
  rights: ClientDataRights,
  translation: TranslationService,
): ClientDataForm {
  const form = new FormDescription(client, rights, translation);
  const entries: ClientFormEntries = {
    ...form.person(),
    addressesClient: form.addresses(),
    contactDataBank: form.bankAccounts(),
    healthCardData: form.healthCards(),
    ...form.ratings(),
    morePersonalData: form.morePersonalData(),
    moreContactData: form.moreContactData(),
  };
  return { ...entries, sortElementsForm: Object.keys(entries) as (keyof ClientFormEntries)[] };
}

/** The groups of the form, and what they are put together from. */
class FormDescription {
  private readonly client: ClientDataParams;
  private readonly rights: ClientDataRights;
  private readonly translation: TranslationService;
  private readonly isLegal: boolean;

  constructor(client: ClientDataParams, rights: ClientDataRights, translation: TranslationService) {
    this.client = client;
    this.rights = rights;
    this.translation = translation;
    this.isLegal = isLegalPerson(client.personType);
  }

  person() {
    const { client } = this;
    const [career, careers] = this.isLegal ? (['cnae', 'CNAE'] as const) : (['cno', 'CNO'] as const);
    const nameLength = [Validators.minLength(3), Validators.maxLength(60)];
    return {
      name: this.element(
        'NAME.LABEL',
        joined(' ', client.name, client.surname1, client.surname2),
        this.forPotentials(
          this.field('name', 'NAME.NAME', [Validators.required, ...nameLength]),
          ...(this.isLegal
            ? []
            : [
                this.field('surname1', 'NAME.SURNAME1', [Validators.required, ...nameLength]),
                this.field('surname2', 'NAME.SURNAME2', nameLength),
              ]),
        ),
      ),
      nif: this.element(
        'DNI.LABEL',
        shown(client.nif),
        this.forPotentials(this.field('nif', 'DNI.DNI', [Validators.pattern(nifPattern)])),
      ),
      birthDate: this.element(
        'BIRTHDATE.TITLE',
        shown(client.birthDate),
        this.forPotentials(this.date('birthDate', 'BIRTHDATE.LABEL')),
      ),
      career: this.element(
        'CAREER.TITLE',
        shown(this.translation.ofCode(careers, client[career])),
        this.forPotentials(this.choice(career, 'CAREER.LABEL', careers)),
      ),
      email1: this.element(
        'EMAIL1.LABEL',
        shown(client.email1),
        this.forContact(this.field('email1', 'EMAIL1.EMAIL', mailChecks, { inputmode: 'email' })),
      ),
      cellphone1: this.element(
        'CELLPHONE1.LABEL',
        shown(client.cellphone1),
        this.forContact(
          this.field('cellphone1', 'CELLPHONE1.PHONE', [mobilePhoneValidator()], { inputmode: 'tel' }),
        ),
      ),
    };
  }

  addresses(): ClientFormGroup {
    const { client } = this;
    return {
      label: this.text('ADDRESSES_CLIENT'),
      class: 'oneColumn',
      formElements: [
        this.element('', shown(potentialAddress(client)), {
          ...this.forPotentials(
            this.field('potentialAddress', 'ADDRESS.ADDRESS', [Validators.maxLength(40)]),
            this.field('potentialPostalCode', 'ADDRESS.POSTAL_CODE', [postalCodeValidator()], {
              inputmode: 'numeric',
            }),
            this.field('potentialTown', 'ADDRESS.CITY'),
          ),
          showByClientType: potentials,
          class: 'address',
        }),
        ...client.addressesClient.map(
          ({ address, postalCode, city, province, function: use, telephone1, telephone2 }) =>
            this.element(
              '',
              [
                { text: joined(' ', address, postalCode, city, province) },
                { text: use && this.named('ADDRESS.FUNCTION', use) },
                ...subtexts(telephone1, telephone2),
              ],
              { showByClientType: customersOnly, class: 'address' },
            ),
        ),
      ],
    };
  }

  bankAccounts(): ClientFormGroup {
    const { client } = this;
    return {
      label: this.text('CONTACT_DATA_BANK.TITLE'),
      class: 'oneColumn',
      formElements: [
        ...potentialAccounts(client).map(({ accountNumber, bank, linkedTo }) =>
          this.element('', [{ text: shown(accountNumber) }, ...subtexts(shown(bank), linkedTo)], {
            ...this.forPotentials(
              this.field(
                'potentialBankAccount',
                'CONTACT_DATA_BANK.ACCOUNT_NUMBER',
                [bankAccountValidator()],
                { value: accountNumber },
              ),
            ),
            showByClientType: potentials,
            class: 'dataBank',
          }),
        ),
        ...client.contactDataBank.map(({ accountNumber, bank, linkedTo, policyNumber }) =>
          this.element('', [{ text: accountNumber }, ...subtexts(bank, linkedTo, policyNumber)], {
            showByClientType: customersOnly,
            class: 'address',
          }),
        ),
      ],
    };
  }

  healthCards(): ClientFormGroup {
    return {
      label: this.text('HEALTH_CARD_DATA.TITLE'),
      class: 'oneColumn',
      formElements: this.client.healthCardData
        .filter((card) => card !== null)
        .map(({ insuredFullName, cardNumber, expirationDate, policyNumber }) =>
          this.element(
            '',
            [
              { text: insuredFullName?.toUpperCase() ?? '' },
              ...subtexts(
                `${this.text('HEALTH_CARD_DATA.CARD_NUMBER')}: ${shown(cardNumber)}`,
                `${this.text('HEALTH_CARD_DATA.EXPIRATION_DATE')}: ${shown(expirationDate)}`,
                `${this.text('HEALTH_CARD_DATA.POLICY_NUMBER')}: ${shown(policyNumber)}`,
              ),
            ],
            { showByClientType: customersOnly, class: 'address' },
          ),
        ),
    };
  }

  ratings() {
    const { client } = this;
    const nps = shown(client.likelihoodrecommend);
    const band = npsBand(client.likelihoodrecommend);
    return {
      rating: this.element(
        'RATING.TITLE',
        client.rating ? this.translation.ofCode('CLIENT_DATA.RATING', client.rating) : '-',
      ),
      riskProfileValue: this.element('RISK_PROFILE_VALUE.TITLE', shown(client.riskProfileValue)),
      likelihoodrecommend: this.element(
        'LIKELIHOODRECOMMEND.TITLE',
        nps === '-' ? nps : `${nps} - ${band ? this.text(`LIKELIHOODRECOMMEND.NOTES.${band}`) : ''}`,
      ),
    };
  }

  morePersonalData(): ClientFormGroup {
    const { client } = this;
    return {
      label: this.text('MORE_PERSONAL_DATA'),
      class: 'twoColumn',
      formElements: [
        this.element('CUSTOMER_ID.TITLE', shown(client.customerId), { showByClientType: customers }),
        this.element('POTENTIAL_ID.TITLE', shown(client.potentialId), { showByClientType: potentials }),
        this.element(
          'PERSON_TYPE.LABEL',
          this.text(`PERSON_TYPE.${this.isLegal ? 'LEGAL' : 'PHYSICAL'}_PERSON`),
        ),
        this.element(
          'SEX.TITLE',
          this.named('SEX', client.sex),
          this.forPotentials(this.choice('sex', 'SEX.LABEL', `${FORM}SEX.CODES`)),
        ),
        this.element('AGE.TITLE', shown(client.age)),
        this.element(
          'LANGUAGE.LABEL',
          this.named('LANGUAGE', client.languageCode),
          this.forPotentials(this.choice('languageCode', 'LANGUAGE.LANGUAGE', `${FORM}LANGUAGE.CODES`)),
        ),
        this.element(
          'NATIONALITY.TITLE',
          this.named('NATIONALITY', client.nationalityCode),
          this.forPotentials(this.choice('nationalityCode', 'NATIONALITY.LABEL', `${FORM}NATIONALITY.CODES`)),
        ),
        this.element(
          'MARITAL_STATUS.TITLE',
          this.named('MARITAL_STATUS', client.maritalStatus),
          this.forPotentials(
            this.choice('maritalStatus', 'MARITAL_STATUS.LABEL', `${FORM}MARITAL_STATUS.CODES`),
          ),
        ),
        this.element(
          'CHILD_NUMBER.TITLE',
          shown(client.childNumber),
          this.forPotentials(
            this.field(
              'childNumber',
              'CHILD_NUMBER.LABEL',
              [Validators.maxLength(1), Validators.pattern(/^\d+$/)],
              { inputmode: 'numeric' },
            ),
          ),
        ),
        this.element(
          'DRIVER_LICENSE_DATE.TITLE',
          shown(client.driverLicenseDate),
          this.forPotentials(this.date('driverLicenseDate', 'DRIVER_LICENSE_DATE.LABEL')),
        ),
        this.element('FATCA.TITLE', client.fatca == null ? '-' : this.named('FATCA', client.fatca), {
          showByClientType: customers,
        }),
        this.element('EMPLOYEE.TITLE', this.named('EMPLOYEE', yesOrNo(client.employee)), {
          showByClientType: customers,
        }),
      ],
    };
  }

  moreContactData(): ClientFormGroup {
    const { client, rights } = this;
    const preferredContact = String(client.preferredContactType) === '-1' ? '' : client.preferredContactType;
    const isDigital = !['S', 'G', 'F', 'B', ''].includes(client.digitalCustomerComunication?.trim() ?? '');
    const advertisement = yesOrNo(client.advertisement);
    return {
      label: this.text('MORE_CONTACT_DATA'),
      class: 'oneColumn',
      formElements: [
        this.element('WELLGRID.LABEL', this.named('WELLGRID', client.wellgrid), {
          showByClientType: client.wellgrid && rights.showWellgrid ? all : none,
        }),
        this.element(
          'TELEPHONE1.LABEL',
          shown(client.telephone1),
          this.forContact(
            this.field('telephone1', 'TELEPHONE1.PHONE', [fixedPhoneValidator()], { inputmode: 'tel' }),
          ),
        ),
        this.element('TELEPHONE2.LABEL', shown(client.telephone2), { showByClientType: customers }),
        this.element(
          'EMAIL2.LABEL',
          shown(client.email2),
          this.forContact(this.field('email2', 'EMAIL2.EMAIL', mailChecks, { inputmode: 'email' })),
        ),
        this.element('CLIENT_TYPE.TITLE', this.named('CLIENT_TYPE', isDigital ? 'DIGITAL' : 'STANDARD'), {
          showByClientType: customers,
        }),
        this.element(
          'DIGITAL_CUSTOMER_COMUNICATION.TITLE',
          this.named('DIGITAL_CUSTOMER_COMUNICATION', client.digitalCustomerComunication),
          {
            showByClientType: customers,
            editableByClientType: rights.communication ? customers : none,
            controls: [
              this.choice(
                'digitalCustomerComunication',
                'DIGITAL_CUSTOMER_COMUNICATION.LABEL',
                `${FORM}DIGITAL_CUSTOMER_COMUNICATION.CODES`,
              ),
            ],
          },
        ),
        this.element('PREFERRED_CONTACT_TYPE.TITLE', this.named('PREFERRED_CONTACT_TYPE', preferredContact), {
          editableByClientType: rights.communication ? all : none,
          controls: [
            this.choice(
              'preferredContactType',
              'PREFERRED_CONTACT_TYPE.LABEL',
              `${FORM}PREFERRED_CONTACT_TYPE.CODES`,
              { value: preferredContact },
            ),
          ],
        }),
        this.element('LAST_CONTACT_DATE.TITLE', shown(client.lastContactDate), {
          showByClientType: customers,
        }),
        this.element('ADVERTISEMENT.TITLE', this.named('ADVERTISEMENT', advertisement), {
          editableByClientType:
            rights.contactData && (!client.advertisement || rights.advertisement) ? all : none,
          controls: [
            this.choice('advertisement', 'ADVERTISEMENT.LABEL', `${FORM}ADVERTISEMENT.CODES`, {
              value: advertisement,
            }),
          ],
        }),
      ],
    };
  }

  private text(key: string): string {
    return this.translation.instant(FORM + key);
  }

  private named(list: string, code: string | null): string {
    return shown(this.translation.ofCode(`${FORM}${list}.CODES`, code));
  }

  private element(
    label: string,
    texts: string | ClientFormElement['texts'],
    more: Partial<ClientFormElement> = {},
  ): ClientFormElement {
    return {
      label: label && this.text(label),
      texts: typeof texts === 'string' ? [{ text: texts }] : texts.filter((line) => line.text),
      showByClientType: all,
      editableByClientType: none,
      class: 'oneColumn',
      controls: [],
      ...more,
    };
  }

  private forPotentials(...controls: ClientFormControl[]) {
    return { editableByClientType: potentials, controls };
  }

  private forContact(...controls: ClientFormControl[]) {
    return { editableByClientType: this.rights.contactData ? all : none, controls };
  }

  private field(
    key: keyof CustomerData,
    label: string,
    validators: ValidatorFn[] = [],
    more: Partial<ClientFormControl> = {},
  ): ClientFormControl {
    return {
      label: this.text(label),
      key,
      value: this.client[key] as string | null,
      validators,
      typeControl: ClientControlType.TEXT,
      ...more,
    };
  }

  private date(key: keyof CustomerData, label: string): ClientFormControl {
    return this.field(key, label, [dateFormatValidator()], { typeControl: ClientControlType.DATE });
  }

  private choice(
    key: keyof CustomerData,
    label: string,
    list: string,
    more?: Partial<ClientFormControl>,
  ): ClientFormControl {
    return this.field(key, label, [], {
      typeControl: ClientControlType.CHOICE,
      elements: optionsOf(this.translation.group(list)),
      ...more,
    });
  }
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
