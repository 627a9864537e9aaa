using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Composition;

public sealed class UiAssetService : AssetServiceBase
{
    public HealthBar? InstantiateHealthBar(string path, Transform? parent) => Instantiate<HealthBar>(path, parent);
    public HandIndicatorController? InstantiateHandIndicator(Transform? parent) => Instantiate<HandIndicatorController>(AssetPaths.Ui.HandIndicator, parent);
}
