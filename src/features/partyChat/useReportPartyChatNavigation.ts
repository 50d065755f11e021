/*
 * Fixes what is reported beforehand and leaves the target to the moment of the call.
 */
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import type { PartyChatReport } from "./records";

type Options = {
  characterId?: string;
  serviceDetail: string;
  partyChatReportKind: PartyChatReport["type"];
  partyChatId: string;
};

/** Opens the report screen for a party or one of its members. */
export function useReportPartyChatNavigation({ characterId = "", partyChatReportKind, ...rest }: Options) {
  const navigation = useRootNavigation();
  // Without an argument `targetUserId` is undefined. The rest passes on `serviceDetail` and
  // `partyChatId` under their own names.
  return (targetUserId?: string) =>
    navigation.navigate("ReportPartyChatScreen", {
      ...rest,
      characterId,
      kind: partyChatReportKind,
      targetUserId,
    });
}
