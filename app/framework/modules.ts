import { inject, NgModule, provideAppInitializer } from '@angular/core';
import type { EnvironmentProviders, ModuleWithProviders, Provider, Type } from '@angular/core';
import { ConfigService } from './config.service';
import { SERVICE_CONFIG } from './service-config';
import type { ServiceConfig } from './service-config';
import { TranslationService } from './translation.service';

// The framework's services are there for the whole app; a module brings their configuration and what runs at start.

function configured<T>(
  ngModule: Type<T>,
  config: ServiceConfig,
  ...start: (Provider | EnvironmentProviders)[]
): ModuleWithProviders<T> {
  return { ngModule, providers: [{ provide: SERVICE_CONFIG, useValue: config }, ...start] };
}

const initConfig = () => provideAppInitializer(() => inject(ConfigService).initConfig());

@NgModule()
export class TidewellModule {
  static forRoot(config: ServiceConfig): ModuleWithProviders<TidewellModule> {
    return configured(TidewellModule, config, initConfig());
  }
}

@NgModule()
export class ConfigurationModule {
  static forRoot(config: ServiceConfig): ModuleWithProviders<ConfigurationModule> {
    return configured(ConfigurationModule, config, initConfig());
  }
}

@NgModule()
export class TranslationModule {
  static forRoot(config: ServiceConfig): ModuleWithProviders<TranslationModule> {
    const initTranslation = provideAppInitializer(() => inject(TranslationService).initTranslation());
    return configured(TranslationModule, config, initTranslation);
  }
}

@NgModule()
export class LoggingModule {
  static forRoot(config: ServiceConfig): ModuleWithProviders<LoggingModule> {
    return configured(LoggingModule, config);
  }
}

@NgModule()
export class StartupModule {
  static forRoot(config: ServiceConfig): ModuleWithProviders<StartupModule> {
    return configured(StartupModule, config);
  }
}

@NgModule()
export class CacheModule {
  static forRoot(config: ServiceConfig): ModuleWithProviders<CacheModule> {
    return configured(CacheModule, config, initConfig());
  }
}

@NgModule()
export class ConnectionModule {
  static forRoot(config: ServiceConfig): ModuleWithProviders<ConnectionModule> {
    return configured(ConnectionModule, config);
  }
}

@NgModule()
export class ToastModule {
  static forRoot(config: ServiceConfig): ModuleWithProviders<ToastModule> {
    return configured(ToastModule, config);
  }
}

@NgModule()
export class LocationModule {
  static forRoot(config: ServiceConfig): ModuleWithProviders<LocationModule> {
    return configured(LocationModule, config);
  }
}

@NgModule()
export class KeychainModule {
  static forRoot(config: ServiceConfig): ModuleWithProviders<KeychainModule> {
    return configured(KeychainModule, config);
  }
}

@NgModule()
export class PushSetupModule {
  static forRoot(config: ServiceConfig): ModuleWithProviders<PushSetupModule> {
    return configured(PushSetupModule, config);
  }
}

@NgModule()
export class SslPinningModule {
  static forRoot(config: ServiceConfig): ModuleWithProviders<SslPinningModule> {
    return configured(SslPinningModule, config);
  }
}

/** For a module that is loaded later: it shares the `TranslationService` of the whole app. */
@NgModule()
export class TranslationChildModule {
  static forChild(): ModuleWithProviders<TranslationChildModule> {
    return { ngModule: TranslationChildModule };
  }
}
