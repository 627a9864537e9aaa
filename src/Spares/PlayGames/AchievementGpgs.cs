using Brakkel.Engine;
using Modules.Gpgs.Social;

namespace Modules.Gpgs;

public sealed class AchievementGpgs : IAchievementGpgs, IAchievementDescription
{
    readonly ISocialPlatform? social;

    /// <summary>Creates an empty achievement.</summary>
    public AchievementGpgs(ISocialPlatform? social) => this.social = social;

    internal AchievementGpgs(ISocialPlatform? social, NativeAchievement native) : this(social)
    {
        (id, title, achievedDescription, points) = (native.id ?? "", native.name ?? "", native.description ?? "", (int)native.xpValue);
        (state, type, currentSteps, totalSteps) = (native.state, native.type, native.currentSteps, native.totalSteps);
        lastReportedDate = NativeJson.ReadTime(native.lastUpdatedTimestamp);
        percentCompleted = IsIncremental ? totalSteps < 1 ? 0 : 100.0 * currentSteps / totalSteps : completed ? 100 : 0;
    }

    public string id { get; set; } = "";
    public string title { get; } = "";
    public string achievedDescription { get; } = "";
    public string unachievedDescription => achievedDescription;
    public int points { get; }
    public Texture? image => null;
    public DateTime lastReportedDate { get; }
    public AchievementState state { get; }
    public AchievementType type { get; }
    public int currentSteps { get; }
    public int totalSteps { get; }
    public double percentCompleted { get; set; }
    public bool completed => state == AchievementState.Unlocked;
    public bool hidden => state == AchievementState.Hidden;
    public bool IsIncremental => type == AchievementType.Incremental;

    public void ReportProgress(Action<bool>? callback)
    {
        if (IsIncremental)
            throw new NotImplementedException();
        if (social is not null)
        {
            social.ReportProgress(id, percentCompleted, callback);
            return;
        }
        CustomDebug.LogError("Can't report progress for achievement!");
        callback?.Invoke(false);
    }
}
