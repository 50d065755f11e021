/** Whether there is nothing to send, in any room: no words yet, only marks that the input's buttons write for them. */
export const isEmptyMessage = (text: string): boolean => /^[\s*/]*$/.test(text);
