/*
 * Connects the field to the select context: a press measures the field, stores its rectangle as
 * the anchor and opens the menu. If the window changes size while an anchor is stored, the field
 * is measured again.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from "react";
import type { View } from "react-native";
import type { IconComponent } from "@/components/common/design/icon/IconComponent";
import { measureInFrame } from "@/components/common/layers/anchor/measureInFrame";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { useSelectContext } from "./SelectContext";
import { SelectField } from "./SelectField";

type Props = { placeholder?: string; trailingIcon?: IconComponent; children?: ReactNode };

export function SelectTrigger({ placeholder, ...props }: Props) {
  const select = useSelectContext();
  const field = useRef<View>(null);
  const { width, height } = useWindowFrame();

  // As an effect event it sees the current anchor and setter, yet changes to them don't run the
  // effect again.
  const follow = useEffectEvent(() => {
    if (select.anchorLayout && field.current) measureInFrame(field.current, select.setAnchorLayout);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a turned phone moves the field
  useEffect(() => follow(), [width, height]);

  function press() {
    if (!field.current) return select.open();
    // The menu opens inside the callback, so the anchor is already set when it first appears.
    measureInFrame(field.current, (rect) => {
      select.setAnchorLayout(rect);
      select.open();
    });
  }
  // Order counts: context values override the caller's props, and the trigger's own placeholder,
  // ref and press handler override both.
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
