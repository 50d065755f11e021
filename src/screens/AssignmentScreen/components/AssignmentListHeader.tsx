import { VStack } from "@/components/common/design/stacks/VStack";
import { RepresentativeBadge, type RepresentativeBadgeProps } from "./RepresentativeBadge";
import { SuccessBadgeList, type SuccessBadgeListProps } from "./SuccessBadgeList";

export const AssignmentListHeader = ({
  successBadge,
  successBadgeLoading,
  onPressRepresentativeBadge,
  representativeBadge,
  ...list
}: RepresentativeBadgeProps & SuccessBadgeListProps) => (
  <VStack gap={48}>
    <RepresentativeBadge
      representativeBadge={representativeBadge}
      successBadge={successBadge}
      successBadgeLoading={successBadgeLoading}
      onPressRepresentativeBadge={onPressRepresentativeBadge}
    />
    <SuccessBadgeList {...list} />
  </VStack>
);
