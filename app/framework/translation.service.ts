import { inject, Injectable } from '@angular/core';
import { TranslateLoader, TranslateService } from '@ngx-translate/core';
import type { InterpolationParameters } from '@ngx-translate/core';
import { from } from 'rxjs';
import { SERVICE_CONFIG } from './service-config';

type Texts = Parameters<TranslateService['setTranslation']>[1];

/** Reads the texts of a language from the app's own files: the first screen needs them before any call to the back end. */
export function createTranslateLoader(): TranslateLoader {
  const read = async (lang: string): Promise<Texts> => (await fetch(`assets/i18n/${lang}.json`)).json();
  return { getTranslation: (lang) => from(read(lang)) };
}

/**
 * The app's texts by their keys. A key without a text gives itself, so that a finished text may stand for a key;
 * a key that ends in "." finds the text that its group holds under the empty name.
 */
@Injectable({ providedIn: 'root' })
export class TranslationService {
  private readonly translate = inject(TranslateService);
  private readonly loader = inject(TranslateLoader);
  private readonly config = inject(SERVICE_CONFIG, { optional: true });

  /** For a text that is drawn as markup, escape the values with `escapeMarkup`. */
  instant(key: string, params?: InterpolationParameters): string {
    return this.translate.instant(key, params);
  }

  /** The text of a code of the back end. A code that is new there stands for itself. */
  ofCode(group: string, code: string | null | undefined): string {
    const key = `${group}.${code?.trim() ?? ''}`;
    const text = this.instant(key);
    return text === key ? (code ?? '') : text;
  }

  /** All texts of a group by the last part of their keys, in the order of the file. */
  group(key: string): Record<string, string> {
    return this.translate.instant(key);
  }

  initTranslation(): void {
    if (!this.config) {
      console.log('No configuration provided. This service has not default values. Set them before use.');
      return;
    }
    const { languages, defaultLanguage, currentLanguage } = this.config;
    if (languages) this.addLangs(this.splitLanguages(languages));
    if (defaultLanguage) this.setDefaultLang(defaultLanguage);
    if (currentLanguage) this.use(currentLanguage);
  }

  splitLanguages(languages: string): string[] {
    return languages.split('|').filter((language) => language !== '');
  }

  currentLang() {
    return this.translate.getCurrentLang();
  }

  currentLoader() {
    return this.loader;
  }

  onLangChange() {
    return this.translate.onLangChange;
  }

  onTranslationChange() {
    return this.translate.onTranslationChange;
  }

  onDefaultLangChange() {
    return this.translate.onFallbackLangChange;
  }

  setDefaultLang(lang: string) {
    return this.translate.setFallbackLang(lang);
  }

  getDefaultLang() {
    return this.translate.getFallbackLang();
  }

  use(lang: string) {
    return this.translate.use(lang);
  }

  getTranslation(lang: string) {
    return this.translate.getTranslations(lang);
  }

  setTranslation(lang: string, translations: Texts, merge = false) {
    this.translate.setTranslation(lang, translations, merge);
  }

  addLangs(languages: string[]) {
    this.translate.addLangs(languages);
  }

  getLangs() {
    return this.translate.getLangs();
  }

  get(key: string, params?: InterpolationParameters) {
    return this.translate.get(key, params);
  }

  stream(key: string, params?: InterpolationParameters) {
    return this.translate.stream(key, params);
  }

  set(key: string, value: string, lang?: string) {
    this.translate.set(key, value, lang);
  }

  reloadLang(lang: string) {
    return this.translate.reloadLang(lang);
  }

  resetLang(lang: string) {
    this.translate.resetLang(lang);
  }

  getBrowserLang() {
    return this.translate.getBrowserLang();
  }

  getBrowserCultureLang() {
    return this.translate.getBrowserCultureLang();
  }
}
