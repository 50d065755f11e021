/*
 * Draws a context menu over a pressable backdrop and runs the action of the chosen row. The
 * anchor, the panel's size and the placement options go through calcMenuPosition, while useLayer
 * supplies the phase that decides whether anything is drawn. A choice or a press on the backdrop
 * calls close; when the phase turns to closing, onClose is called and the menu disappears.
 */
import { Fragment, useEffect, useEffectEvent } from "react";
import { StyleSheet } from "react-native";
import { CONTEXT_MENU_CONTENT_CONFIG } from "@/components/common/design/contextMenu/constants";
import { MenuCard } from "@/components/common/design/contextMenu/MenuCard";
import { Divider } from "@/components/common/design/Divider";
import { FloatingPanel, PanelBackdrop } from "@/components/common/layers/anchor/FloatingPanel";
import { useLayer } from "@/components/common/layers/LayerContext";
import { DOUBLE_TAP_MS, isLayerOpen } from "@/components/common/layers/layersStore";
import { usePopupContext } from "@/components/common/popups/core/ExternalPopupContext";
import { wait } from "@/lib/wait";
import { ContextMenuItemRow } from "./ContextMenuItemRow";
import { calcMenuPosition, type MenuPlacement } from "./calcMenuPosition";
import type { AnchorRect, ContextMenuItem, ContextMenuOptions } from "./records";

const { maxHeight } = CONTEXT_MENU_CONTENT_CONFIG;
const styles = StyleSheet.create({ card: { overflow: "hidden" } });

type Props = MenuPlacement &
  Pick<ContextMenuOptions, "items" | "minWidth" | "onClose"> & { anchor: AnchorRect };

export function ImperativeContextMenuView({
  anchor,
  items,
  minWidth = CONTEXT_MENU_CONTENT_CONFIG.minWidth,
  onClose,
  ...placement
}: Props) {
  const { id, phase, close } = useLayer();
  const { addHideAnimation } = usePopupContext();
  useEffect(() => addHideAnimation(() => wait(DOUBLE_TAP_MS)), [addHideAnimation]);

  // Reads the newest onClose without making it a dependency, so a new callback during closing
  // doesn't cause a second report.
  const report = useEffectEvent(() => onClose?.());
  useEffect(() => {
    if (phase === "closing") report();
  }, [phase]);

  function choose({ onPress }: ContextMenuItem) {
    // Asks the store at the moment of the tap, because a second tap can come before the closing
    // phase is rendered.
    if (!isLayerOpen(id)) return;
    void close();
    // Waits for the next frame, so the action doesn't run in the same turn as the close.
    requestAnimationFrame(onPress);
  }

  // Gone at once; its layer stays a moment longer to take the second tap of a double tap.
  if (phase === "closing") return null;
  // The height used for placement is capped like the panel itself; otherwise a long menu would be
  // placed by a height it never has. Empty groups are dropped before the index is counted, so
  // [[a], [], [b]] gets one divider.
  return (
    <>
      <PanelBackdrop onPress={() => void close()} />
      <FloatingPanel
        role="menu"
        duration={150}
        style={{ minWidth }}
        place={({ width, height }, room) => ({
          ...calcMenuPosition(anchor, { width, height: Math.min(height, maxHeight) }, room, placement),
          maxHeight,
        })}
      >
        <MenuCard style={styles.card}>
          {items
            .filter((group) => group.length)
            .map((group, index) => (
              <Fragment key={group[0]?.key}>
                {index > 0 && <Divider />}
                {group.map((item) => (
                  <ContextMenuItemRow key={item.key} item={item} onPress={() => choose(item)} />
                ))}
              </Fragment>
            ))}
        </MenuCard>
      </FloatingPanel>
    </>
  );
}
