namespace Brakkel.UI;

/// <summary>Keeps labels that are marked with <see cref="LocalizationAttribute"/> in the player's language.</summary>
public interface ILocalizationSetter
{
    void InitLocalizable(ILocalizable localizable);
    void Remove(ILocalizable localizable);
    void Clear();
}
