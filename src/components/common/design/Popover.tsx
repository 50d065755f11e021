/*
 * Shows free content in a panel anchored to a trigger. Root keeps the open state and the anchor,
 * the trigger opens the panel, and the content asks `usePlacePanel` for a position and draws a
 * `MenuPanel` over a backdrop that closes it. All three share one context, so Trigger and Content
 * need a Root above them.
 */
import { createContext, type ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { AnchorTrigger } from "@/components/common/layers/anchor/AnchorTrigger";
import { PanelBackdrop } from "@/components/common/layers/anchor/FloatingPanel";
import { type PanelAlign, usePlacePanel } from "@/components/common/layers/anchor/placement";
import { type AnchoredPanel, useAnchoredPanel } from "@/components/common/layers/anchor/useAnchoredPanel";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { createContextHook } from "@/lib/createContextHook";
import { useSpacingStyle } from "./hooks/useSpacingStyle";
import { MenuPanel } from "./MenuCard";
import type { SpacingProps } from "./utils/resolvers";

const PopoverContext = createContext<AnchoredPanel | null>(null);

export const usePopoverContext = createContextHook(
  PopoverContext,
  "usePopoverContext must be used within a Popover.Root component",
);

type PopoverRootProps = {
  /** Makes the popover controlled. */
  open?: boolean;
  onOpenChange?: (isOpen: boolean) => void;
  children?: ReactNode;
};

/**
 * `open` and `onOpenChange` go straight to the hook, which returns all that the context carries.
 */
function PopoverRoot({ children, ...state }: PopoverRootProps) {
  return <PopoverContext value={useAnchoredPanel(state)}>{children}</PopoverContext>;
}
PopoverRoot.displayName = "Popover.Root";

type PopoverTriggerProps = { children?: ReactNode; disabled?: boolean; style?: StyleProp<ViewStyle> };

function PopoverTrigger(props: PopoverTriggerProps) {
  const { isOpen, open, trigger } = usePopoverContext();
  // "dialog" matches the role of the panel in `PopoverContent`.
  return <AnchorTrigger {...props} ref={trigger} opens="dialog" isOpen={isOpen} onOpen={open} />;
}
PopoverTrigger.displayName = "Popover.Trigger";

/**
 * The spacing props style the panel itself and override its default padding.
 */
type PopoverContentProps = SpacingProps & { align?: PanelAlign; children?: ReactNode };

/** Opens below the trigger, or above it where there is more space. */
function PopoverContent({ align = "start", children, ...spacing }: PopoverContentProps) {
  // Provided again inside the layer, so the content can use `usePopoverContext`, for example to
  // close the popover.
  const popover = usePopoverContext();
  const { isOpen, close, anchorLayout, isPositionReady } = popover;
  const placePanel = usePlacePanel();
  const style = useSpacingStyle(spacing);
  // `place` gives undefined until the anchor is ready, so no position is computed from a layout
  // that isn't settled yet.
  return (
    <LayerPortal isOpen={isOpen} onClose={close}>
      <PopoverContext value={popover}>
        <PanelBackdrop onPress={close} />
        <MenuPanel
          role="dialog"
          style={style}
          place={(size, viewport) =>
            isPositionReady ? placePanel(anchorLayout, size, viewport, align) : undefined
          }
        >
          {children}
        </MenuPanel>
      </PopoverContext>
    </LayerPortal>
  );
}
PopoverContent.displayName = "Popover.Content";

export const Popover = { Root: PopoverRoot, Trigger: PopoverTrigger, Content: PopoverContent };

export default Popover;
