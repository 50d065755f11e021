import { getRandomValues } from "expo-crypto";

// Hermes has no `crypto`.
globalThis.crypto ??= {} as Crypto;
globalThis.crypto.getRandomValues ??= getRandomValues as Crypto["getRandomValues"];
