import { useEffect } from "react";
import { Keyboard } from "react-native";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { DialogLayer, type DialogLayerProps } from "./DialogLayer";

type Props = DialogLayerProps & { visible: boolean };

/** The modal dialog, for screens that keep its state themselves. The usual one: `popups/Dialog`. */
export function Dialog({ visible, ...dialog }: Props) {
  useEffect(() => {
    if (visible) Keyboard.dismiss();
  }, [visible]);
  return (
    <LayerPortal isOpen={visible} onClose={() => dialog.onClose?.()}>
      <DialogLayer {...dialog} />
    </LayerPortal>
  );
}
