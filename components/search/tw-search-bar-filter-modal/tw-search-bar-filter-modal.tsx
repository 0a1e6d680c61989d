import {
  Component,
  Event,
  forceUpdate,
  getElement,
  h,
  Method,
  Mixin,
  Prop,
  State,
  type EventEmitter,
} from '@stencil/core';
import { firstGiven } from '../../core/given';
import { closingLabel, IconButton, ownLabel } from '../../core/icon';
import { sheet } from '../../core/sheet';
import { sized } from '../../core/size';
import type { RadioButtonItem } from '../../forms/tw-radio-buttons-list/tw-radio-buttons-list';
import type { DropdownElement } from '../../foundation/tw-input-field-dropdown/tw-input-field-dropdown';
import type { FilterOption } from '../choices';
import type { FilterChip, FilterChipSelection, FilterMoreToggle } from '../tw-filter/tw-filter';

/** Options under a name: to tick any of them, or else radios, of which one at most is chosen. */
export type FilterGroup =
  | { name: string; checkbox: true; type: FilterOption[] }
  | { name: string; checkbox?: false; type: RadioButtonItem[] };

export interface DropdownFilter {
  dropdownLabel: string;
  dropdownPlaceholder: string;
  dropDown: DropdownElement[];
  /** The title of the chosen element. Written by the search bar, in the page's own record. */
  inputText: string | null;
}

export interface FilterGroupStatus {
  /** The group is open. */
  status: boolean;
  iconArrow: string;
}

/** What is chosen in a group: its text, or how many there are. */
function summary({ type }: FilterGroup): string {
  const chosen = (type as FilterOption[] | undefined)?.filter(({ checked }) => checked) ?? [];
  return chosen.length > 1 ? String(chosen.length) : (chosen[0]?.text ?? '');
}

/** How long the sheet takes to slide away, in milliseconds. */
const slide = 300;

/** The sheet in which the user chooses filters. It reports each tap, and shows what the search bar makes of it. */
@Component({ tag: 'tw-search-bar-filter-modal', styleUrl: 'tw-search-bar-filter-modal.css', shadow: true })
export class TwSearchBarFilterModal extends Mixin(sheet, sized) {
  /** The rows have a background of their own. */
  @Prop() padding = false;
  /** The title. */
  @Prop() filterText: string;
  @Prop() filters: FilterGroup[] = [];
  @Prop() dropdownList: DropdownFilter[] = [];
  @Prop() applyButton = 'Apply Filter';
  @Prop() resetButton = 'Reset Filter';
  /** One for each group. */
  @Prop() filterStatus: FilterGroupStatus[] = [];
  /** Accepted and not used, like the next three: the filters themselves tell what is chosen. */
  @Prop() filtersType: unknown[] = [];
  @Prop() iconCounter = 0;
  @Prop() checkList: unknown[] = [];
  @Prop() radioChecked = '';
  /** There is something to apply. */
  @Prop() checkbutton: boolean;
  @Prop() filterPreferences: FilterChip[] = [];
  @Prop() textPreference = '';
  /** The edge of a large window at which the sheet stands, "left" or "right". */
  @Prop() modalPosition = 'right';

  @State() isShown = false;

  /** The user wants to leave the sheet. */
  @Event() openListEvent: EventEmitter<void>;
  @Event() fielDropdownEvent: EventEmitter<{
    event: CustomEvent<{ value: DropdownElement }>;
    index: number;
  }>;
  @Event() openFilterListEvent: EventEmitter<{ filter: FilterGroup; i: number }>;
  /** A tap on an option, by its group's place and its own. */
  @Event() getDataEvent: EventEmitter<{ index: number; index2: number }>;
  @Event() radioCheckEvent: EventEmitter<{ radioValue: CustomEvent<RadioButtonItem>; index: number }>;
  @Event() applyFilterEvent: EventEmitter<void>;
  @Event() resetFilterEvent: EventEmitter<void>;
  /** The sheet is about to tell the box of each group's options anew. */
  @Event() resetTagsElementEvent: EventEmitter<void>;
  @Event() tagsElementEvent: EventEmitter<HTMLElement>;
  @Event() filterPreferenceEvent: EventEmitter<FilterChipSelection>;
  @Event() moreEvent: EventEmitter<FilterMoreToggle>;

  /** Where the sheet stands while it is closed. */
  private home: Element | null;
  private hiding: ReturnType<typeof setTimeout>;
  /** The options of the other groups aren't drawn yet: there may be hundreds. */
  private readonly opened = new WeakSet<FilterGroup>();

  componentWillLoad(): void {
    this.home = getElement(this).parentElement;
  }

  componentWillRender(): void {
    this.resetTagsElementEvent.emit();
  }

  componentDidRender(): void {
    const root = getElement(this).shadowRoot;
    root?.querySelectorAll<HTMLElement>('.options').forEach((box) => this.tagsElementEvent.emit(box));
    // They keep their list, whose records may have changed. A new list would make them report a choice.
    root?.querySelectorAll('tw-radio-buttons-list').forEach(forceUpdate);
  }

  /** Lifts the sheet above the page, where it slides in. */
  @Method()
  override async create(): Promise<void> {
    clearTimeout(this.hiding);
    this.isShown = true;
    await super.create();
  }

  /** The sheet slides out, and is back in its place afterwards. */
  @Method()
  override async dismiss(): Promise<void> {
    if (!this.isShown) return;
    this.isShown = false;
    const isPageThere = !!this.home?.getClientRects().length;
    if (isPageThere) this.hiding = setTimeout(() => super.dismiss(), slide);
    else await super.dismiss();
  }

  override leave(): void {
    this.openListEvent.emit();
  }

  private readonly apply = (): void => {
    this.applyFilterEvent.emit();
    this.leave();
  };

  private renderDropdown(dropdown: DropdownFilter, index: number) {
    return (
      <tw-input-field-dropdown
        class="shaded"
        padding
        label={dropdown.dropdownLabel}
        // At every draw, like the boxes' ticks: the field keeps a choice that was taken back before the sheet was drawn.
        ref={(field) => field && (field.value = dropdown.inputText ?? '')}
        elementList={dropdown.dropDown}
        placeholder={dropdown.dropdownPlaceholder}
        onUpdate={(event) => this.fielDropdownEvent.emit({ event, index })}
      />
    );
  }

  private renderOptions(group: FilterGroup, index: number) {
    if (!group.checkbox) {
      return (
        <tw-radio-buttons-list
          padding
          filterOn
          dividerFullWidth
          radioButtonList={group.type}
          onRadioCheck={(radioValue) => this.radioCheckEvent.emit({ radioValue, index })}
        />
      );
    }
    return group.type?.map(({ text, checked }, index2) => [
      <tw-circular-checkbox
        padding
        text={text}
        ref={(box) => box && (box.checked = !!checked)}
        onBooleanCheck={() => this.getDataEvent.emit({ index, index2 })}
      />,
      <tw-divider hrShow fullWidth />,
    ]);
  }

  private renderGroup(group: FilterGroup, index: number) {
    const { status, iconArrow } = this.filterStatus?.[index] ?? {};
    if (status) this.opened.add(group);
    return [
      <tw-list-item-black-title-1
        class="shaded"
        padding
        colorBg="transparent"
        firstTitle={group.name}
        elements={summary(group)}
        iconActive
        icon={iconArrow ?? 'ios-arrow-down'}
        onCheckEvent={() => this.openFilterListEvent.emit({ filter: group, i: index })}
      />,
      <tw-divider hrShow fullWidth />,
      <div class={{ options: true, open: !!status }}>
        <div>{this.opened.has(group) && this.renderOptions(group, index)}</div>
      </div>,
    ];
  }

  render() {
    return (
      <tw-modal
        ref={this.holdModal}
        class={{ leaving: !this.isShown }}
        // Beside the sheet, where the page seems to be.
        onClick={({ target, currentTarget }) => target === currentTarget && this.leave()}
      >
        <div
          class={{ sheet: true, left: this.modalPosition === 'left', padding: this.padding }}
          role="dialog"
          aria-label={firstGiven(this.filterText, ownLabel('Filtros', 'Filters'))}
        >
          <div class="header">
            <div class="title">{this.filterText}</div>
            <IconButton
              class="close touch-target"
              name="ios-close"
              glyph
              size="40px"
              label={closingLabel()}
              onClick={() => this.leave()}
            />
          </div>
          <tw-divider hrShow fullWidth />
          <div class="filters">
            {!!this.filterPreferences?.length && (
              <tw-filter
                filters={[...this.filterPreferences]}
                text={this.textPreference}
                multipleLineAsset={this.isLarge()}
                onSelectedFilter={({ detail }) => this.filterPreferenceEvent.emit(detail)}
                onSelectedMore={({ detail }) => this.moreEvent.emit(detail)}
              />
            )}
            {this.dropdownList?.map((dropdown, index) => this.renderDropdown(dropdown, index))}
            {this.filters?.map((group, index) => this.renderGroup(group, index))}
          </div>
          <div class="footer">
            <tw-primary-button
              big
              redButton
              padding={false}
              text={this.applyButton}
              disabled={!this.checkbutton}
              onButtonClicked={this.apply}
            />
            <tw-primary-button
              big
              outlineButton
              padding={false}
              text={this.resetButton}
              onButtonClicked={() => this.resetFilterEvent.emit()}
            />
          </div>
        </div>
      </tw-modal>
    );
  }
}
