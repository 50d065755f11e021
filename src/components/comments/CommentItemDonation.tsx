/*
 * Shows the gifts of a comment as chips, one for each kind with an amount above zero, and nothing
 * if there are none.
 */
import MessageCircleMore from "lucide-react-native/icons/message-circle-more";
import type { ReactNode } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { CommentVM } from "@/features/comments/records";
import { formatNumberWithCommas } from "@/lib/formatNumber";

type Props = Pick<CommentVM, "supportPebbitQuantity" | "supportMegaTalkQuantity">;

type ChipProps = { children: ReactNode; amount: number; bgColor: ColorToken; name: string };

/**
 * `accessible` joins icon and number into one element for screen readers, which read its label: an
 * amount of 5 with the name "페빗" gives "선물한 페빗 5개".
 */
const Chip = ({ children, amount, bgColor, name }: ChipProps) => (
  <HStack
    accessible
    accessibilityLabel={`선물한 ${name} ${formatNumberWithCommas(amount)}개`}
    alignItems="center"
    gap={4}
    ph={8}
    height={24}
    borderRadius={12}
    bgColor={bgColor}
  >
    {children}
    <Typo size="xs" leading="none" weight="semibold">
      {`${formatNumberWithCommas(amount)}개`}
    </Typo>
  </HStack>
);

/** The gifts that were sent with a comment. */
export function CommentItemDonation({ supportPebbitQuantity = 0, supportMegaTalkQuantity = 0 }: Props) {
  // Missing amounts default to 0. Null instead of an empty row matters, because the column around
  // it in `CommentItem` puts a gap between its children. Amounts of 5 and 0 pass this check and
  // give a single chip.
  if (supportPebbitQuantity <= 0 && supportMegaTalkQuantity <= 0) return null;
  return (
    <HStack gap={6}>
      {supportPebbitQuantity > 0 && (
        <Chip amount={supportPebbitQuantity} bgColor="yellowForeground" name="페빗">
          <PebbitIcon width={14} height={14} />
        </Chip>
      )}
      {supportMegaTalkQuantity > 0 && (
        <Chip amount={supportMegaTalkQuantity} bgColor="blueForeground" name="메가톡">
          <ThemedIcon width={14} color="blue">
            <MessageCircleMore />
          </ThemedIcon>
        </Chip>
      )}
    </HStack>
  );
}
