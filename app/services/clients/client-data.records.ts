import type { ScopeKey } from '../session/agent-code.records.ts';
import type { ClientRelations } from './client-profile.records.ts';
import type { Sparse } from '../sparse.ts';

export type CustomerData = Sparse<{
  name: string;
  surname1: string;
  surname2: string;
  nif: string;
  /** "1", "3" and "4" are legal persons. */
  personType: string;
  telephone1: string;
  telephone2: string;
  cellphone1: string;
  cellphone2: string;
  email1: string;
  email2: string;
  digitalCustomer: boolean;
  /** True when the client is left out of advertising. */
  advertisement: boolean;
  /** Days are "DD/MM/YYYY" throughout. */
  birthDate: string;
  age: string;
  sex: string;
  nationalityCode: string;
  driverLicenseDate: string;
  maritalStatus: string;
  childNumber: string;
  potentialBankAccount: string;
  potentialAddress: string;
  potentialPostalCode: string;
  potentialTown: string;
  potentialProvince: string;
  cno: string;
  cnae: string;
  fatca: string;
  potentialId: string;
  customerId: string;
  languageCode: string;
  preferredContactType: string;
  lastContactDate: string;
  employee: boolean;
  rating: string;
  digitalCustomerComunication: string;
  ecliente: string;
}>;

export type ClientAddress = Sparse<{
  address: string;
  postalCode: string;
  city: string;
  province: string;
  /** "1" tax, "4" contact, "9" both, "0" other. */
  function: string;
  telephone1: string;
  telephone2: string;
  /** "00" is the main address. */
  adressCode: string;
  geoIconHidden: boolean;
  xlatit: string;
  xlongi: string;
}>;

export type ClientBankAccount = Sparse<{
  accountNumber: string;
  bank: string;
  linkedTo: string;
  policyNumber: string;
}>;

export type HealthCard = Sparse<{
  insuredFullName: string;
  cardNumber: string;
  expirationDate: string;
  policyNumber: string;
}>;

export interface PersonalDataRequest {
  /** One of both is null or empty. */
  customerId: string | null;
  potentialId: string | null;
  /** The company and the agent code. */
  reference: string;
  scopeList?: ScopeKey[];
}

export interface PersonalDataClient {
  /** Null when the client is not known. */
  data:
    | ({ customerData: CustomerData } & Sparse<{
        holderCustomer: boolean;
        insuredCustomer: boolean;
        /** The potential client has unsubscribed. */
        potentialExcluded: boolean;
        riskProfileValue: string;
        myCorvantaIndicator: boolean;
        wellgridIndicator: string;
        healthCardData: (HealthCard | null)[];
      }>)
    | null;
  addressesClient: ClientAddress[] | null;
  contactDataBank: ClientBankAccount[] | null;
}

/** All that the app holds about a client, as the profile hands it to the screen that shows and edits it. */
export interface ClientDataParams extends CustomerData {
  addressesClient: ClientAddress[];
  contactDataBank: ClientBankAccount[];
  healthCardData: (HealthCard | null)[];
  riskProfileValue: string | null;
  wellgrid: string | null;
  /** 0 to 10; null or empty when the client was not asked. */
  likelihoodrecommend: number | '' | null;
  /** Null when they could not be loaded. */
  relations: ClientRelations | null;
}

export interface AddressRequest {
  cp: string;
  town: string;
}

export interface AddressResponse {
  /** Absent when the address is not known. */
  clientAddressData?: { cp: string; town: string; city: string };
}

export interface ClientDataUpdate {
  mediatorCode: number;
  cia: string;
  customerId: string;
  potentialId: string;
  data: { key: string; value: string | boolean | null }[];
}

export interface ClientDataUpdateResponse {
  /** "OK" when the data was saved. */
  status: string;
  validationMessages: string[];
}

export interface ClientSearchRequest {
  /** 1 policy holder, 2 potential client, 3 insured person. */
  tipoBusqueda: number;
  scopeList: ScopeKey[];
  parametroBusqueda?: string;
  /** 0 natural person, 1 legal person. */
  tipoPersona?: number;
  apell1?: string;
  apell2?: string;
  nifCif?: string;
  nombre?: string;
  nombreEmpresa?: string;
}

/** Both identifiers are empty when the user may not see the client. */
export type ClientSearchResult = Sparse<{
  name: string;
  customerId: string;
  potentialId: string;
}>;

export interface ClientSearchResponse {
  resultado: ClientSearchResult[];
}
