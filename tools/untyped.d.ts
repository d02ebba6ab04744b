declare module 'svg2ttf' {
  export default function svg2ttf(svgFont: string, options?: { ts?: number }): { buffer: Uint8Array };
}

declare module 'subset-font' {
  export default function subsetFont(
    font: Buffer,
    letters: string,
    options?: {
      targetFormat?: 'truetype' | 'woff2';
      noLayoutClosure?: boolean;
      variationAxes?: Record<string, { min: number; max: number }>;
    },
  ): Promise<Buffer>;
}
