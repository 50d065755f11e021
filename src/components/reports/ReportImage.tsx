/*
 * Draws one attached image as a thumbnail with a round delete button over its top right corner. It
 * holds no state: a press reports `index` to the parent, which owns the list.
 */
import CircleX from "lucide-react-native/icons/circle-x";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";

/**
 * `index` counts from 0 and is what `onPressDelete` receives; the spoken labels add 1, so index 0
 * is read as image 1.
 */
type Props = { imageUrl: string; index: number; onPressDelete: (index: number) => void };

const SIZE = 52;
const DELETE = 20;

/**
 * Half of the 20 point button hangs over the edge: with offsets of -10, its centre sits on the
 * thumbnail's corner.
 */
const styles = StyleSheet.create({
  delete: {
    position: "absolute",
    top: -DELETE / 2,
    right: -DELETE / 2,
    width: DELETE,
    height: DELETE,
    borderRadius: DELETE / 2,
  },
});

export function ReportImage({ imageUrl, index, onPressDelete }: Props) {
  const { colors } = useColors();
  return (
    <View>
      <Image
        uri={imageUrl}
        width={SIZE}
        height={SIZE}
        borderRadius={8}
        accessibilityLabel={`첨부한 이미지 ${index + 1}`}
      />
      <ThemedIcon.Pressable
        width={DELETE}
        color="lineGray1"
        hitSlop={8}
        accessibilityRole="button"
        accessibilityLabel={`첨부한 이미지 ${index + 1} 빼기`}
        onPress={() => onPressDelete(index)}
        style={[styles.delete, { backgroundColor: colors.background }]}
      >
        <CircleX />
      </ThemedIcon.Pressable>
    </View>
  );
}
