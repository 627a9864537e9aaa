using System.Text.Json;

namespace Brakkel.Engine;

/// The text of a behaviour tree (`content/Trees`), from which each character grows his own.
/// <code>
/// { "variables": { "Patience": 3 },
///   "root": { "parallel": [
///     { "repeat": { "task": "IncreaseAttackTimer" } },
///     { "repeat": { "if": { "task": "EnemyIsDeath" }, "sequence": [{ "task": "EnemyIdle", "ShouldBlockRotation": true }] } } ] } }
/// </code>
/// A node has one of `task`, `sequence`, `selector`, `parallel`, `repeat` (with `times` or `until`) and `not`,
/// and maybe an `if`, which is asked in every frame.
/// A task's other members are its fields. For a shared field, "$Name" names a variable and any other value stands for itself;
/// left out, it is the variable of the field's own name.
public sealed class TreePlan
{
    public readonly string Path;
    internal readonly JsonElement Text;

    TreePlan(string path, JsonElement text) => (Path, Text) = (path, text);

    /// A tree that has no file; the path stands in messages.
    public static TreePlan Parse(string path, string text) => new(path, JsonDocument.Parse(text).RootElement);

    /// For <see cref="Assets"/>.
    internal static TreePlan? Load(string path) =>
        ContentFiles.Find(path, ".json") is { } file ? new(path, ContentFiles.Parse(file).RootElement) : null;

    /// Grows every tree once and reports its mistakes.
    public static void Check()
    {
        foreach (string path in ContentFiles.Below("Trees"))
            new TreeReader(Load(path)!).Read();
    }
}
