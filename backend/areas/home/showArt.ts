import type { Story } from "@/features/content/records";

const getArt = (address: string | undefined) => address?.replace("/portrait", "/art");

/** Uses the cover without its title, for places with text over it. */
export function showArt<Shown extends Pick<Story, "portraitImage">>(story: Shown): Shown {
  if (!story.portraitImage) return story;
  const { origin, w600, w200, gif, gif600 } = story.portraitImage;
  const portraitImage = {
    origin: getArt(origin),
    w600: getArt(w600),
    w200: getArt(w200),
    ...(gif && { gif: getArt(gif), gif600: getArt(gif600) }),
  };
  return { ...story, portraitImage };
}
