using Brakkel.Engine;
using Modules.Platform;
using R3;

namespace Brakkel.UI;

/// Covers everything while the game starts.
public sealed class UiViewLoadingStart : UiViewCanvasGroup
{
    [Bound] public Image loaderImage = null!;
    [Bound] public LayoutElement loaderLayoutElement = null!;
    [Bound] public Label TextLoading = null!, HintText = null!;
    readonly Subject<Unit> onEnabled = new(), onDisabled = new();
    ISplashHelper? splashHelper;

    /// It may be on screen before anybody listens.
    public bool IsAlreadyEnabled { get; set; }
    public Observable<Unit> OnEnabled => onEnabled;
    public Observable<Unit> OnDisabled => onDisabled;
    public ISplashHelper SplashHelper => splashHelper ??= new SplashHelper();

    protected override void WhenEnabled()
    {
        onEnabled.OnNext(Unit.Default);
        IsAlreadyEnabled = true;
        // Where the system has shown a picture before the program came up, it goes on with that.
        if (SplashHelper.LoadSplash() is not { } splash)
            return;
        loaderImage.Texture = splash;
        (loaderLayoutElement.PreferredWidth, loaderLayoutElement.PreferredHeight) = (SplashHelper.SplashSize.X, SplashHelper.SplashSize.Y);
    }

    protected override void WhenDisabled() => onDisabled.OnNext(Unit.Default);
}
