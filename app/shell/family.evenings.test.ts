import { eveningOf, shortened, spend, told } from '../../test/evenings';

// `SEED=7 npx jest family.evenings` repeats an evening, `EVENINGS=50` spends so many.

const FIRST = Number(process.env.SEED ?? 1);
const SEEDS = Array.from({ length: Number(process.env.EVENINGS ?? 1) }, (_, at) => FIRST + at);

it.each(SEEDS)(
  'two parents find what they have entered in any weather (seed %i)',
  async (seed) => {
    const evening = eveningOf(seed);
    if ((await spend(evening)).length === 0) return;
    const shorter = await shortened(evening, async (tried) => (await spend(tried)).length > 0);
    const faults = await spend(shorter);
    throw new Error([`Answers are ${shorter.stale} ms old.`, ...shorter.steps.map(told), '', ...faults].join('\n'));
  },
  3_600_000,
);
