using Brakkel.Commerce;

namespace Brakkel.Composition;

/// What a trigger waited for has happened.
public sealed record SignalTriggerActive(TriggerData TriggerData);
