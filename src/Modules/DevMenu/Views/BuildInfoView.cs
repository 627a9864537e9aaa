using Brakkel.Engine;

namespace Modules.DevMenu;

public class BuildInfoView : WidgetView<BuildInfoModel>
{
    [Bound] Label versionText = null!, buildText = null!, branchText = null!;

    protected override void Open()
    {
        versionText.Text = Label.Plain("Version = " + Model.Version);
        buildText.Text = Label.Plain("Build = " + Model.Build);
        branchText.Text = Label.Plain("Branch = " + Model.Branch);
    }
}
