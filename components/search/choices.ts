import { given } from '../core/given';

export interface FilterOption {
  text: string;
  /** Written by the search bar, in the page's own record. */
  checked?: boolean;
}

/** Of the page's records, what tells the choices. */
interface Dropdown {
  dropDown: { titleUp: string }[];
  inputText: string | null;
}

interface Group {
  type: FilterOption[];
}

interface Chip {
  text: string;
  active: boolean;
}

interface Tag {
  tag: string;
}

/** One thing that the filter sheet offers. Whether it is chosen stands in the page's records alone. */
export interface Choice {
  text: string;
  /** The page's record of it. */
  record: object;
  isMade: boolean;
  make(isMade: boolean): void;
}

function choicesOfDropdown(dropdown: Dropdown): Choice[] {
  const titles = (dropdown.dropDown ?? []).map(({ titleUp }) => titleUp);
  return [...new Set([...titles, dropdown.inputText])].filter(given).map((text) => ({
    text,
    record: dropdown,
    isMade: text === dropdown.inputText,
    make(isMade) {
      if (isMade) dropdown.inputText = text;
      else if (text === dropdown.inputText) dropdown.inputText = null;
    },
  }));
}

export function choicesIn(dropdowns: Dropdown[], groups: Group[], chips: Chip[]): Choice[] {
  const options = groups.flatMap(({ type }) => type ?? []);
  return [
    ...dropdowns.flatMap(choicesOfDropdown),
    ...options.map((option) => ({
      text: option.text,
      record: option,
      isMade: !!option.checked,
      make: (isMade: boolean) => (option.checked = isMade),
    })),
    ...chips.map((chip) => ({
      text: chip.text,
      record: chip,
      isMade: !!chip.active,
      make: (isMade: boolean) => (chip.active = isMade),
    })),
  ];
}

/** The record of the choice that a tag was made from; of a typed tag, the tag itself. */
const origins = new WeakMap<Tag, object>();

export function typedTag(text: string): Tag {
  const tag = { tag: text };
  origins.set(tag, tag);
  return tag;
}

/**
 * The choice that each tag stands for. The page may bring tags of its own, or new records of its choices: then the text
 * tells, and a choice that is made goes first. All other tags are typed ones.
 */
export function pairUp(tags: Tag[], choices: Choice[]): Map<Tag, Choice> {
  const pairs = new Map<Tag, Choice>();
  const taken = new Set<Choice>();
  const rules: ((choice: Choice, tag: Tag) => boolean)[] = [
    ({ record }, tag) => record === origins.get(tag),
    ({ isMade }) => isMade,
    () => true,
  ];
  for (const fits of rules) {
    for (const tag of tags) {
      if (pairs.has(tag) || origins.get(tag) === tag) continue;
      const found = choices.find(
        (choice) => choice.text === tag.tag && !taken.has(choice) && fits(choice, tag),
      );
      if (!found) continue;
      pairs.set(tag, found);
      taken.add(found);
    }
  }
  return pairs;
}

/** The typed tags, and one for each choice that is made. */
export function tagsFor(choices: Choice[], tags: Tag[]): Tag[] {
  const pairs = pairUp(tags, choices);
  const standing = new Map([...pairs].map(([tag, choice]) => [choice, tag]));
  const made = choices.filter(({ isMade }) => isMade);
  return [
    ...tags.filter((tag) => !pairs.has(tag)),
    ...made.map((choice) => {
      const tag = standing.get(choice) ?? { tag: choice.text };
      origins.set(tag, choice.record);
      return tag;
    }),
  ];
}
