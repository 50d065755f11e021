/*
 * Fills the space of an invitation with a centred icon, a heading and an explanation, above a
 * button whose action the caller supplies.
 */
import type { ComponentType } from "react";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { BottomButton } from "@/components/common/layouts/BottomButton";

/**
 * The first three fields match ClosedReason, so a reason can be spread into the props. The icon
 * comes as a component, not an element, and gets its size and colour from ThemedIcon around it.
 */
type Props = { title: string; subtitle: string; Icon: ComponentType; onPress: () => void };

/** Stands in place of an invitation that leads nowhere. */
export const InvitationErrorBody = ({ title, subtitle, Icon, onPress }: Props) => (
  <VStack flex={1}>
    <VStack flex={1} alignItems="center" justifyContent="center" gap={12} ph={20}>
      <ThemedIcon color="lineGray3" width={90}>
        <Icon />
      </ThemedIcon>
      <Typo size="xl" weight="semibold" textAlign="center" role="heading">
        {title}
      </Typo>
      <Typo size="sm" weight="medium" fontColor="lineGray1" textAlign="center">
        {subtitle}
      </Typo>
    </VStack>
    <BottomButton variant="brand" label="메인 홈으로 가기" onPress={onPress} />
  </VStack>
);
