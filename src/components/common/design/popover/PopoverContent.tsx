/*
 * Shows the popover's card in a layer while the shared state is open. Position and open state come
 * from the context that the root provides, and both the backdrop and the layer close it through
 * the same function.
 */
import type { ReactNode } from "react";
import { useSpacingStyle } from "@/components/common/design/hooks/useSpacingStyle";
import { MenuPanel } from "@/components/common/design/select/MenuPanel";
import type { SpacingProps } from "@/components/common/design/utils/resolvers";
import { PanelBackdrop } from "@/components/common/layers/anchor/FloatingPanel";
import { type PanelAlign, usePlacePanel } from "@/components/common/layers/anchor/placement";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { PopoverContext, usePopoverContext } from "./PopoverContext";

type Props = SpacingProps & { align?: PanelAlign; children?: ReactNode };

/** Any content in a card under its trigger, or above it where there is more room. */
export function PopoverContent({ align = "start", children, ...spacing }: Props) {
  // Read here, outside the layer, and provided again inside it, so that the content can still
  // reach the popover.
  const popover = usePopoverContext();
  const { isOpen, close, anchorLayout, isPositionReady } = popover;
  // The panel passes its size and the room to this function; until the anchor's position is ready,
  // the card gets no place.
  const placePanel = usePlacePanel();
  const style = useSpacingStyle(spacing);
  return (
    <LayerPortal isOpen={isOpen} onClose={close}>
      <PopoverContext value={popover}>
        <PanelBackdrop onPress={close} />
        <MenuPanel
          role="dialog"
          style={style}
          place={(size, room) => (isPositionReady ? placePanel(anchorLayout, size, room, align) : undefined)}
        >
          {children}
        </MenuPanel>
      </PopoverContext>
    </LayerPortal>
  );
}
PopoverContent.displayName = "Popover.Content";
