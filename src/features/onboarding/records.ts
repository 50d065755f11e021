import type { UserProfile } from "@/features/userProfile/records";

/** What POST /profiles/onboarding is sent. */
export type OnboardingSubmission = {
  birth: { year: string; month: string; day: string };
  /** What characters call the person. */
  chatNickname: string;
  gender: NonNullable<UserProfile["gender"]>;
  /** In the order of choosing, at least one. */
  genreIds: string[];
  profileImageUrl: string;
  /** The public one; empty when the server is to find one. */
  profileNickname: string;
  target?: UserProfile["target"];
};

/** What it answers: the welcome pebbits and their end. */
export type OnboardingReward = { pebbitQuantity?: number; cash?: { expiredAt?: string } };
