/*
 * Draws the reset and save buttons side by side at equal width, leaving it to the caller to say
 * when each may be pressed.
 */
import RotateCcw from "lucide-react-native/icons/rotate-ccw";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";

type Props = {
  isResetDisabled?: boolean;
  isSaveDisabled?: boolean;
  /**
   * Affects the save button alone; blocking reset during a save takes isResetDisabled as well.
   */
  isSaving?: boolean;
  onReset: () => void;
  onSave: () => void;
};

export const ContentPreferenceBottomActions = ({
  isResetDisabled = false,
  isSaveDisabled = false,
  isSaving = false,
  onReset,
  onSave,
}: Props) => (
  <HStack gap={8} ph={16} pv={12}>
    <Button
      flex={1}
      size="large"
      variant="secondary"
      label="초기화"
      leftIcon={RotateCcw}
      disabled={isResetDisabled}
      onPress={onReset}
    />
    <Button
      flex={1}
      size="large"
      label="저장"
      disabled={isSaveDisabled}
      loading={isSaving}
      onPress={onSave}
    />
  </HStack>
);
