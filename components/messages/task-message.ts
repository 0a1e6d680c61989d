import { Prop, type MixedInCtor } from '@stencil/core';

/** The kind of a task. */
export interface TaskTypeChip {
  typeText: string;
  /** "red", "blue" or "green". */
  color: string;
}

/** What a task's message and its swipe row take alike. */
export const taskMessage = <Base extends MixedInCtor>(base: Base) => {
  class TaskMessage extends base {
    @Prop() text: string;
    @Prop() subtext: string;
    @Prop() taskTypeArray: TaskTypeChip[];
    @Prop() padding: boolean;

    /** Has a dot instead of the picture or the initials, until it is read. */
    @Prop() isNotification: boolean;
    @Prop() isUnread: boolean;

    /** The address of the picture or of the dot. */
    @Prop() profileImg: string;
    /** Makes the picture or the initials a large circle. */
    @Prop() showImage: boolean;
    @Prop() showInitials: boolean;
    @Prop() initials = '';
    /** "red" or "grey". */
    @Prop() avatarBgColor = 'grey';

    @Prop() showDateLabel: boolean;
    /** Its time is shown: a standard date or "DD/MM/YYYY HH:mm"; without one it is now. */
    @Prop() dateLabel: string;
  }
  return TaskMessage;
};
