using Brakkel.Engine;

namespace Modules.Platform;

/// Keeps the picture the way round it is while the player has switched off that his device turns it.
public sealed class AndroidAutoRotationLock : Component
{
    bool autorotateToPortrait, autorotateToPortraitUpsideDown, autorotateToLandscapeLeft, autorotateToLandscapeRight;

    protected override void WhenCreated()
    {
        Scenery.KeepAcrossScenes(SceneObject);
        (autorotateToPortrait, autorotateToPortraitUpsideDown) = (ScreenRotation.ToPortrait, ScreenRotation.ToPortraitUpsideDown);
        (autorotateToLandscapeLeft, autorotateToLandscapeRight) = (ScreenRotation.ToLandscapeLeft, ScreenRotation.ToLandscapeRight);
        Apply();
    }

    /// He may come back from his settings.
    protected override void WhenFocused(bool focused)
    {
        if (focused)
            Apply();
    }

    void Apply()
    {
        bool isAllowed = AndroidScreenOrientationUtility.AllowAutoRotation;
        ScreenRotation.ToPortrait = isAllowed && autorotateToPortrait;
        ScreenRotation.ToPortraitUpsideDown = isAllowed && autorotateToPortraitUpsideDown;
        ScreenRotation.ToLandscapeLeft = isAllowed && autorotateToLandscapeLeft;
        ScreenRotation.ToLandscapeRight = isAllowed && autorotateToLandscapeRight;
    }
}
