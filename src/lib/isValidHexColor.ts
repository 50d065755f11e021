/** Three or six hexadecimal digits, with or without "#". */
export const isValidHexColor = (value: unknown): value is string =>
  typeof value === "string" && /^#?([\da-f]{3}){1,2}$/i.test(value);
