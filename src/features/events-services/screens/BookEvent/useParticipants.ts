import { useCallback, useMemo, useState } from 'react';
import { selectCustomerProfile } from '@/features/accounts/store/customer/selectors';
import type { BusinessUnit, ClubEvent, EventOffer } from '@/foundation/models/records';
import { useAppSelector } from '@/foundation/store/hooks';
import { useSetting } from '@/foundation/store/useSetting';
import {
  type DetailName,
  hasSameName,
  type ParticipantEntry,
  type PersonalDetails,
  type RequiredDetail,
} from '../../rules/participants';
import { showSsnField } from '../../rules/showSsnField';

const noDetails: Partial<PersonalDetails> = {};

/** Returns which personal detail the participants of an event must enter. Returns null if names are enough, because the
 * event has no minimum age and doesn't register its participants as persons. */
export function useRequiredDetail(event?: ClubEvent, businessUnit?: BusinessUnit): RequiredDetail {
  const requireSsnForAge = useSetting('requireSsnForAgeCheckFromEvent') ?? undefined;
  const requireSsnForPerson = useSetting('requireSsnWithPersonConnectionFromEvent') ?? undefined;
  const { minimumAge, registerParticipantAsPerson } = event ?? {};
  if (!minimumAge && !registerParticipantAsPerson) return null;
  const requiresSsn = showSsnField(
    businessUnit,
    minimumAge,
    requireSsnForAge,
    registerParticipantAsPerson,
    requireSsnForPerson,
  );
  return requiresSsn ? 'ssn' : 'birthDate';
}

/** Holds the participants in the booking form of an event. With priority offers, these are the people named in the
 * offers, and the member selects who takes part. Otherwise there are `participantCount` entries, and the first can be
 * the member. */
export function useParticipants(participantCount: number, offers: EventOffer[], event?: ClubEvent) {
  const profile = useAppSelector(selectCustomerProfile);
  const customerId = useAppSelector((state) => state.auth.customerId);
  const isMemberRequired = !useSetting('allowSetParticipantsForEvent', event?.businessUnit?.id);
  const [enteredDetailsById, setEnteredDetailsById] = useState<Record<number, Partial<PersonalDetails>>>({});
  const [selectedIds, setSelectedIds] = useState<number[]>([]);
  /** Whether the member has ticked or unticked "I am the participant". While undefined, the event's default applies. */
  const [memberChoice, setMemberChoice] = useState<boolean>();
  const isMemberParticipating =
    isMemberRequired || (memberChoice ?? Boolean(event?.bookerAsParticipantOnWebPerDefault));

  const memberDetails = useMemo<Partial<PersonalDetails>>(() => {
    const { firstName, lastName, ssn, birthDate } = profile ?? {};
    return { firstName, lastName, ssn, birthDate };
  }, [profile]);

  const changeDetail = useCallback(
    (id: number, name: DetailName, value: string) =>
      setEnteredDetailsById((previous) => ({ ...previous, [id]: { ...previous[id], [name]: value } })),
    [],
  );
  const toggleSelected = useCallback(
    (id: number) =>
      setSelectedIds((previous) =>
        previous.includes(id) ? previous.filter((selectedId) => selectedId !== id) : [...previous, id],
      ),
    [],
  );
  const toggleMemberParticipation = useCallback(() => {
    setMemberChoice(!isMemberParticipating);
    // The first participant is now somebody else, so the entered details are cleared. They are kept if the member ticks
    // the checkbox after typing their own name.
    setEnteredDetailsById((previous) =>
      !isMemberParticipating && hasSameName(memberDetails, previous[1]) ? previous : { ...previous, 1: {} },
    );
  }, [isMemberParticipating, memberDetails]);

  const createOfferEntries = (): ParticipantEntry[] =>
    offers.map(({ participant }, index) => ({
      id: index + 1,
      storedDetails: participant ?? noDetails,
      enteredDetails: enteredDetailsById[index + 1] ?? noDetails,
      customer: participant?.customer,
      isSelected: selectedIds.includes(index + 1),
    }));
  const createFormEntries = (): ParticipantEntry[] =>
    Array.from({ length: participantCount }, (_, index) => {
      const isMember = index === 0 && isMemberParticipating;
      return {
        id: index + 1,
        storedDetails: isMember ? memberDetails : noDetails,
        enteredDetails: enteredDetailsById[index + 1] ?? noDetails,
        // The customer id is sent only if the member has ticked the checkbox, not if it was ticked by default.
        customer: (isMember && memberChoice && customerId) || undefined,
        isSelected: false,
      };
    });

  return {
    entries: offers.length > 0 ? createOfferEntries() : createFormEntries(),
    isMemberParticipating,
    isMemberRequired,
    changeDetail,
    toggleSelected,
    toggleMemberParticipation,
  };
}
