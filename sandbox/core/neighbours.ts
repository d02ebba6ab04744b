import { isIP } from 'node:net';
import type { FastifyRequest } from 'fastify';
import { Refusal } from './refusal';

/** A web page elsewhere can give this server's address a name of its own, and would then read every answer. */
export async function refuseOtherNames({ headers }: FastifyRequest): Promise<void> {
  const name = (headers.host ?? '').replace(/:\d+$/, '').replace(/^\[(.*)\]$/, '$1');
  if (name !== 'localhost' && !isIP(name)) throw new Refusal(403, 403, 'ask by "localhost" or an address in numbers');
}

export async function refuseOtherMachines({ ip }: FastifyRequest): Promise<void> {
  if (!/^(::ffff:)?127\.|^::1$/.test(ip)) throw new Refusal(403, 403, 'this is for the same machine alone');
}
