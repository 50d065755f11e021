import type { PanelInput, PanelMemory, PanelStep } from "./records";

/** Closes the panel without a choice. What its button wrote into the draft goes again: it would be sent. */
export function closePanel(memory: PanelMemory, { text }: PanelInput): PanelStep {
  const { written } = memory;
  const closed = { ...memory, isTyping: false, target: null, written: null };
  if (!written || text !== written.text) return { memory: closed, effects: { panel: "closed" } };
  const { range, replaced, chip } = written;
  return {
    memory: closed,
    effects: { panel: "closed", query: "", insertion: { range, text: replaced }, ...(chip && { chip }) },
  };
}
