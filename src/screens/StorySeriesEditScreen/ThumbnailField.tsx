/*
 * Shows the series cover and lets the user replace it from the device, the image library or a
 * story. Device and library images share one cropper, and their uploaded address reaches the
 * parent through onChange. The story route only opens the picker screen, so its result doesn't
 * come back through this component. The parent owns both the cover and the upload state; local
 * state covers just the source dialog and its timer.
 */
import ImagePlus from "lucide-react-native/icons/image-plus";
import Library from "lucide-react-native/icons/library";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { useImageCropper } from "@/components/common/images/useImageCropper";
import type { StorySeriesCover } from "@/features/series/records";
import { UploadServiceType } from "@/services/imageUpload";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ImageUploadSourceDialog, useCoverFromLibrary } from "./ImageUploadSourceDialog";

type Props = {
  seriesId?: string;
  cover: StorySeriesCover | null;
  isDisabled?: boolean;
  isUploading?: boolean;
  onUpload: (isUploading: boolean) => void;
  onChange: (cover: StorySeriesCover) => void;
  onLogBtnPress?: (button: "image_upload" | "image_select_character") => void;
};

/**
 * 128:192 is 2:3, the same ratio as the crop below, so a cropped image fills the frame without
 * distortion. Change the two together.
 */
const FRAME = { width: 128, height: 192, borderRadius: 12 };
/**
 * The wait in milliseconds between closing the source dialog and opening what comes next.
 */
const DIALOG_MS = 300;

const styles = StyleSheet.create({ frame: { ...FRAME, borderWidth: 1, overflow: "hidden" } });

/**
 * An uploaded image has no profile image. Setting it to null keeps nothing of a previous cover
 * that came from a story.
 */
const coverFromUploadedUrl = (origin: string): StorySeriesCover => ({
  portraitImage: { origin },
  profileImage: null,
});

/** Cover of a series: an uploaded image or the cover of a story. */
export function ThumbnailField({ seriesId, cover, isDisabled, isUploading = false, ...props }: Props) {
  const { onUpload, onChange, onLogBtnPress } = props;
  const { colors } = useColors();
  const navigation = useRootNavigation();
  const [isSourceOpen, setSourceOpen] = useState(false);
  // Holds the pending timer, so that leaving the screen during the wait cancels it and no cropper
  // or library opens afterwards.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  // The rest object carries the cropper methods for library images, so both sources use the same
  // settings and the one modal rendered at the end.
  const { run, modal, ...cropper } = useImageCropper({
    serviceType: UploadServiceType.STORY_SERIES_THUMBNAIL,
    aspect: { w: 2, h: 3 },
    title: "썸네일",
    // The upload state starts when the crop is confirmed, not when the cropper opens, so the
    // button shows no progress while the user is still choosing.
    onCropConfirm: () => onUpload(true),
  });

  const openLibrary = useCoverFromLibrary({
    cropper,
    onUpload,
    onAddress: (address) => onChange(coverFromUploadedUrl(address)),
  });
  /** Waits until the dialog is closed. */
  function open(source: () => void) {
    // The dialog must start closing before the timer is set; opening the source at once would put
    // two modal layers on screen together.
    setSourceOpen(false);
    timer.current = setTimeout(source, DIALOG_MS);
  }

  // The state is cleared whether or not an address came back. Without one, onChange isn't called
  // and the current cover stays.
  async function upload() {
    const address = await run();
    onUpload(false);
    if (address) onChange(coverFromUploadedUrl(address));
  }
  return (
    <VStack alignItems="center" gap={16}>
      <View style={[styles.frame, { backgroundColor: colors.muted, borderColor: colors.border }]}>
        {cover ? (
          <PortraitThumbnail
            {...FRAME}
            portraitImage={cover.portraitImage ?? undefined}
            profileImage={cover.profileImage ?? undefined}
            useGif
          />
        ) : (
          <Image {...FRAME} uri={EMPTY_CASE_IMAGE_URL.THUMBNAIL} />
        )}
      </View>
      <VStack alignItems="center" gap={4}>
        <Typo size="sm" weight="medium" textAlign="center">
          스토리 커버 이미지를 등록해주세요
        </Typo>
        <Typo size="xs" fontColor="mutedForeground" textAlign="center">
          부적절한 이미지는 업로드가 제한돼요
        </Typo>
      </VStack>
      <HStack gap={8} alignSelf="stretch">
        <Button
          flex={1}
          ph={12}
          variant="outline"
          leftIcon={ImagePlus}
          label="업로드"
          loading={isUploading}
          disabled={isDisabled}
          onPress={() => {
            onLogBtnPress?.("image_upload");
            setSourceOpen(true);
          }}
        />
        <Button
          flex={1}
          ph={12}
          variant="outline"
          leftIcon={Library}
          label="작품에서 선택"
          disabled={isDisabled || isUploading}
          onPress={() => {
            // Logs before navigating, as the upload button logs before opening its dialog. The
            // event therefore records the press, not a finished choice.
            onLogBtnPress?.("image_select_character");
            navigation.navigate("StorySeriesStoryPickerScreen", { mode: "single-cover", seriesId });
          }}
        />
      </HStack>
      <ImageUploadSourceDialog
        visible={isSourceOpen}
        onClose={() => setSourceOpen(false)}
        onSelectDevice={() => open(() => void upload())}
        onSelectLibrary={() => open(openLibrary)}
      />
      {modal}
    </VStack>
  );
}
