const DAYS = 730;

type Ask = <T>(method: string, path: string, token: string, body?: object) => Promise<T>;

const asking =
  (origin: string): Ask =>
  async (method, path, token, body) => {
    const headers = { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' };
    const response = await fetch(`${origin}/v4.8/${path}`, { method, headers, body: body && JSON.stringify(body) });
    return response.json();
  };

const day = (ago: number) => new Date(Date.now() - ago * 86_400_000).toISOString().slice(0, 10);

/** Gives every child of an account two years of history, as a family has that uses the app daily. */
export async function fillHistory(origin: string, email: string) {
  const ask = asking(origin);
  const { token: appToken } = await ask<{ token: string }>('GET', 'token', '');
  const account = { email, password: 'test1234', uuid: '', lang: 'en', auth0_verified: 0 };
  const { token, userId } = await ask<{ token: string; userId: number }>('POST', 'login', appToken, account);
  const kids = await ask<{ data: { id: number }[] }>('GET', `users/${userId}/kids`, token);
  const activities = await ask<{ data: { id: number }[] }>('GET', 'exercises?lang=en', appToken);
  for (const kid of kids.data) {
    for (const [ago, activity] of activities.data.slice(0, DAYS).entries()) {
      const mark = { completed: '1', favorites: '0', archived: '0', advanced: '0' };
      await ask('POST', `kids/${kid.id}/histories`, token, { content_id: activity.id, dates: day(ago), ...mark });
    }
  }
}
