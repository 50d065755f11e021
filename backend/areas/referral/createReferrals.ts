/*
 * Derives invite codes from user ids and keeps invitations in an array that lives as long as the
 * returned object. `add` checks nothing, so callers must ask `hasBeenInvited` first.
 */
import { createHash, randomUUID } from "node:crypto";

type Invitation = { _id: string; inviterId: string; invitedId: string; date: string; expiredAt: string };

/**
 * Has 32 characters, which divides 256, so the bytes favour no letter: 200 % 32 = 8 gives "J".
 */
const ALPHABET = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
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
