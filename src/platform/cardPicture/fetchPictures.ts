import { File, Paths } from "expo-file-system";
import { wait } from "@/lib/async";
import { uuid } from "@/lib/uuid";
import type { CardItem } from "./records";

/** A picture that hasn't come by then is left out, as on the screen. */
const PATIENCE_MS = 8000;

async function fetchPicture(item: CardItem): Promise<CardItem | undefined> {
  if (!("uri" in item)) return item;
  // iPhones add this ending to files that have none.
  const file = new File(Paths.cache, `${uuid()}.png`);
  const arrival = File.downloadFileAsync(item.uri, file).then(({ uri }) => ({ ...item, uri }));
  return Promise.race([arrival, wait(PATIENCE_MS).then(() => undefined)]).catch(() => undefined);
}

/** Copies for one card: of a picture that Android knows already, its drawing never tells that it has come. */
export async function fetchPictures(items: CardItem[]) {
  const fetched = (await Promise.all(items.map(fetchPicture))).filter((item) => item !== undefined);
  return {
    items: fetched,
    forget() {
      for (const item of fetched) if ("uri" in item) new File(item.uri).delete();
    },
  };
}
