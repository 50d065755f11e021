const getContent = (drawing: string) =>
  drawing.slice(drawing.indexOf(">") + 1, drawing.lastIndexOf("</svg>"));

/** Places the person of a portrait in front of a scene. */
export function placeInScene(scene: string, portrait: string): string {
  const [colors = ""] = /<defs>.*?<\/defs>/s.exec(portrait) ?? [];
  const person = portrait
    .slice(portrait.indexOf('<g id="hair"'), portrait.lastIndexOf("</g>"))
    // The paper texture.
    .replace(/<rect [^>]*-grain\)"[^>]*>/, "");
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 600 900" width="600" height="900">
${colors}${getContent(scene)}<g transform="translate(-6 130) scale(1.02)">${person}</g></svg>`;
}
