import { Image } from "expo-image";
import { loadingGif } from "@/assets/gifs/loadingGif";

/** The app's animated loading mark. */
export function PebbitLoadingIndicator({ size = 40 }: { size?: number }) {
  return (
    <Image
      source={loadingGif}
      style={{ width: size, height: size }}
      accessibilityRole="progressbar"
      accessibilityLabel="불러오는 중"
    />
  );
}
