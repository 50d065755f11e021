import { type RefObject, useEffect, useEffectEvent } from "react";
import type { View } from "react-native";
import type { PressTrigger } from "./useWebPress";

const FOCUSABLE = 'button, a, [tabindex="0"]';

/**
 * Handles clicks, Enter and Space on a trigger. A gesture would end before the click, which would then close
 * the opened layer. A trigger without a button inside becomes one.
 */
export function useWebPress(
  view: RefObject<View | null>,
  { isOpen, opens, disabled, onPress }: PressTrigger,
) {
  const press = useEffectEvent(() => onPress?.());

  useEffect(() => {
    const root = view.current as HTMLElement | null;
    if (!root) return;
    const button = root.querySelector<HTMLElement>(FOCUSABLE) ?? root;
    if (button === root) {
      root.setAttribute("role", "button");
      root.tabIndex = disabled ? -1 : 0;
    }
    button.setAttribute("aria-haspopup", opens);
    button.setAttribute("aria-expanded", String(isOpen));
  }, [view, isOpen, opens, disabled]);

  useEffect(() => {
    const root = view.current as HTMLElement | null;
    if (!root || disabled) return;
    const onClick = () => press();
    // Acts on keyup, like other buttons. Real buttons and links turn their keys into clicks.
    let held = "";
    const onKey = ({ type, key, repeat, target }: KeyboardEvent) => {
      if ((target as HTMLElement).matches("button, a")) return;
      if (type === "keyup" && held === key && (key === "Enter" || key === " ")) press();
      if (!repeat) held = type === "keydown" ? key : "";
    };
    root.addEventListener("click", onClick);
    root.addEventListener("keydown", onKey);
    root.addEventListener("keyup", onKey);
    return () => {
      root.removeEventListener("click", onClick);
      root.removeEventListener("keydown", onKey);
      root.removeEventListener("keyup", onKey);
    };
  }, [view, disabled]);
}
