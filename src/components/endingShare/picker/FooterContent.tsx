/*
 * Places the privacy toggle above a full-width confirm button and keeps both clear of the bottom
 * inset.
 */
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { PrivateToggle } from "@/components/endingShare/PrivateToggle";

type Props = {
  isPrivate: boolean;
  onTogglePrivate: () => void;
  disabled: boolean;
  onPressSelect: () => void;
};

export function FooterContent({ disabled, onPressSelect, ...toggle }: Props) {
  const { bottom } = useSafeAreaInsets();
  // The inset replaces the usual padding instead of adding to it: 34 gives 34, while 0 falls back
  // to 16.
  return (
    <VStack gap={16} ph={16} pt={16} style={{ paddingBottom: Math.max(16, bottom) }}>
      <PrivateToggle {...toggle} />
      <Button size="large" width="100%" label="선택" disabled={disabled} onPress={onPressSelect} />
    </VStack>
  );
}
