using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A short visual effect, such as a flying coin or a flash.</summary>
public class UiFxItem : UiView
{
    [Bound(Optional = true)] UiParticles[] particleSystems = [];
    [Bound(Optional = true)] Transform? bounceRoot;

    public Transform BounceRoot => bounceRoot.Exists() ? bounceRoot : Transform;

    public void StartParticles()
    {
        foreach (var particles in particleSystems)
            particles.Play();
    }

    public void StopPlayParticles()
    {
        foreach (var particles in particleSystems)
            particles.Stop();
    }
}
