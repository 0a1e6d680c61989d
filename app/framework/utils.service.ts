import { Injectable } from '@angular/core';

type Fields = Record<string, unknown>;

/** Type tests and record helpers of the framework. */
@Injectable({ providedIn: 'root' })
export class UtilsService {
  isBoolean(value: unknown): value is boolean {
    return typeof value === 'boolean';
  }

  /** Numeric texts count. */
  isNumber(value: unknown): boolean {
    return !Number.isNaN(parseFloat(String(value))) && Number.isFinite(Number(value));
  }

  isArray(value: unknown): value is unknown[] {
    return Array.isArray(value);
  }

  isFullArray(value: unknown): value is unknown[] {
    return Array.isArray(value) && value.length > 0;
  }

  isFunction(value: unknown): value is (...args: never[]) => unknown {
    return typeof value === 'function';
  }

  isObject(value: unknown): value is Fields {
    return (
      typeof value === 'object' &&
      value !== null &&
      !Array.isArray(value) &&
      !(value instanceof RegExp) &&
      !(value instanceof Date)
    );
  }

  isEmptyObject(value: unknown): boolean {
    return typeof value === 'object' && value !== null && Object.keys(value).length === 0;
  }

  isSet<T>(value: T): value is NonNullable<T> {
    return value !== null && value !== undefined;
  }

  isUndefined(value: unknown): value is undefined {
    return value === undefined;
  }

  isEmpty(value: unknown): boolean {
    return !this.isSet(value) || value === '';
  }

  isString(value: unknown): value is string {
    return typeof value === 'string';
  }

  copy(value: unknown): Readonly<Fields> {
    return Object.freeze(this.isObject(value) ? { ...value } : {});
  }

  merge<T extends object>(target: T, ...sources: object[]): Readonly<T> {
    return Object.freeze(Object.assign(target, ...sources));
  }

  delNullProp<T extends object>(record: T, deep: boolean): T {
    for (const [key, value] of Object.entries(record)) {
      if (value === null) delete (record as Fields)[key];
      else if (deep && typeof value === 'object') this.delNullProp(value, true);
    }
    return record;
  }
}
