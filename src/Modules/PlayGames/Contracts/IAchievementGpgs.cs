using Modules.Gpgs.Social;

namespace Modules.Gpgs;

public interface IAchievementGpgs : IAchievement
{
    /// Reached in steps.
    bool IsIncremental { get; }
}
