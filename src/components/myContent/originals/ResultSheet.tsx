/*
 * Lays out the frame that the result sheets share: a heading, a picture, the caller's text and a
 * confirm button. What differs between outcomes comes in through `imageUrl` and `children`, so the
 * frame doesn't need to know the outcome.
 */
import type { ReactNode } from "react";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";

type Props = { imageUrl: string; callback: () => void; children: ReactNode };

/** How an application to the originals programme has ended. */
export function ResultSheet({ imageUrl, callback, children }: Props) {
  const { hide } = useCustomScreenTrueSheet();
  return (
    <VStack ph={20} {...SheetStyle.normal} gap={24} alignItems="center">
      <Typo size="xl" weight="semibold" accessibilityRole="header">
        심사 결과 안내
      </Typo>
      <Image uri={imageUrl} width={150} height={100} />
      <VStack gap={8} alignItems="center">
        {children}
      </VStack>
      <Button
        fullWidth
        label="확인"
        onPress={() => {
          // Runs on the button press, before the sheet starts to hide, and isn't waited for.
          // Closing the sheet in another way doesn't call it from here.
          callback();
          void hide();
        }}
      />
    </VStack>
  );
}
