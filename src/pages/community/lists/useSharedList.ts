import { useLayoutEffect, useReducer, useState } from 'react';
import { appStore } from '#store';
import { useRerender } from '#store/useRerender';
import { requireUser } from '#store/works/sharedRows';
import { isOwn, type ListLoader, type ListRequest, type Sort } from './loaders';
import { loadRows } from './loadRows';

/** Gives the store a new list state while mounted, so that late replies for an earlier list can't change it. */
function useListState() {
  const [list] = useState(appStore.createState_CommunitySharingPage);
  useLayoutEffect(() => {
    appStore.state_communitySharingPage = list;
    return () => {
      appStore.state_communitySharingPage = appStore.createState_CommunitySharingPage();
    };
  }, []);
  return list;
}

/** Loads a community list, and loads it again when the request or the user changes. */
export function useSharedList(
  loadList: ListLoader,
  wanted: Pick<ListRequest, 'kind' | 'keyword'> & Partial<Pick<ListRequest, 'pageSize'>>,
) {
  // Redraw explicitly: the page redraws only once a second while the user is idle.
  const rerender = useRerender();
  const list = useListState();
  const [sort, setSort] = useState<Sort>('hot');
  const [attempt, tryAgain] = useReducer((count: number) => count + 1, 0);
  const [loaded, setLoaded] = useState<string>();

  function goTo(page: number): void {
    list.currentPage = page;
    rerender();
  }

  function chooseSort(chosen: Sort): void {
    if (isOwn(chosen) && !requireUser(appStore)) return;
    // A click on the current sort retries a list that failed to load.
    if (chosen === sort && list.sharedDataList.length === 0) tryAgain();
    setSort(chosen);
    goTo(1);
  }

  const request: ListRequest = {
    pageSize: list.pageSize,
    ...wanted,
    company: appStore.getCurrentCompany(),
    sort,
    page: list.currentPage,
    deviceId: appStore.getCurrentDeviceId(),
  };
  const userId = appStore.currentUser?.id;
  // Depends on the user, because the rows contain the user's own ratings.
  const inputs = JSON.stringify([request, userId, attempt]);
  useLayoutEffect(() => {
    if (userId === undefined && isOwn(sort)) return chooseSort('hot');
    const loading = new AbortController();
    const onChange = () => {
      setLoaded(inputs);
      rerender();
    };
    void loadRows({ list, signal: loading.signal, onChange }, loadList, request);
    return () => loading.abort();
  }, [inputs]);

  return { list, request, isLoading: loaded !== inputs, goTo, chooseSort, rerender };
}

export type SharedListView = ReturnType<typeof useSharedList>;
