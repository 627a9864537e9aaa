namespace Modules.General.Abstraction.Privacy;

/// <summary>The texts of the two privacy dialogs.</summary>
public interface IPrivacyPopupContentTexts
{
    event Action? OnSystemPopupsContentTextsChanged;
    PopupContentTexts FirstSystemPopupContentTexts { get; }
    PopupContentTexts SecondSystemPopupContentTexts { get; }
    PopupContentTexts? OfType(SystemPopupType systemPopupType);
}
