export { composeContentWithShortcutChip } from "@/features/shortcuts/composeContentWithShortcutChip";
export { getShortcutSelectionOnBackspace, locateShortcutChip } from "@/features/shortcuts/text/shortcutChip";
export {
  detectSpaceTerminatedShortcutToken,
  findUniqueExactMatch,
  getShortcutTokenRangeAtCursor,
  hasInsertedSlash,
  shouldAppendTrailingSpace,
  shouldPrependLeadingSpace,
} from "@/features/shortcuts/text/slashToken";
export { ShortcutAwareTextInput } from "./ShortcutAwareTextInput";
export { ShortcutTooltip } from "./ShortcutTooltip";
