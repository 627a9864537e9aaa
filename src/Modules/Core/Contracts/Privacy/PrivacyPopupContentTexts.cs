namespace Modules.General.Abstraction.Privacy;

public abstract class PrivacyPopupContentTexts : IPrivacyPopupContentTexts
{
    public virtual PopupContentTexts? OfType(SystemPopupType systemPopupType) => systemPopupType switch
    {
        SystemPopupType.None => null,
        SystemPopupType.First => FirstSystemPopupContentTexts,
        SystemPopupType.Second => SecondSystemPopupContentTexts,
        _ => throw new ArgumentOutOfRangeException(nameof(systemPopupType), systemPopupType, null),
    };

    public abstract event Action? OnSystemPopupsContentTextsChanged;
    public abstract PopupContentTexts FirstSystemPopupContentTexts { get; }
    public abstract PopupContentTexts SecondSystemPopupContentTexts { get; }
}
