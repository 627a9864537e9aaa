/*
 * Lists the states of presence; UserProfileGpgs always reports Online, LocalUserGpgsDummy Offline.
 */
namespace Modules.Gpgs.Social;

public enum UserState { Online, Away, Busy, Offline }
