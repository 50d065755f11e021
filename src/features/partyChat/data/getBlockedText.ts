import type { PartyChatInfo, UserPartyChat } from "@/features/partyChat/records";

type Room = {
  /** The party's record can't be loaded. */
  hasFailed: boolean;
  status: UserPartyChat["status"];
  isManager: boolean;
  /** Missing while it is loading. */
  party?: Pick<PartyChatInfo, "status" | "currentMemberCount" | "updateInfo"> & {
    story: Pick<PartyChatInfo["story"], "isAdult" | "status" | "visibility">;
  };
};

/** Why nobody can play in a room: the first reason that applies. */
export function getBlockedText({ hasFailed, status, isManager, party }: Room): string | undefined {
  if (hasFailed || party?.status === "deleted") return "방장이 파티챗을 삭제해서 플레이할 수 없어요";
  if (status === "kicked") return "파티챗에서 내보내져서 플레이할 수 없어요 ";
  if (!party) return undefined;
  const { story, updateInfo } = party;
  if (story.isAdult) return "스토리가 언세이프티로 변경되어 플레이가 어려워요";
  if (story.status === "deleted") return "스토리가 삭제되어 플레이가 어려워요";
  if (story.status === "blocked" || (updateInfo?.isForceRequired && !isManager))
    return "플레이가 제한된 스토리예요\n제작자가 수정을 완료하면 다시 플레이할 수 있어요";
  if (story.visibility === "private") return "스토리가 비공개되어 플레이가 어려워요";
  if (party.status === "playing" && party.currentMemberCount <= 1)
    return "혼자서는 파티챗을 플레이할 수 없어요";
  return undefined;
}
