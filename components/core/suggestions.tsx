import { forceUpdate, h, type MixedInCtor } from '@stencil/core';
import { given } from './given';
import { popUp, type Place } from './pop-up';

/** One group of suggestions under its heading, if it has one. */
export interface SuggestionCategory {
  categoryName: string;
  results: string[];
}

/** What holds the typed text, in capitals or not, and fits. Categories without any are left out. */
export function matching<Category extends SuggestionCategory>(
  categories: Category[],
  typed: string,
  fits: (text: string) => boolean = () => true,
): Category[] {
  const part = typed.toLowerCase();
  return categories
    .map((category) => ({
      ...category,
      results: (category?.results ?? []).filter(
        (text) => given(text) && fits(text) && text.toLowerCase().includes(part),
      ),
    }))
    .filter(({ results }) => results.length > 0);
}

/**
 * For text fields that offer texts while the user types: say in `areSuggestionsShown` when, and draw
 * `renderSuggestions` then, in the element around the field. The look is in `pop-up.css` and `suggestions.css`.
 */
export const suggestions = <Base extends MixedInCtor>(base: Base) => {
  class Suggestions extends base {
    declare field: HTMLInputElement;
    areSuggestionsShown = false;
    suggestionsPlace?: Place;

    /** Told which text the user takes: its place in the category, and that one's among those shown. */
    suggestionPicked?(text: string, index: number, category: number): void;

    hideSuggestions(): void {
      this.areSuggestionsShown = false;
      forceUpdate(this);
    }

    readonly holdSuggestions = popUp({
      close: () => this.hideSuggestions(),
      placed: (place) => {
        this.suggestionsPlace = place;
        forceUpdate(this);
      },
    });

    renderSuggestions(categories: SuggestionCategory[]) {
      if (categories.length === 0) return null;
      const pick = (event: MouseEvent, ...picked: [text: string, index: number, category: number]): void => {
        if (!this.areSuggestionsShown) return;
        // A finger has done with the keyboard on the screen; on a real one the user types on.
        if ((event as PointerEvent).pointerType === 'touch') this.field.blur();
        else this.field.focus();
        this.hideSuggestions();
        this.suggestionPicked?.(...picked);
      };
      return (
        <div
          class={{
            'pop-up search-results': true,
            above: this.suggestionsPlace === 'above',
            hidden: !this.suggestionsPlace,
          }}
          ref={this.holdSuggestions}
          // The field keeps the focus: without it there would be no list by the time of the click.
          onMouseDown={(event) => event.preventDefault()}
        >
          {categories.map(({ categoryName, results }, category) => (
            <div class="result-category">
              {given(categoryName) && <div class="result-category-name">{categoryName}</div>}
              <ul>
                {results?.map((text, index) => (
                  <li>
                    <button
                      type="button"
                      class="result-item"
                      onClick={(event) => pick(event, text, index, category)}
                    >
                      {text}
                    </button>
                  </li>
                ))}
              </ul>
            </div>
          ))}
        </div>
      );
    }
  }
  return Suggestions;
};
