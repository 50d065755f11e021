/*
 * Takes an ending card from the tap to the request, with a price check before it and an
 * explanation if it fails. The generation hook logs the tap and calls `confirm` from the dialog
 * hook, which stops at a low balance, asks the reader, or goes straight on to `generate`. Errors
 * go to the explaining hook, which chooses its answer by HTTP status. The dialog hook reads the
 * cost, the balance and the dismissal by itself, so other callers can use it with their own
 * `onConfirm`.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { Dialog } from "@/components/common/popups/Dialog";
import { useToast } from "@/components/common/popups/useToast";
import { useDeprecatedChatModelDialog } from "@/features/chat/models";
import {
  getCustomEndingCardPrice,
  useCustomEndingCardStatusPolling,
  useGenerateCustomEndingCardWithLoading,
  useGetCustomEndingCardCostInfo,
} from "@/features/collectedEndings/customCards";
import type { CustomEndingCardCostInfo, Epilogue } from "@/features/collectedEndings/records";
import type { Story } from "@/features/content/records";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import type { UserProfile } from "@/features/userProfile/records";
import { useGetPebbitInfo } from "@/features/wallet/balance";
import { usePostDontShowAgainForPebbitFeature } from "@/features/wallet/costs";
import { useExplainShortBalance } from "@/features/wallet/shop";
import { Analytics } from "@/services/analytics/Analytics";
import { NetworkError } from "@/services/http/errors";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { getStoryProperties } from "./endingEvents";

/**
 * `onLeave` and `logPressAction` are used only by the dialog for a retired model, status 410.
 */
type ErrorOptions = {
  onLeave: () => void;
  logPressAction?: (action: "confirm" | "notice") => void;
};

/** Explains why a card couldn't be ordered. */
export function useExplainCardError({ onLeave, logPressAction = () => {} }: ErrorOptions) {
  const toast = useToast();
  const explainShortBalance = useExplainShortBalance();
  const explainRetiredModel = useDeprecatedChatModelDialog();
  return function explain(error: Error) {
    // Only a `NetworkError` gives a status. For other errors it is undefined, matches neither 402
    // nor 410, and the toast is shown.
    const status = error instanceof NetworkError ? error.metadata.statusCode : undefined;
    if (status === 402) return explainShortBalance();
    if (status === 410) return explainRetiredModel({ logPressAction, onConfirm: onLeave });
    toast({ title: "이미지 생성에 실패했어요.\n다시 시도해 주세요." });
  };
}

/**
 * `onInsufficientPebbit` runs just before the low balance is explained, so a caller can first
 * close what it has open.
 */
type DialogOptions = { onConfirm: () => void; onInsufficientPebbit?: () => void };

const Price = ({ price }: { price: number }) => (
  <HStack
    alignItems="center"
    justifyContent="center"
    gap={6}
    pv={12}
    width="100%"
    borderRadius={8}
    bgColor="accent"
  >
    <PebbitIcon width={20} height={20} />
    <Typo size="sm" weight="semibold">{`${price}개 차감`}</Typo>
  </HStack>
);

/** Confirms the price of a card, or explains that the balance is too low. */
export function useEndingCardGenerationDialog({ onConfirm, onInsufficientPebbit }: DialogOptions) {
  const { costInfo } = useGetCustomEndingCardCostInfo();
  const { quantity } = useGetPebbitInfo();
  const explainShortBalance = useExplainShortBalance();
  const { updateDontShowAgainForPebbitFeature } = usePostDontShowAgainForPebbitFeature();
  // False while there is no profile, so the price is shown unless its dismissal is on record.
  const skipsPriceDialog = useUserProfileStore(
    ({ userProfile }) => userProfile?.pebbitCostGuideDismissal?.customEndingCardGeneration === true,
  );
  // The same value is compared with the balance and shown in the dialog, so the reader confirms
  // the price that was checked.
  const price = getCustomEndingCardPrice(costInfo);

  return function confirm() {
    // Strictly greater, so the exact amount is enough: with a price of 50, a balance of 50 passes
    // and 49 doesn't.
    if (price > quantity) {
      onInsufficientPebbit?.();
      return explainShortBalance();
    }
    // Free cards have their own dialog without a price or a box to tick. It has to come before the
    // next check, or a reader who dismissed the price dialog would get no question here.
    if (price === 0) {
      return void Dialog.show({
        title: "엔딩 이미지를 생성하시겠어요?",
        description: "제작자가 설정한 이미지와 에필로그 내용을 기반으로 나만의 엔딩 이미지를 만들 수 있어요",
        primaryActionLabel: "생성",
        secondaryActionLabel: "취소",
        onPressPrimaryAction: onConfirm,
      });
    }
    // Here the tap itself starts the paid generation, with no dialog in between.
    if (skipsPriceDialog) return onConfirm();
    void Dialog.show({
      title: "엔딩 이미지를 생성할까요?",
      description: "제작자가 설정한 이미지와 에필로그 내용을\n기반으로 나만의 엔딩 이미지를 만들어요",
      CenterComponent: <Price price={price} />,
      showDontShowAgain: true,
      primaryActionLabel: "생성",
      secondaryActionLabel: "취소",
      // Saving the dismissal follows the order, and a ticked box has no effect if the reader
      // cancels.
      onPressPrimaryAction(isDontShowAgainChecked) {
        onConfirm();
        if (isDontShowAgainChecked) updateDontShowAgainForPebbitFeature({ customEndingCardGeneration: true });
      },
    });
  };
}

type GenerationOptions = {
  character?: Story;
  costInfo: CustomEndingCardCostInfo;
  endingId?: string;
  focusedEpilogue?: Epilogue;
  storyId: string;
  userProfile?: UserProfile | null;
};

/** Generates cards for the focused epilogue. */
export function useEndingCardGeneration({
  character,
  costInfo,
  endingId,
  focusedEpilogue,
  storyId,
  userProfile,
}: GenerationOptions) {
  // Going back is tied to the retired model dialog; after other errors this hook doesn't navigate.
  const navigation = useRootNavigation();
  const explainError = useExplainCardError({ onLeave: () => navigation.goBack() });
  const { generate, generatingEpilogueId, isPending } = useGenerateCustomEndingCardWithLoading({
    focusedEpilogue,
    storyId,
    onError: explainError,
  });
  // A card that was ordered earlier.
  const { isPolling } = useCustomEndingCardStatusPolling({
    epilogueId: focusedEpilogue?._id ?? "",
    requestId: focusedEpilogue?.requestId,
  });
  const confirm = useEndingCardGenerationDialog({ onConfirm: generate });
  const cardCount = focusedEpilogue?.endingCardCount ?? 0;
  // `isCreateLoading` joins three sources: the pending request, the polled earlier one, and a
  // generation whose epilogue is the focused one. The last needs its undefined check, or no
  // generation and no focus would count as a match.
  return {
    // `is_free` comes from the `costInfo` passed in, while the dialog reads its own.
    handlePressCreate() {
      Analytics.logEvent("click_story_create_ending_image", {
        ...getStoryProperties(character, userProfile?.zorliUid),
        ending_grade: focusedEpilogue?.rarity,
        ending_id: endingId,
        ending_name: focusedEpilogue?.title,
        ending_rank: cardCount,
        image_gen_count: cardCount,
        is_free: getCustomEndingCardPrice(costInfo) === 0,
      });
      confirm();
    },
    isCreateLoading:
      isPending ||
      isPolling ||
      (generatingEpilogueId !== undefined && generatingEpilogueId === focusedEpilogue?._id),
    isRegenerate: cardCount > 1,
  };
}
