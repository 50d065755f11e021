import { StatusBar } from "expo-status-bar";
import X from "lucide-react-native/icons/x";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { CharacterImage } from "./components/CharacterImage";

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#000000", overflow: "hidden" },
  close: { position: "absolute", right: 20, zIndex: 100 },
});

/** One picture on black. */
export default function ImageViewerScreen() {
  const { imageUrl } = useRootRoute<"ImageViewerScreen">().params ?? {};
  const { goBack } = useRootNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <StatusBar style="light" />
      <ThemedIcon.Pressable
        color="whiteAllMode"
        width={32}
        hitSlop={hitSlop.small}
        accessibilityRole="button"
        accessibilityLabel="닫기"
        style={[styles.close, { top }]}
        onPress={goBack}
      >
        <X />
      </ThemedIcon.Pressable>
      {imageUrl ? <CharacterImage url={imageUrl} /> : null}
    </View>
  );
}
