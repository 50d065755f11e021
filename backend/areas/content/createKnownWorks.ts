/** Works that everybody has been able to find before. */
export const createKnownWorks = () => new Set<string>();
