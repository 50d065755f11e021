import { View } from "@/components/common/design/View";
import { PebbitLoadingIndicator } from "@/components/common/popups/PebbitLoadingIndicator";

/** Stands in for a room that isn't there yet. */
export const LoadingOverlay = () => (
  <View flex items="center" justify="center" bg="background">
    <PebbitLoadingIndicator />
  </View>
);
