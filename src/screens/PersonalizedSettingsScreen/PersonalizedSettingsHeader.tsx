/*
 * Lays out everything above the sortable tabs: an optional link to the taste settings, a radio
 * group for the preferred target, the switch for adult works and the heading of the tab order.
 * Choices are not stored here; presses go up through callbacks and come back as props. The switch
 * is the exception, as it reads and changes its own state.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import type { ComponentProps } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { TargetPreference } from "@/features/home/targetPreference";
import { AllowSensitiveContentsToggle } from "./AllowSensitiveContentsToggle";

/**
 * One option of the radio group. It hands its own target to onPress, so a single handler can serve
 * the whole row.
 */
type PersonalizedContentPreferenceChipProps = {
  targetText: string;
  target: TargetPreference;
  isSelected: boolean;
  onPress: (target: TargetPreference) => void;
};

/**
 * Selection shows in border, weight and colour, and aria-checked tells the same to screen readers.
 */
const PersonalizedContentPreferenceChip = ({
  targetText,
  target,
  isSelected,
  onPress,
}: PersonalizedContentPreferenceChipProps) => (
  <VStack.Pressable
    role="radio"
    aria-checked={isSelected}
    flex={1}
    alignItems="center"
    justifyContent="center"
    borderRadius={8}
    bgColor="card"
    borderColor={isSelected ? "brand" : "lineGray3"}
    onPress={() => onPress(target)}
  >
    <Typo
      size="sm"
      weight={isSelected ? "semibold" : "medium"}
      fontColor={isSelected ? "brandStroke" : "lineGray1"}
    >
      {targetText}
    </Typo>
  </VStack.Pressable>
);

type PersonalizedSettingsHeaderProps = {
  verification: { isKnown: boolean; isAdultVerified: boolean; adultVerifiedDate?: string };
  /**
   * When false, the link to the taste settings is left out and the radio group comes first.
   */
  isContentPreferenceEnabled: boolean;
  /**
   * While undefined, it matches no chip, so the group shows without a selection.
   */
  selectedTarget?: TargetPreference;
  /**
   * Holds only what differs from chip to chip. The selection and the handler are added while
   * rendering, so the list need not be rebuilt when the selection changes.
   */
  targetChipList: Pick<ComponentProps<typeof PersonalizedContentPreferenceChip>, "target" | "targetText">[];
  onPressContentPreference: () => void;
  onPressTargetChip: (target: TargetPreference) => void;
};

/**
 * Picks the line under the adult works title from three cases: not known yet, verified with its
 * date, or not verified.
 */
function describe({
  isKnown,
  isAdultVerified,
  adultVerifiedDate,
}: PersonalizedSettingsHeaderProps["verification"]) {
  // Checked first, so a verified user does not briefly read the request to verify while the status
  // is unknown.
  if (!isKnown) return "";
  return isAdultVerified
    ? `${adultVerifiedDate} 성인 인증이 완료되었어요`
    : "성인 인증을 완료하면 켤 수 있어요";
}

/**
 * The flex of 1 lets the text fill the row, which pushes an icon or switch beside it to the far
 * edge.
 */
const Title = ({ title, text }: { title: string; text: string }) => (
  <VStack flex={1} gap={6}>
    <Typo size="base" weight="semibold" role="heading">
      {title}
    </Typo>
    <Typo size="sm" leading="paragraph" fontColor="lineGray2">
      {text}
    </Typo>
  </VStack>
);

/**
 * Only the explanatory text uses the verification prop; the switch next to it looks up the status
 * by itself.
 */
export const PersonalizedSettingsHeader = ({
  verification,
  isContentPreferenceEnabled,
  selectedTarget,
  targetChipList,
  onPressContentPreference,
  onPressTargetChip,
}: PersonalizedSettingsHeaderProps) => (
  <VStack gap={30} ph={20} pt={16}>
    {isContentPreferenceEnabled ? (
      <HStack.Pressable role="button" alignItems="center" gap={16} onPress={onPressContentPreference}>
        <Title title="내 취향 설정" text="취향에 맞는 작품을 더 잘 찾을 수 있어요" />
        <ThemedIcon width={24} color="lineGray1">
          <ChevronRight />
        </ThemedIcon>
      </HStack.Pressable>
    ) : null}
    <VStack gap={12}>
      <Typo size="base" weight="semibold" role="heading">
        내가 찾는 콘텐츠
      </Typo>
      <HStack role="radiogroup" aria-label="내가 찾는 콘텐츠" height={48} gap={8}>
        {targetChipList.map((chip) => (
          <PersonalizedContentPreferenceChip
            key={chip.target}
            {...chip}
            isSelected={chip.target === selectedTarget}
            onPress={onPressTargetChip}
          />
        ))}
      </HStack>
    </VStack>
    <HStack alignItems="center" gap={16}>
      <Title title="장르별 성인작 보기" text={describe(verification)} />
      <AllowSensitiveContentsToggle />
    </HStack>
    <Title title="상단 탭 순서 설정" text="우선 표시될 탭을 상단으로 올려주세요" />
  </VStack>
);
