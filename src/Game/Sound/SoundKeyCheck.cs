using System.Reflection;
using Brakkel.Composition;
using Brakkel.Engine;
using Modules.Sound;

namespace Brakkel.Sound;

/// <summary>Checks that all sounds named in code exist, because missing sounds would simply be silent in the game.</summary>
static class SoundKeyCheck
{
    const string Holder = nameof(SoundConfigsHolder) + ".json";

    public static void Run()
    {
        foreach (var (key, config) in SoundConfigsHolder.Instance.PresetSoundConfigs)
            if (!config.IsValidConfig)
                ContentReport.Mistake(Holder, key, "has no sound.");
        Ask(typeof(SoundKeys), Named.Sound);
        Ask(typeof(SoundSets), Named.SoundSet);
    }

    static void Ask(Type constants, Named what)
    {
        foreach (var field in constants.GetFields(BindingFlags.Public | BindingFlags.Static))
            if (Known.FindFault(what, (string)field.GetValue(null)!) is { } fault)
                ContentReport.Mistake(constants.Name, field.Name, fault);
    }
}
