/** Failures that tests order: single requests that fail, come late or never, and a server that is gone. */

export interface Fault {
  /** "*" stands for any. */
  method: string;
  /** Path below "/v4.8", "/media" or "/outside"; "*" stands for one segment, "**" at the end for any more. */
  path: string;
  times: number;
  status?: number;
  code?: number;
  delay?: number;
  silent?: boolean;
  /** The request takes effect, but the connection breaks before its answer. */
  unheard?: boolean;
}

const ROOTS = /^\/(v4\.8|media|outside)(?=\/|$)/;

export const isServed = (path: string): boolean => ROOTS.test(path);

const segments = (path: string) => path.replace(ROOTS, '').split('/').filter(Boolean);

export class Faults {
  offline = false;
  private ordered: Fault[] = [];

  clear(): void {
    this.offline = false;
    this.ordered = [];
  }

  order(fault: Fault): void {
    this.ordered.push(fault);
  }

  /** The fault that this request meets, which is used up by it. */
  take(method: string, path: string): Fault | undefined {
    const fault = this.ordered.find((candidate) => candidate.times > 0 && matches(candidate, method, path));
    if (fault) fault.times -= 1;
    return fault;
  }
}

function matches(fault: Fault, method: string, path: string): boolean {
  if (!['*', method].includes(fault.method.toUpperCase())) return false;
  const wanted = segments(fault.path);
  const given = segments(path);
  const isOpen = wanted.at(-1) === '**';
  if (isOpen) wanted.pop();
  const hasLength = isOpen ? given.length >= wanted.length : given.length === wanted.length;
  return hasLength && wanted.every((segment, at) => segment === '*' || segment === given[at]);
}
