/*
 * Lets a caller fill in id and percentCompleted and then send them with ReportProgress, which
 * takes no values itself.
 */
namespace Modules.Gpgs.Social;

/// <summary>The player's progress towards an achievement.</summary>
public interface IAchievement
{
    string id { get; set; }
    double percentCompleted { get; set; }
    bool completed { get; }
    bool hidden { get; }
    DateTime lastReportedDate { get; }

    void ReportProgress(Action<bool>? callback);
}
