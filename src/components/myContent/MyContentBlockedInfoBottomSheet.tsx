/*
 * Covers what an author can learn and do about a restriction: the release request hook, a sheet
 * with the reasons, and a short sheet shown when the work can't be opened. The hook keeps the
 * request status in the query cache and uses it twice, to disable the button and to decide on a
 * press between the request screen and a toast. The reason sheet closes itself before it runs
 * either handler. Wording throughout depends on the moderation status, through getSanctionTexts.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import dayjs from "dayjs";
import { Button } from "@/components/common/design/Button";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { Image } from "@/components/common/images/Image";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { SheetStyle } from "@/components/common/sheets/SheetContent";
import { useSheetBackground } from "@/components/common/sheets/useSheetBackground";
import { BANNED_WORK_IMAGE_URL } from "@/features/myContent/images";
import { myCharacterQueryKeys } from "@/features/myContent/queries";
import type { ModerationInfo, MyContentItem } from "@/features/myContent/records";
import { getSanctionTexts, hasGracePeriod } from "@/features/myContent/sanctions";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Opens the release request of a restricted work. It can be sent once. */
export function useContentRequestRelease(content: MyContentItem) {
  const navigation = useRootNavigation();
  const queryClient = useQueryClient();
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  // One set of query options serves both useQuery and ensureQueryData, so the button's state and
  // the press handler share a single cache entry. The key depends on the id and the type together.
  const status = myCharacterQueryKeys.getMyContentReleaseRequesteStatus(content.sourceId, content.type);
  const { data, isPending } = useQuery(status);

  // The wording comes from content.moderationInfo, whereas the alert and the sheet word themselves
  // by their blockedInfo prop. Callers should pass the same record in both, or the toast may not
  // match the button.
  const showAlreadyRequested = () =>
    toast({ title: getSanctionTexts(content.moderationInfo?.moderationStatus).onlyOnce });

  // ensureQueryData returns the cached status where there is one and fetches it otherwise, so the
  // decision below rests on a loaded result even if the press came before the first answer.
  // Debouncing keeps quick repeated taps from opening the screen more than once.
  const handleRequestReleaseCharacter = useDebouncedCallback(async () => {
    try {
      // Retries a failed status query, since the work may have a deadline.
      const { alreadyAppeared } = await queryClient.ensureQueryData(status);
      // The button is enabled while the status is unknown, so an author who has already sent a
      // request can still get here.
      if (alreadyAppeared) showAlreadyRequested();
      else navigation.navigate("RequestReleaseContentScreen", { content });
    } catch (error) {
      // If the status can't be fetched, the author sees the error and stays where they are.
      // Nothing is cached as a result, so the next press fetches again.
      handleErrorWithToast(error);
    }
  });
  // Meant for presses on the disabled button. Without loaded data nothing is known about an
  // earlier request, so it stays silent.
  const handleAlreadyRequestedReleaseCharacter = useDebouncedCallback(() => {
    if (data) showAlreadyRequested();
  });

  return {
    alreadyAppeared: data?.alreadyAppeared,
    isLoading: isPending,
    handleRequestReleaseCharacter,
    handleAlreadyRequestedReleaseCharacter,
  };
}

type MyContentBlockedInfoBottomSheetProps = {
  content: MyContentItem;
  blockedInfo?: ModerationInfo;
  onPressCustomerCenter: () => void;
};

const LABEL_WIDTH = 72;

/**
 * The guard matters because dayjs(undefined) means the current time, which would show today as the
 * day of the restriction. A missing time passes through as undefined and Detail then drops the
 * row. Months and days have two digits, so March prints as 03월.
 */
const formatDay = (time?: string) => time && dayjs(time).format("YYYY년 MM월 DD일");
/**
 * Like formatDay, with the time of day added for the deadline. HH counts 24 hours, so five past
 * three in the afternoon prints as 15시 05분.
 */
const formatMinute = (time?: string) => time && dayjs(time).format("YYYY년 MM월 DD일 HH시 mm분");

function Detail({ label, value }: { label: string; value?: string }) {
  // Lets the sheet list its rows without checking each field: undefined and an empty string both
  // leave the row out, label included.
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

/** The reason and deadline of a restriction, with a button for the release request. */
export function MyContentBlockedInfoBottomSheet({
  content,
  blockedInfo,
  onPressCustomerCenter,
}: MyContentBlockedInfoBottomSheetProps) {
  const { hide } = useCustomScreenTrueSheet();
  useSheetBackground("popover");
  const release = useContentRequestRelease(content);
  // Also decides on the deadline row, through hasGracePeriod. Even where the status has a grace
  // period, Detail leaves the row out if gracePeriodExpiresAt is missing.
  const status = blockedInfo?.moderationStatus;
  const texts = getSanctionTexts(status);

  // Waits for the sheet to close before going on, so that a new screen or a toast doesn't have to
  // compete with it. If hide rejects, next isn't called. The callers don't wait for the result.
  async function closeAndRun(next: () => void) {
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
        <Detail label="처리일" value={formatDay(blockedInfo?.blockedAt)} />
        {hasGracePeriod(status) && (
          <Detail label="수정 기한" value={formatMinute(blockedInfo?.gracePeriodExpiresAt)} />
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
          onPress={() => void closeAndRun(onPressCustomerCenter)}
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
          onPress={() => void closeAndRun(release.handleRequestReleaseCharacter)}
          onPressDisabled={() => void closeAndRun(release.handleAlreadyRequestedReleaseCharacter)}
        />
      </HStack>
    </VStack>
  );
}

type MyContentBlockSheetProps = { blockedInfo?: ModerationInfo };

const IMAGE_SIZE = 80;

/** Explains why a restricted work doesn't open. */
export function MyContentBlockSheet({ blockedInfo }: MyContentBlockSheetProps) {
  const { hide } = useCustomScreenTrueSheet();
  // Only the description varies with the status here; the heading is fixed.
  const { description } = getSanctionTexts(blockedInfo?.moderationStatus);
  return (
    <VStack ph={20} {...SheetStyle.normal} gap={24} alignItems="center">
      <VStack gap={12} alignItems="center">
        <Image uri={BANNED_WORK_IMAGE_URL} width={IMAGE_SIZE} height={IMAGE_SIZE} />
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
