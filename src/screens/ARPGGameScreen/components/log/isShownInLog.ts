import type { ARPGContentType, ARPGGameHistory } from "@/features/arpg/records/history";

const SILENT: ARPGContentType[] = ["statusUpdate"];

/** Whether an entry has a card. What has none can't be the newest one either. */
export const isShownInLog = ({ status, content, returnByDeathNumber }: ARPGGameHistory) =>
  status !== "error" &&
  Boolean(content?.type) &&
  !SILENT.includes(content.type) &&
  (content.type !== "firstSituation" || returnByDeathNumber === 0);
