/*
 * Stores invitations, derives invite codes and pays both sides of a referral. `rewardReferral`
 * works out one expiry, grants both rewards with it and then records the invitation with the same
 * value, so wallets and referral status agree. It checks neither repeats nor limits; callers must
 * do so before calling it.
 */
import { createHash, randomUUID } from "node:crypto";
import { SEOUL_OFFSET_MS } from "../../core/time";
import type { World } from "../../world";

type Invitation = { _id: string; inviterId: string; invitedId: string; date: string; expiredAt: string };

const ALPHABET = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
/**
 * Uses the first 8 of the 32 bytes of the hash, one for each character.
 */
const CODE_LENGTH = 8;

/** Always the same for a user. */
const getCode = (userId: string) =>
  [...createHash("sha256").update(`invitation ${userId}`).digest().subarray(0, CODE_LENGTH)]
    .map((byte) => ALPHABET[byte % ALPHABET.length])
    .join("");

/** Invitations between users. */
export function createReferrals() {
  const invitations: Invitation[] = [];
  return {
    getCode,
    hasBeenInvited: (userId: string) => invitations.some(({ invitedId }) => invitedId === userId),
    add: (invitation: Omit<Invitation, "_id">) => invitations.push({ _id: randomUUID(), ...invitation }),
    /** Oldest first. */
    by: (userId: string) => invitations.filter(({ inviterId }) => inviterId === userId),
  };
}

export const REWARD = 2000;
export const DAY_MS = 24 * 60 * 60 * 1000;
/**
 * A reward paid on the 1st at 15:00 in Seoul ends at midnight when the 4th begins, whatever the
 * hour of payment.
 */
const REWARD_DAYS = 3;

/** Midnight in Seoul after three days, including the current one. */
const getEnd = (time: number) =>
  (Math.floor((time + SEOUL_OFFSET_MS) / DAY_MS) + REWARD_DAYS) * DAY_MS - SEOUL_OFFSET_MS;

type Friends = { inviterId: string; invitedId: string };

/** Rewards both users. Returns when the rewards expire. */
export function rewardReferral(world: World, { inviterId, invitedId }: Friends, time = Date.now()): string {
  // One millisecond before midnight keeps the expiry on the last valid day, here the 3rd and not
  // the 4th.
  const expiredAt = new Date(getEnd(time) - 1).toISOString();
  world.wallets.writeHistory(time, () => {
    world.wallets.grant(inviterId, REWARD, "친구 초대 보상", expiredAt);
    world.wallets.grant(invitedId, REWARD, "추천인 코드 보상", expiredAt);
  });
  // This record is what `hasBeenInvited` and the monthly count read, so without it the same user
  // could claim again.
  world.part(createReferrals).add({ inviterId, invitedId, date: new Date(time).toISOString(), expiredAt });
  return expiredAt;
}
