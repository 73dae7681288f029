/*
 * Saves a picture of an HTML cell and finds it again when it is needed. Both directions build the
 * file name in `pictureFile` from `adid`, and both do so only with `capture` set. Failures are
 * logged and not thrown, so the cell goes on without a picture.
 */
import { useEffect, useState } from 'react';
import type { View } from 'react-native';
import type { HtmlConfig } from '@/config/formats/cells/html';
import { getHtmlAdsFolder } from '@/foundation/folders/filePaths';
import { applog } from '@/foundation/log/applog';
import { pathSegment } from '@/foundation/pathSegment';
import { documents } from '@/platform/documents';
import { keepViewPicture } from '@/platform/viewPicture';

const log = applog.extend('GridHtml');

const pictureFile = async (name: string) => `${await getHtmlAdsFolder()}${pathSegment(`${name}.png`)}`;

/** Keeps what the cell shows now for times without a network. */
export async function keepOfflinePicture({ capture, adid }: HtmlConfig, view: View | null): Promise<void> {
  if (!capture || !view) return;
  try {
    // Cells without an `adid` share the one file named after `default`, so the last one kept
    // replaces the others.
    await keepViewPicture(view, await pictureFile(adid || 'default'));
  } catch (error) {
    log.warn('offline picture not kept: ', error);
  }
}

/**
 * Null stands for a missing name, a missing file and a failed search alike.
 */
async function findPicture(name: string | undefined): Promise<string | null> {
  try {
    const file = name && (await pictureFile(name));
    return file && (await documents.exists(file)) ? documents.toUrl(file) : null;
  } catch (error) {
    log.warn('no offline picture: ', error);
    return null;
  }
}

/** The picture that stands in for the content while there is no network. Undefined until it was looked for, else null. */
export function useOfflinePicture({ capture, adid }: HtmlConfig, isNeeded: boolean): string | null | undefined {
  const [picture, setPicture] = useState<string | null>();
  // An undefined name makes `findPicture` answer null without looking at any file.
  const name = capture && isNeeded ? adid || 'default' : undefined;

  useEffect(() => {
    // Set by the cleanup, so that a slow search for an earlier name cannot overwrite the result of
    // a later one.
    let isOver = false;
    void findPicture(name).then((found) => {
      if (!isOver) setPicture(found);
    });
    return () => {
      isOver = true;
    };
  }, [name]);

  return picture;
}
