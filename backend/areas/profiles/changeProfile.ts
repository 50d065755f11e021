import type { ProfileChange, UserProfile } from "@/features/userProfile/records";
import { validateNickname } from "@/lib/validateNickname";
import { badRequest, HttpError } from "../../core/HttpError";
import { isOwnPicture } from "../uploads/isOwnPicture";

const NICKNAME_LENGTH = 12;
const INTRODUCTION_LENGTH = 200;

const refuse = (userMessage: string) => new HttpError(400, "Refused", { userMessage });
const isOneOf = <Value>(values: readonly Value[], value: unknown): value is Value =>
  values.includes(value as Value);

/** With a nickname a change is the whole form, so that an introduction can be taken out. */
function readForm({ nickname, introduction = "", profileImageUrl }: ProfileChange): Partial<UserProfile> {
  if (nickname === undefined) return {};
  const name = String(nickname);
  if (!name || name.length > NICKNAME_LENGTH || validateNickname(name))
    throw refuse("닉네임은 12자까지, 특수문자와 공백 없이 쓸 수 있어요");
  if (String(introduction).length > INTRODUCTION_LENGTH) throw refuse("소개는 200자까지 쓸 수 있어요");
  if (profileImageUrl !== undefined && !isOwnPicture(profileImageUrl)) throw badRequest("No such picture");
  return {
    nickname: name,
    introduction: String(introduction) || null,
    ...(profileImageUrl && { profileImage: { origin: profileImageUrl, w600: profileImageUrl } }),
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
