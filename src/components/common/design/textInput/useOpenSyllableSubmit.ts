import { type RefObject, useEffect, useEffectEvent } from "react";

const COMPOSING_KEY = 229;
const HANGUL = /[ㄱ-ㅣ가-힣]/;

const isEnter = ({ key, code }: KeyboardEvent) => key === "Enter" || code === "Enter";

/**
 * The Enter that ends a Korean syllable sends the line, too. Some browsers tell of a second, plain Enter then, which
 * the field hears by itself; where none comes, the key's release counts.
 */
export function useOpenSyllableSubmit(
  ref: RefObject<HTMLInputElement | HTMLTextAreaElement | null>,
  submit?: (text: string) => void,
) {
  const send = useEffectEvent((text: string) => submit?.(text));
  useEffect(() => {
    const field = ref.current;
    let isOwed = false;
    let composed = "";
    const press = (event: KeyboardEvent) => {
      if (isEnter(event)) isOwed = event.isComposing || event.keyCode === COMPOSING_KEY;
    };
    const end = ({ data }: CompositionEvent) => {
      composed = data;
    };
    const release = (event: KeyboardEvent) => {
      if (!isOwed || !isEnter(event) || event.isComposing) return;
      isOwed = false;
      if (field && HANGUL.test(composed)) send(field.value);
    };
    const listeners = { keydown: press, compositionend: end, keyup: release };
    const entries = Object.entries(listeners) as [string, EventListener][];
    for (const [name, listener] of entries) field?.addEventListener(name, listener);
    return () => {
      for (const [name, listener] of entries) field?.removeEventListener(name, listener);
    };
  }, [ref]);
}
