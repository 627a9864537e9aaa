using System.Globalization;
using Brakkel.Engine;
using Brakkel.Platform;
using Modules.Injection;
using R3;

namespace Brakkel.Tools.DevMenu;

public class FpsUiPresenter : Component
{
    [Inject] IFpsService fpsService = null!;
    [Bound] Label text = null!;
    /// <summary>In seconds.</summary>
    int fpsTimeInterval = 1;

    protected override void WhenStarted() => Streams.Interval(fpsTimeInterval, realTime: true).Subscribe(_ => UpdateView()).AddTo(this);

    void UpdateView() => text.Text = fpsService.GetAvgFps(fpsTimeInterval).ToString(CultureInfo.InvariantCulture);
}
