import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { PanelBackdrop } from "@/components/common/layers/anchor/FloatingPanel";
import { usePlacePanel } from "@/components/common/layers/anchor/placement";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { SELECT_ANIMATION_CONFIG, SELECT_MENU_CONFIG } from "./constants";
import { MenuPanel } from "./MenuPanel";
import { SelectContext, useSelectContext } from "./SelectContext";

const { backdropDuration, backdropOpacity } = SELECT_ANIMATION_CONFIG;
const { maxHeight, minWidth } = SELECT_MENU_CONFIG;
const styles = StyleSheet.create({ rows: { paddingVertical: 4 } });

export function SelectContent({ width, children }: { width?: number; children?: ReactNode }) {
  const select = useSelectContext();
  const { isOpen, close, anchorLayout } = select;
  const placePanel = usePlacePanel();
  const panelWidth = width ?? Math.max(anchorLayout?.width ?? 0, minWidth);

  return (
    <LayerPortal isOpen={isOpen} onClose={close}>
      <SelectContext value={select}>
        <PanelBackdrop
          onPress={close}
          color="#000000"
          opacity={backdropOpacity}
          duration={backdropDuration}
        />
        <MenuPanel
          role="menu"
          style={{ width: panelWidth }}
          place={({ height }, room) => {
            const needed = anchorLayout ? maxHeight : height;
            const placement = placePanel(anchorLayout, { width: panelWidth, height: needed }, room);
            return { ...placement, maxHeight: Math.min(placement.maxHeight, maxHeight) };
          }}
        >
          <View style={styles.rows}>{children}</View>
        </MenuPanel>
      </SelectContext>
    </LayerPortal>
  );
}
SelectContent.displayName = "Select.Content";
