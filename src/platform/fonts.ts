import { loadAsync } from "expo-font";
import { loadNovelFonts } from "./novelFonts";

/** The Pretendard faces are part of the binary; this one is registered under the app's own name for it. */
const loadHandwriting = () =>
  loadAsync({ omyu_pretty: require("@expo-google-fonts/gaegu/400Regular/Gaegu_400Regular.ttf") }).catch(
    () => {},
  );

/** Most readers never choose a novel's face: nobody waits for those. */
export function loadFonts() {
  void loadNovelFonts();
  return loadHandwriting();
}
