/*
 * Posts a new character when the screen opens and writes the returned id into the route params,
 * which switches the render from the loader to the sheet. Leaving takes two steps: a confirmed
 * question sets isLeaving, and an effect navigates once the render with the guard turned off is
 * committed. A failed creation skips the question and goes back.
 */
import { useEffect, useEffectEvent, useState } from "react";
import { ARPGLoading } from "@/components/arpg/ARPGLoading";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { askWithDialog } from "@/components/common/popups/askWithDialog";
import { usePostARPGCharacterCard } from "@/features/arpg/mutations";
import type { AppParamList } from "@/services/navigation/routes";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { CharacterSheet } from "./CharacterSheet";
import { leaveForCards } from "./leaveForCards";
import { Reroll } from "./Reroll";

type Props = Extract<AppParamList["ARPGCharacterSheetScreen"], { mode: "create" }>;

/**
 * CreatedSheet takes a truthy answer as the choice to leave and stays on the screen otherwise.
 */
const askToLeave = () =>
  askWithDialog({
    title: "이름은 이미 새겨졌습니다",
    description: "이름은 기록되었고, 힘은 정해졌습니다.\n지금 떠나도 그것은 변하지 않습니다.",
    primaryActionLabel: "나가기",
    secondaryActionLabel: "취소",
  });

/** Creates the character, then shows its sheet with the option to reroll. */
export function CreatedSheet({ characterData, cardId, funnelId }: Props) {
  const { gameId } = characterData;
  const navigation = useRootNavigation();
  const isInFront = useIsScreenFocused();
  // The new id is kept in the route params, not in local state, so it comes back as the cardId
  // prop.
  const creation = usePostARPGCharacterCard(({ _id }) =>
    navigation.setParams("ARPGCharacterSheetScreen", { cardId: _id }),
  );
  const hasFailed = creation.isError;
  // The browser's forward button reopens this screen with an existing card.
  const create = useEffectEvent(() => !cardId && creation.isIdle && creation.mutate(characterData));
  // The empty list makes this run on mount only. The effect event reads the current cardId and
  // mutation status, so nothing is posted for a card that exists or a request already under way.
  useEffect(() => void create(), []);

  const [isLeaving, setIsLeaving] = useState(false);
  useLeaveGuard({
    isOn: !isLeaving && !hasFailed,
    async ask() {
      if (await askToLeave()) setIsLeaving(true);
      // Leaving doesn't go back but to the card list, see below.
      return false;
    },
  });

  // Navigate after the leave guard has been turned off.
  const leave = useEffectEvent(() => (hasFailed ? navigation.goBack() : leaveForCards(navigation, gameId)));
  // If creation fails while another screen is in front, this stays false until the sheet has focus
  // again, so the navigation doesn't act on the other screen.
  const canLeave = isInFront && (isLeaving || hasFailed);
  useEffect(() => {
    if (canLeave) leave();
  }, [canLeave]);

  // Also covers the short time between a failed creation and going back, as no id exists then
  // either.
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
