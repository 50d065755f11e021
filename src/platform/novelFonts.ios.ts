import { loadAsync } from "expo-font";

const regular = require("@expo-google-fonts/nanum-myeongjo/400Regular/NanumMyeongjo_400Regular.ttf");
const bold = require("@expo-google-fonts/nanum-myeongjo/700Bold/NanumMyeongjo_700Bold.ttf");

const FACES = {
  KoPubBatangPL: regular,
  KoPubBatangPM: regular,
  KoPubBatangPB: bold,
  "MaruBuriot-Regular": regular,
  "MaruBuriot-SemiBold": bold,
  "MaruBuriot-Bold": bold,
  NanumMyeongjoOTF: regular,
  NanumMyeongjoOTFBold: bold,
};

let loading: Promise<void> | undefined;

/** iOS takes a face's name from its file, so the names are given here. */
export function loadNovelFonts(): Promise<void> {
  loading ??= loadAsync(FACES).catch(() => {});
  return loading;
}
