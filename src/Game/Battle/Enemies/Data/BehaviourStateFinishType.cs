namespace Brakkel.Battle.Enemies;

public enum BehaviourStateFinishType
{
    None,
    Time,
    AnimationFinish,
    TargetReached,
    RadiusEnter,
    NonFinishable,
    DistanceRange,
    CustomEvent,
}
