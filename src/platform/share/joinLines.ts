export const joinLines = (...lines: (string | undefined)[]) => lines.filter(Boolean).join("\n");
