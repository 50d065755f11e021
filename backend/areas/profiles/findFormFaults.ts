import type { ProfileChange } from "@/features/userProfile/records";
import { validateNickname } from "@/lib/validateNickname";
import { isHostedPicture } from "../uploads/pictureUrls";

const NICKNAME = { least: 2, most: 12 };
const INTRODUCTION_LENGTH = 500;

/** What is wrong with the given fields of a profile; nothing when they can be saved. */
export function findFormFaults({ nickname, introduction = "", profileImageUrl }: ProfileChange) {
  const faults: Partial<Record<keyof ProfileChange, string[]>> = {};
  if (nickname !== undefined) {
    const name = String(nickname);
    if (name.length < NICKNAME.least || name.length > NICKNAME.most)
      faults.nickname = [`닉네임은 ${NICKNAME.least}~${NICKNAME.most}자로 지어 주세요`];
    else if (validateNickname(name)) faults.nickname = ["닉네임에는 특수문자와 공백을 쓸 수 없어요"];
  }
  if (String(introduction).length > INTRODUCTION_LENGTH)
    faults.introduction = [`자기소개는 ${INTRODUCTION_LENGTH}자까지 쓸 수 있어요`];
  // Whoever looks at the profile would load from a stranger's server.
  if (profileImageUrl !== undefined && !isHostedPicture(profileImageUrl))
    faults.profileImageUrl = ["사용할 수 없는 이미지예요"];
  return faults;
}
