/** The account's country, the country a form works with, and the list of countries. */
import { reportError } from '#/platform/crashReporter';
import { deviceCountry } from '#/platform/device';
import { domesticCountryCode } from './configuration';
import { digitsOf } from './digitsOf';
import { callingCodeOf } from './phoneNumber';
import { textOf } from './serverValues';
import { AuthService } from './storage/AuthService';

export interface CountryInfo {
  country_code: string;
  country_name: string;
  /** One or more calling codes, with commas between them. Some countries have none. */
  country_phone_code: string | null;
}

export interface CurrencyPair {
  kr: string;
  global: string;
}

type CountryIndex = Record<string, CountryInfo>;
type CountryReply = { countryInfo?: CountryInfo[] } | undefined;

class CountryService {
  private accountCountry = '';
  private currentCountry = '';
  private countries: CountryInfo[] = [];
  private byCode: CountryIndex | undefined;
  private byPhoneCode: CountryIndex | undefined;
  private askServer: () => Promise<CountryReply> = async () => undefined;

  /**
   * `core` cannot import the calls of the back ends, so the one for the country list is given here when the app starts.
   */
  loadCountriesWith(askServer: () => Promise<CountryReply>): void {
    this.askServer = askServer;
  }

  /** An account of any country but the home country sees the global screens and currency words. */
  get isGlobalAccount(): boolean {
    return this.accountCountry !== '' && this.accountCountry !== domesticCountryCode;
  }

  /** A host without a country may also say `null`. */
  setCountryCodeBelongToAccount(given?: string | null): void {
    const code = given ?? domesticCountryCode;
    void AuthService.getInstance().setCountryCodeOfAccount(code);
    this.accountCountry = code.toUpperCase();
  }

  getCountryCodeBelongToAccount(): string {
    return this.accountCountry;
  }

  /** The text with every currency run, such as `#원#`, replaced by the word for the account's country. */
  getStringByAccount(text?: string, pair?: CurrencyPair): string {
    if (!text || !pair) return '';
    return text.replace(/#[^#]+#/g, () => this.getCurrencyByAccount(pair));
  }

  getCurrencyByAccount(pair: CurrencyPair): string {
    return this.isGlobalAccount ? pair.global : pair.kr;
  }

  setCurrentCountryCode(code: string): void {
    if (!code) throw new TypeError('countryCode is falsy value');
    this.currentCountry = code.toUpperCase();
  }

  getCurrentCountryCode(): string {
    return this.currentCountry || deviceCountry();
  }

  resetCurrentCountryCode(): boolean {
    if (!this.accountCountry) return false;
    this.currentCountry = this.accountCountry;
    return true;
  }

  async getCountryInfo(): Promise<CountryInfo[]> {
    await this.ensureCountries();
    if (this.countries.length === 0) throw new Error('countryInfo is undefined');
    return this.countries;
  }

  async getCurrentCountryInfo(): Promise<CountryInfo | undefined> {
    await this.ensureCountries();
    if (!this.byCode) throw new Error('countryInfo is undefined');
    return this.byCode[this.getCurrentCountryCode()];
  }

  async getCountryListByCountryCode(): Promise<CountryIndex | undefined> {
    await this.ensureCountries();
    return this.byCode;
  }

  async getCountryListByCountryPhoneCode(): Promise<CountryIndex | undefined> {
    await this.ensureCountries();
    return this.byPhoneCode;
  }

  /** Splits a telephone number at the longest calling code it begins with. */
  async findCountryCodeAndCallingCode(phoneNumber: string) {
    await this.ensureCountries();
    const digits = digitsOf(phoneNumber);
    for (let length = digits.length; length > 0; length--) {
      const callingCode = digits.slice(0, length);
      const country = this.countries.find(({ country_phone_code }) =>
        textOf(country_phone_code)
          .split(',')
          .some((code) => digitsOf(code) === callingCode),
      );
      if (country) {
        return { countryCode: country.country_code, callingCode, phoneNumWithoutCountryCode: digits.slice(length) };
      }
    }
    return { countryCode: '', callingCode: '', phoneNumWithoutCountryCode: digits };
  }

  /**
   * Parts the stored number of a workplace, which can be of another country: `country` is then that one, and has only the
   * one calling code.
   */
  async partPhoneNumber(digits: string, own: CountryInfo): Promise<{ country: CountryInfo; number: string }> {
    const ownCode = callingCodeOf(own.country_phone_code, digits);
    const ownDigits = digitsOf(ownCode);
    if (digits.startsWith(ownDigits))
      return { country: { ...own, country_phone_code: ownCode }, number: digits.slice(ownDigits.length) };
    const found = await this.findCountryCodeAndCallingCode(digits);
    const country = this.byCode?.[found.countryCode] ?? own;
    return {
      country: { ...country, country_phone_code: found.callingCode || ownCode },
      number: found.phoneNumWithoutCountryCode,
    };
  }

  async setCountryInfo(): Promise<CountryInfo[] | undefined> {
    const reply = await this.askServer();
    if (!reply) {
      reportError(new Error('The country list did not load'));
      return undefined;
    }
    this.countries = reply.countryInfo ?? [];
    this.byCode = Object.fromEntries(this.countries.map((country) => [country.country_code, country]));
    this.byPhoneCode = Object.fromEntries(this.countries.map((country) => [country.country_phone_code, country]));
    return this.countries;
  }

  private async ensureCountries(): Promise<void> {
    if (this.countries.length === 0) await this.setCountryInfo();
  }
}

export const countryService = new CountryService();
