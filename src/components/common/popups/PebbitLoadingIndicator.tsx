import { Image } from "expo-image";
import { View } from "react-native";
import { loadingGif } from "@/assets/gifs/loadingGif";

/** The app's animated loading mark. */
export const PebbitLoadingIndicator = ({ size = 40 }: { size?: number }) => (
  <View accessibilityRole="progressbar" accessibilityLabel="불러오는 중">
    <Image source={loadingGif} style={{ width: size, height: size }} />
  </View>
);
