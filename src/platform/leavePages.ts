/** A phone has no history beside the stack. */
export const leavePages = async (_count: number): Promise<void> => {};
