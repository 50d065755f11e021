/*
 * Lays out titled blocks in two forms: one wraps whatever children it is given, the other turns a
 * record of callbacks into a wrapping row of buttons.
 */
import type { ReactNode } from "react";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

type Props = { title: string; column?: boolean; children: ReactNode };

export const Example = ({ title, column, children }: Props) => (
  <VStack gap={8}>
    <Typo size="xs" fontColor="mutedForeground" leading="none">
      {title}
    </Typo>
    {column ? (
      <VStack gap={12}>{children}</VStack>
    ) : (
      <HStack gap={8} flexWrap="wrap" alignItems="center">
        {children}
      </HStack>
    )}
  </VStack>
);

type ActionButtonsProps = { title: string; actions: Record<string, () => unknown> };

/**
 * A record key is both the React key and the button label, so labels can't repeat within a block.
 * Buttons follow insertion order, except that integer-like keys such as "2" would come first. The
 * result of `run` is dropped, so an action has to report its own outcome.
 */
export function ActionButtons({ title, actions }: ActionButtonsProps) {
  return (
    <VStack gap={8}>
      <Typo size="sm" weight="semibold" fontColor="mutedForeground">
        {title}
      </Typo>
      <HStack gap={8} flexWrap="wrap">
        {Object.entries(actions).map(([label, run]) => (
          <Button key={label} label={label} size="default" variant="outline" onPress={() => void run()} />
        ))}
      </HStack>
    </VStack>
  );
}
