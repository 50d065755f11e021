/*
 * Covers its parent with a centered loading indicator while letting touches through, so the pages
 * beneath stay usable during a fetch.
 */
import { StyleSheet, View } from "react-native";
import { layout } from "@/components/common/layouts/layout";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";

const styles = StyleSheet.create({
  cover: { alignItems: "center", justifyContent: "center", pointerEvents: "none" },
});

export const LibraryImageDetailFullScreenSheetLoadingOverlay = () => (
  <View style={[layout.absoluteFill, styles.cover]}>
    <PebbitLoadingIndicator />
  </View>
);
