/*
 * Shows short messages, and failures as such messages. The function behind the hook lives at
 * module level, so each render gets the same one, and it can stand in a dependency list without
 * causing reruns. It opens the popup, whose body then resolves colours, width and insets. The
 * error handler picks a text and goes the same way.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import { LAYER_BAND } from "@/components/common/layers/layersStore";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { TypoGraphy } from "@/components/common/theme/TypoGraphy";
import { PLATFORM } from "@/platform/env";
import { getFaceStyle } from "@/platform/fonts";
import { NetworkError } from "@/services/http/errors";
import { createPopup } from "./core/createPopup";
import { SimpleSnackbarUI, type SnackbarToastOptions } from "./SimpleSnackbarUI";

const WINDOW_WIDTH_RATIO = 0.7;
const TOP_MARGIN = { android: 20, ios: 8 };
const BOTTOM_MARGIN = 64;

function ToastBody({ bgColor = "chatForeground", ...options }: SnackbarToastOptions) {
  const { colors } = useColors();
  const { width } = useWindowFrame();
  const { top, bottom } = useSafeAreaInsets();
  // Only "bottom" measures from the lower edge; a missing position means the top. On Android a top
  // inset of 24 gives 24 + 20 = 44.
  const offsetY = options.position === "bottom" ? bottom + BOTTOM_MARGIN : top + TOP_MARGIN[PLATFORM];
  const text = { color: colors.whiteAllMode, width: "100%" } as const;
  return (
    <SimpleSnackbarUI
      offsetY={offsetY}
      styles={{
        container: { width: width * WINDOW_WIDTH_RATIO, backgroundColor: colors[bgColor] },
        title: { ...text, fontWeight: undefined, ...getFaceStyle(TypoGraphy.PretendardBold) },
        description: { ...text, ...getFaceStyle(TypoGraphy.PretendardRegular), marginTop: 4 },
      }}
      {...options}
    />
  );
}

/** `ToastView.show({ title })`. A new toast replaces the open one. */
export const ToastView = createPopup(ToastBody, { band: LAYER_BAND.toast });

/**
 * The caller's options come after the default, so their `duration` replaces 2000.
 */
const showToast = (options: SnackbarToastOptions) => void ToastView.show({ duration: 2000, ...options });

/** `const toast = useToast(); toast({ title: "저장했어요" })` */
export const useToast = () => showToast;

/** Shows the server's message, or a general one. */
export function useApiErrorHandler() {
  const toast = useToast();
  return {
    handleErrorWithToast(error: unknown) {
      // An error of another kind makes the left side false, and an empty or missing `userMessage`
      // is falsy too. `||` turns each of these into the general text, where `??` would let false
      // or an empty string through.
      toast({ title: (error instanceof NetworkError && error.userMessage) || "오류가 발생했어요" });
    },
  };
}
