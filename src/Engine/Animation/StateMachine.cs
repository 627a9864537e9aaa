using System.Text.Json;

namespace Brakkel.Engine;

/// The rules by which animators choose their clips (`content/Animators`). Several animators share one:
/// a clip's name is a word that each figure takes its own way, and states whose clip something lacks do not exist for it.
/// <code>
/// { "parameters": { "SpeedMultiplier": 1 },               those that do not start at 0
///   "calls": { "strike": "OnHitEvent" },                  which operation of the object's components a clip's event calls,
///                                                         where it is not simply the one of the event's own name
///   "layers": [                                           the later ones lie on top of the first
///     { "idle": { "next": { "walk": "isWalking" } },      the first state is the one to start with
///       "walk": { "speed": "SpeedMultiplier", "next": { "idle": "!isWalking" } },
///       "death": { "when": ["isDead", "isImpaled"], "last": true } },
///     { "none": { "clip": "" },                           shows nothing, so the layers below are seen
///       "attack": { "when": "attack", "next": { "none": "end" }, "hooks": { "StateBehaviour": { "useAttackSkill": true } } } } ] }
/// </code>
/// Of a state: `clip` is the word, if it is not the state's name; `speed` a parameter or a number; `fade` the seconds in which it
/// takes over from the one before; `next` leads to others; `when` brings it on from any other state of its layer, and by a trigger
/// from itself; a `last` state is left by its `next` alone. Conditions are described in <see cref="Condition"/>.
public sealed class StateMachine
{
    static readonly Dictionary<string, StateMachine?> known = new(StringComparer.OrdinalIgnoreCase);

    internal readonly MachineState[][] Layers;
    internal readonly Dictionary<string, string> Calls = new(StringComparer.Ordinal);
    internal readonly List<(int Id, float Value)> Starts = [];

    /// Null if there is none of this name.
    internal static StateMachine? Load(string name)
    {
        if (name.Length == 0)
            return null;
        if (!known.TryGetValue(name, out var machine))
            known[name] = machine = Read(name);
        return machine;
    }

    static StateMachine? Read(string name)
    {
        string path = $"Animators/{name}";
        if (ContentFiles.Find(path, ".json") is not { } file)
            return null;
        try
        {
            return new(path + ".json", ContentFiles.Parse(file).RootElement);
        }
        catch (InvalidOperationException)
        {
            ContentReport.Mistake(path + ".json", "", "A member holds a value of the wrong kind.");
            return null;
        }
    }

    /// For the check of all content: clips, and the machines that play them.
    public static void Check()
    {
        foreach (string rig in ContentFiles.Names("Rigs"))
            foreach (string clip in ContentFiles.Names($"Clips/{rig}"))
                FigureClip.Read(Rig.Load(rig), clip);
        foreach (string clip in ContentFiles.Names("Clips/interface"))
            ElementClip.Read(clip);

        FigureModel[] figures = [.. ContentFiles.Names("Figures").Select(f => FigureModel.Load(f)!)];
        known.Clear();
        foreach (string path in ContentFiles.Below("Animators"))
            foreach (var state in Load(path["Animators/".Length..])?.Layers.SelectMany(l => l) ?? [])
            {
                state.MakeHooks();
                if (state.Clip.Length > 0 && ElementClip.Load(state.Clip) is null && !Array.Exists(figures, f => f.Clip(state.Clip) is not null))
                    ContentReport.Mistake(path + ".json", state.Name, $"Nothing has a clip '{state.Clip}'.");
            }
    }

    StateMachine(string file, JsonElement text)
    {
        Layers = [];
        foreach (var member in text.EnumerateObject())
            switch (member.Name)
            {
                case "parameters":
                    Starts.AddRange(member.Value.EnumerateObject().Select(p => (Animator.Id(p.Name), p.Value.GetSingle())));
                    break;
                case "calls":
                    foreach (var call in member.Value.EnumerateObject())
                        Calls[call.Name] = call.Value.GetString()!;
                    break;
                case "layers":
                    Layers = [.. member.Value.EnumerateArray().Select(l => ReadLayer(file, l)).Where(l => l.Length > 0)];
                    break;
                default:
                    ContentReport.Mistake(file, member.Name, "State machines have no such member.");
                    break;
            }
    }

    static MachineState[] ReadLayer(string file, JsonElement layer)
    {
        string[] names = [.. layer.EnumerateObject().Select(s => s.Name)];
        return [.. layer.EnumerateObject().Select(s => new MachineState(file, s.Name, s.Value, names))];
    }
}
