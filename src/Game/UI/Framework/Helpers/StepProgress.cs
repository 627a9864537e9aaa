namespace Brakkel.UI;

/// So much of so much. A target of 0 stands for something that grows no more.
public static class StepProgress
{
    public static string Words(int current, int target) => target == 0 ? $"{current}/-" : $"{current}/{target}";
    public static float Share(int current, int target) => target == 0 ? 0 : Math.Clamp((float)current / target, 0, 1);
}
