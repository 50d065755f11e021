/*
 * Opens the image viewer in a layer portal for as long as the context has a selected image, and
 * closes it through the context.
 */
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { LAYER_BAND } from "@/components/common/layers/layersStore";
import { ChatImageLibraryContext, useChatImageLibraryContext } from "../ChatImageLibraryContext";
import { LibraryImageViewer } from "./LibraryImageViewer";

/** The library's pictures one by one, over everything but dialogs and toasts. */
export function LibraryImageDetailFullScreenSheet() {
  // Read here and provided again inside the portal, so the viewer gets the same library wherever
  // the layer is rendered.
  const library = useChatImageLibraryContext();
  return (
    <LayerPortal
      isOpen={library.selectedImage !== undefined}
      onClose={library.onCloseImageDetailSheet}
      band={LAYER_BAND.page}
    >
      <ChatImageLibraryContext value={library}>
        <LibraryImageViewer />
      </ChatImageLibraryContext>
    </LayerPortal>
  );
}
