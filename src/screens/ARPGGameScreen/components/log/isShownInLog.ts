import type { ARPGContentType, ARPGGameHistory } from "@/features/arpg/records/history";

const HIDDEN_TYPES: ARPGContentType[] = ["statusUpdate"];

/** Whether the entry has a card in the log. */
export const isShownInLog = ({ status, content, returnByDeathNumber }: ARPGGameHistory) =>
  status !== "error" &&
  Boolean(content?.type) &&
  !HIDDEN_TYPES.includes(content.type) &&
  (content.type !== "firstSituation" || returnByDeathNumber === 0);
