import { useQueryClient } from "@tanstack/react-query";
import { useEffect } from "react";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { WorkPageLoading } from "@/components/content/WorkPageLoading";
import { patchARPGCharacterCard } from "@/features/arpg/api";
import { ARPGQueryKeys } from "@/features/arpg/queries";
import type { ARPGCharacterCard } from "@/features/arpg/records/game";
import type { AppParamList } from "@/services/navigation/routes";
import { CharacterSheet } from "./CharacterSheet";

type Props = Extract<AppParamList["ARPGCharacterSheetScreen"], { mode: "view" }>;

/** The sheet of a character in play. Its news has been seen once the player leaves it. */
export function ViewedSheet({ gameId, cardId, initialTabKey }: Props) {
  const client = useQueryClient();
  useEffect(
    () => () => {
      const card = { gameId, cardId };
      const { queryKey } = ARPGQueryKeys.getARPGCharacterCardInfo(card);
      if (!client.getQueryData<ARPGCharacterCard>(queryKey)?.updatedTypes?.length) return;
      client.setQueryData<ARPGCharacterCard>(queryKey, (info) => info && { ...info, updatedTypes: [] });
      // When this fails, the news comes again.
      patchARPGCharacterCard({ ...card, updatedTypes: [] })
        .catch(() => {})
        .finally(() => client.invalidateQueries({ queryKey }));
    },
    [client, gameId, cardId],
  );
  return (
    <ScreenLayout>
      <TopNavigation back title="캐릭터 시트" />
      <CharacterSheet
        card={{ gameId, cardId }}
        mode="view"
        initialTabKey={initialTabKey}
        loading={<WorkPageLoading />}
      />
    </ScreenLayout>
  );
}
