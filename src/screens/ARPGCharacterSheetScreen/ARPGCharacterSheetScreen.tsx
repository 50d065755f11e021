/*
 * Shows a character sheet in one of two modes chosen by the route params. In create mode the
 * character is posted once on mount, and the id from the response is written into the params,
 * which swaps the loading view for the sheet. Leaving that mode needs a confirmation and leads to
 * the card list, because the stack is rebuilt instead of popped. In view mode the sheet just
 * displays a character and clears its update marks on the way out.
 */
import { CommonActions, type NavigationState } from "@react-navigation/native";
import { useQueryClient } from "@tanstack/react-query";
import { useEffect, useEffectEvent, useState } from "react";
import { ARPGLoading } from "@/components/arpg/ARPGLoading";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { askWithDialog } from "@/components/common/popups/Dialog";
import { WorkPageLoading } from "@/components/content/WorkPage";
import { patchARPGCharacterCard } from "@/features/arpg/api";
import { usePostARPGCharacterCard } from "@/features/arpg/mutations";
import { ARPGQueryKeys } from "@/features/arpg/queries";
import type { ARPGCharacterCard } from "@/features/arpg/records/game";
import type { AppParamList } from "@/services/navigation/routes";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { type RootNavigationActions, useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { CharacterSheet } from "./CharacterSheet";
import { Reroll } from "./Reroll";

/** Opens the card list above the game's page. Goes back if that page isn't in the stack. */
function leaveForCards(navigation: RootNavigationActions, gameId: string) {
  const state = navigation.getState();
  // Takes the topmost game page if the stack holds several. Without a navigation state the index
  // is -1, which leads to goBack below.
  const gamePageIndex = state?.routes.findLastIndex(({ name }) => name === "ARPGGameInfoScreen") ?? -1;
  if (!state || gamePageIndex < 0) return navigation.goBack();
  // Drops whatever lies above the game page. For routes [A, ARPGGameInfoScreen, B, C] the index is
  // 1, so the result is [A, ARPGGameInfoScreen, ARPGCharacterCardListScreen] with index 2 in
  // front.
  const routes = [
    ...state.routes.slice(0, gamePageIndex + 1),
    { name: "ARPGCharacterCardListScreen", params: { funnelId: "", gameId } },
  ];
  navigation.dispatch(CommonActions.reset({ ...state, index: routes.length - 1, routes } as NavigationState));
}

type CreatedSheetProps = Extract<AppParamList["ARPGCharacterSheetScreen"], { mode: "create" }>;

const askToLeave = () =>
  askWithDialog({
    title: "이름은 이미 새겨졌습니다",
    description: "이름은 기록되었고, 힘은 정해졌습니다.\n지금 떠나도 그것은 변하지 않습니다.",
    primaryActionLabel: "나가기",
    secondaryActionLabel: "취소",
  });

/** Creates the character, then shows its sheet with the option to reroll. */
function CreatedSheet({ characterData, cardId, funnelId }: CreatedSheetProps) {
  const { gameId } = characterData;
  const navigation = useRootNavigation();
  const isInFront = useIsScreenFocused();
  // Storing the id in the route instead of local state means a remount with the same params finds
  // the character and doesn't create a second one.
  const creation = usePostARPGCharacterCard(({ _id }) =>
    navigation.setParams("ARPGCharacterSheetScreen", { cardId: _id }),
  );
  const hasFailed = creation.isError;
  // The browser's forward button reopens this screen with an existing card.
  const create = useEffectEvent(() => !cardId && creation.isIdle && creation.mutate(characterData));
  // The void matters: create can return false, and an effect may return nothing but a cleanup
  // function.
  useEffect(() => void create(), []);

  const [isLeaving, setIsLeaving] = useState(false);
  // A failed creation turns the guard off, since there is no character to warn about and the
  // screen leaves by itself.
  useLeaveGuard({
    isOn: !isLeaving && !hasFailed,
    async ask() {
      // Confirming just sets the flag. The next render switches the guard off, and the effect on
      // canLeave then navigates.
      if (await askToLeave()) setIsLeaving(true);
      // Leaving doesn't go back but to the card list, see below.
      return false;
    },
  });

  // Navigate after the leave guard has been turned off.
  const leave = useEffectEvent(() => (hasFailed ? navigation.goBack() : leaveForCards(navigation, gameId)));
  // While another screen is in front, leaving waits. The effect runs once this screen has focus
  // again, so the navigation doesn't act on the other screen.
  const canLeave = isInFront && (isLeaving || hasFailed);
  useEffect(() => {
    if (canLeave) leave();
  }, [canLeave]);

  if (!cardId) return <ARPGLoading />;
  const card = { gameId, cardId };
  return (
    <ScreenLayout>
      <TopNavigation back title="캐릭터 시트" />
      <CharacterSheet card={card} mode="create" loading={<ARPGLoading />} />
      <HStack gap={8} ph={20} pv={12}>
        <Reroll card={card} funnelId={funnelId} />
        <Button flex={1} label="완료" onPress={navigation.goBack} />
      </HStack>
    </ScreenLayout>
  );
}

type ViewedSheetProps = Extract<AppParamList["ARPGCharacterSheetScreen"], { mode: "view" }>;

/** Sheet of an existing character. Marks its updates as read when the player leaves. */
function ViewedSheet({ gameId, cardId, initialTabKey }: ViewedSheetProps) {
  const client = useQueryClient();
  // The work sits in the cleanup, so the marks stay visible during the visit. It also runs when
  // the ids change, and then still uses the previous ids from its closure.
  useEffect(
    () => () => {
      const card = { gameId, cardId };
      const { queryKey } = ARPGQueryKeys.getARPGCharacterCardInfo(card);
      // Reads the cache at the time of leaving, so updates that arrived during the visit count
      // too. With no updates, or no loaded character, no request is sent.
      if (!client.getQueryData<ARPGCharacterCard>(queryKey)?.updatedTypes?.length) return;
      // Clears the marks in the cache at once, without waiting for the server. The refetch
      // afterwards brings back the server's state, so marks reappear if the request failed.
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

export default function ARPGCharacterSheetScreen() {
  const { params } = useRootRoute<"ARPGCharacterSheetScreen">();
  return params.mode === "create" ? <CreatedSheet {...params} /> : <ViewedSheet {...params} />;
}
