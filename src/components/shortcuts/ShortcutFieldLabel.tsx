import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";

/** Every field of a shortcut must be filled. */
export const ShortcutFieldLabel = ({ label, hasError = false }: { label: string; hasError?: boolean }) => (
  <HStack gap={2}>
    <Typo size="sm" weight="semibold" fontColor={hasError ? "destructive" : "foreground"}>
      {label}
    </Typo>
    <Typo aria-hidden size="sm" weight="semibold" fontColor={hasError ? "destructive" : "brand"}>
      *
    </Typo>
  </HStack>
);
