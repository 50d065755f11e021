/*
 * Lays a lock badge and a tip over an image that isn't collected yet, without catching touches
 * meant for the page beneath.
 */
import { StyleSheet, View } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { LockBadge } from "@/components/common/images/OverlayWithLockIcon";
import { layout } from "@/components/common/layouts/layout";

const styles = StyleSheet.create({
  cover: { alignItems: "center", justifyContent: "center", gap: 10, pointerEvents: "none" },
});

/**
 * The image's own hint wins; a missing or empty one is replaced by the general tip.
 */
export const LibraryImageDetailFullScreenSheetLockOverlay = ({ hint }: { hint?: string }) => (
  <View style={[layout.absoluteFill, styles.cover]}>
    <LockBadge />
    <VStack maxWidth={311} ph={12} pv={8} bgColor="primary" borderRadius={8}>
      <Typo size="xs" weight="medium" fontColor="card" textAlign="center">
        {`[Tip] ${hint || "더 대화하다 보면 이 이미지를 볼 수 있어요"}`}
      </Typo>
    </VStack>
  </View>
);
