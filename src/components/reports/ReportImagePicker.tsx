/*
 * Holds the photos of a form and draws them as a row of thumbnails with an add button.
 * `useUploadImages` owns the list of addresses: picked images are checked, uploaded together and
 * appended. `ReportImagePicker` just displays that list and calls back to add or delete by index.
 * Both sides use `MAX_IMAGES`, one to limit picking and the other to hide the add button when the
 * row is full.
 */
import CircleX from "lucide-react-native/icons/circle-x";
import Plus from "lucide-react-native/icons/plus";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { useMultipleImagePicker } from "@/components/common/images/imagePickers";
import { LoadingOverlayView } from "@/components/common/popups/LoadingOverlayView";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { wait } from "@/lib/async";
import { NetworkError } from "@/services/http/errors";
import { RequiredMark } from "./RequiredMark";

type ReportImageProps = { imageUrl: string; index: number; onPressDelete: (index: number) => void };

const SIZE = 52;
/**
 * Also fixes the overhang: the button is shifted out by half of this, 10 points up and 10 to the
 * right.
 */
const DELETE_SIZE = 20;

const reportImageStyles = StyleSheet.create({
  delete: {
    position: "absolute",
    top: -DELETE_SIZE / 2,
    right: -DELETE_SIZE / 2,
    width: DELETE_SIZE,
    height: DELETE_SIZE,
    borderRadius: DELETE_SIZE / 2,
  },
});

/**
 * The index is handed back unchanged on delete, while the labels count from 1 for screen readers.
 */
function ReportImage({ imageUrl, index, onPressDelete }: ReportImageProps) {
  const { colors } = useColors();
  return (
    <View>
      <Image
        uri={imageUrl}
        width={SIZE}
        height={SIZE}
        borderRadius={8}
        accessibilityLabel={`첨부한 이미지 ${index + 1}`}
      />
      <ThemedIcon.Pressable
        width={DELETE_SIZE}
        color="lineGray1"
        hitSlop={8}
        accessibilityRole="button"
        accessibilityLabel={`첨부한 이미지 ${index + 1} 빼기`}
        onPress={() => onPressDelete(index)}
        style={[reportImageStyles.delete, { backgroundColor: colors.background }]}
      >
        <CircleX />
      </ThemedIcon.Pressable>
    </View>
  );
}

const MAX_IMAGES = 5;
/**
 * Applies to each image, not to the sum; exactly 5,242,880 bytes is still accepted.
 */
const MAX_BYTES = 5 * 1024 * 1024;
/**
 * How long the overlay stays after the work has ended, whether it succeeded, failed or nothing was
 * picked.
 */
const OVERLAY_MS = 250;

type Options = {
  /** Uploads a Base64 image. Returns its address, or "" when that fails. */
  postImage: (photo: { image: string }) => Promise<string>;
};

/** The photos of a form. They are uploaded when picked, and the form sends their addresses. */
export function useUploadImages({ postImage }: Options) {
  const pickImages = useMultipleImagePicker();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  const [imageUrls, setImageUrls] = useState<string[]>([]);

  async function addImages() {
    // With 3 images attached, 2 slots are free. If the picker still returns 4, the first 2 are
    // kept and the toast about the limit appears.
    const freeSlots = MAX_IMAGES - imageUrls.length;
    const picked = await pickImages({ maxFiles: freeSlots });
    // Shown after the picker has returned, so that it covers the checks and the upload but not the
    // choosing.
    void LoadingOverlayView.show({});
    try {
      if (!picked?.length) return;
      // Cut before the size check, so an oversized image beyond the free slots doesn't matter. One
      // oversized image among the kept ones rejects the whole batch.
      const accepted = picked.slice(0, freeSlots);
      if (accepted.some(({ size }) => size > MAX_BYTES))
        return toast({ title: "첨부할 수 있는 이미지의 최대 용량은 5MB입니다" });
      if (accepted.length < picked.length) toast({ title: "첨부할 수 있는 이미지의 최대 개수는 5개입니다." });
      // Uploads run in parallel, and the addresses keep the order of picking. If one upload
      // rejects, none of this batch is added, even if others went through.
      const urls = await Promise.all(accepted.map(({ data = "" }) => postImage({ image: data })));
      // Appends to the current list instead of the one from the render that started the upload, so
      // an image deleted meanwhile doesn't come back. Failed uploads that resolve without an
      // address are dropped.
      setImageUrls((before) => [...before, ...urls.filter((url) => url !== "")]);
    } catch (error) {
      // Network errors go to the shared handler. Others show their own message, and those without
      // one end silently.
      if (error instanceof NetworkError) handleErrorWithToast(error);
      else if (error instanceof Error && error.message) toast({ title: error.message });
    } finally {
      void wait(OVERLAY_MS).then(() => LoadingOverlayView.hide());
    }
  }

  return {
    imageUrls,
    onPressAddImage: () => void addImages(),
    // Deletes by position, so if the same address is listed twice, just the pressed one goes.
    onPressDeleteImage: (index: number) => setImageUrls((urls) => urls.filter((_, other) => other !== index)),
  };
}

type Props = {
  isRequired?: boolean;
  /**
   * The list lives with the caller; this component keeps no copy.
   */
  imageUrls: string[];
  onPressAddImage: () => void;
  onPressDeleteImage: (index: number) => void;
};

const styles = StyleSheet.create({
  add: {
    width: 52,
    height: 52,
    borderRadius: 8,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
});

export function ReportImagePicker({
  isRequired = false,
  imageUrls,
  onPressAddImage,
  onPressDeleteImage,
}: Props) {
  const { colors } = useColors();
  return (
    <VStack gap={16}>
      <HStack justifyContent="space-between" alignItems="center">
        <Typo size="sm" weight="medium">
          이미지 첨부
          {isRequired && <RequiredMark />}
        </Typo>
        <Typo size="xs" weight="medium" fontColor="lineGray2">
          이미지 당 5MB / 최대 5장
        </Typo>
      </HStack>
      <HStack gap={12}>
        {imageUrls.map((imageUrl, index) => (
          <ReportImage
            key={`${index} ${imageUrl}`}
            imageUrl={imageUrl}
            index={index}
            onPressDelete={onPressDeleteImage}
          />
        ))}
        {imageUrls.length < MAX_IMAGES && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="이미지 추가"
            pressedEffect
            onPress={onPressAddImage}
            style={[styles.add, { backgroundColor: colors.card, borderColor: colors.input }]}
          >
            <ThemedIcon width={20} color="lineGray2">
              <Plus />
            </ThemedIcon>
          </Pressable>
        )}
      </HStack>
    </VStack>
  );
}
