/*
 * Asks for explicit agreement before publishing. The checkbox state lives here and controls only
 * the publish button, so cancelling is possible at any time. Both buttons report to the optional
 * log callback before they act.
 */
import { useState } from "react";
import { Button } from "@/components/common/design/Button";
import { Checkbox } from "@/components/common/design/Checkbox";
import { HStack } from "@/components/common/design/stacks/HStack";

export type PublishConsentProps = {
  onConfirm: () => void;
  onDismiss: () => void;
  /**
   * Optional, so a sheet without analytics can leave it out.
   */
  onLogModalBtn?: (button: "confirm" | "cancel") => void;
};

/** The checkbox and buttons below the terms of publishing. Mount it with its sheet, so that it starts unchecked. */
export function PublishConsent({ onConfirm, onDismiss, onLogModalBtn }: PublishConsentProps) {
  // Kept in the component, so unmounting it discards the agreement.
  const [isAgreed, setAgreed] = useState(false);
  return (
    <>
      <HStack justifyContent="center">
        <Checkbox
          label="위의 내용을 모두 확인하였으며 동의합니다."
          checked={isAgreed}
          onCheckedChange={setAgreed}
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
          disabled={!isAgreed}
          onPress={() => {
            // Logged first, so the press is recorded even if confirming closes the sheet or
            // throws.
            onLogModalBtn?.("confirm");
            onConfirm();
          }}
        />
      </HStack>
    </>
  );
}
