import { ScrollView, StyleSheet } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import type { CommentDraft } from "@/features/comments/records";
import type { Order } from "@/services/http/orders";

type Props = { orders: Order[]; disabled: boolean; onTake: (writeKey: string) => void };

/** The next one looks out below. */
const HIGHEST = 128;

const styles = StyleSheet.create({ list: { flexGrow: 0, flexShrink: 1, maxHeight: HIGHEST } });

/** What was refused after its writer had left it. Nothing comes into the field by itself: they take it up again. */
export function ReturnedComments({ orders, disabled, onTake }: Props) {
  // The others move as one goes.
  if (orders.length === 0) return null;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
      {orders.map(({ writeKey, data }) => (
        <Pressable
          key={writeKey}
          pressedEffect
          accessibilityRole="button"
          disabled={disabled}
          pv={8}
          onPress={() => onTake(writeKey)}
        >
          <Typo size="sm" weight="semibold" fontColor={disabled ? "lineGray2" : "primary"} numberOfLines={1}>
            {`계속 작성: “${(data as CommentDraft).content}”`}
          </Typo>
        </Pressable>
      ))}
    </ScrollView>
  );
}
