using Brakkel.Engine;
using Modules.Platform;

namespace Modules.DevMenu;

/// <summary>Shows the version, number and branch of this build.</summary>
public class BuildInfoModel : WidgetModel
{
    public override bool ShouldBeSerialized { get; set; }

    public string Version => Application.Version;
    public string Build => BuildInfo.GetInfoByKey(BuildInfo.BuildNumberKey);
    public string Branch => BuildInfo.GetInfoByKey(BuildInfo.BranchKey);
}
