import { Component, Event, h, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { safeAddress } from '../../core/addresses';
import { firstGiven, given } from '../../core/given';
import { IconButton, iconPath, ownLabel } from '../../core/icon';
import { SlideArrows } from '../../core/slides';
import { article } from '../article';

export interface ArticleTap {
  event: MouseEvent;
  cardId: number;
}

export interface ArticleIconTap {
  event: MouseEvent;
  iconSelected: 'icon1' | 'icon2';
}

/** An article with its picture, film or pictures, its texts, a link and a star to mark it with. */
@Component({ tag: 'tw-article-card-big', styleUrl: 'tw-article-card-big.css', shadow: true })
export class TwArticleCardBig extends Mixin(article) {
  /** Shown when there is no picture. */
  @Prop() videoPath: string;
  /** The film is a page of its own, shown in a frame. */
  @Prop() isYoutubeVideo: boolean;
  /** Pictures to swipe through. */
  @Prop() imageCardArray: string[];
  @Prop() icon1: string;
  @Prop() icon2: string;
  /** The picture gets darker towards its bottom. */
  @Prop() enableShadowLayer = false;
  /** The picture's bottom edge slants. */
  @Prop() isImageCut = true;
  @Prop() isRoundedCard: boolean;
  /** All cards of a row are equally high. */
  @Prop() isFixedHeightConfiguration: boolean;
  @Prop() badgeTitle: string;
  @Prop() colorBadge: string;
  @Prop() isTextLeftRed: boolean;
  @Prop() showDate = true;
  @Prop() isTextSmall = false;
  @Prop() bigText: string;
  @Prop() isBigTextSmall = false;
  @Prop() isDividerPresent: boolean;
  /** Shows the star. */
  @Prop() button = false;
  @Prop() bottomImageArray: string[];
  /** Handed back with each tap on the card. */
  @Prop() cardId: number;

  @State() isPlaying = false;

  @Event() cardEvent: EventEmitter<ArticleTap>;
  /** A tap on an icon over the picture or, with the link's own event, on the link. */
  @Event() checkEvent: EventEmitter<ArticleIconTap | CustomEvent<MouseEvent>>;
  @Event() buttonEvent: EventEmitter<{ event: MouseEvent; isMarked: boolean }>;
  @Event() emitBottomIconEvent: EventEmitter<{ event: MouseEvent; index: number }>;

  private film?: HTMLVideoElement;

  @Watch('videoPath')
  filmChanged(): void {
    this.isPlaying = false;
  }

  private readonly tapped = (event: MouseEvent): void => {
    this.cardEvent.emit({ event, cardId: this.cardId });
  };

  private readonly turnStar = (event: MouseEvent): void => {
    event.stopPropagation();
    this.isMarked = !this.isMarked;
    this.buttonEvent.emit({ event, isMarked: this.isMarked });
  };

  private readonly play = (): void => {
    this.film?.play().catch((reason) => {
      console.error('error ->', reason);
      return this.film?.play().catch(() => undefined);
    });
  };

  private renderFilm() {
    if (this.isYoutubeVideo) {
      return (
        <iframe
          class="film"
          src={safeAddress(this.videoPath)}
          title={firstGiven(this.text)}
          allowFullScreen
        />
      );
    }
    return [
      // A film goes on playing until its element goes.
      <video
        key={this.videoPath}
        class="film"
        autoplay
        playsinline
        controls={this.isPlaying}
        ref={(film) => (this.film = film)}
        onPlay={() => (this.isPlaying = true)}
        onPause={() => (this.isPlaying = false)}
        onEnded={() => (this.isPlaying = false)}
      >
        <source src={this.videoPath} type="video/mp4" />
      </video>,
      !this.isPlaying && (
        <button type="button" class="play" aria-label={ownLabel('Reproducir', 'Play')} onClick={this.play}>
          <img src={iconPath('Play_Video')} alt="" />
        </button>
      ),
    ];
  }

  private renderCarousel(pictures: string[]) {
    return (
      <tw-swiper slidesNumber={pictures.length} slidesPerView={1} resistanceRatio={0.85} enablePagination>
        {pictures.map((picture, index) => (
          <img slot={`slides-${index}`} src={picture} alt="" />
        ))}
        <SlideArrows icons={['ios-arrow-back', 'ios-arrow-forward']} size="24px" color="white" />
      </tw-swiper>
    );
  }

  private renderIcon(iconSelected: 'icon1' | 'icon2') {
    const icon = this[iconSelected];
    const tapped = (event: MouseEvent): void => {
      event.stopPropagation();
      this.checkEvent.emit({ event, iconSelected });
    };
    const label = `${firstGiven(this.text, this.textLeft)} ${iconSelected === 'icon1' ? 1 : 2}`;
    return (
      given(icon) && (
        <IconButton class="round touch-target" name={icon} kind="fullPath" label={label} onClick={tapped} />
      )
    );
  }

  private renderMedia() {
    return (
      <div class="media" onClick={this.tapped}>
        {given(this.imageCard) ? (
          <div class={{ picture: true, cut: this.isImageCut, shaded: this.enableShadowLayer }}>
            <img src={this.imageCard} alt="" />
          </div>
        ) : (
          given(this.videoPath) && <div class="film-place">{this.renderFilm()}</div>
        )}
        {this.imageCardArray?.length > 0 && this.renderCarousel(this.imageCardArray)}
        <div class="icons">
          {this.renderIcon('icon2')}
          {this.renderIcon('icon1')}
        </div>
      </div>
    );
  }

  private renderLabels() {
    return (
      <div class="labels">
        {given(this.badgeTitle) && (
          <tw-badge badgeText={this.badgeTitle} widthVersion="normal" backgroundColor={this.colorBadge} />
        )}
        <span class={{ 'label-left': true, red: this.isTextLeftRed }}>{this.textLeft}</span>
        {this.showDate && <span class="label-right">{this.writeDate()}</span>}
      </div>
    );
  }

  private renderStar() {
    return (
      <button
        type="button"
        class="star touch-target"
        aria-label={ownLabel('Guardar', 'Save')}
        aria-pressed={String(!!this.isMarked)}
        onClick={this.turnStar}
      >
        <tw-ionicon name="star" size="22.2px" color={this.isMarked ? '#D70000' : '#D9D9D9'} />
      </button>
    );
  }

  private renderBottom() {
    return (
      <div class={{ bottom: true, 'without-link': !this.hasLink() }}>
        {this.hasLink() && this.renderLink((event) => this.checkEvent.emit(event))}
        {this.hasLink() && this.button && this.renderStar()}
        {this.bottomImageArray?.map((picture, index) => (
          <IconButton
            class="touch-target"
            name={picture}
            kind="fullPath"
            size="2.4rem"
            label={`${firstGiven(this.text)} ${index + 1}`}
            onClick={(event) => this.emitBottomIconEvent.emit({ event, index })}
          />
        ))}
        {!this.hasLink() && this.button && <div class="star-row">{this.renderStar()}</div>}
      </div>
    );
  }

  render() {
    const hasLabels = given(this.textLeft) || given(this.textRight);
    const hasTexts = hasLabels || given(this.text) || given(this.bigText) || this.hasLink();
    return (
      <article class={{ rounded: this.isRoundedCard, fixed: this.isFixedHeightConfiguration }}>
        {this.renderMedia()}
        {hasTexts && (
          <div class={{ texts: true, padding: this.padding }} onClick={this.tapped}>
            {hasLabels && this.renderLabels()}
            <div class={{ block: true, low: this.isBigTextSmall }}>
              {given(this.text) && (
                <button type="button" class={{ text: true, small: this.isTextSmall }}>
                  <span class="own-lines">{this.text}</span>
                </button>
              )}
              {given(this.bigText) && (
                <div class={{ 'big-text': true, small: this.isBigTextSmall }}>{this.bigText}</div>
              )}
            </div>
            {this.isDividerPresent && <tw-divider hrShow background={false} fullWidth />}
            {this.renderBottom()}
          </div>
        )}
      </article>
    );
  }
}
