/*
 * Shows the options of a select sheet in a modal, below an optional title and subtitle. The
 * provider presents and dismisses the modal through `sheetRef`; the modal answers with `onChange`
 * and `onDismiss`, which bring the provider's state in line when the sheet has gone.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { ScrollingBody } from "@/components/common/sheets/SheetContent";
import { SheetModal } from "@/components/common/sheets/SheetModal";
import { SELECT_SHEET_CONTENT_CONFIG, SELECT_SHEET_HEADER_CONFIG } from "./constants";
import { SelectSheetContext, useSelectSheetContext } from "./SelectSheetRoot";

/**
 * The colours go to the texts. What remains is used whole as the style of the header's View, so it
 * must hold style keys alone.
 */
const { titleColor, subtitleColor, ...headerSpacing } = SELECT_SHEET_HEADER_CONFIG;

type Props = {
  children?: ReactNode;
  snapPoints?: `${number}%`[];
  enableDynamicSizing?: boolean;
  title?: string;
  subtitle?: string;
};

/**
 * The default of `snapPoints` reads `enableDynamicSizing`, which therefore has to come first in
 * the list. A sheet sized by its content gets no snap points, any other rests at 50%.
 */
export function SelectSheetContent({
  children,
  enableDynamicSizing = false,
  snapPoints = enableDynamicSizing ? undefined : ["50%"],
  title,
  subtitle,
}: Props) {
  // The value is provided again inside the modal, so that the options find it even if the modal
  // renders its children elsewhere in the tree.
  const select = useSelectSheetContext();
  const { sheetRef, close, acknowledgeSnapIndex, handleSheetDismissed } = select;
  return (
    <SheetModal
      ref={sheetRef}
      snapPoints={snapPoints}
      enableDynamicSizing={enableDynamicSizing}
      accessibilityLabel={title || select.accessibilityLabel || select.placeholder}
      backdropOpacity={0.3}
      onPressBackdrop={close}
      onChange={(index) => {
        acknowledgeSnapIndex(index);
        // Closing can arrive here and through `onDismiss`. The provider tolerates both, since it
        // reports a change of state once.
        if (index < 0) handleSheetDismissed(false);
      }}
      onDismiss={() => handleSheetDismissed(true)}
    >
      <SelectSheetContext value={select}>
        <ScrollingBody>
          {title || subtitle ? (
            <View style={headerSpacing}>
              {title ? (
                <Typo
                  size="lg"
                  weight="bold"
                  leading="paragraph"
                  fontColor={titleColor}
                  accessibilityRole="header"
                >
                  {title}
                </Typo>
              ) : null}
              {subtitle ? (
                <Typo size="sm" leading="paragraph" fontColor={subtitleColor}>
                  {subtitle}
                </Typo>
              ) : null}
            </View>
          ) : null}
          <View role="menu" style={SELECT_SHEET_CONTENT_CONFIG}>
            {children}
          </View>
        </ScrollingBody>
      </SelectSheetContext>
    </SheetModal>
  );
}
SelectSheetContent.displayName = "SelectSheet.Content";
