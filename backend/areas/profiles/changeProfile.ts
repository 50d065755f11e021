import type { ProfileChange, UserProfile } from "@/features/userProfile/records";
import { refuse } from "../../core/HttpError";
import { getSizes } from "../pictures/getSizes";
import { findFormErrors } from "./findFormErrors";

const isOneOf = <Value>(values: readonly Value[], value: unknown): value is Value =>
  values.includes(value as Value);

/** With a nickname, the request contains the whole form, so a missing introduction is deleted. */
function readForm(change: ProfileChange): Partial<UserProfile> {
  const { nickname, introduction, profileImageUrl } = change;
  if (nickname === undefined) return {};
  const [error] = Object.values(findFormErrors(change)).flat();
  if (error) throw refuse(error);
  return {
    nickname: String(nickname),
    introduction: introduction ? String(introduction) : null,
    ...(profileImageUrl && { profileImage: getSizes(profileImageUrl) }),
  };
}

function readBirth(birth: ProfileChange["birth"]): string {
  const date = `${birth?.year}-${birth?.month}-${birth?.day}`;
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
  return {
    ...profile,
    ...readForm(change),
    ...(birth && { birth: readBirth(birth) }),
    ...(isOneOf(["m", "f", "none"] as const, gender) && { gender }),
    ...(isOneOf(["male", "female", "all"] as const, target) && { target }),
    ...(typeof isAllowSensitiveContents === "boolean" && { isAllowSensitiveContents }),
  };
}
