namespace Brakkel.UI;

/// Keeps marked labels in the player's language.
public interface ILocalizationSetter
{
    void InitLocalizable(ILocalizable localizable);
    void Remove(ILocalizable localizable);
    void Clear();
}
