// Phones have no history besides the navigation stack.

/** Whether screens in the middle of the stack can be removed. */
export const canRemoveInnerScreens = true;

export const getPagePath = () => "";

export function resetPagePath() {}

export const goBackInHistory = async (_count: number): Promise<void> => {};
