/*
 * Shows the terms for originals in a bottom sheet, followed by the consent controls.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { BulletList } from "@/components/common/popups/BulletList";
import { ScrollBottomSheet } from "@/components/common/sheets/ScrollBottomSheet";
import { PublishConsent, type PublishConsentProps } from "@/components/myContent/PublishConsent";
import { ORIGINAL_TERMS } from "./originalTerms";

/**
 * Everything except visible is passed on to PublishConsent. Its onDismiss also serves the sheet,
 * so dismissing the sheet and dismissing through the consent controls end in the same handler.
 */
type Props = PublishConsentProps & { visible: boolean };

/** The author of an original agrees to its terms for the works that join the series. */
export const OriginalConsentSheet = ({ visible, ...consent }: Props) => (
  <ScrollBottomSheet
    isVisible={visible}
    snapPoints={["70%"]}
    accessibilityLabel="유의사항"
    onDismiss={consent.onDismiss}
  >
    <VStack ph={20} pt={20} pb={20} gap={24}>
      <BulletList
        title="유의사항"
        titleWeight="semibold"
        bullets={ORIGINAL_TERMS}
        bulletSize="sm"
        bulletWeight="regular"
      />
      <PublishConsent {...consent} />
    </VStack>
  </ScrollBottomSheet>
);
