/** The window width in pixels from which the classes of each size class apply, and how wide a `container` then is. */
const tiers = [
  { name: 'xs', from: 0 },
  { name: 'md', from: 768, container: 728 },
  { name: 'lg', from: 992, container: 952 },
  { name: 'xlg', from: 1366, container: 1160 },
];

const cell = 'box-sizing: border-box; padding-inline: .5rem;';

/** The grid of twelve columns; a wider tier comes later and so wins over a narrower one. */
export function grid(): string {
  return tiers
    .map(({ name, from, container }) => {
      const rules = [
        ...columns(name),
        `.col-${name} { ${cell} flex: 1 0 0; min-width: 0; max-width: 100%; }`,
        `.start-${name} { justify-content: flex-start; text-align: start; }`,
        `.center-${name} { justify-content: center; text-align: center; }`,
        `.end-${name} { justify-content: flex-end; text-align: end; }`,
        `.top-${name} { align-items: flex-start; }`,
        `.middle-${name} { align-items: center; }`,
        `.bottom-${name} { align-items: flex-end; }`,
        `.around-${name} { justify-content: space-around; }`,
        `.between-${name} { justify-content: space-between; }`,
        `.first-${name} { order: -1; }`,
        `.last-${name} { order: 1; }`,
      ];
      if (!container) return rules.join('\n');
      rules.push(`.col-${name}-auto { ${cell} flex: 0 0 auto; width: auto; max-width: none; }`);
      rules.push(`.container { width: ${container}px; }`);
      return `@media (min-width: ${from}px) { ${rules.join('\n')} }`;
    })
    .join('\n');
}

function columns(tier: string): string[] {
  return Array.from({ length: 12 }, (_, index) => {
    const share = `${+(((index + 1) / 12) * 100).toFixed(5)}%`;
    return [
      `.col-${tier}-${index + 1} { ${cell} flex: 0 0 ${share}; max-width: ${share}; }`,
      `.col-${tier}-offset-${index + 1} { ${cell} margin-inline-start: ${share}; }`,
    ];
  }).flat();
}
