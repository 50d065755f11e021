/*
 * Shows a centred failure message with a retry button, and leaves the loading itself to the
 * caller's onPressRetry.
 */
import { StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

/**
 * flex: 1 makes the block fill the height its parent leaves, which is what lets justifyContent
 * centre the message vertically.
 */
const styles = StyleSheet.create({
  block: { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 24, gap: 4 },
});

export const ShortcutPanelError = ({ onPressRetry }: { onPressRetry: () => void }) => (
  <VStack style={styles.block}>
    <Typo weight="semibold" leading="paragraph" textAlign="center">
      단축어를 불러오지 못했어요
    </Typo>
    <Typo size="xs" leading="paragraph" fontColor="mutedForeground" textAlign="center">
      네트워크 상태를 확인하고 다시 시도해 주세요
    </Typo>
    <Button size="default" variant="outline" label="다시 시도" mt={12} onPress={onPressRetry} />
  </VStack>
);
