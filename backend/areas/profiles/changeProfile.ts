import type { ProfileChange, UserProfile } from "@/features/userProfile/records";
import { refuse } from "../../core/HttpError";
import { getSizes } from "../pictures/getSizes";
import { findFormFaults } from "./findFormFaults";

const isOneOf = <Value>(values: readonly Value[], value: unknown): value is Value =>
  values.includes(value as Value);

/** With a nickname a change is the whole form, so that an introduction can be taken out. */
function readForm(change: ProfileChange): Partial<UserProfile> {
  const { nickname, introduction, profileImageUrl } = change;
  if (nickname === undefined) return {};
  const [fault] = Object.values(findFormFaults(change)).flat();
  if (fault) throw refuse(fault);
  return {
    nickname: String(nickname),
    introduction: introduction ? String(introduction) : null,
    ...(profileImageUrl && { profileImage: getSizes(profileImageUrl) }),
  };
}

function readBirth(birth: ProfileChange["birth"]): string {
  const date = `${birth?.year}-${birth?.month}-${birth?.day}`;
  const time = Date.parse(date);
  // Else 31 February would be taken for a day in March.
  if (
    !/^\d{4}-\d\d-\d\d$/.test(date) ||
    !new Date(time || 0).toISOString().startsWith(date) ||
    time > Date.now()
  )
    throw refuse("생년월일을 다시 확인해 주세요");
  return date;
}

/** What a change makes of somebody's profile. Fields that nobody may set are left alone. */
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
