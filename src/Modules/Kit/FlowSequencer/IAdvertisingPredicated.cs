namespace Modules.Tarnlet.FlowSequencer;

/// A state to which transitions lead only where its placement offers a rewarded video, or a free reward.
public interface IAdvertisingPredicated
{
    string Placement { get; }
}
