/** From Sunday on, for the screens that are in Korean whatever the user's language. */
export const koreanWeekdays = ['일', '월', '화', '수', '목', '금', '토'];
