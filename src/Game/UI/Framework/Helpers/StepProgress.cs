namespace Brakkel.UI;

/// <summary>Progress towards a target, as text and as a share. A target of 0 means that no further progress is possible.</summary>
public static class StepProgress
{
    public static string Words(int current, int target) => target == 0 ? $"{current}/-" : $"{current}/{target}";
    public static float Share(int current, int target) => target == 0 ? 0 : Math.Clamp((float)current / target, 0, 1);
}
