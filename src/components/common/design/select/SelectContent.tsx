/*
 * Renders the field that opens a select and the menu that opens from it, joined by the select
 * context. A press measures the field, stores the rectangle as the anchor and then opens; the menu
 * takes its width and place from that rectangle. Closing goes through the context's close, from
 * the backdrop as well as from the layer.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { MenuPanel } from "@/components/common/design/MenuCard";
import type { IconComponent } from "@/components/common/design/ThemedIcon";
import { PanelBackdrop } from "@/components/common/layers/anchor/FloatingPanel";
import { usePlacePanel } from "@/components/common/layers/anchor/placement";
import { measureInFrame } from "@/components/common/layers/anchor/useAnchoredPanel";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { SELECT_ANIMATION_CONFIG, SELECT_MENU_CONFIG } from "./constants";
import { SelectField } from "./SelectField";
import { SelectContext, useSelectContext } from "./SelectRoot";

const { backdropDuration, backdropOpacity } = SELECT_ANIMATION_CONFIG;
const { maxHeight, minWidth } = SELECT_MENU_CONFIG;
const styles = StyleSheet.create({ rows: { paddingVertical: 4 } });

export function SelectContent({ width, children }: { width?: number; children?: ReactNode }) {
  const select = useSelectContext();
  const { isOpen, close, anchorLayout } = select;
  const placePanel = usePlacePanel();
  // An explicit width is used as it stands, even below minWidth. Otherwise the menu is as wide as
  // the field but at least minWidth, which is also the result when there is no anchor.
  const panelWidth = width ?? Math.max(anchorLayout?.width ?? 0, minWidth);

  // The context is provided again inside the portal, so that the rows find it without relying on
  // the portal to carry it over.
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
          place={({ height }, viewport) => {
            // With an anchor, room is requested for the tallest menu whatever the rows measure, so
            // the request stays the same when their number changes. Without one the measured
            // height is used.
            const needed = anchorLayout ? maxHeight : height;
            const placement = placePanel(anchorLayout, { width: panelWidth, height: needed }, viewport);
            // The tighter limit wins: if the placement allows 180 and the config 300, the card
            // gets 180 and scrolls.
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

type Props = { placeholder?: string; trailingIcon?: IconComponent; children?: ReactNode };

export function SelectTrigger({ placeholder, ...props }: Props) {
  const select = useSelectContext();
  const field = useRef<View>(null);
  const { width, height } = useWindowFrame();

  // Reads the latest anchor without making it a dependency of the effect. With no anchor stored
  // there is nothing to move, so the measuring is skipped.
  const follow = useEffectEvent(() => {
    if (select.anchorLayout && field.current) measureInFrame(field.current, select.setAnchorLayout);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: measures again when the phone is rotated
  useEffect(() => follow(), [width, height]);

  function press() {
    // Without a mounted field the menu still opens, just without an anchor.
    if (!field.current) return select.open();
    measureInFrame(field.current, (rect) => {
      select.setAnchorLayout(rect);
      select.open();
    });
  }
  return (
    <SelectField
      {...props}
      {...select}
      ref={field}
      placeholder={placeholder ?? select.placeholder}
      onPress={press}
    />
  );
}
SelectTrigger.displayName = "Select.Trigger";
