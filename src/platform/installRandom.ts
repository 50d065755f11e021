import { getRandomValues } from "expo-crypto";

// The phone's script engine has no random source of its own that is fit for ids.
globalThis.crypto ??= {} as Crypto;
globalThis.crypto.getRandomValues ??= getRandomValues as Crypto["getRandomValues"];
