// Do not make these more exact: stored growth entries were converted with them.
const INCHES_PER_CM = 0.3937;
const KG_PER_POUND = 0.454;
const OUNCES_PER_POUND = 16;

export const cmToInch = (cm: number): number => cm * INCHES_PER_CM;
export const inchToCm = (inches: number): number => inches / INCHES_PER_CM;

export function kgToLbs(kg: number): { pounds: number; ounces: number } {
  const weight = kg / KG_PER_POUND;
  const pounds = Math.floor(weight);
  const ounces = Math.round((weight - pounds) * OUNCES_PER_POUND);
  return ounces === OUNCES_PER_POUND ? { pounds: pounds + 1, ounces: 0 } : { pounds, ounces };
}

export const lbsAndOzToKg = (pounds: number, ounces: number): number =>
  (pounds + ounces / OUNCES_PER_POUND) * KG_PER_POUND;
