import { Image } from "expo-image";
import loading from "@/assets/gifs/loading.gif";

/** The app's animated loading mark. */
export function PebbitLoadingIndicator({ size = 40 }: { size?: number }) {
  return (
    <Image
      source={loading}
      style={{ width: size, height: size }}
      accessibilityRole="progressbar"
      accessibilityLabel="불러오는 중"
    />
  );
}
