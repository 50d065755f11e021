/*
 * Stacks a checkbox's label above its description.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { spacing } from "@/components/common/design/tokens/scales";

type Props = {
  label?: string;
  description?: string;
  destructive?: boolean;
  style: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({ column: { gap: spacing[1] } });

/**
 * An empty label or description becomes null, as `&&` would leave the bare empty string inside a
 * `View`, where React Native accepts no text. `destructive` recolours the label, not the
 * description.
 */
export const CheckboxText = ({ label, description, destructive, style }: Props) => (
  <View style={[styles.column, style]}>
    {label ? (
      <Typo size="sm" weight="medium" leading="none" fontColor={destructive ? "destructive" : "foreground"}>
        {label}
      </Typo>
    ) : null}
    {description ? (
      <Typo size="sm" fontColor="mutedForeground">
        {description}
      </Typo>
    ) : null}
  </View>
);
