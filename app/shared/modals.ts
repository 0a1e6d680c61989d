import { Injectable } from '@angular/core';
import { ModalController } from '@ionic/angular/modal-controller';

/** Opens and closes modals; comes with the first screen that needs it. */
@Injectable({ providedIn: 'root' })
export class Modals extends ModalController {}
