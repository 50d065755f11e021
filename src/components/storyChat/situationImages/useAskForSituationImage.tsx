/*
 * Gives a press handler that starts the drawing of a picture, with a dialog in between for readers
 * who have not dismissed the price guide. The dismissal is read from the user profile. Both ways
 * end in the same generate step, so the log and the request are alike with or without the dialog.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/PebbitIcon";
import { Dialog } from "@/components/common/popups/Dialog";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/useLogEpisodeChatEvent";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useEpisodeChatSituationImage } from "@/features/storyChat/situationImages/useEpisodeChatSituationImage";
import { useUserProfileStore } from "@/features/userProfile/useUserProfileStore";
import { usePostDontShowAgainForPebbitFeature } from "@/features/wallet/usePostDontShowAgainForPebbitFeature";

/**
 * Fills the centre of the dialog: a cost of 30 reads "30개 차감".
 */
const Price = ({ cost }: { cost: number }) => (
  <HStack alignItems="center" justifyContent="center" gap={6} pv={12} borderRadius={8} bgColor="secondary">
    <PebbitIcon width={16} height={16} />
    <Typo size="sm" weight="semibold">{`${cost}개 차감`}</Typo>
  </HStack>
);

/** Has a picture of the shown answer drawn, and tells the price first until the reader knows it. */
export function useAskForSituationImage() {
  const { message } = useEpisodeChatMessageState();
  const { onPressGenerateSituationImage, situationImageGenerationCost: cost } = useEpisodeChatSituationImage({
    message,
  });
  const { logClickGenerateSituationImage } = useLogEpisodeChatEvent();
  const { updateDontShowAgainForPebbitFeature } = usePostDontShowAgainForPebbitFeature();
  // Compared with true, so a profile that isn't loaded or has no dismissal counts as not knowing,
  // and the price is shown.
  const knowsPrice = useUserProfileStore(
    ({ userProfile }) => userProfile?.pebbitCostGuideDismissal?.situationImage === true,
  );

  // Logs the click before the request. With no pictures isRegenerate is false, with one or more it
  // is true.
  function generate() {
    logClickGenerateSituationImage({
      message,
      isRegenerate: message.situationImages?.length > 0,
      pebbitCost: cost,
    });
    onPressGenerateSituationImage();
  }

  return function askForSituationImage() {
    if (knowsPrice) {
      generate();
      return;
    }
    void Dialog.show({
      title: "상황별 이미지를 생성하시겠어요?",
      description: `상황에 맞는 이미지가 실시간으로 생성돼요.이미지를 생성할 때 마다 페빗 ${cost}개가 필요하며, 차감된 페빗는 환불되지 않아요.`,
      CenterComponent: <Price cost={cost} />,
      primaryActionLabel: "생성",
      secondaryActionLabel: "취소",
      showDontShowAgain: true,
      // The dismissal is stored on this action alone: ticking the box and then cancelling saves
      // nothing here, and the dialog comes back at the next press.
      onPressPrimaryAction(isDontShowAgainChecked) {
        generate();
        if (isDontShowAgainChecked) updateDontShowAgainForPebbitFeature({ situationImage: true });
      },
    });
  };
}
