/*
 * Keeps the recruiting slice of the state store: registration flags, a notice and a promotion
 * flag. Each handled action yields a new object spread from the old one. Any other action returns
 * the same object, so that subscribers see no change.
 */
import type { UnknownAction } from 'redux';
import { INIT_USE_RECRUITMENT_PROMOTION, PUT_RECRUIT_INFO, USE_RECRUITMENT_PROMOTION_SUCCESS } from './actionTypes';

export interface RecruitState {
  isRegistBusinessNumber: boolean;
  isRegistPhone: boolean;
  isRegistTerms: boolean;
  recruiteNotice: unknown;
  /**
   * Absent at first, true after the success action and undefined again after the init action.
   */
  useRecruitmentPromotion?: boolean;
}

const initial: RecruitState = {
  isRegistBusinessNumber: false,
  isRegistPhone: false,
  isRegistTerms: false,
  recruiteNotice: null,
};

export function recruit(state = initial, action: UnknownAction): RecruitState {
  switch (action.type) {
    case PUT_RECRUIT_INFO:
      // Spreading a missing `info` adds nothing, so such an action changes no value.
      return { ...state, ...(action.info as Partial<RecruitState>) };
    case USE_RECRUITMENT_PROMOTION_SUCCESS:
      return { ...state, useRecruitmentPromotion: true };
    case INIT_USE_RECRUITMENT_PROMOTION:
      return { ...state, useRecruitmentPromotion: undefined };
    default:
      return state;
  }
}
