/*
 * Turns the controlled `Dialog` into a question with one answer. `show` keeps the options in state
 * and the promise's resolver in a ref; a button, a close, `hide`, a newer `show` or an unmount
 * then settles it.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import type { ButtonProps } from "@/components/common/design/Button";
import { Dialog } from "./Dialog";
import type { DialogHostHandle, DialogOptions, DialogResult } from "./showDialog";

/** Renders the dialog of `showDialog`. Mounted once, in the app's root. */
export function DialogHost({ ref }: { ref?: Ref<DialogHostHandle> }) {
  const [visible, setVisible] = useState(false);
  const [options, setOptions] = useState<DialogOptions>({});
  const answer = useRef<(result: DialogResult) => void>(undefined);

  // Clearing the resolver makes a later call do nothing, so a second close cannot answer for a
  // dialog that is already settled.
  const settle = (result: DialogResult) => {
    answer.current?.(result);
    answer.current = undefined;
  };
  const close = (result: DialogResult) => {
    setVisible(false);
    settle(result);
  };

  useImperativeHandle(ref, () => ({
    show: (next) =>
      new Promise((resolve) => {
        // Resolves the promise of the replaced dialog.
        settle("dismissed");
        // Has to follow `settle`, which would otherwise dismiss the new promise at once.
        answer.current = resolve;
        setOptions(next);
        setVisible(true);
      }),
    hide: () => close("dismissed"),
  }));
  // Without this a caller still waiting when the host unmounts would never get an answer.
  useEffect(() => () => answer.current?.("dismissed"), []);

  const {
    primaryLabel,
    primaryLeftIcon,
    primaryRightIcon,
    secondaryLabel,
    secondaryLeftIcon,
    secondaryRightIcon,
    ...dialog
  } = options;
  // Undefined for a missing or empty label, and `DialogView` then leaves the button out.
  const button = (result: DialogResult, props: ButtonProps) =>
    props.label ? { ...props, onPress: () => close(result) } : undefined;

  return (
    <Dialog
      {...dialog}
      visible={visible}
      onClose={() => close("dismissed")}
      primaryButton={button("primary", {
        label: primaryLabel,
        leftIcon: primaryLeftIcon,
        rightIcon: primaryRightIcon,
      })}
      secondaryButton={button("secondary", {
        label: secondaryLabel,
        leftIcon: secondaryLeftIcon,
        rightIcon: secondaryRightIcon,
      })}
    />
  );
}
