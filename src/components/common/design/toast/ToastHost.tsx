import { type Ref, useImperativeHandle, useState } from "react";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { LAYER_BAND } from "@/components/common/layers/layersStore";
import { getStackOffset } from "./getStackOffset";
import type { ToastHostHandle } from "./records";
import { Toast } from "./Toast";
import { useToastList } from "./useToastList";

/** Draws the toasts of `showToast`, the newest above the others. Mounted once, in the root. */
export function ToastHost({ ref }: { ref?: Ref<ToastHostHandle> }) {
  const { items, close, handle } = useToastList();
  const [heights, setHeights] = useState<Record<string, number>>({});
  useImperativeHandle(ref, () => handle);

  return (
    <LayerPortal isOpen={items.length > 0} band={LAYER_BAND.toast} onClose={handle.hideAll}>
      {items.map((item) => {
        const { id, isVisible, options, resolved } = item;
        const { title, description, variant, actionLabel, onActionPress, position } = options;
        return (
          <Toast
            key={id}
            visible={isVisible}
            title={title}
            description={description}
            variant={variant}
            actionLabel={actionLabel}
            onActionPress={onActionPress}
            position={position}
            showCloseButton={resolved.showCloseButton}
            titleAlign={resolved.titleAlign}
            offset={getStackOffset(item, items, heights)}
            dismissStyle={resolved.type === "close" ? "fade" : "slide"}
            onClose={() => close(id)}
            onMeasuredHeight={(height) => setHeights((known) => ({ ...known, [id]: height }))}
          />
        );
      })}
    </LayerPortal>
  );
}
