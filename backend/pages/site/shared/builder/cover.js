import { commandApp, request } from "../bridge.js";
import { openSheet } from "./openSheet.js";

const LONGEST_SIDE = 1400;

/** Photos of phones are larger than anything shows them. */
async function shrink(file) {
  const picture = await createImageBitmap(file).catch(() => {
    throw new Error("이 이미지는 열 수 없어요. 다른 이미지를 골라 주세요");
  });
  const scale = Math.min(1, LONGEST_SIDE / Math.max(picture.width, picture.height));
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
    // Some phones forget an input that stands nowhere.
    input.hidden = true;
    document.body.append(input);
    input.onchange = () => {
      resolve(input.files[0]);
      input.remove();
    };
    input.click();
  });
}

/** The pictures that the author has had made in the app. */
function pickMade() {
  return new Promise((resolve) => {
    const { sheet, close } = openSheet("만든 이미지", () => {
      // Pictures that are still on their way would hold up what is saved.
      for (const picture of sheet.querySelectorAll("img")) picture.removeAttribute("src");
      resolve(undefined);
    });
    const grid = document.createElement("div");
    grid.className = "grid";
    const note = document.createElement("p");
    note.className = "muted";
    note.textContent = "불러오는 중";
    const more = document.createElement("button");
    more.type = "button";
    more.className = "quiet";
    more.textContent = "새로 만들기";
    more.onclick = () => commandApp("push", "ImageGenerationScreen");
    sheet.append(note, grid, more);

    let shown = "";
    async function load() {
      const { data } = await request("GET", "/api/tavio/image-generations/images?limit=60");
      note.textContent = data.images.length ? "" : "아직 만든 이미지가 없어요";
      const addresses = data.images.map(({ imageUrl }) => imageUrl).join();
      // A finger may lie on one.
      if (addresses === shown) return;
      shown = addresses;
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
    // Back from where new ones are made.
    sheet.addEventListener("pointerenter", reload);
  });
}

/** The ways to a picture. `onStart`: the author has chosen, and waits. */
export const coverSources = {
  async upload({ onStart }) {
    const file = await pickFile();
    if (!file) return undefined;
    onStart();
    const body = { image: await shrink(file), serviceType: "builder" };
    return (await request("POST", "/api/tavio/common/image-upload", body)).data.url;
  },
  async draw({ type, text, onStart }) {
    if (!text.name.trim() && !text.teaser.trim()) throw new Error("이름이나 한 줄 소개를 먼저 적어 주세요");
    onStart();
    return (await request("POST", "/api/tavio/builder/covers", { type, text })).data.url;
  },
  made: pickMade,
};
