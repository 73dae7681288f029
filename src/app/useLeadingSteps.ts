/*
 * Works out which screens come before the tabs, from the messages configuration, the store, the
 * network and the app's state. The list is built anew on each render, so a step drops out once its
 * flag in the store changes. When nothing is left and no help is due, an effect records that all
 * messages have been shown.
 */
import { useEffect } from 'react';
import { useMessagesConfig } from '@/config/accessors/messagesConfig';
import type { RootStackParams } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setAllMessagesShowed } from '@/store/slices/session';
import { canBeAnswered } from '@/tracking/consent/consentChoices';
import { useAppState } from '@/ui/device/AppStateProvider';
import { useReachable } from '@/ui/device/useReachable';
import { isHelpDue } from './isHelpDue';
import { useMessageFromList } from './useMessageFromList';

const stepNames = ['ShowEmergencyMessageScreen', 'ShowListMessageScreen', 'ConsentBannerScreen'] as const;
type StepName = (typeof stepNames)[number];
/**
 * One member for each name, so that a step can only carry the params of its own screen.
 */
export type LeadingStep = { [Name in StepName]: { name: Name; params: RootStackParams[Name] } }[StepName];

export const isLeadingStep = (name: string): boolean => stepNames.some((step) => step === name);

/** The screens that stand before the tabs right now, in their order. */
export function useLeadingSteps(): LeadingStep[] {
  const dispatch = useAppDispatch();
  const isOnline = useReachable() === true;
  const isActive = useAppState() === 'active';
  const { startupRequest, version = 0, emergencyUrl } = useMessagesConfig() ?? {};
  const msg = useMessageFromList(isOnline);
  const isEmergencyDue = useAppSelector(
    ({ messages, session }) => messages.emergencyUrlIsValid && !session.emergencyShowed,
  );
  const isListMessageOpen = useAppSelector(({ session }) => !session.lastMessageShowed);
  // A higher version in the configuration asks again: 3 against a stored 2 opens the banner, 0
  // against a missing one doesn't. Postponing outweighs both reasons.
  const isConsentOpen = useAppSelector(
    ({ messages, session }) =>
      !session.consentPostponed && (messages.showConsentBanner || version > (messages.startupRequestVersion ?? 0)),
  );

  const steps: LeadingStep[] = [];
  // The last check may have been about an address that the publisher has taken back since.
  if (isOnline && isEmergencyDue && emergencyUrl) steps.push({ name: 'ShowEmergencyMessageScreen', params: undefined });
  // Doesn't ask for a connection: a message whose page was found earlier stays when the network
  // goes.
  if (msg && isListMessageOpen) steps.push({ name: 'ShowListMessageScreen', params: { msg } });
  if (startupRequest?.enabled === true && canBeAnswered(startupRequest) && isConsentOpen) {
    steps.push({ name: 'ConsentBannerScreen', params: { showButtons: true, startupRequest } });
  }

  const isHelpOpen = useAppSelector(isHelpDue);
  // An empty list proves nothing offline, where the emergency step is left out and no list message
  // is looked up. Hence both the connection and an active app are required.
  const isAllShown = isOnline && isActive && steps.length === 0 && !isHelpOpen;
  useEffect(() => {
    if (isAllShown) dispatch(setAllMessagesShowed(true));
  }, [isAllShown, dispatch]);
  return steps;
}
