export {
  composeContentWithShortcutChip,
  detectSpaceTerminatedShortcutToken,
  findUniqueExactMatch,
  getShortcutSelectionOnBackspace,
  getShortcutTokenRangeAtCursor,
  hasInsertedSlash,
  locateShortcutChip,
  shouldAppendTrailingSpace,
  shouldPrependLeadingSpace,
} from "@/features/shortcuts/shortcutText";
export { ShortcutAwareTextInput } from "./ShortcutAwareTextInput";
export { ShortcutTooltip } from "./ShortcutTooltip";
