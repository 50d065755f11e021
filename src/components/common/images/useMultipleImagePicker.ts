/*
 * Asks for access to the album and then lets the user pick up to `maxFiles` photos. A refusal
 * opens the settings dialog and gives undefined, as do an error and a null from the picker.
 */
import type { PickedImage } from "@/platform/pictures/PickedImage";
import { NO_CAMERA_PERMISSION } from "@/platform/pictures/pickPicture";
import { pickPictures } from "@/platform/pictures/pickPictures";
import { showPermissionDialog } from "./showPermissionDialog";
import { useGalleryReadPermission } from "./useGalleryReadPermission";

/** Gives a function that picks several photos, and nothing when there are none. */
export function useMultipleImagePicker() {
  const mayReadGallery = useGalleryReadPermission();
  return async ({ maxFiles = 100 }: { maxFiles?: number } = {}): Promise<PickedImage[] | undefined> => {
    try {
      // The inner `await` lets `??` see the list itself and brings a rejection to the `catch`.
      if (await mayReadGallery()) return (await pickPictures(maxFiles)) ?? undefined;
      showPermissionDialog("앨범");
    } catch (error) {
      if ((error as { code?: string }).code === NO_CAMERA_PERMISSION) showPermissionDialog("카메라");
    }
  };
}
