/*
 * Turns its children into the trigger of a two-row menu, one row for picking a new picture and one
 * for going back to the default. The open state is held here and handed to the popover, so each
 * opening or closing that the popover asks for passes through one function.
 */
import { type ReactNode, useState } from "react";
import { Popover, usePopoverContext } from "@/components/common/design/Popover";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";

type Props = {
  onPickImage: () => void;
  onApplyDefault: () => void;
  onOpen?: () => void;
  children?: ReactNode;
};

/**
 * It takes close from the popover's context, so it has to be rendered inside Popover.Root. Because
 * of finally, onPress runs even if closing rejects.
 */
function Row({ label, onPress }: { label: string; onPress: () => void }) {
  const { close } = usePopoverContext();
  return (
    <Pressable
      role="menuitem"
      pressedEffect
      justify="center"
      height={40}
      ph={12}
      // What it opens would else close with the menu.
      onPress={() => void close().finally(onPress)}
    >
      <Typo size="sm" fontColor="popoverForeground">
        {label}
      </Typo>
    </Pressable>
  );
}

/** The author's menu of the picture at the top of a series. */
export function HeaderImagePickerPopover({ onPickImage, onApplyDefault, onOpen, children }: Props) {
  const [isOpen, setOpen] = useState(false);
  function change(next: boolean) {
    // The callback is told of openings only; closing the menu is silent.
    if (next) onOpen?.();
    setOpen(next);
  }
  return (
    <Popover.Root open={isOpen} onOpenChange={change}>
      <Popover.Trigger>{children}</Popover.Trigger>
      <Popover.Content align="end" p={4}>
        <View width={204} role="menu">
          <Row label="헤더 이미지 변경" onPress={onPickImage} />
          <Row label="기본 이미지 적용" onPress={onApplyDefault} />
        </View>
      </Popover.Content>
    </Popover.Root>
  );
}
