/*
 * Validates a profile change and merges the accepted values into a copy of the profile. The form
 * fields only count together with a nickname, whereas birth, gender, target and the setting for
 * sensitive contents are applied independently. A form error or an invalid birth date throws, so
 * no partly changed profile is returned; an unknown gender or target is skipped.
 */
import type { ProfileChange, UserProfile } from "@/features/userProfile/records";
import { validateNickname } from "@/lib/names";
import { refuse } from "../../core/HttpError";
import { getSizes } from "../pictures/settings";
import { isHostedPicture } from "../uploads/pictureUrls";

const NICKNAME_LENGTH = { min: 2, max: 12 };
const INTRODUCTION_LENGTH = 500;

/** Returns the errors of a profile form by field. */
export function findFormErrors({ nickname, introduction = "", profileImageUrl }: ProfileChange) {
  const errors: Partial<Record<keyof ProfileChange, string[]>> = {};
  if (nickname !== undefined) {
    const name = String(nickname);
    // The character check only runs when the length fits, so a nickname gets at most one error.
    if (name.length < NICKNAME_LENGTH.min || name.length > NICKNAME_LENGTH.max)
      errors.nickname = [`닉네임은 ${NICKNAME_LENGTH.min}~${NICKNAME_LENGTH.max}자로 지어 주세요`];
    else if (validateNickname(name)) errors.nickname = ["닉네임에는 특수문자와 공백을 쓸 수 없어요"];
  }
  if (String(introduction).length > INTRODUCTION_LENGTH)
    errors.introduction = [`자기소개는 ${INTRODUCTION_LENGTH}자까지 쓸 수 있어요`];
  if (profileImageUrl !== undefined && !isHostedPicture(profileImageUrl))
    errors.profileImageUrl = ["사용할 수 없는 이미지예요"];
  return errors;
}

const isOneOf = <Value>(values: readonly Value[], value: unknown): value is Value =>
  values.includes(value as Value);

/** With a nickname, the request contains the whole form, so a missing introduction is deleted. */
function readForm(change: ProfileChange): Partial<UserProfile> {
  const { nickname, introduction, profileImageUrl } = change;
  if (nickname === undefined) return {};
  // Only the first message is reported, in the order nickname, introduction, picture.
  const [error] = Object.values(findFormErrors(change)).flat();
  if (error) throw refuse(error);
  return {
    nickname: String(nickname),
    introduction: introduction ? String(introduction) : null,
    ...(profileImageUrl && { profileImage: getSizes(profileImageUrl) }),
  };
}

function readBirth(birth: ProfileChange["birth"]): string {
  // Missing parts become the text "undefined" and fail the pattern below, as does "1999-2-3",
  // because month and day need two digits.
  const date = `${birth?.year}-${birth?.month}-${birth?.day}`;
  // An impossible date such as "1999-13-01" gives NaN, for which toISOString would throw a
  // RangeError. The fallback 0 yields 1970-01-01 instead, which doesn't match the date and leads
  // to the normal refusal.
  const time = Date.parse(date);
  // JavaScript would convert 31 February to a day in March.
  if (
    !/^\d{4}-\d\d-\d\d$/.test(date) ||
    !new Date(time || 0).toISOString().startsWith(date) ||
    time > Date.now()
  )
    throw refuse("생년월일을 다시 확인해 주세요");
  return date;
}

/** Applies a validated change to a profile. */
export function changeProfile(profile: UserProfile, change: ProfileChange): UserProfile {
  const { birth, gender, target, isAllowSensitiveContents } = change;
  // A part whose condition fails spreads a falsy value, which adds no keys, so the stored field
  // stays.
  return {
    ...profile,
    ...readForm(change),
    ...(birth && { birth: readBirth(birth) }),
    ...(isOneOf(["m", "f", "none"] as const, gender) && { gender }),
    ...(isOneOf(["male", "female", "all"] as const, target) && { target }),
    ...(typeof isAllowSensitiveContents === "boolean" && { isAllowSensitiveContents }),
  };
}
