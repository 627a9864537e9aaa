namespace Modules.General.Abstraction;

public class PrivacyPersonalDataDeletingDetected : IEvent;
