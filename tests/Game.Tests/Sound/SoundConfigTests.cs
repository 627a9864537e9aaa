using Brakkel.Engine;
using Modules.Sound;

namespace Brakkel.Tests.Sound;

public class SoundConfigTests : GameTest
{
    readonly SoundClip clip = new("beep", [0]);
    readonly Dictionary<string, int> limits = [];
    readonly SoundDictionaryProvider provider;

    public SoundConfigTests() => provider = new([], limits);

    [Fact]
    public void A_sound_keeps_to_its_template_but_for_what_is_its_own()
    {
        var config = Assets.Load<SoundConfigsHolder>("SoundConfigsHolder")!.PresetSoundConfigs["enemy_bull_dash"];
        Assert.Equal((0.94f, config.Template!.SpatialBlend, config.Template.SoundLimit), (config.Pitch, config.SpatialBlend, config.SoundLimit));
        var other = (SoundConfig)config.Copy();
        other.SpatialBlend = 1;
        Assert.Equal((1f, config.Template.MinDistance), (other.SpatialBlend, other.MinDistance));
        Assert.Equal(SoundConfigPropertyFlags.Pitch | SoundConfigPropertyFlags.SpatialBlend, other.Mask);
    }

    [Fact]
    public void Added_sounds_win_over_dictionaries_and_limits_stay()
    {
        var forest = new InterchangeableSoundConfigsHolder();
        forest.Add("owl", new SoundConfig { SoundLimit = 1 });
        forest.Add("wind", new SoundConfig());
        provider.AddDictionary(forest);
        provider.AddSound("wind", clip, limiter: 3, replaceIfExists: false);
        provider.AddSound("wind", clip, limiter: null, replaceIfExists: true);
        Assert.Equal((false, true), (provider.ContainsSound("owl"), provider.TryGetSoundConfig("owl", out _)));
        Assert.NotSame(forest.PresetSoundConfigs!["wind"], provider.GetSoundConfig("wind"));
        provider.RemoveDictionary(forest);
        Assert.Null(provider.GetSoundConfig("owl"));
        Assert.Equal([("owl", 1), ("wind", 3)], limits.OrderBy(static l => l.Key).Select(static l => (l.Key, l.Value)));

        provider.RemoveDictionary(forest);
        provider.AddDictionary(null);
        Assert.Equal(["SoundManager doesn't have dictionary ", "ConfigsHolder is null"], Logged);
    }

    [Fact]
    public async Task A_referenced_clip_is_loaded_when_it_is_wanted()
    {
        var config = new SoundConfig();
        using var json = System.Text.Json.JsonDocument.Parse("""
            { "isReferencedAsset": true, "soundReferencedModel": { "assetReference": { "fullPath": "Assets/Resources/Sounds/sword_hit.wav" } } }
            """);
        new FieldBinder("test").Fill(config, json.RootElement);
        Assert.True(config.IsValidConfig);
        Assert.Equal("sword_hit", (await config.GetClip())?.Name);
    }
}
