/** By their numbers, from 1. */
export const STEP_NAME = ["", "chatNickname", "profile", "recommend"];
export const MAX_STEP = STEP_NAME.length - 1;
