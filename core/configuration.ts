/** What differs between builds, and the few fixed values that many screens share. */
import { buildEntry } from '#/platform/buildConfiguration';

export const BASE_DOMAIN = buildEntry('API_URL');
export const BASE_DOMAIN_EXPENSE = buildEntry('EXPENESE_URL');
export const BASE_DOMAIN_SALES = buildEntry('SALES_URL');
export const BASE_DOMAIN_ZORVEL = buildEntry('ZORVEL_URL');
export const BASE_DOMAIN_ZORVEL_BANK = buildEntry('ZORVEL_BANK_URL');
export const ENTERPRISE_DOMAIN = buildEntry('ENTERPRISE_API_URL');
export const TERVANE_DOMAIN = buildEntry('TERVANE_API_URL');
/** Host name of the service that scales stored pictures. */
export const IMAGE_RESIZE_HOST = buildEntry('IMAGE_RESIZE_HOST');
/** Where the portraits of managers and those of the call-recording app lie. Both end in a slash. */
export const OWNER_IMAGE_URL = buildEntry('OWNER_IMAGE_URL');
export const SALES_IMAGE_URL = buildEntry('SALES_IMAGE_URL');
/** What the host of recordings and attachments asks of its clients. */
export const SALES_CLIENT_KEY = buildEntry('SALES_CLIENT_KEY');
/** Where the expense module's pictures lie: products, stamps and signatures. */
export const EXPENSE_IMAGE_BASE_URL = buildEntry('EXPENSE_IMAGE_BASE_URL');

/** The app's client credential, and the words put in front of a secret when a request is signed. */
export const APP_KEY = buildEntry('APP_KEY');
export const KEY_PREFIX = buildEntry('KEY_PREFIX');
export const apiKey = buildEntry('ZORVEL_API_KEY');
export const ZORVEL_KEY_PREFIX = buildEntry('ZORVEL_KEY_PREFIX');

export const THEME = buildEntry('THEME') || 'blue';
export const GEOCODING_URL = buildEntry('GEOCODING_URL');
export const GOOGLE_MAPS_API_KEY = buildEntry('GOOGLE_MAP_API_KEY');
/** The map provider's geocoding web service. */
export const MAP_API_URL = buildEntry('MAP_API_URL');
export const MAP_API_CLIENT_ID = buildEntry('MAP_API_CLIENT_ID');
export const MAP_API_CLIENT_SECRET = buildEntry('MAP_API_CLIENT_SECRET');
export const GOOGLE_IOS_CLIENT_ID = buildEntry('GOOGLE_IOS_CLIENT_ID');
export const GOOGLE_WEB_CLIENT_ID = buildEntry('GOOGLE_WEB_CLIENT_ID');

/** The names of the shared store: of the Android preferences file and of the iOS keychain service. */
export const SHARED_PREFERENCES_NAME = buildEntry('SHARED_PREFERENCES_NAME');
export const KEYCHAIN_SERVICE = buildEntry('KEYCHAIN_SERVICE');

/** Keys in the shared store whose names the host has chosen. */
export const HOST_KEYS = {
  updateFlag: buildEntry('HOST_KEY_UPDATE_FLAG'),
  sceneInfo: buildEntry('HOST_KEY_SCENE_INFO'),
  sceneTransition: buildEntry('HOST_KEY_SCENE_TRANSITION'),
  staffInfoService: buildEntry('HOST_KEY_STAFF_INFO_SERVICE'),
  payrollService: buildEntry('HOST_KEY_PAYROLL_SERVICE'),
  schedule: buildEntry('HOST_KEY_SCHEDULE_SERVICE'),
  notifyJoiningStaffWork: buildEntry('HOST_KEY_STAFF_LIST_SERVICE'),
};

/** Where users find help; some texts name them. */
export const SUPPORT_EMAIL = buildEntry('SUPPORT_EMAIL');
export const SUPPORT_PHONE = buildEntry('SUPPORT_PHONE');

export const API_VERSION_31 = '/api/v3.1';

export const HH_mm = 'HH:mm';
export const YYYY_M = 'YYYY년 M월';
export const YYYY_MM_DD_ddd = 'YYYY.MM.DD (ddd)';
export const YYYY_MM_DD_dd_HH_mm = 'YYYY년 MM월 DD일 (dd) HH:mm';
export const YYYY_MM_DD_dd_HH_mm_ss = 'YYYY.MM.DD.dd.HH:mm:ss';

/** Ends the scene key of the variant that accounts abroad see. */
export const globalSuppix = '@Global';
export const defaultLanguage = 'en';
export const domesticCountryCode = 'KR';

/** Milliseconds a guarded button or a submitted form stays disabled. */
export const SUCCESS_TIMEOUT = 1000;

/** The maker's pages. `{lang}` stands for the display language. */
export const SUPPORT_URL = buildEntry('SUPPORT_URL');
export const VONTREL_TERMS_URL = buildEntry('VONTREL_TERMS_URL');
export const VONTREL_PRIVACY_URL = buildEntry('VONTREL_PRIVACY_URL');
export const VONTREL_ENTRUSTMENT_URL = buildEntry('VONTREL_ENTRUSTMENT_URL');
export const VONTREL_MARKETING_URL = buildEntry('VONTREL_MARKETING_URL');
export const MARKETING_URL = buildEntry('MARKETING_URL');
/** What the maker offers its customers, opened from the banner of the workplace list. */
export const CUSTOMER_BENEFITS_URL = buildEntry('CUSTOMER_BENEFITS_URL');
export const VONTREL_CTA_1_URL = buildEntry('VONTREL_CTA_1_URL');
export const VONTREL_CTA_2_URL = buildEntry('VONTREL_CTA_2_URL');
export const VONTREL_CTA_3_URL = buildEntry('VONTREL_CTA_3_URL');

/** The maker's web site with its blog and product tour, and the sites of the two modules' own blogs. */
export const MAKER_SITE_URL = buildEntry('MAKER_SITE_URL');
export const SALES_BLOG_URL = buildEntry('SALES_BLOG_URL');
export const EXPENSE_BLOG_URL = buildEntry('EXPENSE_BLOG_URL');
/** What stands before a workplace's profile id in the address of its public page; both end in "/". */
export const PUBLIC_PROFILE_URL = buildEntry('PUBLIC_PROFILE_URL');
export const PUBLIC_PROFILE_URL_DEVELOPMENT = buildEntry('PUBLIC_PROFILE_URL_DEVELOPMENT');
/** Where hiring posts are published, as users read it. */
export const PUBLIC_SITE_DOMAIN = buildEntry('PUBLIC_SITE_DOMAIN');

/** A development build keeps usage analytics off and invites to the development web host. */
export function isDevMode(): boolean {
  return BASE_DOMAIN.includes('dev');
}

/** The link into the payroll-transfer service's own app. */
export const ZORVEL_APP_URL = buildEntry('ZORVEL_APP_URL');
/** The call-recording app's Korean page in the Android app store. */
export const QUENDRIX_STORE_URL = buildEntry('QUENDRIX_STORE_URL');
/** Where invitation links lead. */
export const INVITATION_URL = buildEntry(isDevMode() ? 'INVITATION_URL_DEVELOPMENT' : 'INVITATION_URL');
/** The postcode search: its script, and the address its page counts as loaded from. */
export const POSTCODE_SCRIPT_URL = buildEntry('POSTCODE_SCRIPT_URL');
export const WEB_SERVER = buildEntry('WEB_SERVER');

export function getSearchMaxRange(): number {
  return 2;
}

/** Outside services that the host build may configure and the app does not use. */
export const USAGE_ANALYTICS_TOKEN = buildEntry('USAGE_ANALYTICS_TOKEN');
export const MESSAGING_TOKEN = buildEntry('MESSAGING_TOKEN');
export const EXPERIMENT_KEY = buildEntry('EXPERIMENT_KEY');
export const CRASH_REPORTER_KEY = buildEntry('CRASH_REPORTER_KEY');
export const USE_USAGE_ANALYTICS = USAGE_ANALYTICS_TOKEN !== '';
export const USE_MESSAGING = MESSAGING_TOKEN !== '';
export const USE_CRASH_REPORTER = !isDevMode();
