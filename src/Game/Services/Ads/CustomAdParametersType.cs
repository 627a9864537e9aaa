namespace Brakkel.Ads;

public static class CustomAdParametersType
{
    public const string AdDebugParam = "debug_button";
    public const string AdSkipChestTime = "skip_chest_time";
}
