import { LAYER_BAND } from "@/components/common/layers/layersStore";
import { createPopup } from "./core/createPopup";
import { ToastBody } from "./toast/ToastBody";

/** The app's toast: `ToastView.show({ title })`. A new one takes the place of the old one. */
export const ToastView = createPopup(ToastBody, { band: LAYER_BAND.toast });
