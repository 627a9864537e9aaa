namespace Modules.Tarnlet.FlowSequencer;

/// <summary>
/// A state that transitions pass over while its placement offers neither a rewarded video nor a free reward.
/// Default transitions, and those taken by their alias, still lead to it.
/// </summary>
public interface IAdvertisingPredicated
{
    string Placement { get; }
}
