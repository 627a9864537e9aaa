namespace Brakkel.Meta;

/// <summary>The effect of a booster. Content files choose the class that implements it.</summary>
public interface IBooster
{
    /// <summary>Creates a booster with the same settings. The one from the content files is only a template and is never used itself.</summary>
    IBooster Copy();
    void Use();
}
