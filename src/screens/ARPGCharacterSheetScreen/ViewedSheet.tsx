/*
 * Shows a character sheet and, once it is left, empties the card's updatedTypes in the query cache
 * and then on the server. The work sits in an effect cleanup, so it runs on unmount and also when
 * gameId or cardId changes, each time for the card that was shown before.
 */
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

/** Sheet of an existing character. Marks its updates as read when the player leaves. */
export function ViewedSheet({ gameId, cardId, initialTabKey }: Props) {
  const client = useQueryClient();
  useEffect(
    () => () => {
      const card = { gameId, cardId };
      const { queryKey } = ARPGQueryKeys.getARPGCharacterCardInfo(card);
      // Stops for a card that never loaded as well as for one without updates, so no needless
      // request is sent.
      if (!client.getQueryData<ARPGCharacterCard>(queryKey)?.updatedTypes?.length) return;
      // Clearing the cache first removes the marks without waiting for the request. The
      // invalidation follows both success and failure, so after a failed patch the next fetch
      // restores what the server holds.
      client.setQueryData<ARPGCharacterCard>(queryKey, (info) => info && { ...info, updatedTypes: [] });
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
