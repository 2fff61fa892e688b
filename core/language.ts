/** The display language: chosen once at start-up, and asked for by requests, calendars, pictures and links. */
import { Linking } from 'react-native';
import { deviceLanguage } from '#/platform/device';
import { defaultLanguage } from './configuration';
import { joinName } from './nameJoiner';
import { refreshScene } from './scenes';
import { AuthService } from './storage/AuthService';
import { loadTexts } from './texts/languages';
import { strings, type LanguageCode } from './texts/strings';
import { DateLocaleHolder } from './time';

export interface LanguageEntry {
  title: string;
  lang: LanguageCode;
  dateLocale: string;
}

const languageList: readonly LanguageEntry[] = [
  { title: 'English', lang: 'en', dateLocale: 'en' },
  { title: '한국어', lang: 'ko', dateLocale: 'ko' },
  { title: '日本語', lang: 'ja', dateLocale: 'ja' },
  { title: 'Español', lang: 'es', dateLocale: 'es' },
  { title: '中文', lang: 'zh', dateLocale: 'zh-cn' },
  { title: 'Bahasa Indonesia', lang: 'id', dateLocale: 'id' },
  { title: 'ภาษาไทย', lang: 'th', dateLocale: 'th' },
];

class LanguageService {
  readonly languageList = languageList;
  private chosen: LanguageEntry | undefined;

  /** The chosen code; before one is chosen, the device's. */
  get defaultLan(): string {
    return this.chosen?.lang ?? deviceLanguage();
  }

  get currentLan(): string {
    return this.entryFor(this.defaultLan).title;
  }

  get isKorean(): boolean {
    return this.defaultLan === 'ko';
  }

  setCurrentLan(code?: string): void {
    const entry = this.entryFor(code);
    void AuthService.getInstance().setUsedLanguage(entry.lang);
    strings.setLanguage(entry.lang);
    DateLocaleHolder.getInstance().setDateLocale(entry.dateLocale);
    this.chosen = entry;
  }

  /** Settles once `setCurrentLan` can switch to this language. */
  prepare(code?: string): Promise<void> {
    return loadTexts(this.entryFor(code).lang);
  }

  /** The address of a page in the display language, for which `{lang}` stands. */
  pageAddress(address: string): string {
    return address.replace('{lang}', this.defaultLan);
  }

  /** Opens a web page in the display language. */
  async openLink(address: string): Promise<void> {
    try {
      await Linking.openURL(this.pageAddress(address));
    } catch {
      // No browser to open it with.
    }
  }

  refreshTitle(title: string, currentTitle?: string): void {
    if (title !== currentTitle) refreshScene({ title });
  }

  getFormattedName(givenName?: string, familyName?: string): string | undefined {
    return givenName && familyName ? joinName(givenName, familyName) : undefined;
  }

  private entryFor(code?: string): LanguageEntry {
    const find = (wanted?: string) => languageList.find(({ lang }) => lang === wanted);
    const language = (code || this.defaultLan).split('_')[0];
    return find(language) ?? find(defaultLanguage)!;
  }
}

export const languageService = new LanguageService();
