export type WelcomeMissionStatus = {
  /** "NOT_STARTED", "COMPLETE" (the current step can be claimed), or in progress. */
  status: string;
  /** From 1. */
  currentStep?: number;
  totalStep?: number;
  /** Chat model required by the third step. */
  metadata?: { chatModelName?: string; chatModelIcon?: string };
};

export type WelcomeMissionReward = { cash?: { quantity?: number; expiredAt?: string } };
