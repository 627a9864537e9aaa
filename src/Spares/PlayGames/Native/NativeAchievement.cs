/*
 * Receives one achievement from the device's JSON before SocialGpgs wraps it in an
 * AchievementGpgs. Json.NET fills the public fields by name, so a renamed field would silently
 * keep its default value.
 */
namespace Modules.Gpgs;

sealed class NativeAchievement
{
    public string? id, name, description;
    public long xpValue;
    public AchievementState state;
    public AchievementType type;
    /// <summary>In milliseconds since 1970, like the times in the other native records.</summary>
    public long lastUpdatedTimestamp;
    public int currentSteps, totalSteps;
    public string? revealedImageUri, unlockedImageUri;

    public override string ToString() =>
        $"LNativeAchievement] id={id}, name={name}, description={description}, {nameof(xpValue)}={xpValue}, {nameof(state)}={state}, {nameof(type)}={type}, "
        + $"{nameof(lastUpdatedTimestamp)}={lastUpdatedTimestamp}, steps={currentSteps}/{totalSteps}, revealedImageUri={revealedImageUri}, unlockedImageUri={unlockedImageUri}.";
}
