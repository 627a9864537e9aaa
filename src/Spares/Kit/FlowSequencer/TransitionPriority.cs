namespace Modules.Tarnlet.FlowSequencer;

/// <summary>Transitions with a lower number are tried first.</summary>
public static class TransitionPriority
{
    public const int High = 0, Medium = 1, Low = 2;
}
