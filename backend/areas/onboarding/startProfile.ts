/*
 * Turns an account and a submitted form into a finished profile with its first persona and alarm
 * settings. A finished onboarding is refused at once, and the profile's changes are worked out
 * before anything is stored. The profile is saved last, with the flag that blocks a repetition.
 * All of it runs without awaiting, so two requests can't interleave between the check and the
 * save.
 */
import type { OnboardingSubmission } from "@/features/onboarding/records";
import type { UserProfile } from "@/features/userProfile/records";
import { refuse } from "../../core/HttpError";
import type { World } from "../../world";
import type { Account } from "../accounts/accounts";
import { createChatProfiles } from "../chatProfiles/createChatProfiles";
import { changeProfile } from "../profiles/changeProfile";
import { createAlarmSettings } from "../settings/createAlarmSettings";
import { createNickname } from "./createNickname";

const createEmptyProfile = ({ id, zorliUid }: Account): UserProfile => ({
  _id: `profile-${zorliUid}`,
  userId: id,
  zorliUid,
  nickname: "",
  service: "tavio",
  canReceiveMarketingPushReward: true,
  agreements: [{ type: "OPERATION_POLICY", isAgreed: true }],
});

/** Validates the onboarding form and creates the user's profile and first persona. */
export function startProfile(world: World, user: Account, form: Partial<OnboardingSubmission>) {
  const known = world.profiles.ofAccount(user.zorliUid);
  if (known?.hasOnboarding) throw refuse("이미 온보딩이 완료되었습니다");
  const name = String(form.chatNickname ?? "").trim();
  // An unfinished profile is continued, and only a missing one starts empty.
  const profile = changeProfile(known ?? createEmptyProfile(user), {
    birth: form.birth,
    gender: form.gender,
    target: form.target,
    nickname: form.profileNickname || createNickname(name),
    profileImageUrl: form.profileImageUrl,
  });
  const personas = world.part(createChatProfiles);
  // Adding a persona only to an empty list keeps those that the user already has.
  if (personas.of(user.id).length === 0) personas.add(user.id, { name });
  world.part(createAlarmSettings).change(user.id, { basic: { marketingPush: null } });
  world.profiles.save({ ...profile, hasOnboarding: true, isNewbie: true });
}
