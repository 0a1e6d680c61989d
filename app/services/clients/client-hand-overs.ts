import type { ClientDataParams, PersonalDataClient } from './client-data.records';
import type { ClientRelations } from './client-profile.records';
import type { ClientDocument } from '../documents/documents.records';
import { HandOverKey } from '../screens/hand-over.service';

/*
 * What the screens about a client give each other. A screen that changed something says so to the one that opened it, once
 * it has started to lead back there.
 */

export const CLIENT_DATA = new HandOverKey<ClientDataParams>();

export const NEW_DOCUMENT = new HandOverKey<{
  customerId: string;
  potentialCustomer: boolean;
  showDocumentSave: () => void;
}>();

export const CLIENT_DOCUMENT = new HandOverKey<{
  document: ClientDocument;
  showDocumentDelete: () => void;
}>();

/** The client's data in one record. Score and relations are missing when their calls failed. */
export function toClientDataParams(
  { data, addressesClient, contactDataBank }: PersonalDataClient & { data: object },
  likelihoodrecommend: number | null | undefined,
  relations: ClientRelations | null | undefined,
): ClientDataParams {
  return {
    ...data.customerData,
    wellgrid: data.wellgridIndicator,
    riskProfileValue: data.riskProfileValue,
    healthCardData: data.healthCardData ?? [],
    addressesClient: addressesClient ?? [],
    contactDataBank: contactDataBank ?? [],
    likelihoodrecommend: likelihoodrecommend ?? '',
    relations: relations ?? null,
  };
}
