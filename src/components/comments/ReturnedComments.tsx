import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import type { CommentDraft } from "@/features/comments/records";
import type { Order } from "@/services/http/orders";

type Props = { orders: Order[]; disabled: boolean; onTake: (writeKey: string) => void };

/** What was refused after its writer had left it. Nothing comes into the field by itself: they take it up again. */
export const ReturnedComments = ({ orders, disabled, onTake }: Props) =>
  orders.map(({ writeKey, data }) => (
    <Pressable
      key={writeKey}
      pressedEffect
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={{ left: 8, right: 8 }}
      pv={8}
      onPress={() => onTake(writeKey)}
    >
      <Typo size="sm" weight="semibold" fontColor={disabled ? "lineGray2" : "primary"} numberOfLines={1}>
        {`계속 작성: “${(data as CommentDraft).content}”`}
      </Typo>
    </Pressable>
  ));
