import { commandApp, request } from "../bridge.js";
import { openSheet } from "./sheets.js";

const MAX_SIDE = 1400;

/** Photos are larger than needed. */
async function resize(file) {
  const picture = await createImageBitmap(file).catch(() => {
    throw new Error("이 이미지는 열 수 없어요. 다른 이미지를 골라 주세요");
  });
  const scale = Math.min(1, MAX_SIDE / Math.max(picture.width, picture.height));
  const canvas = document.createElement("canvas");
  canvas.width = Math.round(picture.width * scale);
  canvas.height = Math.round(picture.height * scale);
  canvas.getContext("2d").drawImage(picture, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL("image/jpeg", 0.88).split(",")[1];
}

function pickFile() {
  return new Promise((resolve) => {
    const input = document.createElement("input");
    input.type = "file";
    input.accept = "image/*";
    // Some phones don't fire `change` for an input outside the document.
    input.hidden = true;
    document.body.append(input);
    input.onchange = () => {
      resolve(input.files[0]);
      input.remove();
    };
    input.click();
  });
}

/** Lets the author choose one of the images generated in the app. */
function pickGenerated() {
  return new Promise((resolve) => {
    const { sheet, close } = openSheet("만든 이미지", () => {
      // Cancel loading images, which would delay the next save.
      for (const picture of sheet.querySelectorAll("img")) picture.removeAttribute("src");
      resolve(undefined);
    });
    const grid = document.createElement("div");
    grid.className = "grid";
    const note = document.createElement("p");
    note.className = "muted";
    note.textContent = "불러오는 중";
    const createButton = document.createElement("button");
    createButton.type = "button";
    createButton.className = "quiet";
    createButton.textContent = "새로 만들기";
    createButton.onclick = () => commandApp("push", "ImageGenerationScreen");
    sheet.append(note, grid, createButton);

    let loadedUrls = "";
    async function load() {
      const { data } = await request("GET", "/api/tavio/image-generations/images?limit=60");
      note.textContent = data.images.length ? "" : "아직 만든 이미지가 없어요";
      const urls = data.images.map(({ imageUrl }) => imageUrl).join();
      // Keep the elements: the user may be pressing one.
      if (urls === loadedUrls) return;
      loadedUrls = urls;
      grid.replaceChildren(
        ...data.images.map(({ imageUrl }, index) => {
          const choice = document.createElement("button");
          choice.type = "button";
          choice.setAttribute("aria-label", `${index + 1}번째 이미지`);
          const picture = document.createElement("img");
          picture.src = imageUrl.replace(/(\.\w+)$/, "_w400$1");
          picture.alt = "";
          picture.loading = "lazy";
          choice.append(picture);
          choice.onclick = () => {
            resolve(imageUrl);
            close();
          };
          return choice;
        }),
      );
    }
    const reload = () =>
      load().catch(({ message }) => {
        note.textContent = message;
      });
    void reload();
    // The user may have generated new images in the app.
    sheet.addEventListener("pointerenter", reload);
  });
}

/** Each returns the address of a cover. `onStart` runs when the upload or generation begins. */
export const coverSources = {
  async upload({ onStart }) {
    const file = await pickFile();
    if (!file) return undefined;
    onStart();
    const body = { image: await resize(file), serviceType: "builder" };
    return (await request("POST", "/api/tavio/common/image-upload", body)).data.url;
  },
  async draw({ type, text, onStart }) {
    if (!text.name.trim() && !text.teaser.trim()) throw new Error("이름이나 한 줄 소개를 먼저 적어 주세요");
    onStart();
    return (await request("POST", "/api/tavio/builder/covers", { type, text })).data.url;
  },
  made: pickGenerated,
};
