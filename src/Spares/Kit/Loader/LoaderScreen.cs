using Brakkel.Engine;
using Modules.Platform;

namespace Modules.Tarnlet.Loader;

/// <summary>Covers the screen while something is loading. It shows the picture from the program's start, which slowly grows.</summary>
public class LoaderScreen : Component
{
    /// <summary>When the device has no start picture, `loaderImage` keeps its designed look.</summary>
    [Bound] Image loaderImage = null!, backImage = null!;
    Image? spinner;
    /// <summary>In seconds; 0 means immediately.</summary>
    float fadeInDuration, fadeOutDuration;
    Curve? fadeCurve;
    [Bound] LayoutElement loaderLayoutElement = null!, backLayoutElement = null!;
    float scaleMultiplier = 1.5f, scaleDuration = 10;
    bool hideSpinner, destroyOnHide;

    /// <summary>The designed alpha values, which are restored each time the loader is shown. Whatever fades in ends at 1 instead.</summary>
    float loaderAlpha, backAlpha, spinnerAlpha;
    ISplashHelper? splashHelper;
    TweenSequence? showSequence;

    /// <summary>Raised when the loader has disappeared completely.</summary>
    public event Action? OnLoaderHide;

    ISplashHelper SplashHelper => splashHelper ??= new SplashHelper();

    protected override void WhenCreated() => (loaderAlpha, backAlpha, spinnerAlpha) = (loaderImage.Alpha, backImage.Alpha, spinner.Exists() ? spinner.Alpha : 1);

    public void Show()
    {
        Tweens.Kill(this);
        (loaderImage.Alpha, backImage.Alpha) = (loaderAlpha, backAlpha);
        loaderImage.SceneObject.IsActive = true;
        loaderImage.Texture = SplashHelper.LoadSplash();
        if (loaderImage.Texture is not null)
            (loaderLayoutElement.PreferredWidth, loaderLayoutElement.PreferredHeight) = (SplashHelper.SplashSize.X, SplashHelper.SplashSize.Y);
        backImage.SceneObject.IsActive = true;
        (backLayoutElement.PreferredWidth, backLayoutElement.PreferredHeight) = Application.ScreenSize;
        ShowSpinner(!hideSpinner);
        loaderImage.Transform.ScaleTo(scaleMultiplier, scaleDuration).From(1).WithId(this);
        if (fadeInDuration <= 0)
            return;
        loaderImage.Alpha = 0;
        showSequence = Tweens.Sequence().WithId(this).Append(Fade(loaderImage, 1, fadeInDuration));
        if (hideSpinner || !spinner.Exists())
            return;
        spinner.Alpha = 0;
        showSequence.Join(Fade(spinner, 1, fadeInDuration));
    }

    public void Hide()
    {
        if (fadeOutDuration <= 0)
        {
            Finish();
            return;
        }
        showSequence?.Kill();
        Fade(backImage, 0, fadeOutDuration);
        if (!hideSpinner && spinner.Exists())
            Fade(spinner, 0, fadeOutDuration);
        Fade(loaderImage, 0, fadeOutDuration).WhenCompleted(Finish);
    }

    ShareTween Fade(Graphic picture, float alpha, float seconds)
    {
        var fade = picture.FadeTo(alpha, seconds).WithId(this);
        return fadeCurve is null ? fade : fade.Eased(fadeCurve);
    }

    void ShowSpinner(bool isShown)
    {
        if (spinner.Exists())
            (spinner.SceneObject.IsActive, spinner.Alpha) = (isShown, spinnerAlpha);
    }

    void Finish()
    {
        backImage.SceneObject.IsActive = loaderImage.SceneObject.IsActive = false;
        ShowSpinner(false);
        OnLoaderHide?.Invoke();
        if (destroyOnHide)
            Scenery.Destroy(SceneObject);
    }

    protected override void WhenDestroyed()
    {
        Tweens.Kill(this);
        SplashHelper.UnloadSplash(loaderImage.Texture);
    }
}
