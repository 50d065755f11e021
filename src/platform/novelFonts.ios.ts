/*
 * Registers the bundled font files with expo-font under the family names in FACES. The first call
 * starts the load, and later calls share its promise.
 */
import { loadAsync } from "expo-font";

const nanum = require("@expo-google-fonts/nanum-myeongjo/400Regular/NanumMyeongjo_400Regular.ttf");
const nanumBold = require("@expo-google-fonts/nanum-myeongjo/700Bold/NanumMyeongjo_700Bold.ttf");
const nanumExtraBold = require("@expo-google-fonts/nanum-myeongjo/800ExtraBold/NanumMyeongjo_800ExtraBold.ttf");
const gowun = require("@expo-google-fonts/gowun-batang/400Regular/GowunBatang_400Regular.ttf");
const gowunBold = require("@expo-google-fonts/gowun-batang/700Bold/GowunBatang_700Bold.ttf");

/**
 * Names may share a file: KoPubBatangPL and KoPubBatangPM both draw with the 700 weight.
 */
const FACES = {
  KoPubBatangPL: nanumBold,
  KoPubBatangPM: nanumBold,
  KoPubBatangPB: nanumExtraBold,
  "MaruBuriot-Regular": gowun,
  "MaruBuriot-SemiBold": gowunBold,
  "MaruBuriot-Bold": gowunBold,
  NanumMyeongjoOTF: nanum,
  NanumMyeongjoOTFBold: nanumBold,
};

let loading: Promise<void> | undefined;

/** iOS reads a font's name from its file, so the app's names are registered here. */
export function loadNovelFonts(): Promise<void> {
  // The caught promise is the one kept, so a failed load resolves too and isn't tried again.
  loading ??= loadAsync(FACES).catch(() => {});
  return loading;
}
