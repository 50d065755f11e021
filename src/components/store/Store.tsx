/*
 * Mounts the purchase sheet and a loading cover, each shown by its own flag from `useIapStore`.
 * The component takes no props, so their visibility is controlled through that store.
 */
import { StyleSheet, View } from "react-native";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { LAYER_BAND } from "@/components/common/layers/layersStore";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";
import { useIapStore } from "@/features/wallet/shop";
import { IapSheet } from "./IapSheet";

/**
 * Pinning all four edges stretches the cover over its container.
 */
const styles = StyleSheet.create({
  cover: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
});

/** Covers the app during a purchase and blocks the back button. */
const PurchaseOverlay = ({ isVisible }: { isVisible: boolean }) => (
  <LayerPortal isOpen={isVisible} onClose={() => {}} band={LAYER_BAND.loading}>
    <View style={styles.cover}>
      <PebbitLoadingIndicator />
    </View>
  </LayerPortal>
);

/**
 * The overlay's `onClose` does nothing, so a request to close it has no effect and it stays until
 * `isProcessing` turns false.
 */
export default function Store() {
  const { iapSheetVisible, isProcessing } = useIapStore();
  return (
    <>
      <IapSheet visible={iapSheetVisible} />
      <PurchaseOverlay isVisible={isProcessing} />
    </>
  );
}
