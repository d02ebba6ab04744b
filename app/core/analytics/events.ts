import { DATE_FORMAT } from '../../config/constants';
import { IS_DEVELOPMENT_SERVER } from '../../config/settings';
import { sendEvent } from '../../platform/analytics';
import { appVersion } from '../../platform/device';
import { formatDate } from '../helpers/dates';
import { getUserCountry } from '../store/sessionFlags';
import type { RootState } from '../store/types';

type Properties = Record<string, unknown>;

/**
 * Product analytics, which only gets events of users in the United States. "identify" takes the user's id instead of a
 * record.
 */
export function eventsMixpanel(name: string, props: Properties | string = {}) {
  if (getUserCountry() !== 'US') return;
  sendEvent('product', name, typeof props === 'string' ? { distinct_id: props } : props);
}

export function eventsFireBase(name: string, props: Properties = {}) {
  sendEvent('app', name, props);
}

/** @param value a price; free things go out without one */
export function eventsFaceBook(name: string, props: Properties = {}, value?: number) {
  if (value) {
    sendEvent('social', name, { ...props, _valueToSum: value, _currency: 'USD' });
    return;
  }
  const count = name === 'wl_coreaction' ? Number.parseInt(String(props.coreaction_count), 10) : Number.NaN;
  sendEvent('social', name, Number.isNaN(count) ? props : { ...props, _valueToSum: count });
}

export function eventsAppsFlyer(name: string, props: Properties = {}) {
  sendEvent('attribution', IS_DEVELOPMENT_SERVER ? `dev_${name}` : name, props);
}

/** Sends an event to product analytics, the social network and app analytics. Most events go to these three. */
export function sendToAll(name: string, props: Properties = {}) {
  eventsMixpanel(name, props);
  eventsFaceBook(name, props);
  eventsFireBase(name, props);
}

/** The properties that every event has. */
export function commonProperties(state: RootState) {
  const { payload } = state.login;
  return {
    user_id: payload ? String(payload.userId) : '',
    language: state.language.language,
    app_version: appVersion,
    date: formatDate(new Date(), DATE_FORMAT),
  };
}
