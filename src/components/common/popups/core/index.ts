export { ActionSheetUI } from "@/components/common/popups/ActionSheetUI";
export { FullScreenLayout, FullScreenOverlay } from "@/components/common/popups/FullScreenOverlay";
export { SimpleSnackbarUI } from "@/components/common/popups/SimpleSnackbarUI";
export { useFadeAnimationStyle, useSlideAnimationStyle } from "./animations";
export { createPopup, PopupManager } from "./createPopup";
export { useHideOnAndroidBackPress, usePopupContext } from "./ExternalPopupContext";
