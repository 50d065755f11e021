/*
 * Stacks the representative badge above the earned badges and decides whether each is shown.
 */
import { VStack } from "@/components/common/design/stacks/VStack";
import { RepresentativeBadge, type RepresentativeBadgeProps } from "./RepresentativeBadge";
import { SuccessBadgeList, type SuccessBadgeListProps } from "./SuccessBadgeList";

/**
 * The first section disappears only when the earned badges failed entirely and no badge value is
 * there. If isFailureShown is false, a full failure of the earned badges is left out here.
 */
export const AssignmentListHeader = ({
  successBadge,
  successBadgeLoading,
  onPressRepresentativeBadge,
  representativeBadge,
  isFailureShown,
  ...list
}: RepresentativeBadgeProps & SuccessBadgeListProps & { isFailureShown: boolean }) => (
  <VStack gap={48}>
    {(successBadge || representativeBadge || list.successFailure !== "all") && (
      <RepresentativeBadge
        representativeBadge={representativeBadge}
        successBadge={successBadge ?? { assignments: list.successAssignments }}
        successBadgeLoading={successBadgeLoading}
        onPressRepresentativeBadge={onPressRepresentativeBadge}
      />
    )}
    {(isFailureShown || list.successFailure !== "all") && <SuccessBadgeList {...list} />}
  </VStack>
);
