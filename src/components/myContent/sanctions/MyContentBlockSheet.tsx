/*
 * Tells the author that a work needs changes, with a fixed heading and a description chosen by the
 * moderation status. The text comes from `getSanctionTexts`, and the button does nothing but hide
 * the sheet, so the opener learns nothing from the press.
 */
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { BANNED_WORK_IMAGE_URL } from "@/features/myContent/images";
import type { ModerationInfo } from "@/features/myContent/records";
import { getSanctionTexts } from "@/features/myContent/sanctions";

/**
 * Optional, because a work may come without moderation details. The lookup then receives undefined
 * as the status, and the wording for that case is up to `getSanctionTexts`.
 */
type Props = { blockedInfo?: ModerationInfo };

/**
 * Used for both width and height, which keeps the picture square.
 */
const PICTURE = 80;

/** Why a sanctioned work doesn't open. */
export function MyContentBlockSheet({ blockedInfo }: Props) {
  const { hide } = useCustomScreenTrueSheet();
  const { description } = getSanctionTexts(blockedInfo?.moderationStatus);
  return (
    <VStack ph={20} {...SheetStyle.normal} gap={24} alignItems="center">
      <VStack gap={12} alignItems="center">
        <Image uri={BANNED_WORK_IMAGE_URL} width={PICTURE} height={PICTURE} />
        <Typo size="lg" weight="semibold" textAlign="center" accessibilityRole="header">
          운영정책에 따라 수정이 필요해요
        </Typo>
        <Typo size="sm" leading="paragraph" fontColor="lineGray1" textAlign="center">
          {description}
        </Typo>
      </VStack>
      <Button fullWidth label="확인" onPress={() => void hide()} />
    </VStack>
  );
}
