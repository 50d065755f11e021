import type { UserProfile } from "@/features/userProfile/records";

export type OnboardingSubmission = {
  birth: { year: string; month: string; day: string };
  /** How characters address the user. */
  chatNickname: string;
  gender: NonNullable<UserProfile["gender"]>;
  /** At least one, in the order of selection. */
  genreIds: string[];
  profileImageUrl: string;
  /** Public name. If empty, the server chooses one. */
  profileNickname: string;
  target?: UserProfile["target"];
};

/** The welcome pebbits and when they expire. */
export type OnboardingReward = { pebbitQuantity?: number; cash?: { expiredAt?: string } };
