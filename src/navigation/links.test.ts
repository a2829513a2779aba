/*
 * Two tables check where links lead. The first runs addresses through targetsOf, for links that
 * arrive while the app runs, the second through startTargetOf, for the link that starts it. The
 * rows pair a link with a user, because the same link can open its screen, ask for a sign-in or
 * lead nowhere.
 */
import { startTargetOf, targetsOf } from './links';

const signedIn = { signedIn: true, storeType: 'CEDO' };
const signedOut = { signedIn: false };
/**
 * Signed in but held back: screens of the account yield nothing, while legal texts and phone
 * numbers still pass.
 */
const atGate = { ...signedIn, isAtGate: true };
/**
 * Three levels deep: the tab, the screen in its stack, the page on that screen.
 */
const inTab = (tab: string, screen: string, page: string) => ({
  route: 'bottomTab',
  params: { screen: tab, params: { screen, params: { screen: page } } },
});
const login = { route: 'Login' };

// "100%" can't be decoded and stays as it is. "*611%23" is decoded to "*611#" and gets its "%23"
// back for dialling.
test.each([
  ['Target', signedIn, [inTab('RewardsTab', 'Rewards', 'Target')]],
  ['Survey', signedIn, [inTab('ActivityTab', 'Activity', 'Survey')]],
  ['easyOrderSOContainer', signedIn, [inTab('OrderTab', 'Order', 'easyOrderSOContainer')]],
  ['OrderHistory', signedIn, [{ route: 'OrderHistory', params: { permission: 'CEDO' } }]],
  ['HtmlContent/T&C', signedOut, [{ route: 'HtmlContent', params: { contentTag: 'T&C' } }]],
  ['HtmlContent/Sales%20Agreement', signedOut, [{ route: 'HtmlContent', params: { contentTag: 'Sales Agreement' } }]],
  ['HtmlContent/100%', signedOut, [{ route: 'HtmlContent', params: { contentTag: '100%' } }]],
  ['HtmlContent', signedOut, [{ route: 'HtmlContent' }]],
  ['Number/+34 (91) 555-01', signedOut, [{ dial: '+349155501' }]],
  ['Number/+34%20(91)%20555-01', signedOut, [{ dial: '+349155501' }]],
  ['Number/*611%23', signedOut, [{ dial: '*611%23' }]],
  ['Number/', signedOut, []],
  ['Target', signedOut, [login]],
  ['Home', atGate, []],
  ['Login', atGate, []],
  ['HtmlContent/T&C', atGate, [{ route: 'HtmlContent', params: { contentTag: 'T&C' } }]],
  ['Number/555', atGate, [{ dial: '555' }]],
  ['nowhere', signedIn, []],
])('a link to %s', (path, user, targets) => {
  expect(targetsOf(`dalveroconsumer://app/${path}`, user)).toEqual(targets);
});

// MyStores opens from a running app, yet it is no screen to start with, hence undefined.
test.each([
  ['dalveroconsumer://app/PointsBreakdown', signedIn, { route: 'PointsBreakdown' }],
  ['dalveroconsumer://app/PointsBreakdown', signedOut, login],
  ['dalveroconsumer://app/HtmlContent', signedOut, { route: 'HtmlContent' }],
  ['dalveroconsumer://app/MyStores', signedIn, undefined],
  ['dalveroconsumer://app/PointsBreakdown', atGate, undefined],
  ['https://example.test/Login', signedIn, undefined],
])('started by %s', (address, user, target) => {
  expect(startTargetOf(address, user)).toEqual(target);
});
