import type { ShortcutChip } from "./records";

const getSlashName = ({ name }: ShortcutChip) => `/${name}`;

/** The text before and behind the chip, or nothing when its "/name" no longer stands there. */
export function splitAtShortcutChip(draft: string, chip: ShortcutChip): [string, string] | undefined {
  const slashName = getSlashName(chip);
  if (!draft.startsWith(slashName, chip.start)) return undefined;
  return [draft.slice(0, chip.start), draft.slice(chip.start + slashName.length)];
}

/** What is sent: the draft with the chip's "/name" written as a token that the server understands. */
export function composeContentWithShortcutChip(draft: string, chip: ShortcutChip | null): string {
  const parts = chip && splitAtShortcutChip(draft, chip);
  // A ")" would end the token early; the server goes by the id.
  return parts ? parts.join(`(shortcut:${chip._id}:${chip.name.replaceAll(")", "")})`) : draft;
}
