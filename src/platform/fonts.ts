import { loadAsync } from "expo-font";

/** The Pretendard faces are part of the binary; this one is registered under the app's own name for it. */
export const loadFonts = () =>
  loadAsync({ omyu_pretty: require("@expo-google-fonts/gaegu/400Regular/Gaegu_400Regular.ttf") }).catch(
    () => {},
  );
