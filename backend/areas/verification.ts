/*
 * Keeps each user's verification in a map, starting from two fixed entries, and answers the
 * requesting user's reads from it.
 */
import type { UserVerification } from "@/features/verification/records";
import type { Area } from "../core/createService";
import { daysAgo } from "../core/time";

const FIRST: [userId: string, UserVerification][] = [
  ["user-jiu", { adult: "verified", issuedAt: daysAgo(141), passTypes: ["safety", "megatalk"] }],
  ["user-haneul", { adult: "expired", issuedAt: daysAgo(457), passTypes: ["safety"] }],
];

/** Age and identity verifications of all users. */
export function createVerifications() {
  const verifications = new Map(FIRST);
  // A user without an entry gets a fresh "unverified" record, which isn't stored by reading it.
  const of = (userId: string): UserVerification =>
    verifications.get(userId) ?? { adult: "unverified", passTypes: [] };
  return {
    of,
    forget: (userId: string) => verifications.delete(userId),
    pass(userId: string, type: "safety" | "megatalk") {
      const old = of(userId);
      // The set keeps a type that is passed twice from being listed twice.
      const passTypes = [...new Set([...(old.passTypes ?? []), type])];
      // For "megatalk" this is false, and spreading false adds nothing: an "expired" user stays
      // expired until "safety" is passed.
      const adult = type === "safety" && { adult: "verified" as const, issuedAt: new Date().toISOString() };
      verifications.set(userId, { ...old, passTypes, ...adult });
    },
  };
}

export const verificationRoutes: Area = ({ world, services: { tavio } }) => {
  tavio.get("/user/verify", ({ user }) => world.verifications.of(user.id));
  tavio.get("/user/extend", ({ user }) => ({ createdAt: user.createdAt }));
};
