/*
 * Draws the section for the representative badge. A badge is shown as a pressable picture and
 * title, and a press hands it to onPressRepresentativeBadge in the shape of an assignment. Without
 * one, the earned assignments decide the hint: choose one of them, or earn a first badge.
 */
import Medal from "lucide-react-native/icons/medal";
import type { ReactNode } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { RepresentativeBadgeTitle } from "@/components/profile/RepresentativeBadge";
import type { RepresentativeBadge as WornBadge } from "@/features/userProfile/records";
import type { AssignmentState } from "./useAssignment";

/**
 * Picked from AssignmentState so that these props follow the hook's types.
 */
export type RepresentativeBadgeProps = Pick<
  AssignmentState,
  "representativeBadge" | "successBadge" | "successBadgeLoading" | "onPressRepresentativeBadge"
>;

/**
 * Renames the fields of a worn badge to those of an assignment; receivedAt becomes updatedAt, the
 * field BadgeBottomSheet prints as the date. No _id, status or reward is carried over, so a
 * receiver must cope without them.
 */
const toAssignment = ({ url, title, titleColors, rank, description, receivedAt }: WornBadge) => ({
  badgeRank: rank,
  badgeTitleColors: titleColors,
  badgeUrl: url,
  description,
  title,
  updatedAt: receivedAt,
});

/**
 * Has the same height as the badge picture, 80, with or without an icon.
 */
const Hint = ({ children, icon }: { children: string; icon?: ReactNode }) => (
  <VStack height={80} gap={12} alignItems="center" justifyContent="center">
    {icon}
    <Typo size="sm" leading="paragraph" textAlign="center" fontColor="mutedForeground">
      {children}
    </Typo>
  </VStack>
);

/** The user's representative badge, or a hint how to get one. */
export function RepresentativeBadge({
  representativeBadge: badge,
  successBadge,
  successBadgeLoading,
  onPressRepresentativeBadge,
}: RepresentativeBadgeProps) {
  // Until loading ends it is not known which hint applies, so the section stays away instead of
  // showing a wrong one.
  if (successBadgeLoading) return null;
  return (
    <VStack gap={12}>
      <Typo size="lg" weight="semibold" role="heading">
        대표 배지
      </Typo>
      <VStack bgColor="accent" borderRadius={12} p={20} alignItems="center">
        {badge ? (
          <VStack.Pressable
            role="button"
            accessibilityLabel={`대표 배지 ${badge.title}`}
            alignItems="center"
            gap={12}
            onPress={() => onPressRepresentativeBadge(toAssignment(badge))}
          >
            <Image uri={badge.url} width={80} height={80} />
            <RepresentativeBadgeTitle title={badge.title} colors={badge.titleColors} rank={badge.rank} />
          </VStack.Pressable>
        ) : successBadge?.assignments?.length ? (
          <Hint>{"가장 자랑스러운 달성 배지를 눌러\n대표로 설정해 보세요"}</Hint>
        ) : (
          <Hint
            icon={
              <ThemedIcon width={27} color="lineGray3">
                <Medal />
              </ThemedIcon>
            }
          >
            배지를 획득하고 대표 배지를 설정해 보세요
          </Hint>
        )}
      </VStack>
    </VStack>
  );
}
