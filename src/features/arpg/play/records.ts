export type ARPGTurnType = "watch" | "intervene";

/** What the server answers to every request over the game's live line. */
export type ARPGSocketAck = {
  result: string;
  data?: {
    isGameOver?: boolean;
    /** A turn is being told right now. */
    isPlaying?: boolean;
    turn?: { turnType?: ARPGTurnType; turnId?: string };
    isJudgeInterveneFail?: boolean;
  };
  error?: { statusCode?: number; message?: string };
};

/** A turn that was begun and not told to its end. */
export type UnfinishedTurnInfo = NonNullable<ARPGSocketAck["data"]>;
