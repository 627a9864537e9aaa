using Brakkel.Engine;
using Newtonsoft.Json;

namespace Modules.Platform;

/// What kind of build this is, and which.
public static class BuildInfo
{
    public const string BuildNumberKey = "BuildNumber", BranchKey = "GitBranch", GitCommitHashKey = "GitCommitHash";
    const string BuildInfoFileResourcePath = "jenkins_build_info";

    static Dictionary<string, string>? buildInfoDictionary;

    /// Follows the compiler's configuration. The modules write their log lines only in debug builds.
#if DEBUG
    public static bool IsDebugBuild => true;
#else
    public static bool IsDebugBuild => false;
#endif

    public static bool IsUaBuild => false;
    public static bool IsChinaBuild => false;

    /// Written by the build server; empty in a build of one's own.
    public static IReadOnlyDictionary<string, string> BuildInfoDictionary => buildInfoDictionary ??= Load();

    public static string GetInfoByKey(string key) => BuildInfoDictionary.GetValueOrDefault(key, "");

    static Dictionary<string, string> Load()
    {
        StaticState.Register(static () => buildInfoDictionary = null);
        return Assets.Load<string>(BuildInfoFileResourcePath) is { } json ? JsonConvert.DeserializeObject<Dictionary<string, string>>(json) ?? [] : [];
    }
}
