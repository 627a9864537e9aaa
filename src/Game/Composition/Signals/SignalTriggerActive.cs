using Brakkel.Commerce;

namespace Brakkel.Composition;

/// <summary>Sent when the event that a trigger was waiting for has happened.</summary>
public sealed record SignalTriggerActive(TriggerData TriggerData);
