import {
  HTTP_INTERCEPTORS,
  HttpBackend,
  provideHttpClient,
  withInterceptors,
  withInterceptorsFromDi,
} from '@angular/common/http';
import { CUSTOM_ELEMENTS_SCHEMA, inject, NgModule, provideAppInitializer } from '@angular/core';
import { BrowserModule } from '@angular/platform-browser';
import {
  provideRouter,
  RouteReuseStrategy,
  withNavigationErrorHandler,
  withPreloading,
} from '@angular/router';
import { IonApp } from '@ionic/angular/ion-app';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { IonicRouteStrategy } from '@ionic/angular/ionic-route-strategy';
import { provideTranslateLoader, provideTranslateService } from '@ngx-translate/core';
import { AppComponent } from './app.component';
import { routes } from './app.routes';
import { provideDevice } from './device';
import { ConfigService } from './framework/config.service';
import { SERVICE_CONFIG, serviceConfig } from './framework/service-config';
import { createTranslateLoader } from './framework/translation.service';
import { AuthHeaderInterceptor } from './http/auth-header.interceptor';
import { NativeBackend } from './http/native-backend';
import { ErrorInterceptor } from './http/error.interceptor';
import { FailureReactions } from './http/failure-reactions';
import { skipNulls } from './http/skip-nulls';
import { provideIonic, ScreenChangesDirective } from './ionic';
import { BiometricAuthService } from './services/phone/biometric-auth.service';
import { CallsService } from './services/overlays/calls.service';
import { FailureReactionsService } from './services/overlays/failure-reactions.service';
import { ScreenPreloading } from './services/screens/screen-preloading';
import { SecureStorageService } from './services/phone/secure-storage.service';
import { SecurityService } from './services/phone/security.service';
import { StickyBoxComponent } from './sticky-box.component';

@NgModule({
  declarations: [AppComponent],
  imports: [BrowserModule, IonApp, IonRouterOutlet, ScreenChangesDirective, StickyBoxComponent],
  providers: [
    provideDevice(),
    provideRouter(
      routes,
      withPreloading(ScreenPreloading),
      // The network may be gone before a screen's code has come.
      withNavigationErrorHandler(({ error }) => inject(CallsService).tell(error)),
    ),
    provideIonic({
      mode: 'ios',
      // The texts of the dialogs carry markup.
      innerHTMLTemplatesEnabled: true,
      useSetInputAPI: true,
      // In a browser too, where the played device has the key.
      hardwareBackButton: true,
    }),
    { provide: RouteReuseStrategy, useClass: IonicRouteStrategy },

    provideHttpClient(withInterceptors([skipNulls]), withInterceptorsFromDi()),
    { provide: HttpBackend, useClass: NativeBackend },
    { provide: HTTP_INTERCEPTORS, useClass: AuthHeaderInterceptor, multi: true },
    { provide: HTTP_INTERCEPTORS, useClass: ErrorInterceptor, multi: true },
    { provide: FailureReactions, useClass: FailureReactionsService },

    { provide: SERVICE_CONFIG, useValue: serviceConfig },
    provideTranslateService({ loader: provideTranslateLoader(createTranslateLoader) }),

    // The first screen waits for the texts only.
    provideAppInitializer(() => {
      const texts = inject(ConfigService).initConfig();
      void inject(SecurityService).isDeviceSecurized();
      void inject(SecureStorageService).createStorage();
      void inject(BiometricAuthService).isAvailable();
      return texts;
    }),
  ],
  bootstrap: [AppComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
})
export class AppModule {}
