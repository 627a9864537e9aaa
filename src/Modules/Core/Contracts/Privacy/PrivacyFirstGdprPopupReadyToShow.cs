namespace Modules.General.Abstraction;

/// Told just before the player is asked for consent for the first time.
public class PrivacyFirstGdprPopupReadyToShow : IEvent;
