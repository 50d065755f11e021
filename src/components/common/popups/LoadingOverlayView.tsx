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

/** Jobs that run under the cover. */
let users = 0;

/**
 * Covers the app while work runs that must not be disturbed: `show({})` before it, `hide()` in `finally`. It stands
 * until the last of several jobs is done.
 */
export const LoadingOverlayView = {
  ...cover,
  /** A cover that stands already stays: a change of covers would let a touch through. */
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
