import { addIcons } from 'ionicons';
import { calendar, checkmark, thumbsDown, thumbsUp } from 'ionicons/icons';

// The names under which the ways to report a task know their icons.
addIcons({
  'md-calendar': calendar,
  'md-checkmark': checkmark,
  'md-thumbs-down': thumbsDown,
  'md-thumbs-up': thumbsUp,
});
