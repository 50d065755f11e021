import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import type { ImageGenerationType } from "@/features/imageGeneration/records";
import { AutoCompleteButton } from "./AutoCompleteButton";
import { MOST_LETTERS } from "./promptLimit";

type Props = {
  value: string;
  tabType: ImageGenerationType;
  isPromptAutoCompletePending: boolean;
  onPressAutoComplete: () => void;
};

export const PromptInputFooter = ({
  value,
  tabType,
  isPromptAutoCompletePending,
  onPressAutoComplete,
}: Props) => (
  <HStack alignSelf="stretch" alignItems="flex-end" justifyContent="space-between">
    <AutoCompleteButton
      type="expanded"
      tabType={tabType}
      isPending={isPromptAutoCompletePending}
      onPress={onPressAutoComplete}
    />
    <Typo size="xs" leading="none" weight="medium" fontColor="lineGray3">
      {value.length}/{MOST_LETTERS}
    </Typo>
  </HStack>
);
