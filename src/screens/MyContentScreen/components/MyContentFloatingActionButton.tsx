/*
 * Draws the button for creating a work, laid over the lower right corner of its parent; the parent
 * decides what a press does.
 */
import Plus from "lucide-react-native/icons/plus";
import { StyleSheet } from "react-native";
import { IconButton } from "@/components/common/design/IconButton";

const styles = StyleSheet.create({ button: { position: "absolute", right: 20, bottom: 12 } });

export const MyContentFloatingActionButton = ({ onPress }: { onPress: () => void }) => (
  <IconButton
    icon={Plus}
    size="large"
    variant="brand"
    accessibilityLabel="작품 만들기"
    onPress={onPress}
    style={styles.button}
  />
);
