import { MINUTE } from './dates';

/** The server's clock: the real one, until a test sets it or moves it on. */
export class Clock {
  private offset: number;

  constructor(start?: number) {
    this.offset = start === undefined ? 0 : start - Date.now();
  }

  now(): number {
    return Date.now() + this.offset;
  }

  minute(): number {
    return Math.floor(this.now() / MINUTE) * MINUTE;
  }

  advance(ms: number): void {
    this.offset += ms;
  }
}
