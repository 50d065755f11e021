/** Lines of the role "user" stand for the reader, all others for the character. */
export type IntroMessage = { role: string; content?: string };
