/** GET /tutorials/status: where a newcomer's mission stands. */
export type WelcomeMissionStatus = {
  /** "NOT_STARTED", "COMPLETE" when the current step waits to be claimed, else it is under way. */
  status: string;
  /** From 1. */
  currentStep?: number;
  totalStep?: number;
  /** The chat model that the third step asks for. */
  metadata?: { chatModelName?: string; chatModelIcon?: string };
};

/** What a claimed step has paid. */
export type WelcomeMissionReward = { cash?: { quantity?: number; expiredAt?: string } };
