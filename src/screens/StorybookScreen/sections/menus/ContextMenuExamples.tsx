/*
 * Shows four context menus that differ in how they open: by a plain trigger, by a long press,
 * around a button, and through state held outside the menu. Handlers add 1, 10 or 100 to a shared
 * counter, so its value hints at which of them ran, while the last menu follows an open flag that
 * a separate button sets.
 */
import { useState } from "react";
import { ContextMenu } from "@/components/common/design/ContextMenu";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";

/**
 * Gives twelve distinct labels, from 1화 at index 0 to 12화 at index 11, so each can double as a
 * React key.
 */
const LONG = Array.from({ length: 12 }, (_, index) => `${index + 1}화`);

/**
 * Takes the label out and spreads the rest onto the menu row, so a press handler or disabled flag
 * given here reaches it unchanged.
 */
const Row = ({ label, ...props }: { label: string; onPress?: () => void; disabled?: boolean }) => (
  <ContextMenu.Row {...props}>
    <Typo size="sm">{label}</Typo>
  </ContextMenu.Row>
);

const Mark = ({ label }: { label: string }) => (
  <View p={8} rounded="rounded-md" bg="muted">
    <Typo size="sm">{label}</Typo>
  </View>
);

export function ContextMenuExamples() {
  // The amount of 100 belongs to the disabled row, so a jump of that size would show that its
  // handler ran. The handlers add to the count of their own render, so two calls before the next
  // render count once.
  const [count, setCount] = useState(0);
  // Lives outside the menu because the menu's own trigger is disabled and the button beside it
  // sets the flag. The menu needs onOpenChange to write to the same state, or it could not clear
  // the flag when it closes.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Typo size="xs">{`횟수 ${count}`}</Typo>
      <HStack justifyContent="space-between">
        <ContextMenu.Root>
          <ContextMenu.Trigger>
            <Mark label="더보기" />
          </ContextMenu.Trigger>
          <ContextMenu.Content>
            <Row label="편집" onPress={() => setCount(count + 1)} />
            <Row label="복사" disabled onPress={() => setCount(count + 100)} />
            <ContextMenu.Row closeOnPress={false} onPress={() => setCount(count + 10)}>
              <Typo size="sm">{`열어 둔 채 더하기 (${count})`}</Typo>
            </ContextMenu.Row>
          </ContextMenu.Content>
        </ContextMenu.Root>

        <ContextMenu.Root>
          <ContextMenu.Trigger triggerType="longPress" onPress={() => setCount(count + 1)}>
            <Mark label="길게 누르기" />
          </ContextMenu.Trigger>
          <ContextMenu.Content side="bottom">
            {LONG.map((label) => (
              <Row key={label} label={label} />
            ))}
          </ContextMenu.Content>
        </ContextMenu.Root>

        <ContextMenu.Root>
          <ContextMenu.Trigger>
            <Pressable
              aria-label="버튼 메뉴"
              role="button"
              onPress={() => {}}
              p={8}
              rounded="rounded-md"
              bg="primary"
            >
              <Typo size="sm" fontColor="primaryForeground">
                버튼
              </Typo>
            </Pressable>
          </ContextMenu.Trigger>
          <ContextMenu.Content>
            <Row label="오른쪽 끝에서 왼쪽으로" />
          </ContextMenu.Content>
        </ContextMenu.Root>
      </HStack>

      <HStack gap={8}>
        <Pressable role="button" onPress={() => setOpen(true)}>
          <Typo size="sm">밖에서 열기</Typo>
        </Pressable>
        <ContextMenu.Root open={isOpen} onOpenChange={setOpen}>
          <ContextMenu.Trigger disabled>
            <Mark label="밖에서 여는 메뉴" />
          </ContextMenu.Trigger>
          <ContextMenu.Content side="bottom" align="center">
            <Row label="닫기" />
          </ContextMenu.Content>
        </ContextMenu.Root>
      </HStack>
    </>
  );
}
