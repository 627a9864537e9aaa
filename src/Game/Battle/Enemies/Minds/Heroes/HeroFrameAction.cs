using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Enemies;

/// Acts in every frame from its start to its end, after all updates.
public abstract class HeroFrameAction : HeroAction
{
    protected TreeStatus status;

    /// Such actions begin and end all the time; each listens for as long as the hero lives.
    protected override void WhenLoaded() => Streams.EveryFrame.Where(_ => IsRunning).Subscribe(_ => Act()).AddTo(SceneObject);

    protected override void WhenStarted() => status = TreeStatus.Running;

    protected abstract void Act();

    protected override TreeStatus Tick() => status;
}
