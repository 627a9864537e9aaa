using System.Globalization;

namespace Modules.DevMenu;

/// One part of a colour scheme, with one or more colours.
public class Target
{
    /// Stands between a target's id and the number of the colour.
    const char IdClue = '.';

    public string displayName = "";
    public string id = Guid.NewGuid().ToString();
    public TargetTypes type;
    public MaterialSet materialSet = new();

    /// The names of its colours.
    public IReadOnlyList<string> ShaderParams => type switch
    {
        TargetTypes.MaterialSet => materialSet.DisplayNames,
        TargetTypes.LineRenderer or TargetTypes.TrailRenderer => ["startColor", "endColor"],
        _ => ["color"],
    };

    /// Empty for a colour that it has not.
    public string ColorId(int index) => index < 0 ? "" : id + IdClue + index.ToString(CultureInfo.InvariantCulture);
    public string ColorId(string parameter) => ColorId(ShaderParams.ToList().IndexOf(parameter));

    public static string IdOf(string colorId) => colorId.Split(IdClue)[0];
}
