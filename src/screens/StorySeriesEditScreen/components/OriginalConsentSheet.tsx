import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { Checkbox } from "@/components/common/design/Checkbox";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { BulletList } from "@/components/common/popups/BulletList";
import { ScrollBottomSheet } from "@/components/common/sheets/ScrollBottomSheet";
import { ORIGINAL_TERMS } from "./originalTerms";

type Props = {
  visible: boolean;
  onConfirm: () => void;
  onDismiss: () => void;
  onLogModalBtn?: (answer: "confirm" | "cancel") => void;
};

/** The author of an original agrees to its terms for the works that join the series. */
export function OriginalConsentSheet({ visible, onConfirm, onDismiss, onLogModalBtn }: Props) {
  const [checked, setChecked] = useState(false);
  // It is agreed to anew each time.
  if (!visible && checked) setChecked(false);
  return (
    <ScrollBottomSheet
      isVisible={visible}
      snapPoints={["70%"]}
      accessibilityLabel="유의사항"
      onDismiss={onDismiss}
    >
      <VStack ph={20} pt={20} pb={20} gap={24}>
        <BulletList
          title="유의사항"
          titleWeight="semibold"
          bullets={ORIGINAL_TERMS}
          bulletSize="sm"
          bulletWeight="regular"
        />
        <HStack justifyContent="center">
          <Checkbox
            label="위의 내용을 모두 확인하였으며 동의합니다."
            checked={checked}
            onCheckedChange={setChecked}
          />
        </HStack>
        <HStack gap={8}>
          <Button
            flex={1}
            variant="secondary"
            label="취소"
            onPress={() => {
              onLogModalBtn?.("cancel");
              onDismiss();
            }}
          />
          <Button
            flex={1}
            label="발행"
            disabled={!checked}
            onPress={() => {
              onLogModalBtn?.("confirm");
              onConfirm();
            }}
          />
        </HStack>
      </VStack>
    </ScrollBottomSheet>
  );
}
