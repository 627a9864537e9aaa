using Brakkel.Engine;

namespace Modules.Platform;

/// <summary>Keeps the game from rotating while auto-rotation is disabled in the device's settings.</summary>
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

    /// <summary>Checks the setting again, because the player may just have changed it.</summary>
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
