/*
 * Draws one line of the settings list: a label with an optional mark for news, then an optional
 * value and a chevron. The whole line is one press target.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { StyleSheet } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";

type Props = {
  label: string;
  /**
   * Left out when undefined or empty, so callers can pass the result of a lookup that may find
   * nothing.
   */
  value?: string;
  /** Something in there has not been looked at yet. */
  isNew?: boolean;
  onPress: () => void;
};

/**
 * Used on the right-hand group and on the text in it. Both have to shrink, or a long value would
 * not be cut at one line beside the label and the chevron.
 */
const styles = StyleSheet.create({ value: { flexShrink: 1 } });

export const SettingRow = ({ label, value, isNew = false, onPress }: Props) => (
  <Pressable role="button" pressedEffect onPress={onPress} ph={20} pv={16}>
    <HStack alignItems="center" justifyContent="space-between" gap={16}>
      <HStack alignItems="center" gap={6}>
        <Typo weight="medium">{label}</Typo>
        {isNew ? <Badge size="number" type="brand" label="N" /> : null}
      </HStack>
      <HStack alignItems="center" gap={4} style={styles.value}>
        {value ? (
          <Typo size="sm" fontColor="lineGray2" numberOfLines={1} style={styles.value}>
            {value}
          </Typo>
        ) : null}
        <ThemedIcon color="lineGray3" width={16}>
          <ChevronRight />
        </ThemedIcon>
      </HStack>
    </HStack>
  </Pressable>
);
