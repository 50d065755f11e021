import { Fragment } from "react";
import { StyleSheet } from "react-native";
import { CONTEXT_MENU_CONTENT_CONFIG } from "@/components/common/design/contextMenu/constants";
import { MenuCard } from "@/components/common/design/contextMenu/MenuCard";
import { Divider } from "@/components/common/design/Divider";
import { FloatingPanel } from "@/components/common/layers/anchor/FloatingPanel";
import { PanelBackdrop } from "@/components/common/layers/anchor/PanelBackdrop";
import { useLayer } from "@/components/common/layers/LayerContext";
import { isLayerOpen } from "@/components/common/layers/layersStore";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { ContextMenuItemRow } from "./ContextMenuItemRow";
import { calcMenuPosition, type MenuPlacement } from "./calcMenuPosition";
import type { AnchorRect, ContextMenuItem } from "./records";

const { maxHeight } = CONTEXT_MENU_CONTENT_CONFIG;
const styles = StyleSheet.create({ card: { overflow: "hidden" } });

type Props = MenuPlacement & { anchor: AnchorRect; items: ContextMenuItem[][]; minWidth?: number };

export function ImperativeContextMenuView({
  anchor,
  items,
  minWidth = CONTEXT_MENU_CONTENT_CONFIG.minWidth,
  ...placement
}: Props) {
  const { id, close } = useLayer();
  const frame = useWindowFrame();

  async function choose({ onPress }: ContextMenuItem) {
    if (!isLayerOpen(id)) return;
    await close();
    requestAnimationFrame(onPress);
  }

  return (
    <>
      <PanelBackdrop onPress={() => void close()} />
      <FloatingPanel
        role="menu"
        duration={150}
        style={{ minWidth }}
        place={({ width, height }) => ({
          ...calcMenuPosition(anchor, { width, height: Math.min(height, maxHeight) }, frame, placement),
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
