/*
 * Attaches a twelve-row menu to a long-press trigger and hands the caller's handler to that same
 * trigger, so what a press does is decided outside. The rows carry labels only and have no
 * handlers of their own.
 */
import { ContextMenu } from "@/components/common/design/ContextMenu";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";

const EPISODES = Array.from({ length: 12 }, (_, index) => `${index + 1}화`);

export const HeldMenu = ({ onPress }: { onPress: () => void }) => (
  <ContextMenu.Root>
    <ContextMenu.Trigger triggerType="longPress" onPress={onPress}>
      <View p={8} rounded="rounded-md" bg="muted">
        <Typo size="sm">길게 누르기</Typo>
      </View>
    </ContextMenu.Trigger>
    <ContextMenu.Content side="bottom">
      {EPISODES.map((label) => (
        <ContextMenu.Row key={label}>
          <Typo size="sm">{label}</Typo>
        </ContextMenu.Row>
      ))}
    </ContextMenu.Content>
  </ContextMenu.Root>
);
