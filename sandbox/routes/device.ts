/*
 * Hands out the public token, tells the app its location and registers installations. A device is
 * recognised by its uuid, so registering again updates the stored entry and returns the same id.
 * `/token` is the one route here that does not ask who is calling.
 */
import type { FastifyInstance } from 'fastify';
import { anyoneOf, publicToken, userOf } from '../core/callers';
import type { Sandbox } from '../core/sandbox';
import { filled, oneOf, read, text } from '../core/shape';

/** What the app asks at every start, and where its installation came from. */
export function deviceRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  api.get('/token', () => ({ token: publicToken(sandbox) }));

  api.get('/location', (request) => {
    anyoneOf(request, sandbox);
    const { location } = sandbox.state.settings;
    // A location from the settings becomes the whole answer, so it has to bring its own `data`
    // wrapper. Only undefined leads to the default.
    return location === undefined ? { data: { ip_country_code: 'US' } } : location;
  });

  api.post('/users/devices', (request) => {
    anyoneOf(request, sandbox);
    const sent = read(request.body, {
      uuid: filled,
      platform: oneOf('ios', 'android'),
      device_token: text,
    });
    const { devices } = sandbox.state;
    let device = devices.find(({ uuid }) => uuid === sent.uuid);
    if (!device) {
      // The empty fields are placeholders; the lines below fill them for new and known devices
      // alike.
      device = { uuid: sent.uuid, id: sandbox.nextId('devices'), platform: '', pushToken: '' };
      devices.push(device);
    }
    device.platform = sent.platform;
    // An empty token keeps the one already stored, so a start without a push token does not cut
    // the device off from push messages.
    device.pushToken = sent.device_token || device.pushToken;
    return { uuid: device.uuid, device_id: device.id };
  });

  // These only count where people came from; the request log keeps them.
  for (const path of ['/marketing/attributionios', '/marketing/share', '/classes/classesusersattributes']) {
    api.post(path, (request) => {
      userOf(request, sandbox);
      return {};
    });
  }
}
