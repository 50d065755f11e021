/*
 * Holds the logic behind an answer's images: it picks the one to show, follows a running
 * generation, and offers delete, download, regenerate and gallery handlers. The images themselves
 * live in the room's cached messages, and only the reader's choice is state here. Polling and
 * deletion patch that cache where they can and then reload the message. A second hook asks for
 * consent to the price before a generation starts.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { Dialog } from "@/components/common/popups/Dialog";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import type { SituationImage, SituationImageTarget } from "@/features/chat/records";
import { useSituationImageDelete, useSituationImagePolling } from "@/features/chat/situationImages";
import { useImageDownload } from "@/features/chat/useImageDownload";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { refreshBalances } from "@/features/wallet/balance";
import { usePostDontShowAgainForPebbitFeature } from "@/features/wallet/costs";
import { SituationImageGalleryBottomSheet } from "./SituationImageGalleryBottomSheet";

const MAX_RETRIES = 8;

type ReloadMessageOptions = {
  chatId: string;
  messageId: string;
  refetch: (messageId: string) => Promise<unknown>;
};

/** Refetches a message with many retries: otherwise a finished image keeps its placeholder. */
function useReloadMessage({ chatId, messageId, refetch }: ReloadMessageOptions) {
  const queryClient = useQueryClient();
  // `fetchQuery` does not retry by default, so the count is given explicitly: one first attempt
  // and up to eight more. The promise rejects when the last one fails.
  return () =>
    queryClient.fetchQuery({
      queryKey: ["reloadMessage", chatId, messageId],
      queryFn: () => refetch(messageId),
      retry: MAX_RETRIES,
    });
}

type MessageWithImages = { situationImages?: SituationImage[] };

type Options = Pick<SituationImageTarget, "chatId" | "type"> & {
  /** The shown version. */
  message: MessageWithImages & { _id?: string };
  /** The room's cached messages. */
  list: {
    /**
     * The patches made in this hook return only `situationImages`, not a whole message.
     */
    patchMessageById: (id: string, patch: (message: MessageWithImages) => MessageWithImages) => void;
    refetchMessageById: (id: string) => Promise<unknown>;
  };
  onPressRegenerate: () => void;
  onPressDownload?: () => void;
  /** Called when an image is finished. */
  onDone: () => void;
  onFailed?: () => void;
  onDeleted?: () => void;
};

/**
 * The status is part of the key, so one image gets a new key as it moves on: "r1 7 running"
 * becomes "r1 7 completed". Without an image the key is undefined.
 */
const getKey = (image?: SituationImage) => image && `${image.requestId} ${image.imageId} ${image.status}`;

/** The images of one answer: which one is shown, and its actions. */
export function useSituationImageActions({
  type,
  chatId,
  message: { _id: messageId = "", situationImages: images = [] },
  list: { patchMessageById, refetchMessageById },
  onPressRegenerate,
  onPressDownload,
  onDone,
  onFailed,
  onDeleted,
}: Options) {
  const queryClient = useQueryClient();
  const { show } = useCustomScreenTrueSheet();
  const { downloadImage } = useImageDownload();
  const reloadMessage = useReloadMessage({ chatId, messageId, refetch: refetchMessageById });

  // The list runs from oldest to newest; for an empty one this is undefined.
  const newest = images.at(-1);
  const successImages = images.filter(({ status }) => status === "completed");
  const runningImage = images.find(({ status }) => status === "running");
  // Kept for `onFailed`, which finds the entries to mark by their request.
  const requestId = runningImage?.requestId ?? "";

  // A newer image replaces the user's choice.
  const [choice, setChoice] = useState<{ image: SituationImage; newestKey?: string }>();
  // A choice counts only while the newest image is the one it was made against. If B is newest
  // when A is chosen, A is shown until C arrives or B changes its status.
  const isChoiceValid = choice?.newestKey === getKey(newest);
  // Without a choice this falls back to the newest image, even if that one failed.
  const currentImage = (isChoiceValid && choice?.image) || newest;
  const handleImageSelect = (image: SituationImage) => setChoice({ image, newestKey: getKey(newest) });

  async function updateCurrentImage() {
    // Dropped before the reload, so the newest image shows even while the request is under way or
    // if it fails.
    setChoice(undefined);
    await reloadMessage();
  }
  /** On failure, the cached message stays. */
  const tryToUpdate = () => void updateCurrentImage().catch(() => {});

  const { runningImageStatus } = useSituationImagePolling({
    chatId,
    messageId,
    type,
    runningImage,
    async onComplete() {
      // Load the image before reporting that it is finished.
      await updateCurrentImage();
      // Reached only after the reload has resolved, so a caller's reaction can count on the
      // message having been fetched again.
      onDone();
    },
    onFailed() {
      onFailed?.();
      // Marks the failure in the cache right away. Otherwise the entry would stay "running", and
      // the placeholder with it, until a reload succeeds. Entries of other requests stay as they
      // are.
      patchMessageById(messageId, ({ situationImages = [] }) => ({
        situationImages: situationImages.map((image) =>
          image.requestId === requestId ? { ...image, status: "failed" } : image,
        ),
      }));
      void refreshBalances(queryClient);
      // Comes after the patch, so the failure is already visible while the message is fetched in
      // the background.
      tryToUpdate();
    },
  });

  const handleDelete = useSituationImageDelete({
    chatId,
    messageId,
    imageId: currentImage?.imageId ?? "",
    type,
    onSuccess(imageId) {
      // Uses the id handed to the callback, since the shown image can have changed since the
      // press. Removing the entry here makes the image vanish without waiting for the reload.
      patchMessageById(messageId, ({ situationImages = [] }) => ({
        situationImages: situationImages.filter((image) => image.imageId !== imageId),
      }));
      onDeleted?.();
      tryToUpdate();
    },
  });

  // `isGenerating` is true if either source says so: a running entry in the cached message or the
  // status reported by polling.
  return {
    currentImage,
    successImages,
    isGenerating: runningImage !== undefined || runningImageStatus === "running",
    handleDelete,
    handleRegenerate: onPressRegenerate,
    handleDownload() {
      onPressDownload?.();
      // Without a URL nothing is downloaded, though `onPressDownload` has already been called.
      if (currentImage?.imageUrl) void downloadImage(currentImage.imageUrl, "png");
    },
    // The sheet gets the images as they are at the press. Its callback also remembers the newest
    // image of that moment, so a choice confirmed after a newer one has arrived has no effect.
    handleOpenLibrary: () =>
      void show({
        Component: (
          <SituationImageGalleryBottomSheet
            successImages={successImages}
            currentImage={currentImage}
            onPressImage={handleImageSelect}
          />
        ),
        trueSheetProps: { detents: ["auto", 0.75], accessibilityLabel: "상황별 이미지" },
      }),
  };
}

/**
 * Taken from the hook itself, so a change to what it returns reaches the components that accept
 * it.
 */
export type SituationImageActions = ReturnType<typeof useSituationImageActions>;

const PriceBox = ({ cost }: { cost: number }) => (
  <HStack alignItems="center" justifyContent="center" gap={6} pv={12} borderRadius={8} bgColor="accent">
    <PebbitIcon width={16} height={16} />
    <Typo size="sm" weight="semibold">{`${cost}개 차감`}</Typo>
  </HStack>
);

type ConfirmSituationImageOptions = {
  cost: number;
  /** Key of the user's "don't show again" setting. */
  dismissal: "situationImage" | "characterGenerateSituationImage";
};

/** Shows the price before an image is generated, unless the user has turned that off. */
export function useConfirmSituationImage({ cost, dismissal }: ConfirmSituationImageOptions) {
  const { updateDontShowAgainForPebbitFeature } = usePostDontShowAgainForPebbitFeature();
  // Anything but a stored true, including a missing profile, means that the price is shown.
  const isDismissed = useUserProfileStore(
    ({ userProfile }) => userProfile?.pebbitCostGuideDismissal?.[dismissal] === true,
  );
  // Wraps a generation: the caller passes what to run, and it runs immediately or once the dialog
  // is confirmed.
  return function confirm(generate: () => void) {
    if (isDismissed) {
      generate();
      return;
    }
    void Dialog.show({
      title: "상황별 이미지를 생성하시겠어요?",
      description: `상황에 맞는 이미지가 실시간으로 생성돼요.이미지를 생성할 때 마다 페빗 ${cost}개가 필요하며, 차감된 페빗는 환불되지 않아요.`,
      CenterComponent: <PriceBox cost={cost} />,
      primaryActionLabel: "생성",
      secondaryActionLabel: "취소",
      showDontShowAgain: true,
      // The only place where the setting is saved, so cancelling with the box ticked does not turn
      // the dialog off. Generation is started first and does not wait for the save.
      onPressPrimaryAction(isDontShowAgainChecked) {
        generate();
        if (isDontShowAgainChecked) updateDontShowAgainForPebbitFeature({ [dismissal]: true });
      },
    });
  };
}
