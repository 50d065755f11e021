import { PixelRatio, Platform } from "react-native";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import type { Card, CardPicture } from "./records";
import { useCardPicture } from "./useCardPicture";

const mockPhone = { files: new Set<string>(), size: { width: 0, height: 0 } };
jest.mock("expo-file-system", () => {
  class File {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join("/");
    }
    delete = () => mockPhone.files.delete(this.uri);
    static async downloadFileAsync(url: string, file: File) {
      if (url.includes("missing")) throw new Error("404");
      mockPhone.files.add(file.uri);
      return file;
    }
  }
  return { File, Paths: { cache: "file:///cache" } };
});
jest.mock("react-native-svg/lib/commonjs/fabric/NativeSvgViewModule", () => ({
  __esModule: true,
  default: {
    toDataURL(_tag: number, size: typeof mockPhone.size, tell: (picture: string) => void) {
      mockPhone.size = size;
      tell("PNG");
    },
  },
}));

const place = { x: 0, y: 0, width: 350, height: 512, fit: "cover" } as const;
const card: Card = {
  width: 350,
  height: 512,
  items: [
    { kind: "picture", uri: "https://cdn.example/ending.webp", ...place },
    { kind: "picture", uri: "https://cdn.example/missing.webp", ...place },
  ],
};

let picture: CardPicture;
function Stage() {
  picture = useCardPicture();
  return picture.stage;
}

test("a card is drawn three times as sharp, each time from files of its own", async () => {
  let app: ReactTestRenderer | undefined;
  await act(async () => {
    app = create(<Stage />);
  });
  const seen = new Set<string>();
  for (let count = 1; count <= 2; count++) {
    let taken: Promise<string | undefined> | undefined;
    await act(async () => {
      taken = picture.take(card);
    });
    const images = app?.root.findAll(({ type, props }) => typeof type === "string" && props.onLoad) ?? [];
    expect(images).toHaveLength(1);
    seen.add(images[0]?.props.src.uri);
    await act(async () => images[0]?.props.onLoad({ nativeEvent: {} }));
    await act(async () => expect(await taken).toBe("PNG"));
    expect(seen.size).toBe(count);
  }
  expect(mockPhone.files.size).toBe(0);
  const drawnBy = Platform.OS === "ios" ? PixelRatio.get() : 1;
  expect(mockPhone.size.width * drawnBy).toBeCloseTo(1050, -1);
  await act(async () => app?.unmount());
});
