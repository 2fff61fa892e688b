/** The signed-in user, what the user may do in a workplace, and the countries people come from. */
import { APIHandler, fetchDataFromUrlByGet, fetchDataFromUrlByPostForMultipartFile } from '#/api/fetchers';
import { request } from '#/api/request';
import type { CountryInfo } from '#/core/country';
import { signedPost, unsignedPost, type Id } from './endpoint';

export interface UserProfile {
  user_id: number;
  username: string;
  first_name: string;
  last_name: string;
  email: string;
  /** With the country's calling code in front, which `phone1` holds alone. */
  phone: string;
  phone1: string;
  profile_img: string;
}

export interface StaffPersonalForm {
  first_name: string;
  last_name: string;
  birth_date: string;
  phone: string;
  email: string;
  address_region: string;
  address_city: string;
  address_detail: string;
}

export interface ConsultingInquiry {
  your_workplace: string;
  your_name: string;
  your_email: string;
  tel_yournumber: string;
  menu_scale: string;
  number_workplace_number: number | '';
  menu_type: string;
  your_message: string;
}

/** Fails without an alert. */
export const getProfile = () => request<{ profileVO: UserProfile }>('/api/v3/user/getProfile', 'get');

/** The role id (`data`) says what the user may do in the workplace: see `hasPermissions`. */
export const getRoleId = (userId: Id, storeId: Id) =>
  request<{ data: number }>(`/api/v3/user/${userId}/stores/${storeId}/role`, 'get', {});

export const getMainProfile = signedPost<{ store_id: Id; user_id: Id }, { userProfileFormDto: StaffPersonalForm }>(
  '/api/v3/user/profile',
);

export const getGlobalInfo = APIHandler<void, { countryInfo: CountryInfo[] }>(
  fetchDataFromUrlByGet,
  '/api/v3/user/getGlobalInfo',
);

/** Fails without an alert. */
export const updatePushToken = unsignedPost<{ is_owner: 1; push_token: string }>('/api/v3/user/updatePushToken');

export const kelvoInquery = signedPost<ConsultingInquiry>('/api/v3/user/intro/inquiry');

async function fromProfile<Answer>(read: (profile: UserProfile) => Answer): Promise<Answer | undefined> {
  try {
    return read((await getProfile()).profileVO);
  } catch {
    return undefined;
  }
}

/** Answers questions about the signed-in user, asked anew each time; without a profile there is no answer. */
export const profileHelper = {
  hasEmailInfo: () => fromProfile(({ email }) => Boolean(email)),
  getEmailAddress: () => fromProfile(({ email }) => email),
  getUserId: () => fromProfile(({ user_id }) => user_id),
};

// Offered by the server and used by no screen yet

export const updateProfile = unsignedPost('/api/v3/user/updateProfile');
export const updateProfileImg = APIHandler<FormData>(
  fetchDataFromUrlByPostForMultipartFile,
  '/api/v3/user/updateProfileImg',
);
export const change_password = unsignedPost('/api/v3/user/change_password');
export const resetPassword = unsignedPost('/api/v3/user/resetPassword');
export const changeLanguage = signedPost('/api/v3/user/changeLanguage');
export const findAccount = signedPost('/api/v3/user/findAccount');
export const resignUser = () => request('/api/v3/user/memberLeave', 'post', {});
export const UserService = { resignUser };
export const signUp = signedPost('/api/v3/user/sign');
export const insertSimplePassword = signedPost('/api/v3/user/insertSimplePassword');
export const getEmployments = (employmentUserId: Id) =>
  request(`/api/v3/staff/info/employments?employment_user_id=${employmentUserId}`, 'get', {});
export const getDependents = () => request('/api/v3/user/dependents', 'get', {});
export const updateMainProfile = (record: object) => request('/api/v3/user/profile', 'put', record);
export const updateDependents = signedPost('/api/v3/user/dependents');
export const updateSimplePassword = (record: object) => request('/api/v3/user/updateSimplePassword', 'put', record);
export const postUpdateSimplePassword = signedPost('/api/v3/user/updateSimplePassword');
export const validateSimplePassword = signedPost('/api/v3/user/validateSimplePassword');
export const isExistSimplePassword = () => request('/api/v3/user/isExistSimplePassword', 'get', {}, 1807);
export const postAccount = signedPost('/api/v3/user/testbed/account');
export const putAccount = (record: object) => request('/api/v3/user/testbed/account', 'put', record);
export const postUpdateAccount = postAccount;
export const testbedAccountList = () => request('/api/v3/user/testbed/account/list', 'get', {});
export const sendVerificationCodeExt = signedPost('/api/v3/user/sendVerificationCodeExt');
export const verifyCodeExt = signedPost('/api/v3/user/verifyCodeExt');
const floatingButtonPath = (userId: Id) => `/api/v3/user/${userId}/updateFloatBtnChk`;
export const putFABCheck = (userId: Id, record: object) => request(floatingButtonPath(userId), 'put', record);
export const postFABCheck = (userId: Id, record: object) => request(floatingButtonPath(userId), 'post', record);
