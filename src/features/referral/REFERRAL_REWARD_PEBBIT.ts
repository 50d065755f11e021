/** What each of two friends gets, as the texts say it. The server tells what it was. */
export const REFERRAL_REWARD_PEBBIT = "2,000";
