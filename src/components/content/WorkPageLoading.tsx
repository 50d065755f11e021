import { StyleSheet, View } from "react-native";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";

const styles = StyleSheet.create({ centre: { flex: 1, alignItems: "center", justifyContent: "center" } });

/** Fills a work's page until the work is there. */
export const WorkPageLoading = () => (
  <View style={styles.centre}>
    <PebbitLoadingIndicator />
  </View>
);
