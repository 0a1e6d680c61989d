import { Component, Event, h, Method, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { current } from '../../core/current';
import { firstGiven, given } from '../../core/given';
import { Icon, IconButton, ownLabel } from '../../core/icon';
import { passOn } from '../../core/pass-on';
import { whenGone } from '../../core/sheet';
import { matching, suggestions, type SuggestionCategory } from '../../core/suggestions';
import type { RadioButtonItem } from '../../forms/tw-radio-buttons-list/tw-radio-buttons-list';
import type { DropdownElement } from '../../foundation/tw-input-field-dropdown/tw-input-field-dropdown';
import { choicesIn, pairUp, tagsFor, typedTag } from '../choices';
import type { FilterChip, FilterChipSelection, FilterMoreToggle } from '../tw-filter/tw-filter';
import type {
  DropdownFilter,
  FilterGroup,
  FilterGroupStatus,
} from '../tw-search-bar-filter-modal/tw-search-bar-filter-modal';
import type { TagItem } from '../tw-tag/tw-tag';

export interface SearchResultCategory extends SuggestionCategory {
  /** Carried along for the page. */
  id?: number | string;
}

export interface SearchTextUpdate {
  value: string;
  isUpdateFromSelectedItem: boolean;
  /** The place of the chosen text in the list, or in its category. */
  id?: number;
  /** The place of that category among those shown. */
  categoryIndex?: number;
}

/**
 * A search field with suggestions, a microphone, and a sheet of filters. What is chosen there, and in tag mode what is
 * typed, stands below the field as tags to take away.
 */
@Component({
  tag: 'tw-search-bar',
  styleUrls: ['../../core/pop-up.css', '../../core/suggestions.css', 'tw-search-bar.css'],
  shadow: true,
})
export class TwSearchBar extends Mixin(suggestions) {
  @Prop() padding = false;
  /** Shows the magnifier. */
  @Prop() iconLeftActive = false;
  /** The placeholder. */
  @Prop() text: string;
  /** Enter makes a tag of the text, and nothing is suggested. */
  @Prop() tagInput = false;
  /** Shows the filter icon. */
  @Prop() iconRightActive = false;
  /** Shows the filter icon with the number of tags, as soon as there is one. */
  @Prop() filterNumbered = false;
  @Prop({ mutable: true }) itemListTag: TagItem[] = [];
  /** Shows the microphone while the field is empty. */
  @Prop() micIsActive = false;
  @Prop() micActive = 'ios-mic';
  @Prop() micInactive: string;
  /** The microphone is on. */
  @Prop({ mutable: true }) micAvailable = false;
  /** The suggestions are grouped; there is no filter sheet. */
  @Prop() areResultscategorized = false;
  @Prop() productsName: string[] = [];
  @Prop() categorizedProductsName: SearchResultCategory[] = [];
  /** The page itself finds what matches the text. */
  @Prop() skipAutomaticFiltering = false;
  /** How long each `textUpdate` waits, in milliseconds. */
  @Prop() debounceTime: number;
  @Prop() maxlength: number;
  /** The text in the field. */
  @Prop({ mutable: true }) ngModelVar = '';
  @Prop() filterIcon = 'tw-i-funnel-outline';
  /** The title of the filter sheet, as all that follows belongs to it. */
  @Prop() filterText: string;
  @Prop() filters: FilterGroup[] = [];
  @Prop() dropdownList: DropdownFilter[] = [];
  @Prop() filterPreferences: FilterChip[] = [];
  @Prop() textPreference = '';
  @Prop() applyButton = 'Apply Filter';
  @Prop() resetButton = 'Reset Filter';
  @Prop() filterModalPosition = 'right';
  /** The page shows filters of its own: the icon only reports. */
  @Prop() isModalBlocked = false;

  @State() openModal = false;
  /** A new list makes the sheet look into the page's records again. */
  @State() filterStatus: FilterGroupStatus[] = [];

  /** The text, or a `SearchTextUpdate` after a choice and when the page does the filtering. */
  @Event() textUpdate: EventEmitter<string | SearchTextUpdate>;
  @Event() filtersIn: EventEmitter<string>;
  @Event() filtersOut: EventEmitter<TagItem[]>;
  @Event() micEvent: EventEmitter<boolean>;
  @Event() openCloseFilter: EventEmitter<boolean>;
  @Event() clearSearch: EventEmitter<string>;
  @Event() resetFilters: EventEmitter<void>;
  @Event() filterPreferenceEvent: EventEmitter<FilterChipSelection>;
  @Event() moreEvent: EventEmitter<FilterMoreToggle>;

  private sheet?: HTMLTwSearchBarFilterModalElement;
  private readonly updates = new Set<ReturnType<typeof setTimeout>>();
  /** The drop-downs in which the user has chosen, the last one at the end. */
  private dropdownsInTurn: DropdownFilter[] = [];

  componentWillLoad(): void {
    this.showGroup(-1);
  }

  disconnectedCallback(): void {
    this.updates.forEach(clearTimeout);
  }

  /** Takes away all tags and filters. */
  @Method()
  async resetTagAndFilters(): Promise<void> {
    this.itemListTag = [];
    this.reset();
  }

  @Watch('maxlength')
  cutText(maxlength: number | undefined): void {
    const text = this.ngModelVar ?? '';
    if (typeof maxlength !== 'number' || text.length <= maxlength) return;
    this.ngModelVar = text.slice(0, maxlength);
    this.textUpdate.emit(this.ngModelVar);
  }

  @Watch('filters')
  closeGroups(): void {
    this.showGroup(-1);
  }

  private showGroup(open: number): void {
    this.filterStatus = (this.filters ?? []).map((_, index) => ({
      status: index === open,
      iconArrow: index === open ? 'ios-arrow-up' : 'ios-arrow-down',
    }));
  }

  private redrawSheet(): void {
    this.filterStatus = [...this.filterStatus];
  }

  private tags(): TagItem[] {
    return this.itemListTag ?? [];
  }

  private choices() {
    const turn = (dropdown: DropdownFilter) => this.dropdownsInTurn.indexOf(dropdown);
    const dropdowns = [...(this.dropdownList ?? [])].sort((one, other) => turn(one) - turn(other));
    return choicesIn(dropdowns, this.filters ?? [], this.filterPreferences ?? []);
  }

  /** Each keystroke and choice is reported by itself, with the text that the field holds by then. */
  private reportText(choice?: { id: number; categoryIndex?: number }): void {
    const update = setTimeout(() => {
      this.updates.delete(update);
      const value = this.ngModelVar ?? '';
      const isRecord = choice || this.skipAutomaticFiltering;
      this.textUpdate.emit(isRecord ? { value, isUpdateFromSelectedItem: !!choice, ...choice } : value);
    }, this.debounceTime || 0);
    this.updates.add(update);
  }

  private readonly typed = (): void => {
    this.ngModelVar = this.field.value;
    this.areSuggestionsShown = !this.tagInput;
    this.reportText();
  };

  private readonly keyPressed = ({ key }: KeyboardEvent): void => {
    if (key !== 'Enter' || !this.tagInput) return;
    const text = this.ngModelVar;
    if (given(text) && !this.tags().some(({ tag }) => tag === text)) {
      this.itemListTag = [...this.tags(), typedTag(text)];
      this.ngModelVar = '';
    }
    this.filtersOut.emit(this.tags());
  };

  /** A focus that goes to an icon or into the list of suggestions is still with the field. */
  private readonly left = ({ relatedTarget }: FocusEvent): void => {
    if (!relatedTarget) this.hideSuggestions();
  };

  override suggestionPicked(text: string, id: number, categoryIndex: number): void {
    this.ngModelVar = text;
    const isInCategory = this.areResultscategorized && !this.skipAutomaticFiltering;
    this.reportText(isInCategory ? { id, categoryIndex } : { id });
    this.filtersIn.emit(text);
  }

  private suggested(): SuggestionCategory[] {
    const texts = this.productsName?.length ? [{ categoryName: '', results: this.productsName }] : [];
    const categories = this.areResultscategorized
      ? (this.categorizedProductsName ?? []).filter(Boolean)
      : texts;
    return this.skipAutomaticFiltering ? categories : matching(categories, this.ngModelVar);
  }

  private readonly clear = (): void => {
    this.ngModelVar = '';
    this.field.focus();
    this.clearSearch.emit('');
  };

  private readonly turnMicrophone = (): void => {
    this.micAvailable = !this.micAvailable;
    this.micEvent.emit(this.micAvailable);
  };

  private readonly toggleSheet = (): void => {
    this.hideSuggestions();
    this.openModal = !this.openModal;
    if (!this.openModal) void this.sheet?.dismiss();
    else if (!this.isModalBlocked) void this.sheet?.create();
    this.openCloseFilter.emit(this.openModal);
  };

  private readonly closeSheet = (): void => {
    if (this.openModal) this.toggleSheet();
  };

  /** What the page itself shows in place of the bar stays open. */
  private readonly page = whenGone(() => {
    if (this.isModalBlocked || this.areResultscategorized) this.openModal = false;
    else this.closeSheet();
  });

  private toggleGroup(index: number): void {
    this.showGroup(this.filterStatus[index]?.status ? -1 : index);
  }

  private tick(group: number, index: number): void {
    const option = this.filters[group]?.type[index];
    if (option) option.checked = !option.checked;
    this.redrawSheet();
  }

  private chooseRadio(group: number, chosen: RadioButtonItem | undefined): void {
    for (const option of this.filters[group]?.type ?? []) option.checked = option === chosen;
    this.redrawSheet();
  }

  private chooseFrom(index: number, { titleUp }: DropdownElement): void {
    const dropdown = this.dropdownList[index];
    if (!dropdown) return;
    dropdown.inputText = titleUp;
    this.dropdownsInTurn = [...this.dropdownsInTurn.filter((other) => other !== dropdown), dropdown];
    this.redrawSheet();
  }

  private readonly chipTapped = (event: CustomEvent<FilterChipSelection>): void => {
    passOn(this.filterPreferenceEvent)(event);
    this.redrawSheet();
  };

  private readonly apply = (): void => {
    this.itemListTag = tagsFor(this.choices(), this.tags());
    this.showGroup(-1);
    this.filtersOut.emit(this.itemListTag);
  };

  private readonly reset = (): void => {
    const choices = this.choices();
    const pairs = pairUp(this.tags(), choices);
    this.itemListTag = this.tags().filter((tag) => !pairs.has(tag));
    for (const choice of choices) choice.make(false);
    this.showGroup(-1);
    this.resetFilters.emit();
  };

  /** Afterwards the sheet tells the same as the tags: what was never applied is forgotten. */
  private removeTag(removed: TagItem): void {
    const choices = this.choices();
    const pairs = pairUp(this.tags(), choices);
    pairs.delete(removed);
    const standing = new Set(pairs.values());
    for (const choice of choices) choice.make(standing.has(choice));
    this.itemListTag = this.tags().filter((tag) => tag !== removed);
    this.redrawSheet();
    this.filtersOut.emit(this.itemListTag);
  }

  private renderIcons() {
    const tags = this.tags().length;
    const isNumbered = this.filterNumbered && tags > 0;
    const filters = firstGiven(this.filterText, ownLabel('Filtros', 'Filters'));
    return [
      (this.iconRightActive || isNumbered) && (
        <IconButton
          class={`icon filter ${this.micIsActive || tags > 0 ? 'spaced' : ''}`}
          name={this.filterIcon}
          glyph
          size="24px"
          label={filters}
          expanded={this.openModal}
          onClick={this.toggleSheet}
        />
      ),
      isNumbered && <span class="count-of-tags">({tags})</span>,
      given(this.ngModelVar) && (
        <IconButton
          class="icon clear"
          name="md-close"
          glyph
          size="24px"
          label={ownLabel('Borrar', 'Clear')}
          onClick={this.clear}
        />
      ),
      this.micIsActive && !given(this.ngModelVar) && (
        <button
          type="button"
          class="icon microphone"
          aria-label={ownLabel('Micrófono', 'Microphone')}
          aria-pressed={String(!!this.micAvailable)}
          onClick={this.turnMicrophone}
        >
          <Icon name={this.micAvailable ? this.micActive : this.micInactive} glyph size="24px" />
        </button>
      ),
    ];
  }

  private renderSheet() {
    const choices = this.choices();
    return (
      // In an element of its own: while the sheet is open it stands elsewhere, and nothing can be drawn before it.
      <div>
        <tw-search-bar-filter-modal
          ref={(sheet) => (this.sheet = sheet)}
          padding={this.padding}
          filterText={this.filterText}
          filters={this.filters}
          dropdownList={this.dropdownList}
          applyButton={this.applyButton}
          resetButton={this.resetButton}
          filterStatus={this.filterStatus}
          // Also when all that a tag stands for has been taken back.
          checkbutton={choices.some(({ isMade }) => isMade) || pairUp(this.tags(), choices).size > 0}
          filterPreferences={this.filterPreferences}
          textPreference={this.textPreference}
          modalPosition={this.filterModalPosition}
          onOpenListEvent={this.closeSheet}
          onOpenFilterListEvent={({ detail }) => this.toggleGroup(detail.i)}
          onGetDataEvent={({ detail }) => this.tick(detail.index, detail.index2)}
          onRadioCheckEvent={({ detail }) => this.chooseRadio(detail.index, detail.radioValue.detail)}
          onFielDropdownEvent={({ detail }) => this.chooseFrom(detail.index, detail.event.detail.value)}
          onApplyFilterEvent={this.apply}
          onResetFilterEvent={this.reset}
          onFilterPreferenceEvent={this.chipTapped}
          onMoreEvent={passOn(this.moreEvent)}
        />
      </div>
    );
  }

  render() {
    const now = current(() => this.tags(), 'tag');
    return [
      <div class={{ bar: true, padding: this.padding }} ref={this.page} onFocusout={this.left}>
        <div class="line">
          {this.iconLeftActive && (
            <label class="icon magnifier" htmlFor="field">
              <Icon name="md-search" glyph size="24px" />
            </label>
          )}
          <input
            id="field"
            ref={(field) => (this.field = field as HTMLInputElement)}
            type="search"
            autocomplete="off"
            placeholder={this.text}
            aria-label={firstGiven(this.text, ownLabel('Buscar', 'Search'))}
            maxLength={this.maxlength}
            value={this.ngModelVar ?? ''}
            onInput={this.typed}
            onKeyPress={this.keyPressed}
          />
          {this.renderIcons()}
        </div>
        <tw-divider hrShow fullWidth />
        {this.areSuggestionsShown && given(this.ngModelVar) && this.renderSuggestions(this.suggested())}
      </div>,
      this.tagInput && this.tags().length > 0 && (
        <div class={{ 'box-tags': true, padding: this.padding }}>
          <tw-tag elementsList={this.tags()} onUpdate={({ detail }) => this.removeTag(now(detail))} />
        </div>
      ),
      !this.areResultscategorized && this.renderSheet(),
    ];
  }
}
