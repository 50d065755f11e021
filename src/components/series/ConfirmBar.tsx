/*
 * Lays out a cancel and a confirm button of equal width. It keeps no state: the caller decides
 * when confirming is possible and when it shows as loading, while cancelling is not tied to either
 * flag.
 */
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";

type Props = {
  label: string;
  isActive: boolean;
  isBusy?: boolean;
  onPressCancel: () => void;
  onPressConfirm: () => void;
};

/** Closes the pages on which a series is made. */
export const ConfirmBar = ({ label, isActive, isBusy, onPressCancel, onPressConfirm }: Props) => (
  <HStack gap={8} ph={20} pv={12} bgColor="background">
    <Button flex={1} variant="secondary" label="취소" onPress={onPressCancel} />
    <Button flex={1} label={label} disabled={!isActive} loading={isBusy} onPress={onPressConfirm} />
  </HStack>
);
