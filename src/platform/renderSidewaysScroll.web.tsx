/** Browsers scroll the innermost element first. */
export const renderSidewaysScroll = undefined;
