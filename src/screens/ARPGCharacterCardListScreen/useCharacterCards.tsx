/*
 * Gathers the data and actions behind the character list: loading it, enforcing the character
 * limit, and creating, opening or deleting a character. The limit comes from a feature flag and
 * feeds both canAdd, which the view uses to offer a new slot, and create, which checks it again.
 * Deletion passes through an action sheet and then a confirming dialog before the mutation runs.
 * Without a game id the query stays off and the player is redirected.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect } from "react";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { Dialog } from "@/components/common/popups/Dialog";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { useToast } from "@/components/common/popups/useToast";
import { useARPGCharacterBuilderStore } from "@/features/arpg/characterBuilder";
import { useDeleteARPGCharacterCard } from "@/features/arpg/mutations";
import { ARPGQueryKeys } from "@/features/arpg/queries";
import type { ARPGCharacterCard } from "@/features/arpg/records/game";
import { jsonParseSafely } from "@/lib/value";
import { Analytics } from "@/services/analytics/Analytics";
import { UNLEASH_TOGGLE_KEY, useVariant } from "@/services/flags/flags";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

const DEFAULT_LIMIT = 3;

/** Maximum number of characters per player and game. */
function useARPGCardLimit(): number {
  const { enabled, payload } = useVariant(UNLEASH_TOGGLE_KEY.ARPG_CONFIG);
  const config = enabled
    ? jsonParseSafely<{ maxCharacterCount?: unknown } | null>(payload?.value, null)
    : null;
  const limit = config?.maxCharacterCount;
  // Rejects a missing value, a string such as "5" and a fraction such as 2.5, which all fall back
  // to 3. A configured 0 is accepted and turns creation off.
  return Number.isInteger(limit) ? (limit as number) : DEFAULT_LIMIT;
}

type Params = { gameId: string; funnelId?: string };

/** The player's characters in a game with their actions. */
export function useCharacterCards({ gameId, funnelId }: Params) {
  const navigation = useRootNavigation();
  const toast = useToast();
  const showActionSheet = useActionSheet();
  const limit = useARPGCardLimit();
  const { mutate: deleteCard } = useDeleteARPGCharacterCard();
  const { data, isError, refetch } = useQuery({
    ...ARPGQueryKeys.getARPGCharacterCardList({ gameId }),
    enabled: gameId !== "",
  });
  const cards = data?.characterCards;
  // With a limit of 3, two characters leave room for another and three don't.
  const canAdd = (cards?.length ?? 0) < limit;
  useEffect(() => {
    // Replaces this route instead of pushing, so going back doesn't land here again without a
    // game.
    if (!gameId) navigation.replace("ARPGGameInfoScreen", { funnelId });
  }, [gameId, funnelId, navigation]);

  // The fixed fields come after the spread, so a caller can't override them through more.
  const log = (name: string, more?: object) =>
    Analytics.logEvent(name, { ...more, service_detail: "ARPG", feature_name: "" });

  function confirmDeletion({ _id: cardId }: ARPGCharacterCard) {
    log("click_delete_ARPG_character_btn");
    void Dialog.show({
      title: "이 존재를 소멸시키시겠습니까?",
      description: "불완전한 형상은 이곳에서 지워집니다.\n소모한 페빗는 돌려지지 않습니다.",
      primaryActionLabel: "확인",
      secondaryActionLabel: "취소",
      // The first event counts the request and this one the confirmation. Cancelling deletes
      // nothing.
      onPressPrimaryAction() {
        log("click_delete_ARPG_character_modal_confirm_btn");
        deleteCard({
          cardId,
          gameId,
          onSuccess: () => toast({ title: "기록에서 존재가 지워졌습니다" }),
        });
      },
    });
  }

  return {
    cards,
    canAdd,
    hasFailed: isError && !data,
    refetch,
    create(location: "card" | "regular") {
      if (!canAdd) return toast({ title: `캐릭터는 최대 ${limit}개까지 생성할 수 있어요` });
      log("click_create_ARPG_character_btn", { funnel_id: funnelId, location });
      // The builder state lives in a shared store, so it is reset before the first builder screen
      // opens on it.
      useARPGCharacterBuilderStore.getState().reset();
      navigation.navigate("ARPGCharacterBuilderFirstScreen", { funnelId, gameId, initialName: "" });
    },
    open({ _id: cardId }: ARPGCharacterCard) {
      log("click_ARPG_character_card", { funnel_id: funnelId });
      navigation.navigate("ARPGGameScreen", { cardId, funnelId, gameId });
    },
    showMenu: (card: ARPGCharacterCard) =>
      showActionSheet({
        actions: [<ActionSheetItem key="delete" title="삭제하기" onPress={() => confirmDeletion(card)} />],
      }),
  };
}
