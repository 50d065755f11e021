const ADDRESS = /^(?:[a-z][a-z\d+.-]*:\/\/|mailto:|tel:|www\.|[/#])/i;

/** "[장소]: 교실" is a line of the story, not the address of a link, and must not vanish. */
export const isAddress = (text: string) => ADDRESS.test(text);
