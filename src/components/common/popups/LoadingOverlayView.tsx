import { LAYER_BAND } from "@/components/common/layers/layersStore";
import { createPopup } from "./core/createPopup";
import { useHideOnAndroidBackPress } from "./core/useHideOnAndroidBackPress";
import { FullScreenLayout } from "./FullScreenLayout";
import { FullScreenOverlay } from "./FullScreenOverlay";
import { PebbitLoadingIndicator } from "./PebbitLoadingIndicator";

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

/** Covers the app while work runs that must not be disturbed: `show({})` before it, `hide()` in `finally`. */
export const LoadingOverlayView = {
  ...cover,
  /** A cover that stands already stays: a change of covers would let a touch through. */
  show: (props: object) => cover.getShown()?.closed ?? cover.show(props),
};
