/*
 * Lets the author take a cover from the image library. A picked address is measured first: a
 * picture of the right shape is uploaded as it is, another one goes through the cropper, and the
 * resulting address is handed to onAddress.
 */
import { Image } from "react-native";
import type { useImageCropper } from "@/components/common/images/useImageCropper";
import { useToast } from "@/components/common/popups/useToast";
import { useOpenImageLibrary } from "@/components/imageGeneration/ImageLibrarySheet";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Options = {
  cropper: Pick<ReturnType<typeof useImageCropper>, "runWithExistingUrl" | "uploadExistingUrl">;
  onUpload: (isUploading: boolean) => void;
  onAddress: (address: string) => void;
};

const COVER_RATIO = 2 / 3;
/**
 * 660 by 1000 gives 0.66 and passes; 3:4 gives 0.75 and is cropped.
 */
const TOLERANCE = 0.01;

const hasCoverShape = (address: string) =>
  new Promise<boolean>((resolve) => {
    // A picture whose size can't be read resolves to false, so it takes the cropping path and the
    // promise never rejects.
    Image.getSize(
      address,
      (width, height) => resolve(Math.abs(width / height - COVER_RATIO) < TOLERANCE),
      () => resolve(false),
    );
  });

/** Opens the library of made pictures. One in another shape than a cover's is cropped first. */
export function useCoverFromLibrary({ cropper, onUpload, onAddress }: Options) {
  const navigation = useRootNavigation();
  const toast = useToast();

  async function take(address: string) {
    let uploaded: string | null;
    if (await hasCoverShape(address)) {
      onUpload(true);
      uploaded = await cropper.uploadExistingUrl(address);
    } else uploaded = await cropper.runWithExistingUrl(address);
    onUpload(false);
    // Without an uploaded address the present cover stays.
    if (uploaded) onAddress(uploaded);
  }

  return useOpenImageLibrary({
    screenName: "StorySeriesEditScreen",
    onPressCreate: () => navigation.navigate("ImageGenerationScreen"),
    onPressItem(entry) {
      // An entry with neither address can't be used yet, so the author gets a toast.
      const address = "imageUrl" in entry ? entry.imageUrl : entry.thumbnailImageUrl;
      if (address) void take(address);
      else toast({ title: "다 만들어지면 고를 수 있어요" });
    },
  });
}
