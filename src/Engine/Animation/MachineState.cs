using System.Text.Json;

namespace Brakkel.Engine;

/// <summary>One state of a state machine, as read from its file.</summary>
sealed class MachineState
{
    public readonly string Name;
    public readonly int Id;
    /// <summary>The name of the clip to play; empty for a state that shows nothing.</summary>
    public readonly string Clip;
    public readonly float Speed = 1, Fade = 0.12f;
    /// <summary>The parameter that multiplies the speed; 0 for none.</summary>
    public readonly int SpeedParameter;
    public readonly bool IsLast;
    public readonly Condition? When;
    /// <summary>The states that can follow, in the order in which they are tried.</summary>
    public readonly (int State, Condition If)[] Next = [];
    readonly JsonProperty[] hooks = [];
    readonly string file;

    public MachineState(string file, string name, JsonElement text, string[] all)
    {
        (this.file, Name, Id, Clip) = (file, name, Animator.Id(name), name);
        foreach (var member in text.EnumerateObject())
        {
            var value = member.Value;
            switch (member.Name)
            {
                case "clip": Clip = value.GetString()!; break;
                case "speed" when value.ValueKind == JsonValueKind.Number: Speed = value.GetSingle(); break;
                case "speed": SpeedParameter = Animator.Id(value.GetString()!); break;
                case "fade": Fade = value.GetSingle(); break;
                case "last": IsLast = value.GetBoolean(); break;
                case "when": When = new(value, At("when")); break;
                case "next": Next = [.. value.EnumerateObject().Select(n => (State(n.Name), new Condition(n.Value, At($"next.{n.Name}")))).Where(n => n.Item1 >= 0)]; break;
                case "hooks": hooks = [.. value.EnumerateObject()]; break;
                default: At(member.Name)("States have no such member."); break;
            }
        }

        int State(string other)
        {
            int index = Array.IndexOf(all, other);
            if (index < 0)
                At("next")($"This layer has no state '{other}'.");
            return index;
        }
    }

    Action<string> At(string member) => problem => ContentReport.Mistake(file, $"{Name}.{member}", problem);

    /// <summary>Creates the hooks of this state for one animator. A hook whose class doesn't exist is reported and left out.</summary>
    public StateHook[] MakeHooks()
    {
        if (hooks.Length == 0)
            return [];
        var made = new List<StateHook>();
        foreach (var hook in hooks)
            if (DataClasses.Find(hook.Name, typeof(StateHook)) is { } type)
            {
                made.Add((StateHook)Activator.CreateInstance(type, nonPublic: true)!);
                new FieldBinder(file).Fill(made[^1], hook.Value, $"{Name}.hooks.{hook.Name}");
            }
            else
                ContentReport.Mistake(file, $"{Name}.hooks", $"There is no class '{hook.Name}'.");
        return [.. made];
    }
}
