/** The open room: its header, messages and input. */
export const PartyChat = () => null;
