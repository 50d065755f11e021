import { useEffect, useEffectEvent, useState } from "react";
import { ARPGLoading } from "@/components/arpg/ARPGLoading";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { askWithDialog } from "@/components/common/popups/askWithDialog";
import { Dialog } from "@/components/common/popups/Dialog";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { CharacterSheet } from "./CharacterSheet";
import { leaveForCards } from "./leaveForCards";
import { Reroll } from "./Reroll";
import { type Draft, useCreatedCharacter } from "./useCreatedCharacter";

const askToLeave = () =>
  askWithDialog({
    title: "이름은 이미 새겨졌습니다",
    description: "이름은 기록되었고, 힘은 정해졌습니다.\n지금 떠나도 그것은 변하지 않습니다.",
    primaryActionLabel: "나가기",
    secondaryActionLabel: "취소",
  });

/** A character has just been made: its player sees it for the first time, and may roll again. */
export function CreatedSheet(draft: Draft) {
  const { gameId } = draft.characterData;
  const navigation = useRootNavigation();
  const isInFront = useIsScreenFocused();
  const { hasFailed, isLate } = useCreatedCharacter(draft);
  const [isSure, setIsSure] = useState(false);
  // It comes into the list of cards by itself.
  const isLeaving = isSure || (isLate && !draft.cardId);
  useLeaveGuard({
    isOn: !isLeaving && !hasFailed,
    async ask() {
      if (await askToLeave()) setIsSure(true);
      // The way out is another than back.
      return false;
    },
  });

  // The guard has to be off before.
  const leave = useEffectEvent(() => {
    // It may just be asking.
    void Dialog.hide();
    if (hasFailed) navigation.goBack();
    else leaveForCards(navigation, gameId);
  });
  const isGoing = isInFront && (isLeaving || hasFailed);
  useEffect(() => {
    if (isGoing) leave();
  }, [isGoing]);

  if (!draft.cardId) return <ARPGLoading />;
  const card = { gameId, cardId: draft.cardId };
  return (
    <ScreenLayout>
      <TopNavigation back title="캐릭터 시트" />
      <CharacterSheet card={card} mode="create" loading={<ARPGLoading />} />
      <HStack gap={8} ph={20} pv={12}>
        <Reroll card={card} funnelId={draft.funnelId} />
        <Button flex={1} label="완료" onPress={navigation.goBack} />
      </HStack>
    </ScreenLayout>
  );
}
