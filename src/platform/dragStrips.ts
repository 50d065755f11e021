// Phones scroll rows by touch.
export {};
