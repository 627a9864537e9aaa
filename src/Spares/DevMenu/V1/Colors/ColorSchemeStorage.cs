using Brakkel.Core;

namespace Modules.DevMenu.V1;

/// <summary>The colour schemes of the project for the older developer menu.</summary>
public class ColorSchemeStorage : ScriptableSingleton<ColorSchemeStorage>
{
    List<ColorScheme> schemes = [];

    public List<ColorScheme> Schemes => schemes;

    public int GetMaxSchemeId() => schemes.Count == 0 ? -1 : schemes.Max(static s => s.schemeId);
}
