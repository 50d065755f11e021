/*
 * Offers the owner a menu to replace or reset the header image, and carries out both choices. The
 * popover and its button are plain UI that report presses through callbacks, while
 * `useHeaderImage` does the cropping, the upload, the patch and the logging. The two halves meet
 * in the caller, which passes the hook's handlers down to the popover.
 */
import ImageIcon from "lucide-react-native/icons/image";
import { type ReactNode, useState } from "react";
import { StyleSheet } from "react-native";
import { Popover, usePopoverContext } from "@/components/common/design/Popover";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useImageCropper } from "@/components/common/images/useImageCropper";
import { useToast } from "@/components/common/popups/useToast";
import { useMutateStorySeriesPatch } from "@/features/series/mutations";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { UploadServiceType } from "@/services/imageUpload";

type Props = {
  onPickImage: () => void;
  onApplyDefault: () => void;
  onOpen?: () => void;
  children?: ReactNode;
};

/**
 * Needs to be inside `Popover.Root`, whose context supplies `close`. `finally` runs the action
 * even if closing rejects.
 */
function Row({ label, onPress }: { label: string; onPress: () => void }) {
  const { close } = usePopoverContext();
  return (
    <Pressable
      role="menuitem"
      pressedEffect
      justify="center"
      height={40}
      ph={12}
      // Wait until the menu is closed, since it would close the next dialog, too.
      onPress={() => void close().finally(onPress)}
    >
      <Typo size="sm" fontColor="popoverForeground">
        {label}
      </Typo>
    </Pressable>
  );
}

/** Menu to change the header image. */
export function HeaderImagePickerPopover({ onPickImage, onApplyDefault, onOpen, children }: Props) {
  const [isOpen, setOpen] = useState(false);
  // `onOpen` fires on opening alone, so closing the menu isn't reported as another open.
  function change(next: boolean) {
    if (next) onOpen?.();
    setOpen(next);
  }
  return (
    <Popover.Root open={isOpen} onOpenChange={change}>
      <Popover.Trigger>{children}</Popover.Trigger>
      <Popover.Content align="end" p={4}>
        <View width={204} role="menu">
          <Row label="헤더 이미지 변경" onPress={onPickImage} />
          <Row label="기본 이미지 적용" onPress={onApplyDefault} />
        </View>
      </Popover.Content>
    </Popover.Root>
  );
}

const styles = StyleSheet.create({
  circle: { width: 28, height: 28, borderRadius: 14, alignItems: "center", justifyContent: "center" },
});

/**
 * Reads the popover context to darken its circle while the menu is open, from 0.5 to 0.8 opacity,
 * so it must be rendered within the popover. It has no press handler, since the surrounding
 * trigger takes the press.
 */
export function HeaderImageEditButton() {
  const { isOpen } = usePopoverContext();
  return (
    <View
      role="img"
      aria-label="헤더 이미지 바꾸기"
      style={[styles.circle, { backgroundColor: `rgba(0, 0, 0, ${isOpen ? 0.8 : 0.5})` }]}
    >
      <ThemedIcon width={16} color="whiteAllMode">
        <ImageIcon />
      </ThemedIcon>
    </View>
  );
}

type Options = { seriesId: string; commonEventProps: EventProperties };

/** Uploads and resets the header image. The caller renders `cropView`. */
export function useHeaderImage({ seriesId, commonEventProps }: Options) {
  const toast = useToast();
  const { mutateAsync } = useMutateStorySeriesPatch();
  const { run, modal } = useImageCropper({
    serviceType: UploadServiceType.STORY_SERIES_HEADER_IMAGE,
    aspect: { w: 16, h: 9 },
    title: "헤더 이미지",
  });
  const logItem = (action: string) =>
    Analytics.logEvent("click_series_character_action_item", {
      ...commonEventProps,
      action_type: action,
      btn_type: "image",
    });
  // The patch holds either a new URL or the reset to the default type. The success toast comes
  // after the awaited mutation, so a failure skips it, and the catch keeps the handlers from
  // rejecting.
  async function change(image: { headerImageUrl: string } | { headerImageType: "default" }, done: string) {
    try {
      await mutateAsync({ seriesId, ...image });
      toast({ title: done });
    } catch {
      // The mutation shows the error.
    }
  }

  // `cropView` has to be on screen for the cropper to appear, which is why it is handed out with
  // the handlers.
  return {
    cropView: modal,
    async handlePickHeaderImage() {
      logItem("header_image_edit");
      // Without a URL, nothing is patched and no toast appears. The menu press has been logged by
      // then, so the event counts choices and not finished changes.
      const headerImageUrl = await run();
      if (headerImageUrl) await change({ headerImageUrl }, "헤더 이미지 변경을 했어요");
    },
    async handleApplyDefaultHeaderImage() {
      logItem("basic_image_apply");
      await change({ headerImageType: "default" }, "기본 이미지 적용을 했어요");
    },
    // Logs the opening of the menu itself, under a different event from the one for its items.
    logOpen: () =>
      Analytics.logEvent("click_series_character_action_btn", { ...commonEventProps, btn_type: "image" }),
  };
}
