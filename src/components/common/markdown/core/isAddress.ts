const WHOLE_ADDRESS = /^(?:[a-z][a-z\d+.-]*:\/\/|mailto:|tel:|www\.)/i;

/** "[장소]: /교실" and "[해시태그]: #첫사랑" are lines of the story, not addresses of links, and must not vanish. */
export const isWholeAddress = (text: string) => WHOLE_ADDRESS.test(text);

export const isAddress = (text: string) => /^[/#]/.test(text) || isWholeAddress(text);
