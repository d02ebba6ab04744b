import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Page } from 'playwright-core';

const axe = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8');

interface Violation {
  id: string;
  impact: string | null;
  help: string;
  nodes: { html: string; failureSummary?: string }[];
}

/**
 * Fails when the page in view has serious faults for users of assistive technology. Contrast is left out: the colours
 * are given.
 *
 * @param within a selector for the part to look at
 * @param isScrolled some controls lie half under a bar, which makes them no smaller
 */
export async function checkAccessibility(page: Page, within = 'body', isScrolled = false): Promise<void> {
  await page.evaluate(axe);
  const look = async ([part, isScrolled]: [string, boolean]) => {
    type Run = (part: string, options: object) => Promise<{ violations: Violation[] }>;
    const { axe } = globalThis as unknown as { axe: { run: Run } };
    const rules = {
      'color-contrast': { enabled: false },
      'label-content-name-mismatch': { enabled: true },
      'target-size': { enabled: !isScrolled },
    };
    const found = await axe.run(part, { rules, resultTypes: ['violations'] });
    return found.violations;
  };
  const violations = await page.evaluate(look, [within, isScrolled] as [string, boolean]);
  const serious = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
  if (serious.length === 0) return;
  const lines = serious.flatMap(({ id, help, nodes }) => [
    `${id}: ${help}`,
    ...nodes.slice(0, 5).map(({ html }) => `  ${html.slice(0, 200)}`),
  ]);
  throw new Error(`The page has faults for assistive technology:\n${lines.join('\n')}`);
}

/** Controls with a side shorter than a thumb needs, by name and size. Links within a text are as high as their line. */
export async function smallControls(page: Page, side = 44): Promise<string[]> {
  return page.evaluate((least) => {
    const controls = document.querySelectorAll<HTMLElement>(
      'button, input, select, textarea, [role=button], [role=checkbox], [role=radio], [role=tab], [role=switch]',
    );
    return [...controls]
      .map((control) => ({ control, box: control.getBoundingClientRect() }))
      .filter(({ control, box }) => box.width > 0 && !control.closest('[aria-hidden=true]'))
      .filter(({ box }) => Math.round(box.width) < least || Math.round(box.height) < least)
      .map(({ control, box }) => {
        const name = control.getAttribute('aria-label') ?? control.textContent;
        return `${name} (${Math.round(box.width)} × ${Math.round(box.height)})`;
      });
  }, side);
}
