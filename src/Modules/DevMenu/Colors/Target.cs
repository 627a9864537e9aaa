using System.Globalization;

namespace Modules.DevMenu;

/// <summary>A part of the game that a colour scheme can recolour. It has one or more colours.</summary>
public class Target
{
    /// <summary>Separates the target's id from the index of the colour in a colour id.</summary>
    const char IdClue = '.';

    public string displayName = "";
    public string id = Guid.NewGuid().ToString();
    public TargetTypes type;
    public MaterialSet materialSet = new();

    /// <summary>The names of the target's colours.</summary>
    public IReadOnlyList<string> ShaderParams => type switch
    {
        TargetTypes.MaterialSet => materialSet.DisplayNames,
        TargetTypes.LineRenderer or TargetTypes.TrailRenderer => ["startColor", "endColor"],
        _ => ["color"],
    };

    /// <summary>Returns the id of a colour, or an empty text if the index is negative.</summary>
    public string ColorId(int index) => index < 0 ? "" : id + IdClue + index.ToString(CultureInfo.InvariantCulture);
    public string ColorId(string parameter) => ColorId(ShaderParams.ToList().IndexOf(parameter));

    public static string IdOf(string colorId) => colorId.Split(IdClue)[0];
}
