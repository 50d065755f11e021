export type ReferralRewardEntry = {
  _id: string;
  /** Number of the rewarded invitation, from 1. */
  sequence: number;
  rewardQuantity: number;
  rewardExpiredAt: string;
  /** Days until the reward expires. */
  dDay: number;
};

export type ReferralStatus = {
  rewards: ReferralRewardEntry[];
  /** Rewarded invitations this month. */
  monthlyReferralCount: number;
  monthlyLimit: number;
};

export type ReferralClaim = { inviteCode: string };
/** The reward of the invited user. */
export type ReferralClaimResult = { refereeRewardQuantity: number; rewardExpiredAt: string };
