import { loadAsync } from "expo-font";
import type { TextStyle } from "react-native";
import { loadNovelFonts } from "./novelFonts";

export { loadNovelFonts };

/** Registers the handwriting font under the app's name. The Pretendard fonts are part of the binary. */
const loadHandwriting = () =>
  loadAsync({ omyu_pretty: require("@expo-google-fonts/gaegu/400Regular/Gaegu_400Regular.ttf") }).catch(
    () => {},
  );

/** Doesn't wait for the novel fonts, which most users don't need. */
export function loadFonts() {
  void loadNovelFonts();
  return loadHandwriting();
}

/** Each font file is its own family, so it needs no weight. */
export const getFaceStyle = (fontFamily: string): TextStyle => ({ fontFamily });

/** Phones load their fonts before the first screen. */
export const useAreFontsLoaded = (_isTextRendered: boolean) => true;
