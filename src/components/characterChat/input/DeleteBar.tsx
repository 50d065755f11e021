/*
 * Shows a delete button on a colored bar that extends over the bottom safe area, with the button
 * in its loading state while isPending is set.
 */
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";

const styles = StyleSheet.create({ bar: { paddingTop: 8, paddingHorizontal: 16 } });

type Props = { isPending: boolean; onPress: () => void };

/** In the input's place while a message is chosen to be deleted. */
export function DeleteBar({ isPending, onPress }: Props) {
  const { colors } = useColors();
  const { bottom } = useSafeAreaInsets();
  // The negative margin and the extra padding cancel out: with a bottom inset of 34 the margin is
  // -34 and the padding 42, so the color reaches further down while the button stays where it was.
  return (
    <View
      style={[
        styles.bar,
        { marginBottom: -bottom, paddingBottom: 8 + bottom, backgroundColor: colors.accent },
      ]}
    >
      <Button variant="brand" size="large" label="메시지 삭제" loading={isPending} onPress={onPress} />
    </View>
  );
}
