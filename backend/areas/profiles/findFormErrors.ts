/*
 * Checks the nickname, introduction and picture address of a profile form and collects messages
 * under the field they belong to; an empty object means that the form passes.
 */
import type { ProfileChange } from "@/features/userProfile/records";
import { validateNickname } from "@/lib/validateNickname";
import { isHostedPicture } from "../uploads/pictureUrls";

const NICKNAME_LENGTH = { min: 2, max: 12 };
const INTRODUCTION_LENGTH = 500;

/** Returns the errors of a profile form by field. */
export function findFormErrors({ nickname, introduction = "", profileImageUrl }: ProfileChange) {
  const errors: Partial<Record<keyof ProfileChange, string[]>> = {};
  if (nickname !== undefined) {
    const name = String(nickname);
    if (name.length < NICKNAME_LENGTH.min || name.length > NICKNAME_LENGTH.max)
      errors.nickname = [`닉네임은 ${NICKNAME_LENGTH.min}~${NICKNAME_LENGTH.max}자로 지어 주세요`];
    else if (validateNickname(name)) errors.nickname = ["닉네임에는 특수문자와 공백을 쓸 수 없어요"];
  }
  // Exactly 500 characters still pass, and a missing introduction counts as empty text.
  if (String(introduction).length > INTRODUCTION_LENGTH)
    errors.introduction = [`자기소개는 ${INTRODUCTION_LENGTH}자까지 쓸 수 있어요`];
  // Only undefined skips this check; an empty address is examined too.
  if (profileImageUrl !== undefined && !isHostedPicture(profileImageUrl))
    errors.profileImageUrl = ["사용할 수 없는 이미지예요"];
  return errors;
}
