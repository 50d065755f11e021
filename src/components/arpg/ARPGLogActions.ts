/** Callbacks of the log's cards. Promises resolve to whether the server accepted the request. */
export type ARPGLogActions = {
  /** Pays to turn a failed intervention into a success. */
  onChangeResult: (result: { historyId: string }) => Promise<boolean>;
  onExpire: () => void;
  onRespawn: (turnId: string) => Promise<boolean>;
  onReturnByDeath: (turnId: string) => Promise<boolean>;
  /** Opens the character sheet at the changed tab. */
  onPressCharacterUpdateCard: (tab?: "item" | "skill" | "stats") => void;
};
