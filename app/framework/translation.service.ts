import type { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { TranslateLoader, TranslateService } from '@ngx-translate/core';
import type { InterpolationParameters } from '@ngx-translate/core';
import { SERVICE_CONFIG } from './service-config';

type Texts = Parameters<TranslateService['setTranslation']>[1];

/** Reads the texts of a language from the app's own files. */
export function createTranslateLoader(http: HttpClient): TranslateLoader {
  return { getTranslation: (lang) => http.get<Texts>(`assets/i18n/${lang}.json`) };
}

/**
 * The app's texts by their keys. A key without a text gives itself, so that a finished text may stand for a key;
 * a key that ends in "." finds the text that its group holds under the empty name.
 */
@Injectable({ providedIn: 'root' })
export class TranslationService {
  private readonly library = inject(TranslateService);
  private readonly loader = inject(TranslateLoader);
  private readonly config = inject(SERVICE_CONFIG, { optional: true });

  /** For a text that is drawn as markup, escape the values with `escapeMarkup`. */
  instant(key: string, params?: InterpolationParameters): string {
    return this.library.instant(key, params);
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
    return this.library.getCurrentLang();
  }

  currentLoader() {
    return this.loader;
  }

  onLangChange() {
    return this.library.onLangChange;
  }

  onTranslationChange() {
    return this.library.onTranslationChange;
  }

  onDefaultLangChange() {
    return this.library.onFallbackLangChange;
  }

  setDefaultLang(lang: string) {
    return this.library.setFallbackLang(lang);
  }

  getDefaultLang() {
    return this.library.getFallbackLang();
  }

  use(lang: string) {
    return this.library.use(lang);
  }

  getTranslation(lang: string) {
    return this.library.getTranslations(lang);
  }

  setTranslation(lang: string, translations: Texts, merge = false) {
    this.library.setTranslation(lang, translations, merge);
  }

  addLangs(languages: string[]) {
    this.library.addLangs(languages);
  }

  getLangs() {
    return this.library.getLangs();
  }

  get(key: string, params?: InterpolationParameters) {
    return this.library.get(key, params);
  }

  stream(key: string, params?: InterpolationParameters) {
    return this.library.stream(key, params);
  }

  set(key: string, value: string, lang?: string) {
    this.library.set(key, value, lang);
  }

  reloadLang(lang: string) {
    return this.library.reloadLang(lang);
  }

  resetLang(lang: string) {
    this.library.resetLang(lang);
  }

  getBrowserLang() {
    return this.library.getBrowserLang();
  }

  getBrowserCultureLang() {
    return this.library.getBrowserCultureLang();
  }
}
