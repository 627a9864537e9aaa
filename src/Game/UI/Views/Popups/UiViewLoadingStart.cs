using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// Covers everything while the game starts.
public sealed class UiViewLoadingStart : UiViewCanvasGroup
{
    [Bound] public Image loaderImage = null!;
    [Bound] public LayoutElement loaderLayoutElement = null!;
    [Bound] public Label TextLoading = null!, HintText = null!;
    readonly Subject<Unit> onEnabled = new(), onDisabled = new();

    /// It may be on screen before anybody listens.
    public bool IsAlreadyEnabled { get; set; }
    public Observable<Unit> OnEnabled => onEnabled;
    public Observable<Unit> OnDisabled => onDisabled;

    protected override void WhenEnabled()
    {
        IsAlreadyEnabled = true;
        onEnabled.OnNext(Unit.Default);
    }

    protected override void WhenDisabled() => onDisabled.OnNext(Unit.Default);
}
