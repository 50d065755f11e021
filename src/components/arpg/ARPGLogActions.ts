/**
 * What the log's cards ask of the game. A promise tells whether the server took the choice: only a refused one may be
 * made again.
 */
export type ARPGLogActions = {
  /** Turns a failed intervention, for the price that its card shows. */
  onChangeResult: (result: { historyId: string }) => Promise<boolean>;
  /** An offer to turn a result ended without being taken. */
  onExpire: () => void;
  onRespawn: (turnId: string) => Promise<boolean>;
  onReturnByDeath: (turnId: string) => Promise<boolean>;
  /** Opens the character sheet, at the tab where the change stands. */
  onPressCharacterUpdateCard: (tab?: "item" | "skill" | "stats") => void;
};
