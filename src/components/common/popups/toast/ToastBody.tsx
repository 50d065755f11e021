/*
 * Works out a toast's distance from the window's edge and its look, then passes both to the
 * snackbar along with the caller's options. Those options are spread last, so a prop of the same
 * name in them replaces the computed one. The background token is taken out first and reaches the
 * snackbar only as a resolved colour.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { SimpleSnackbarUI } from "@/components/common/popups/SimpleSnackbarUI";
import { TypoGraphy } from "@/components/common/theme/TypoGraphy";
import { PLATFORM } from "@/platform/env";
import { getFaceStyle } from "@/platform/getFaceStyle";
import type { SnackbarToastOptions } from "./SnackbarToastOptions";

const SHARE_OF_WINDOW = 0.7;
const TOP_MARGIN = { android: 20, ios: 8 };
const BOTTOM_MARGIN = 64;

/** The snack bar in the app's colours, width and fonts. */
export function ToastBody({ bgColor = "chatForeground", ...options }: SnackbarToastOptions) {
  const { colors } = useColors();
  const { width } = useWindowFrame();
  const { top, bottom } = useSafeAreaInsets();
  // Any position other than "bottom", a missing one included, measures from the top. On iOS a top
  // inset of 47 gives 47 + 8 = 55, and a bottom inset of 34 gives 34 + 64 = 98.
  const offsetY = options.position === "bottom" ? bottom + BOTTOM_MARGIN : top + TOP_MARGIN[PLATFORM];
  const text = { color: colors.whiteAllMode, width: "100%" } as const;
  return (
    <SimpleSnackbarUI
      offsetY={offsetY}
      styles={{
        container: { width: width * SHARE_OF_WINDOW, backgroundColor: colors[bgColor] },
        title: { ...text, fontWeight: undefined, ...getFaceStyle(TypoGraphy.PretendardBold) },
        description: { ...text, ...getFaceStyle(TypoGraphy.PretendardRegular), marginTop: 4 },
      }}
      {...options}
    />
  );
}
