/*
 * Renders one row of an action sheet, either as a centred menu item or as an option in a list. A
 * press hides the sheet first and reports the title afterwards. The centered prop decides the
 * role, the padding and the alignment, and whether a selected row can show its tick.
 */
import Check from "lucide-react-native/icons/check";
import type { ComponentType } from "react";
import { getOptionProps } from "@/components/common/design/pressable/rowProps";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useLayer } from "@/components/common/layers/LayerContext";
import { isLayerOpen } from "@/components/common/layers/layersStore";
import { layout } from "@/components/common/layouts/layout";
import { usePopupContext } from "./core/ExternalPopupContext";

export type ActionSheetItemProps = {
  title: string;
  caption?: string;
  Icon?: ComponentType;
  /** False for lists of options, which mark the selected one. */
  centered?: boolean;
  selected?: boolean;
  disabled?: boolean;
  /** Called with the title after the sheet has closed. */
  onPress?: (title: string) => void;
};

export function ActionSheetItem({
  title,
  caption,
  Icon,
  centered = true,
  selected = false,
  disabled = false,
  onPress,
}: ActionSheetItemProps) {
  const { id } = useLayer();
  const { hide } = usePopupContext();
  // A centred row shows no tick, even when selected.
  const isMarked = selected && !centered;

  async function press() {
    // Ignores the second tap of a double tap.
    if (!isLayerOpen(id)) return;
    // The handler waits for the sheet to go, so whatever it opens doesn't meet a sheet that is
    // still closing.
    await hide();
    onPress?.(title);
  }
  // Both kinds of row are at least 48 high; an option also gets 16 of padding above and below. An
  // empty caption becomes null, since a bare string outside Text is an error in React Native. The
  // veil of a disabled row comes last in order to lie over the texts.
  return (
    <HStack.Pressable
      {...(centered ? { role: "menuitem" } : getOptionProps("text", isMarked))}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={() => void press()}
      width="100%"
      ph={16}
      pv={centered ? 0 : 16}
      minHeight={48}
      alignItems="center"
      justifyContent={centered ? "center" : "space-between"}
      bgColor="popover"
    >
      <HStack gap={8} alignItems="flex-start">
        {Icon && (
          <ThemedIcon color="primary">
            <Icon />
          </ThemedIcon>
        )}
        <VStack gap={4} alignItems={centered ? "center" : undefined}>
          <Typo leading="none" weight="medium">
            {title}
          </Typo>
          {caption ? (
            <Typo size="sm" leading="none" weight="medium" fontColor="lineGray2">
              {caption}
            </Typo>
          ) : null}
        </VStack>
      </HStack>
      {isMarked && (
        <ThemedIcon color="primary">
          <Check />
        </ThemedIcon>
      )}
      {disabled && <View bg="opacity80" style={layout.absoluteFill} />}
    </HStack.Pressable>
  );
}
