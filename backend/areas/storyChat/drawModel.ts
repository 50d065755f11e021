import { findChatModel } from "../../seed/chatModels";
import { readDrawing } from "../pictures/drawings";

const SPARK =
  "M12 3.5c.9 4.9 3.6 7.6 8.5 8.5-4.9.9-7.6 3.6-8.5 8.5-.9-4.9-3.6-7.6-8.5-8.5 4.9-.9 7.6-3.6 8.5-8.5z";

/** Stands for whatever mode a story's author has chosen. */
const CREATORS = { name: "creator", colour: "#FF4432" };

/** A chat model's mark, drawn by hand or in its own colour; "breeze-round" is the one on a disc. */
export async function drawModel(name: string): Promise<string> {
  const drawing = await readDrawing(`models/${name}`);
  if (drawing) return drawing;
  const isRound = name.endsWith("-round");
  const model = findChatModel(name.replace("-round", ""));
  const colour =
    name === CREATORS.name ? CREATORS.colour : (model?.styleProperties.mainColor.light ?? "#A3A3A3");
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="24" height="24">
${isRound ? `<circle cx="12" cy="12" r="12" fill="${colour}"/>` : ""}
<path d="${SPARK}" fill="${isRound ? "#FFFFFF" : colour}"/></svg>`;
}
