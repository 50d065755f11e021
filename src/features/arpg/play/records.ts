export type ARPGTurnType = "watch" | "intervene";

/** Acknowledgement of every socket request. */
export type ARPGSocketAck = {
  result: string;
  data?: {
    isGameOver?: boolean;
    /** A turn is in progress. */
    isPlaying?: boolean;
    turn?: { turnType?: ARPGTurnType; turnId?: string };
    isJudgeInterveneFail?: boolean;
  };
  error?: { statusCode?: number; message?: string };
};

/** A turn that was started but never completed. */
export type UnfinishedTurnInfo = NonNullable<ARPGSocketAck["data"]>;
