using Brakkel.Engine;

namespace Modules.Sound.Legacy;

/// Waits for its clip to be loaded.
public sealed class StreamingSoundObject : SingleSoundObject
{
    bool waitForLoading;

    public override void Play(float delay, float fadeIn)
    {
        waitForLoading = true;
        IsPaused = true;
        var link = SubItem!.clipref!;
        SoundsManager.Instance!.StreamingAudioBuffer.LoadClip(link.Name, link.FullPath, SubItem.AndroidIsStreaming, clip =>
        {
            if (!this.Exists() || !waitForLoading)
                return;
            waitForLoading = false;
            if (clip is null)
            {
                CustomDebug.LogWarning("Loaded audio clip is null. Name : " + link.Name);
                // Nothing will come any more, so it may go.
                IsPaused = false;
                return;
            }
            Source.Clip = clip;
            base.Play(delay, fadeIn);
        });
    }

    protected override bool IsFinish()
    {
        if (!base.IsFinish())
            return false;
        Callback?.Invoke();
        return true;
    }
}
