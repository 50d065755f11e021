// Phones draw the rows of long lists in time by themselves.
export {};
