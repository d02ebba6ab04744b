import type { FastifyRequest } from 'fastify';

/** The address under which the client reached this server, so that links work from a phone in the network, too. */
export const originOf = (request: FastifyRequest): string => `${request.protocol}://${request.host}`;

export const mediaAddress = (request: FastifyRequest): string => `${originOf(request)}/media`;
