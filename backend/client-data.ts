import type {
  AddressRequest,
  AddressResponse,
  ClientDataUpdate,
  ClientDataUpdateResponse,
  ClientSearchRequest,
  ClientSearchResponse,
  PersonalDataClient,
  PersonalDataRequest,
} from '../app/services/clients/client-data.records.ts';
import { readMoment } from './dates.ts';
import { operation, Refusal } from './operation.ts';
import { findClient, fullName } from './state.ts';
import type { Client } from './state.ts';

/** By the first two digits of a postal code, from "01". */
const provinces = [
  'Álava,Albacete,Alicante,Almería,Ávila,Badajoz,Illes Balears,Barcelona,Burgos,Cáceres,Cádiz,Castellón,Ciudad Real',
  'Córdoba,A Coruña,Cuenca,Girona,Granada,Guadalajara,Guipúzcoa,Huelva,Huesca,Jaén,León,Lleida,La Rioja,Lugo',
  'Madrid,Málaga,Murcia,Navarra,Ourense,Asturias,Palencia,Las Palmas,Pontevedra,Salamanca,Santa Cruz de Tenerife',
  'Cantabria,Segovia,Sevilla,Soria,Tarragona,Teruel,Toledo,Valencia,Valladolid,Vizcaya,Zamora,Zaragoza,Ceuta,Melilla',
].flatMap((names) => names.split(','));

export const clientData = {
  'portalapc/getPersonalDataClient': operation(
    { customerId: '0010000001', potentialId: '', reference: 'Q01234' },
    ({ customerId, potentialId }: PersonalDataRequest, { state }): PersonalDataClient => {
      const client = findClient(state, customerId, potentialId);
      if (!client) return { data: null, addressesClient: [], contactDataBank: [] };
      return {
        data: {
          customerData: { ...client.person, age: ageOn(client.person.birthDate) },
          holderCustomer: client.holder,
          insuredCustomer: client.insured,
          potentialExcluded: client.excluded,
          riskProfileValue: client.riskProfile,
          myCorvantaIndicator: client.usesPortal,
          wellgridIndicator: client.wellness,
          healthCardData: client.healthCards,
        },
        addressesClient: client.addresses,
        contactDataBank: client.accounts,
      };
    },
  ),

  'portalapc/client/checkClientAddress': operation(
    { cp: '08036', town: 'Barcelona' },
    ({ cp, town }: AddressRequest): AddressResponse => {
      const city = provinceOf(cp);
      return city && town ? { clientAddressData: { cp, town, city } } : {};
    },
  ),

  'portalapc/client/updateClientDataUnified': operation(
    {
      mediatorCode: 1234,
      cia: 'Q',
      customerId: '0010000001',
      potentialId: '',
      data: [{ key: 'email1', value: 'carmen.navarro@example.com' }],
    },
    ({ customerId, potentialId, data }: ClientDataUpdate, { state }): ClientDataUpdateResponse => {
      const client = findClient(state, customerId, potentialId);
      if (!client) throw new Refusal(6, 'There is no such client.');
      const unknown = data.filter(({ key }) => !Object.hasOwn(client.person, key));
      if (unknown.length > 0) {
        return { status: 'ERROR', validationMessages: unknown.map(({ key }) => `Campo desconocido: ${key}`) };
      }
      Object.assign(client.person, Object.fromEntries(data.map(({ key, value }) => [key, value])));
      const { potentialBankAccount, potentialPostalCode } = client.person;
      client.person.potentialProvince = provinceOf(potentialPostalCode) ?? '';
      if (potentialBankAccount) client.accounts[0].accountNumber = potentialBankAccount;
      return { status: 'OK', validationMessages: [] };
    },
  ),

  'portalapc/search': operation(
    { tipoBusqueda: 1, scopeList: [] },
    (request: ClientSearchRequest, { state }): ClientSearchResponse => {
      const agents = request.scopeList.map(({ mediatorCode }) => mediatorCode);
      return {
        resultado: state.clients
          .filter((client) => matches(client, request))
          .map((client) => {
            const visible = agents.length === 0 || agents.includes(client.mediatorCode);
            const { customerId, potentialId } = visible ? client.person : { customerId: '', potentialId: '' };
            return { name: fullName(client), customerId, potentialId };
          }),
      };
    },
  ),
};

function matches(client: Client, request: ClientSearchRequest): boolean {
  const { person } = client;
  const isPotential = !!person.potentialId;
  if (request.tipoBusqueda !== 3) {
    const isAsked = request.tipoBusqueda === 2 ? isPotential : client.holder && !isPotential;
    return isAsked && contains(`${fullName(client)} ${person.nif}`, request.parametroBusqueda);
  }
  const isLegal = ['1', '3', '4'].includes(person.personType ?? '');
  return (
    client.insured &&
    isLegal === (request.tipoPersona === 1) &&
    contains(person.nif, request.nifCif) &&
    contains(person.name, request.nombre) &&
    contains(person.name, request.nombreEmpresa) &&
    contains(person.surname1, request.apell1) &&
    contains(person.surname2, request.apell2)
  );
}

/** Whether a text holds every word asked for, in any case and with or without accents. */
function contains(text: string | null, words = ''): boolean {
  const plain = (value: string) => value.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
  return plain(words)
    .split(/\s+/)
    .every((word) => plain(text ?? '').includes(word));
}

function provinceOf(postalCode: string | null): string | undefined {
  return postalCode && /^\d{5}$/.test(postalCode) ? provinces[Number(postalCode.slice(0, 2)) - 1] : undefined;
}

function ageOn(birthDate: string | null): string {
  const birth = readMoment(`${birthDate} 00:00`);
  if (!birth) return '';
  const now = new Date();
  const hadBirthday = new Date(now.getFullYear(), birth.getMonth(), birth.getDate()) <= now;
  return String(now.getFullYear() - birth.getFullYear() - (hadBirthday ? 0 : 1));
}
