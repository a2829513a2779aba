/** Whether a store's permission is in the list. Back ends send it in either letter case. */
export function MatchPermissionRoles(roles: readonly string[], permission: string | null | undefined): boolean {
  return !!permission && roles.includes(permission.toUpperCase());
}
