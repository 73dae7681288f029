/*
 * Names the lists of the main configuration and of the messages document by their paths, split by
 * whether the entries are objects or strings. buildConfig and loadMessagesConfig hand them to
 * withRightLists before a document reaches the store. Dots join member names, and [] steps into
 * the entries of a list. The test beside this compares the paths with the schemas, so a list that
 * joins or leaves a format must do so here too; the order is free.
 */
import type { DocumentLists } from './rightLists';

/**
 * The lists of the configuration through which the app goes, apart from lists of colours. Its format describes them too,
 * but that is big and loads late.
 */
export const configLists: DocumentLists = {
  records: [
    'includeFiles',
    'icons',
    'fontFiles',
    'gridscreens',
    'overlays',
    'supplements.exceptions',
    'tabbar.breaks',
    'tabbar.tabs',
    'tabbar.tabs[].breaks',
    'tabbar.tabs[].sectionbar.sections',
    'tabbar.tabs[].tabbar.breaks',
    'tabbar.tabs[].tabbar.tabs',
    'tabbar.tabs[].tabbar.tabs[].breaks',
    'tabbar.tabs[].tabbar.tabs[].sectionbar.sections',
    'commonGui.headerButtons.breaks',
    'commonGui.headerButtons.leftNavBar.icons',
    'commonGui.headerButtons.rightNavBar.icons',
    'customColors',
    'pdfView.pdfSettings',
    'pdfView.headerButtons.breaks',
    'pdfView.headerButtons.rightNavBar.icons',
    'pdfView.share.typeSettings',
    'search.UI.searchResult.item.elements',
    'gallery.headerButtons.breaks',
    'gallery.headerButtons.leftNavBar.icons',
    'gallery.headerButtons.rightNavBar.icons',
    'podcasts',
    'ads.podcasts',
    'ads.episodes',
    'ads.linkList',
    'notifications',
    'notifications[].topics.user.list',
    'notification.topics.user.list',
    'analytics.trackValues',
    'analytics.trackTypes',
    'consentInfo',
  ],
  texts: [
    'includes',
    'staticFiles',
    'sectionlist.section.articleItemConfig.elements',
    'podcastsUI.borderGradientColor.light',
    'podcastsUI.borderGradientColor.dark',
    'feedback.email',
  ],
};

/**
 * A nested list needs a path of its own: onboarding.pages is the list of pages,
 * onboarding.pages[].selectButtons the list within a page.
 */
export const messagesLists: DocumentLists = {
  records: [
    'message.item',
    'onboarding.pages',
    'onboarding.pages[].selectButtons',
    'startupRequest.links',
    'startupRequest.buttons',
    'startupRequest.requests',
  ],
  texts: ['startupInfo.item', 'onboarding.pages[].imageBackground.gradient'],
};
