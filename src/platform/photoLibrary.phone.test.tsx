/*
 * Runs the photo library's download and save against a fake phone whose permissions, files and
 * albums all live in mockPhone. The mocks of the three Expo modules read and change that one
 * object, so a test sets the access first and then looks at which album received what. The
 * expected album depends on the platform the suite runs for.
 */
import { Platform } from "react-native";
import { photoLibrary } from "./photoLibrary";

const WEBP = "RIFF WEBP";
const PNG = "PNG";

/** The phone's permissions and files. */
const mockPhone = { access: "all", canAdd: true, files: new Map<string, string>(), albums: new Map() };

jest.mock("expo-file-system", () => {
  class File {
    uri: string;
    constructor(folder: string, name: string) {
      this.uri = `${folder}/${name}`;
    }
    delete = () => mockPhone.files.delete(this.uri);
    static async downloadFileAsync(_url: string, file: File) {
      // The server's answer is WEBP whatever the address says, so a picture saved without being
      // drawn anew would fail the check in add().
      mockPhone.files.set(file.uri, WEBP);
      return file;
    }
  }
  return { File, Paths: { cache: "file:///cache" } };
});
jest.mock("expo-image-manipulator", () => {
  const picture = {
    async saveAsync({ format }: { format: string }) {
      const uri = `file:///cache/drawn.${format}`;
      mockPhone.files.set(uri, format.toUpperCase());
      return { uri };
    },
    release() {},
  };
  const manipulate = () => ({ renderAsync: async () => picture, release() {} });
  return { ImageManipulator: { manipulate }, SaveFormat: { PNG: "png", JPEG: "jpeg" } };
});
// Restricts access in the same way as iOS and Android.
jest.mock("expo-media-library", () => {
  const isIphone = process.env.EXPO_OS === "ios";
  const answer = async (isForAdding = false) => {
    // Chosen photos ("limited") count as granted here; accessPrivileges alone tells them from full
    // access.
    const granted = isForAdding ? mockPhone.canAdd : mockPhone.access !== "none";
    return { granted, canAskAgain: false, accessPrivileges: isForAdding ? "all" : mockPhone.access };
  };
  const checkAlbumAccess = () => {
    // On iOS even looking up an album throws without full access, so save() has to find out
    // beforehand.
    if (isIphone && mockPhone.access !== "all") throw new Error("FailedToGrantPermissions");
  };
  const add = (path: string, album = "") => {
    const kind = path.split(".").at(-1)?.toUpperCase();
    // The extension must name the content: drawn.png passes with "PNG", while a path without an
    // extension never matches.
    if (isIphone && mockPhone.files.get(path) !== kind) throw new Error("PHPhotosErrorDomain 3302");
    mockPhone.albums.set(album, [...(mockPhone.albums.get(album) ?? []), mockPhone.files.get(path)]);
  };
  return {
    getPermissionsAsync: answer,
    requestPermissionsAsync: answer,
    Asset: { create: async (path: string, album?: string) => add(path, album) },
    Album: {
      async get(name: string) {
        checkAlbumAccess();
        return mockPhone.albums.has(name) ? name : null;
      },
      async create(name: string, [path = ""]: string[]) {
        checkAlbumAccess();
        add(path, name);
      },
    },
  };
});

const isIphone = Platform.OS === "ios";

test.each([
  ["every photo", "all", true, "타비오"],
  ["chosen photos", "limited", true, isIphone ? "" : "타비오"],
  ["adding alone", "none", true, isIphone ? "" : "타비오"],
])("with access to %s two images are saved in their file type", async (_what, access, canAdd, album) => {
  // Changed in place, because the mocks hold on to this same object; the new maps keep one row's
  // pictures out of the next.
  Object.assign(mockPhone, { access, canAdd, files: new Map(), albums: new Map() });
  if (isIphone) expect(await photoLibrary.checkPermission()).toBe("granted");
  for (let count = 0; count < 2; count++) {
    await photoLibrary.save(await photoLibrary.download("https://cdn.example/scene.webp", "png"), "타비오");
  }
  // With full access the first save creates the album and the second finds it, so one entry holds
  // both pictures.
  expect([...mockPhone.albums]).toEqual([[album, [PNG, PNG]]]);
});

const testOnIphones = isIphone ? test : test.skip;
testOnIphones("the permission is blocked after both were denied", async () => {
  Object.assign(mockPhone, { access: "none", canAdd: false });
  // Neither reading nor adding is granted and canAskAgain is false, which leaves "blocked" rather
  // than "denied".
  expect(await photoLibrary.checkPermission()).toBe("blocked");
});
