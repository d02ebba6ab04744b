/*
 * Stands in for several small outside services: a probe, remote settings, the app store lookup,
 * banners, push messages, analytics and help pages. Most answers are built on the spot from
 * constants and the sandbox settings. Push is the exception: its connection stays open, and
 * messages are written to it until the client leaves. Analytics events go to the sandbox journal.
 */
import type { FastifyInstance } from 'fastify';
import { dayText, monthsLater } from '../../core/dates';
import { originOf } from '../../core/origin';
import { Refusal } from '../../core/refusal';
import type { Sandbox } from '../../core/sandbox';
import { filled, oneOf, read } from '../../core/shape';
import { drawBanner } from '../../media/drawing';

/**
 * In milliseconds, so 25 seconds.
 */
const HEARTBEAT = 25_000;

const BANNERS = ['Soft socks for first steps', 'Picture books by mail', 'Wooden blocks, 40 pieces'];

/** "Apr 15, 2026": the middle of last month */
function loyaltyStart(now: number): string {
  // The first 7 characters are the year and month, so the day is dropped and replaced by 15: any
  // day in May leads to "Apr 15". Reading and printing both use UTC, otherwise the time zone of
  // the machine could shift the day.
  const lastMonth = new Date(`${monthsLater(dayText(now), -1).slice(0, 7)}-15T00:00:00Z`);
  return lastMonth.toLocaleDateString('en-US', { timeZone: 'UTC', month: 'short', day: 'numeric', year: 'numeric' });
}

/** The smaller services of others: probe, settings from afar, push, analytics, help centre. */
export function outsideRoutes(outside: FastifyInstance, sandbox: Sandbox): void {
  outside.get('/ping', (_request, reply) => reply.type('text/plain').send('ok'));

  // The settings are spread last, so they override the defaults and may add further keys.
  outside.get('/remote-config', () => ({
    todays_program_start: '',
    class_tab_icon: 'learn',
    enroll_now_button: 'simple cta',
    premium_loyalty_program_start_date: loyaltyStart(sandbox.clock.now()),
    kidphoto_visible: true,
    ...sandbox.state.settings.remote_config,
  }));

  outside.get('/store', () => {
    const { store_version: version } = sandbox.state.settings;
    // Without a version in the settings the store answers as if it did not know the app.
    return version ? { resultCount: 1, results: [{ version }] } : { resultCount: 0, results: [] };
  });

  // Counts for all callers together and is not part of the sandbox state, so it starts at 0 when
  // the routes are registered.
  let shown = 0;
  outside.get('/ads/banner', (request, reply) => {
    // Only an explicit false turns banners off; a missing setting leaves them on.
    if (sandbox.state.settings.ads === false) return reply.code(204).send();
    read(request.query, { unit: filled, width: filled, position: oneOf('inline') });
    // Goes round through 0, 1, 2 and back to 0. The same index chooses the text here and names the
    // image, so the two match.
    const at = shown % BANNERS.length;
    shown += 1;
    const origin = originOf(request);
    return {
      image: `${origin}/outside/ads/${at}.png`,
      width: 1080,
      height: 300,
      link: `${origin}/outside/help/hc/en-us`,
      text: BANNERS[at],
    };
  });
  outside.get('/ads/:file', (request, reply) => {
    // `parseInt` stops at the dot, so "2.png" gives 2. A name without a number gives NaN, which
    // finds no text and ends in the same 404 as an index past the last banner.
    const at = Number.parseInt(read(request.params, { file: filled }).file, 10);
    const text = BANNERS[at];
    if (!text) throw new Refusal(404, 404, 'there is no such banner');
    return reply.type('image/png').send(drawBanner(text, at * 130 + 30));
  });

  outside.get('/push', (request, reply) => {
    // This has to come before `hijack`, because afterwards Fastify no longer sends the refusal for
    // a missing token.
    const { device_token: deviceToken } = read(request.query, { device_token: filled });
    // From here on Fastify leaves the response alone, so status and headers are written by hand
    // and the connection stays open.
    reply.hijack();
    const stream = reply.raw;
    stream.writeHead(200, {
      'Content-Type': 'text/event-stream',
      'Cache-Control': 'no-store',
      'Access-Control-Allow-Origin': '*',
    });
    // A line that begins with a colon is a comment in an event stream and is ignored by the
    // client, and the blank line ends the block. Sending one at once lets the client see that the
    // stream is open.
    stream.write(': listening\n\n');
    const stop = sandbox.push.listen(deviceToken, (data) => stream.write(`data: ${JSON.stringify(data)}\n\n`));
    // The empty comments keep a quiet connection from looking dead. `unref` stops the timer from
    // keeping the process alive on its own.
    const heartbeat = setInterval(() => stream.write(':\n\n'), HEARTBEAT).unref();
    // Both must end with the connection; otherwise the timer and the listener would go on writing
    // to a closed stream.
    request.raw.on('close', () => {
      clearInterval(heartbeat);
      stop();
    });
  });

  outside.get('/push/launch', (request) =>
    sandbox.push.takeLaunch(read(request.query, { device_token: filled }).device_token),
  );

  outside.post('/analytics/:service', (request, reply) => {
    const { service } = read(request.params, { service: oneOf('product', 'app', 'social', 'attribution') });
    const { event } = read(request.body, { event: filled });
    // The properties are logged as they came, without a check of their shape; a missing field
    // becomes an empty object.
    const { properties = {} } = request.body as { properties?: unknown };
    sandbox.journal.logEvent({ service, event, properties });
    return reply.code(204).send();
  });

  // Every path below `/help/` shows the same page. The constant is declared further down, which
  // works because it is read only when a request comes in.
  outside.get('/help/*', (_request, reply) => reply.type('text/html; charset=utf-8').send(HELP_PAGE));
}

const HELP_PAGE = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Help center</title>
<style>body { font: 17px/1.5 system-ui, sans-serif; max-width: 640px; margin: 24px auto; padding: 0 16px; color: #223 }</style>
<h1>Help center</h1>
<h2>How do I add a child?</h2>
<p>Open the list of your children at the top of the home screen and choose “Add baby”.</p>
<h2>Can I use the app without a connection?</h2>
<p>Yes. What you enter is kept and sent as soon as the connection is back.</p>
<h2>How do I share a child with somebody?</h2>
<p>Open the child’s profile, choose “Share child” and enter the person’s email.</p>
</html>`;
