import { LAYER_BAND } from "@/components/common/layers/layersStore";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";
import { createPopup } from "./core/createPopup";
import { useHideOnAndroidBackPress } from "./core/ExternalPopupContext";
import { FullScreenLayout, FullScreenOverlay } from "./FullScreenOverlay";

function LoadingOverlay() {
  useHideOnAndroidBackPress({ enabled: false });
  return (
    <FullScreenLayout>
      <FullScreenOverlay maxOpacity={0.7} />
      <PebbitLoadingIndicator />
    </FullScreenLayout>
  );
}

const cover = createPopup<object>(LoadingOverlay, { band: LAYER_BAND.loading });

/** Number of tasks that show the overlay. */
let users = 0;

/** Call `show({})` before a task and `hide()` in `finally`. The overlay closes after the last task. */
export const LoadingOverlayView = {
  ...cover,
  /** Keeps an open overlay, since replacing it would let a touch through. */
  show(props: object) {
    const shown = cover.getShown();
    users = shown ? users + 1 : 1;
    return shown?.closed ?? cover.show(props);
  },
  async hide() {
    users = Math.max(0, users - 1);
    if (users === 0) await cover.hide();
  },
};
