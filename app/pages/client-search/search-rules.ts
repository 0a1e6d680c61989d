import type { ValidatorFn } from '@angular/forms';
import type { ClientSearchRequest } from '../../services/clients/client-data.records';

/** The tax numbers of natural persons, Spanish or foreign, and of legal ones. Only their form is checked. */
const naturalNumber = /^(\d{8}|[XYZ]\d{7})[A-Z]$/i;
const legalNumber = /^[A-HJ-NP-SUVW]\d{7}[\dA-J]$/i;

/** What is asked of an insured person: a number by its form, or else names. */
export type InsuredPerson = Pick<
  ClientSearchRequest,
  'apell1' | 'apell2' | 'nifCif' | 'nombre' | 'nombreEmpresa'
>;

export function naturalPerson(form: { nameNIF: string; surname1: string; surname2: string }): InsuredPerson {
  const { nameNIF, surname1: apell1, surname2: apell2 } = form;
  return naturalNumber.test(nameNIF)
    ? { apell1, apell2, nifCif: nameNIF.toUpperCase() }
    : { apell1, apell2, nombre: nameNIF };
}

export function legalPerson(name: string): InsuredPerson {
  return legalNumber.test(name) ? { nifCif: name.toUpperCase() } : { nombreEmpresa: name };
}

/** A natural person is sought by a whole number or by some of the first surname. */
export const phisicalPersonValidator: ValidatorFn = ({ value }) =>
  naturalNumber.test(value.nameNIF) || value.surname1.trim().length >= 3
    ? null
    : { phisicalPersonDataInvalid: true };

/** The initials of the first two words of a name. */
export function getAcronym(name: string | null): string {
  const [first = '', second = ''] = (name ?? '').trim().split(' ');
  return first.charAt(0) + second.charAt(0);
}
