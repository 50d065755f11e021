/*
 * Offers the sources for a cover image and turns a picked library image into an uploaded address.
 * The dialog just reports which source was pressed. The hook opens the image library, measures the
 * picked image, uploads it directly or sends it through the cropper, and hands the result to
 * onAddress.
 */
import Images from "lucide-react-native/icons/images";
import Smartphone from "lucide-react-native/icons/smartphone";
import { Image } from "react-native";
import { Dialog } from "@/components/common/design/dialog/Dialog";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { type IconComponent, ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import type { useImageCropper } from "@/components/common/images/useImageCropper";
import { useToast } from "@/components/common/popups/useToast";
import { useOpenImageLibrary } from "@/components/imageGeneration/ImageLibrarySheet";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Props = {
  visible: boolean;
  onClose: () => void;
  onSelectDevice: () => void;
  /** Hides the library option if undefined. */
  onSelectLibrary?: () => void;
};

type SourceProps = {
  icon: IconComponent;
  color: "blue" | "yellow";
  title: string;
  caption: string;
  onPress: () => void;
};

const Source = ({ icon, color, title, caption, onPress }: SourceProps) => (
  <Pressable
    role="button"
    aria-label={title}
    pressedEffect
    row
    items="center"
    gap={12}
    p={16}
    rounded={12}
    border
    onPress={onPress}
  >
    <ThemedIcon icon={icon} color={color} size={24} />
    <View flex={1} gap={4}>
      <Typo size="sm" weight="medium">
        {title}
      </Typo>
      <Typo size="xs" fontColor="mutedForeground">
        {caption}
      </Typo>
    </View>
  </Pressable>
);

/**
 * Pressing a source doesn't call onClose, so the parent has to close the dialog in its own source
 * handlers.
 */
export const ImageUploadSourceDialog = ({ visible, onClose, onSelectDevice, onSelectLibrary }: Props) => (
  <Dialog
    visible={visible}
    title="이미지 업로드"
    titleAlign="left"
    primaryButton={{ label: "취소", onPress: onClose }}
    onClose={onClose}
  >
    <VStack gap={8}>
      <Source
        icon={Smartphone}
        color="blue"
        title="기기에서 가져오기"
        caption={"내 기기에 있는 이미지를 선택해요,\n최대 5MB까지 업로드할 수 있어요."}
        onPress={onSelectDevice}
      />
      {onSelectLibrary && (
        <Source
          icon={Images}
          color="yellow"
          title="라이브러리에서 가져오기"
          caption={"내 라이브러리에 저장된\n생성 이미지를 업로드할 수 있어요."}
          onPress={onSelectLibrary}
        />
      )}
    </VStack>
  </Dialog>
);

/**
 * The cropper methods belong to the caller's useImageCropper. onUpload reports the start and end
 * of an upload, and onAddress is called only with a non-empty address.
 */
type Options = {
  cropper: Pick<ReturnType<typeof useImageCropper>, "runWithExistingUrl" | "uploadExistingUrl">;
  onUpload: (isUploading: boolean) => void;
  onAddress: (address: string) => void;
};

const COVER_RATIO = 2 / 3;
const TOLERANCE = 0.01;

/**
 * Compares width / height with 2/3. An 800x1200 image gives 0.667 and passes, 660x1000 gives 0.66
 * and still passes, while 3:4 gives 0.75 and fails. If the size can't be read, the answer is false
 * rather than a rejection, so the image goes to the cropper.
 */
const hasCoverShape = (address: string) =>
  new Promise<boolean>((resolve) => {
    Image.getSize(
      address,
      (width, height) => resolve(Math.abs(width / height - COVER_RATIO) < TOLERANCE),
      () => resolve(false),
    );
  });

/** Opens the library of generated images. Images with another aspect ratio are cropped first. */
export function useCoverFromLibrary({ cropper, onUpload, onAddress }: Options) {
  const navigation = useRootNavigation();
  const toast = useToast();

  // The direct upload has no crop step to confirm, so the busy state is set here; on the cropper
  // path that is left to the cropper's owner. Both paths then clear it before the address is
  // passed on, and an empty result leaves the cover unchanged.
  async function take(address: string) {
    let uploaded: string | null;
    if (await hasCoverShape(address)) {
      onUpload(true);
      uploaded = await cropper.uploadExistingUrl(address);
    } else uploaded = await cropper.runWithExistingUrl(address);
    onUpload(false);
    if (uploaded) onAddress(uploaded);
  }

  return useOpenImageLibrary({
    screenName: "StorySeriesEditScreen",
    onPressCreate: () => navigation.navigate("ImageGenerationScreen"),
    // Entries come in two shapes, with the address in imageUrl or in thumbnailImageUrl. An entry
    // without an address can't be used yet, so a toast is shown instead.
    onPressItem(entry) {
      const address = "imageUrl" in entry ? entry.imageUrl : entry.thumbnailImageUrl;
      if (address) void take(address);
      else toast({ title: "다 만들어지면 고를 수 있어요" });
    },
  });
}
