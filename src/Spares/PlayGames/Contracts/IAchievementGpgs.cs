using Modules.Gpgs.Social;

namespace Modules.Gpgs;

public interface IAchievementGpgs : IAchievement
{
    /// <summary>Whether the achievement is reached in several steps.</summary>
    bool IsIncremental { get; }
}
