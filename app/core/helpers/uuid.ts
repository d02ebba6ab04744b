import { getRandomValues } from 'expo-crypto';

const CALENDAR_REFORM = 12_219_292_800_000; // the identifiers count from 1582

const hex = (bytes: Uint8Array) => [...bytes].map((byte) => byte.toString(16).padStart(2, '0')).join('');

/** A time-based identifier (version 1) that names no network address of the device. */
export function timeUuid(now = Date.now()): string {
  const time = (BigInt(now + CALENDAR_REFORM) * BigInt(10_000)).toString(16).padStart(15, '0');
  const sequence = getRandomValues(new Uint8Array(2));
  sequence[0] = (sequence[0]! & 0x3f) | 0x80;
  const node = getRandomValues(new Uint8Array(6));
  node[0] = node[0]! | 0x01;
  return `${time.slice(7)}-${time.slice(3, 7)}-1${time.slice(0, 3)}-${hex(sequence)}-${hex(node)}`;
}
