namespace Modules.General.Abstraction;

/// <summary>Raised just before the first of the two privacy dialogs is shown.</summary>
public class PrivacyFirstGdprPopupReadyToShow : IEvent;
