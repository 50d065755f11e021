import * as SecureStore from "expo-secure-store";
import { deviceStorage } from "./deviceStorage";

test("values that can't be decrypted are absent, and new ones work until the app is closed", () => {
  const fail = () => {
    throw new Error("Could not decrypt the value");
  };
  jest.spyOn(SecureStore, "getItem").mockImplementation(fail);
  jest.spyOn(SecureStore, "setItem").mockImplementation(fail);
  expect(deviceStorage.get("refresh-token")).toBeUndefined();
  deviceStorage.set("refresh-token", "new");
  expect(deviceStorage.get("refresh-token")).toBe("new");
  deviceStorage.remove("refresh-token");
  expect(deviceStorage.get("refresh-token")).toBeUndefined();
});
