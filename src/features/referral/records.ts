export type ReferralRewardEntry = {
  _id: string;
  /** Which invitation it was for, from 1. */
  sequence: number;
  rewardQuantity: number;
  rewardExpiredAt: string;
  /** Days left to use it. */
  dDay: number;
};

export type ReferralStatus = {
  rewards: ReferralRewardEntry[];
  /** Rewarded invitations of this month. */
  monthlyReferralCount: number;
  monthlyLimit: number;
};

export type ReferralClaim = { inviteCode: string };
/** What the invited person gets, and until when it can be used. */
export type ReferralClaimResult = { refereeRewardQuantity: number; rewardExpiredAt: string };
