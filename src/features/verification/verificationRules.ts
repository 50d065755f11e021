import dayjs from "dayjs";
import type { UserVerification } from "./records";

type Verification = UserVerification | undefined;

export const getIsPassAdultVerified = (verification: Verification) =>
  verification?.passTypes?.includes("safety") ?? false;

export const getIsPassIdentityVerified = (verification: Verification) =>
  verification?.passTypes?.includes("megatalk") ?? false;

/** An adult verification holds for one calendar year. */
export const isAdultVerificationValid = (verification: Verification) =>
  verification?.issuedAt !== undefined && dayjs().isBefore(dayjs(verification.issuedAt).add(1, "year"));

/** Unknown is neither yes nor no: then all but `isKnown` tell nothing. */
export const getAdultStatus = (verification: Verification) => ({
  isKnown: verification !== undefined,
  isAdultUnverified: verification?.adult === "unverified",
  isAdultExpired: verification?.adult === "expired",
  isAdultVerified:
    verification?.adult === "verified" &&
    getIsPassAdultVerified(verification) &&
    isAdultVerificationValid(verification),
});
