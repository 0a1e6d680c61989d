/** What fits into a badge: a count up to 99, or the initials of a name. */
export function badgeText(badge: string): string {
  const count = parseInt(badge, 10);
  if (Number.isNaN(count)) return initials(badge);
  return count > 99 ? '+99' : badge.slice(0, 2);
}

function initials(name: string): string {
  const words = name.trim().split(' ').slice(0, 2);
  return words.map((word) => word.charAt(0).toUpperCase()).join('');
}
