using System.Numerics;
using Brakkel.Engine;
using Modules.Sound;

namespace Brakkel.Tests.Sound;

/// <summary>The base class of tests with the sound module as the game starts it, with music and sounds switched on.</summary>
public abstract class SoundModuleTest : GameTest
{
    /// <summary>A silent sound that lasts a tenth of a second.</summary>
    protected readonly SoundClip Beep = new("beep", new float[SoundClip.Rate / 10]);
    protected ISoundManager Module { get; private set; }

    protected SoundModuleTest()
    {
        var module = Scenery.Instantiate(Assets.Load<SceneObject>("Prefabs/Services/Services_Sound")!).GetComponent<SoundDecorator>()!;
        module.InitializeService(Core.Services.Container, static () => { }, static (_, _) => { });
        Module = module;
    }

    protected static AudioSourceWrapper Source => Assets.Load<AudioSourceWrapper>("Prefabs/Services/Services_SoundSource")!;

    protected void UseRoomForTen()
    {
        var module = new SoundManager(Source, 10, silenceNoSoundExceptions: true);
        module.InitializeService(Core.Services.Container, null, null);
        Module = module;
    }

    /// <summary>Plays the beep under this key, after registering it as a known sound.</summary>
    protected IAudioSourceWrapper Play(string key = "beep", bool loops = true, bool canGiveWay = true, Action<IAudioSourceWrapper>? onEnd = null)
    {
        var config = new SoundConfig { Loop = loops };
        config.Initialize(Beep);
        Module.AddSound(key, config, replaceIfExists: false);
        var sound = Module.Play(key, Vector3.Zero, onEnd)!;
        sound.CanBeStoppedAutomatically = canGiveWay;
        return sound;
    }
}
