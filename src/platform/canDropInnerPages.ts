/** Whether pages between others can leave the stack. */
export const canDropInnerPages = true;
