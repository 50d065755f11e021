import { PixelRatio, Platform } from "react-native";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { type Card, type CardImage, useCardImage } from "./useCardImage";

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
    toDataURL(_tag: number, size: typeof mockPhone.size, callback: (image: string) => void) {
      mockPhone.size = size;
      callback("PNG");
    },
  },
}));

const frame = { x: 0, y: 0, width: 350, height: 512, fit: "cover" } as const;
const card: Card = {
  width: 350,
  height: 512,
  items: [
    { kind: "picture", uri: "https://cdn.example/ending.webp", ...frame },
    { kind: "picture", uri: "https://cdn.example/missing.webp", ...frame },
  ],
};

let cardImage: CardImage;
function Stage() {
  cardImage = useCardImage();
  return cardImage.stage;
}

test("a card is captured in triple resolution, each time from new files", async () => {
  let app: ReactTestRenderer | undefined;
  await act(async () => {
    app = create(<Stage />);
  });
  const seen = new Set<string>();
  for (let count = 1; count <= 2; count++) {
    let captured: Promise<string | undefined> | undefined;
    await act(async () => {
      captured = cardImage.capture(card);
    });
    const images = app?.root.findAll(({ type, props }) => typeof type === "string" && props.onLoad) ?? [];
    expect(images).toHaveLength(1);
    seen.add(images[0]?.props.src.uri);
    await act(async () => images[0]?.props.onLoad({ nativeEvent: {} }));
    await act(async () => expect(await captured).toBe("PNG"));
    expect(seen.size).toBe(count);
  }
  expect(mockPhone.files.size).toBe(0);
  const pixelRatio = Platform.OS === "ios" ? PixelRatio.get() : 1;
  expect(mockPhone.size.width * pixelRatio).toBeCloseTo(1050, -1);
  await act(async () => app?.unmount());
});
