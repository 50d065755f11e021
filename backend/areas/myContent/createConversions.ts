/** Works that the operators have moved to sensitive content. */
export const createConversions = () => new Set<string>();
