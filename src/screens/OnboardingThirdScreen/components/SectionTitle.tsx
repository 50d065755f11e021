/*
 * Draws a section title with a small muted hint beside it; only the title has the header role.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";

export const SectionTitle = ({ title, hint }: { title: string; hint: string }) => (
  <HStack alignItems="center" gap={6}>
    <Typo weight="semibold" accessibilityRole="header">
      {title}
    </Typo>
    <Typo size="xs" fontColor="mutedForeground">
      {hint}
    </Typo>
  </HStack>
);
