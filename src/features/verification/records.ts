export type UserVerification = {
  adult: "unverified" | "expired" | "verified";
  /** When the adult verification was issued. */
  issuedAt?: string;
  /** "safety": adult; "megatalk": identity. */
  passTypes?: ("safety" | "megatalk")[];
};

export type UserInfo = { createdAt: string };

export type VerificationResult = {
  success: boolean;
  data?: { message?: string };
  error?: { message?: string };
};
