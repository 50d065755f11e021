/*
 * Places the share button beside the button that creates or regenerates a card. The presses and
 * the loading and disabled states belong to the caller, while the cost shown on the create button
 * is fetched here.
 */
import Share from "lucide-react-native/icons/share";
import { HStack } from "@/components/common/design/stacks/HStack";
import { CreateCardButton, SquareButton } from "@/components/endings/EndingButtons";
import { useGetCustomEndingCardCostInfo } from "@/features/collectedEndings/customCards";

type Props = {
  /**
   * Passed on to CreateCardButton unchanged, as are the loading and disabled flags. None of them
   * affects the share button.
   */
  isRegenerate: boolean;
  isCreateLoading: boolean;
  disabled: boolean;
  onPressUpload: () => void;
  onPressCreate: () => void;
};

/** What can be done with the card in focus. */
export function EpilogueBottomArea({
  isRegenerate,
  isCreateLoading,
  disabled,
  onPressUpload,
  onPressCreate,
}: Props) {
  const { costInfo } = useGetCustomEndingCardCostInfo();
  return (
    <HStack gap={12} ph={16} pt={12} pb={16} alignItems="center">
      <SquareButton label="엔딩 공유" onPress={onPressUpload}>
        <Share />
      </SquareButton>
      <CreateCardButton
        costInfo={costInfo}
        isRegenerate={isRegenerate}
        loading={isCreateLoading}
        disabled={disabled}
        onPress={onPressCreate}
      />
    </HStack>
  );
}
