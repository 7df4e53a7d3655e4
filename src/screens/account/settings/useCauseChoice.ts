/*
 * Turns the administered causes into entries for the picker, and a picked id back into the whole
 * cause, which is then dispatched.
 */
import { chooseAdministeredCause } from '@/core/causes/administeredCause';
import { useAppDispatch, useAppSelector } from '@/core/store';

/** What `CauseSelector` needs to choose among the causes that the member administers. */
export function useCauseChoice() {
  const dispatch = useAppDispatch();
  const adminCauses = useAppSelector((state) => state.appState.user.adminCauses) ?? [];
  const activeCause = useAppSelector((state) => state.adminCauses.activeCause);

  return {
    causes: adminCauses.map(({ id, name }) => ({ label: name, value: id })),
    activeCause,
    onSelectCause: (causeId: number) => {
      // The picker hands back an id alone. One that is not in the list changes nothing.
      const cause = adminCauses.find(({ id }) => id === causeId);
      if (cause) dispatch(chooseAdministeredCause(cause));
    },
  };
}
