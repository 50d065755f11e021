export type UserVerification = {
  adult: "unverified" | "expired" | "verified";
  /** Date of the adult verification. */
  issuedAt?: string;
  /** "safety": adult verification; "megatalk": identity verification. */
  passTypes?: ("safety" | "megatalk")[];
};

export type UserInfo = { createdAt: string };

export type VerificationResult = {
  success: boolean;
  data?: { message?: string };
  error?: { message?: string };
};
