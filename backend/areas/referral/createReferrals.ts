import { createHash, randomUUID } from "node:crypto";

type Invitation = { _id: string; inviterId: string; invitedId: string; date: string; expiredAt: string };

const SIGNS = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
const CODE_LENGTH = 8;

/** The same for the same person, in every run. */
const getCode = (userId: string) =>
  [...createHash("sha256").update(`invitation ${userId}`).digest().subarray(0, CODE_LENGTH)]
    .map((byte) => SIGNS[byte % SIGNS.length])
    .join("");

/** Who has invited whom. */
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
