import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { Check } from '../../core/check';
import { current } from '../../core/current';
import { given } from '../../core/given';
import { IconButton, ownLabel } from '../../core/icon';
import { popUp, type Place } from '../../core/pop-up';
import type { TagItem } from '../../search/tw-tag/tw-tag';

interface TappedIcon {
  event: MouseEvent;
  icon: string;
  index: number;
}

/** The bar above a list: its filters and what else can be done with it or, while entries are selected, with those. */
@Component({
  tag: 'tw-subheader-actions',
  styleUrls: [
    '../../core/check.css',
    '../../core/count.css',
    '../../core/pop-up.css',
    'tw-subheader-actions.css',
  ],
  shadow: true,
})
export class TwSubheaderActions {
  @Prop() padding = false;
  /** A file with its extension, like `icons`. */
  @Prop() filterIcon = '';
  /** The filter icon stands behind the others. */
  @Prop() rightFilterIcon = false;
  /** Three have room beside the filter icon, four without it: the tag cuts the list down to them. */
  @Prop() icons: string[] = [];
  /** A tap on it begins the selection. */
  @Prop() rightText = '';
  @Prop() dropdownTitle = '';
  /** A tap on it ends the selection. */
  @Prop() cancelSelectText = '';
  @Prop() checkboxLeftText = '';
  /** The tag takes out what the user takes away. */
  @Prop({ mutable: true }) filters: TagItem[] = [];
  @Prop() dropdownIconClosed = '';
  @Prop() dropdownIconOpened = '';
  @Prop() dropdownActions: string[] = [];
  @Prop() isCheckboxPresent = false;
  @Prop({ mutable: true }) checked = false;
  @Prop() checkboxDisabled = false;
  /** The filters show without a tap on their icon. */
  @Prop() tagAlwaysVisible = false;

  @State() isSelecting = false;
  @State() areFiltersShown = false;
  @State() isDropdownOpen = false;
  @State() dropdownPlace?: Place;

  @Event() selectClicked: EventEmitter<{ event: MouseEvent; isSelect: boolean }>;
  @Event() dropdownClicked: EventEmitter<{ event: MouseEvent; show: boolean }>;
  @Event() dropdownOptionClicked: EventEmitter<{ event: MouseEvent; action: string }>;
  @Event() checkboxClicked: EventEmitter<boolean>;
  /** The tap itself when it was on the filter icon. */
  @Event() iconClick: EventEmitter<TappedIcon | MouseEvent>;
  @Event() filterClosed: EventEmitter<TagItem>;

  private readonly holdDropdown = popUp({
    close: () => (this.isDropdownOpen = false),
    placed: (place) => (this.dropdownPlace = place),
  });

  componentWillRender(): void {
    const room = given(this.filterIcon) ? 3 : 4;
    if (this.icons?.length > room) this.icons.length = room;
  }

  private readonly switchMode = (event: MouseEvent): void => {
    this.isSelecting = !this.isSelecting;
    this.isDropdownOpen = false;
    this.selectClicked.emit({ event, isSelect: this.isSelecting });
  };

  private readonly titleTapped = (event: MouseEvent): void => {
    this.turnDropdown();
    this.dropdownClicked.emit({ event, show: this.isDropdownOpen });
  };

  private readonly turnDropdown = (): void => {
    this.isDropdownOpen = !this.isDropdownOpen;
  };

  private act(event: MouseEvent, action: string): void {
    if (!this.isDropdownOpen) return;
    this.isDropdownOpen = false;
    this.dropdownOptionClicked.emit({ event, action });
  }

  private readonly filterIconTapped = (event: MouseEvent): void => {
    this.areFiltersShown = !this.areFiltersShown;
    this.iconClick.emit(event);
  };

  private removeFilter(filter: TagItem): void {
    const place = this.filters.indexOf(filter);
    if (place < 0) return;
    this.filters.splice(place, 1);
    this.filters = [...this.filters];
    this.filterClosed.emit(filter);
  }

  private readonly check = (checked: boolean): void => {
    this.checked = checked;
    this.checkboxClicked.emit(checked);
  };

  private renderFilterIcon() {
    const count = this.filters?.length ?? 0;
    return (
      <span class="filter">
        <IconButton
          class="icon touch-target"
          name={this.filterIcon}
          label={`${ownLabel('Filtros', 'Filters')} ${count}`}
          expanded={this.areFiltersShown}
          onClick={this.filterIconTapped}
        />
        {count > 0 && <span class="count">{count}</span>}
      </span>
    );
  }

  private renderActions() {
    const hasFilterIcon = given(this.filterIcon);
    return (
      <div class="line">
        {hasFilterIcon && !this.rightFilterIcon && this.renderFilterIcon()}
        {this.icons?.map((icon, index) => (
          <IconButton
            class="icon touch-target"
            name={icon}
            label={`${this.rightText} ${index + 1}`}
            onClick={(event) => this.iconClick.emit({ event, icon, index })}
          />
        ))}
        {hasFilterIcon && this.rightFilterIcon && this.renderFilterIcon()}
        <button type="button" class="right-text touch-target" onClick={this.switchMode}>
          {this.rightText}
        </button>
      </div>
    );
  }

  private renderDropdown() {
    return (
      <ul
        class={{ 'pop-up actions': true, above: this.dropdownPlace === 'above', hidden: !this.dropdownPlace }}
        ref={this.holdDropdown}
      >
        {this.dropdownActions.map((action, index) => (
          <li>
            {index > 0 && <tw-divider hrShow fullWidth background={false} />}
            <button type="button" class="action" onClick={(event) => this.act(event, action)}>
              {action}
            </button>
          </li>
        ))}
      </ul>
    );
  }

  private renderSelection() {
    return [
      <div class="line">
        <button
          type="button"
          class="touch-target"
          aria-label={this.dropdownTitle}
          aria-expanded={String(this.isDropdownOpen)}
          onClick={this.turnDropdown}
        >
          <tw-ionicon
            name={this.isDropdownOpen ? this.dropdownIconOpened : this.dropdownIconClosed}
            size="2.4rem"
            color="var(--color-brand-primary-01)"
          />
        </button>
        <button type="button" class="title touch-target" onClick={this.titleTapped}>
          {this.dropdownTitle}
        </button>
        <button type="button" class="right-text touch-target" onClick={this.switchMode}>
          {this.cancelSelectText}
        </button>
        {this.isDropdownOpen && this.dropdownActions?.length > 0 && this.renderDropdown()}
      </div>,
      this.isCheckboxPresent && (
        <label class="line select-all">
          {this.checkboxLeftText}
          <Check checked={this.checked} disabled={this.checkboxDisabled} onChange={this.check} />
        </label>
      ),
    ];
  }

  render() {
    const now = current(() => this.filters, 'tag');
    const hasTags = this.filters?.length > 0 && (this.areFiltersShown || this.tagAlwaysVisible);
    return (
      <div class={{ bar: true, padding: this.padding }}>
        {this.isSelecting ? this.renderSelection() : this.renderActions()}
        {!this.isSelecting && hasTags && (
          <tw-tag elementsList={this.filters} onUpdate={({ detail }) => this.removeFilter(now(detail))} />
        )}
      </div>
    );
  }
}
