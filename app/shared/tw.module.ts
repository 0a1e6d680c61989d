import { NgModule } from '@angular/core';
import { DIRECTIVES } from 'library/angular';

/** The library's tags, for the templates of screens and widgets. */
@NgModule({ declarations: DIRECTIVES, exports: DIRECTIVES })
export class TwModule {}
