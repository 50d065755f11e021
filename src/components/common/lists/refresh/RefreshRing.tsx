import { ActivityIndicator, StyleSheet, View } from "react-native";
import { type SharedValue, useDerivedValue } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ProgressCircle } from "@/components/common/visuals/ProgressCircle";

type Props = { offset: SharedValue<number>; threshold: number; isRefreshing: boolean };

const SIZE = 24;
const styles = StyleSheet.create({ ring: { flex: 1, alignItems: "center", justifyContent: "center" } });

/** Fills while the list is pulled, and turns while it loads. */
export function RefreshRing({ offset, threshold, isRefreshing }: Props) {
  const { colors } = useColors();
  const progress = useDerivedValue(() => offset.get() / threshold);
  return (
    <View style={styles.ring}>
      {isRefreshing ? (
        <ActivityIndicator color={colors.brand} accessibilityLabel="새로 고치는 중" />
      ) : (
        <ProgressCircle size={SIZE} width={2} color={colors.brand} progress={progress} />
      )}
    </View>
  );
}
