/*
 * Builds the sheet that explains a sanction: the work's name with a warning, the dated details, a
 * link to customer support and the button for the author's answer. Status texts and the release
 * hook are the same ones the alert uses, so both offer the same action under the same condition.
 * Whatever leads out of the sheet goes through leaveFor, which hides the sheet before going on.
 */
import dayjs from "dayjs";
import { Button } from "@/components/common/design/Button";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { useSheetBackground } from "@/components/common/sheets/useSheetBackground";
import type { ModerationInfo, MyContentItem } from "@/features/myContent/records";
import { getSanctionTexts, hasGracePeriod } from "@/features/myContent/sanctions";
import { useContentRequestRelease } from "./useContentRequestRelease";

type Props = { content: MyContentItem; blockedInfo?: ModerationInfo; onPressCustomerCenter: () => void };

/**
 * Fixed, so that the values of all rows start at the same horizontal position whatever the length
 * of their labels.
 */
const LABEL_WIDTH = 72;

/**
 * A missing or empty time is handed back as it is instead of being formatted, because
 * dayjs(undefined) would mean the current moment and show today as the day of the sanction.
 */
const tellDay = (time?: string) => time && dayjs(time).format("YYYY년 MM월 DD일");
/**
 * Goes down to the minute because it is used for a deadline, where the day alone would leave open
 * when it ends.
 */
const tellMinute = (time?: string) => time && dayjs(time).format("YYYY년 MM월 DD일 HH시 mm분");

/**
 * Leaves out the whole row, label included, when the value is undefined or empty. Callers can
 * therefore pass optional moderation fields straight through, and with no blockedInfo at all no
 * row appears.
 */
function Detail({ label, value }: { label: string; value?: string }) {
  if (!value) return null;
  return (
    <HStack gap={12} alignItems="flex-start">
      <VStack width={LABEL_WIDTH}>
        <Typo size="sm" leading="paragraph" fontColor="lineGray2">
          {label}
        </Typo>
      </VStack>
      <Typo size="sm" leading="paragraph" weight="medium" flex={1}>
        {value}
      </Typo>
    </HStack>
  );
}

/** What moderators hold against a work, till when it can be mended, and the way to answer them. */
export function MyContentBlockedInfoBottomSheet({ content, blockedInfo, onPressCustomerCenter }: Props) {
  const { hide } = useCustomScreenTrueSheet();
  useSheetBackground("popover");
  const release = useContentRequestRelease(content);
  // Undefined when no moderation info was given; the texts and the grace period check below both
  // receive it in that case.
  const status = blockedInfo?.moderationStatus;
  const texts = getSanctionTexts(status);

  // Runs the next step after hide() has resolved, so that a screen or toast is not opened while
  // the sheet is still being put away. The close button calls hide directly, since nothing follows
  // it.
  async function leaveFor(next: () => void) {
    await hide();
    next();
  }

  return (
    <VStack bgColor="popover" ph={20} {...SheetStyle.normal} gap={24}>
      <VStack gap={12}>
        <Typo size="lg" weight="bold" accessibilityRole="header">
          사유 안내
        </Typo>
        <VStack>
          <Typo leading="paragraph" weight="semibold">{`'${content.name}'${texts.subject}`}</Typo>
          <Typo leading="paragraph" weight="semibold" fontColor="brandStroke">
            {texts.warning}
          </Typo>
        </VStack>
      </VStack>
      <VStack gap={8}>
        <Detail label="처리일" value={tellDay(blockedInfo?.blockedAt)} />
        {hasGracePeriod(status) && (
          <Detail label="수정 기한" value={tellMinute(blockedInfo?.gracePeriodExpiresAt)} />
        )}
        <Detail label="위반 정책" value={blockedInfo?.blockedType} />
        <Detail label="상세 사유" value={blockedInfo?.blockedReason} />
      </VStack>
      <VStack gap={4}>
        <Typo size="sm" leading="paragraph" weight="semibold">
          {texts.question}
        </Typo>
        <Pressable
          accessibilityRole="link"
          pressedEffect
          onPress={() => void leaveFor(onPressCustomerCenter)}
        >
          <Typo size="sm" leading="paragraph" fontColor="lineGray1">
            {texts.answer}
          </Typo>
        </Pressable>
      </VStack>
      <HStack gap={8}>
        <Button flex={1} variant="secondary" label="닫기" onPress={() => void hide()} />
        <Button
          flex={1}
          label={texts.action}
          disabled={release.alreadyAppeared}
          onPress={() => void leaveFor(release.handleRequestReleaseCharacter)}
          onPressDisabled={() => void leaveFor(release.handleAlreadyRequestedReleaseCharacter)}
        />
      </HStack>
    </VStack>
  );
}
