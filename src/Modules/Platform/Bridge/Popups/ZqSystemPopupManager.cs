using Brakkel.Engine;

namespace Modules.Platform;

/// <summary>
/// Shows native messages for modules that don't depend on a particular device. On a desktop, only messages without buttons
/// are shown, and they can't be hidden again.
/// </summary>
public static class ZqSystemPopupManager
{
    const string NoSystemPopupManagerText = "ZqSystemPopupManager: You need to Initialize() it first!";

    /// <summary>The callbacks of the buttons in native messages, by key.</summary>
    static readonly Dictionary<string, Action> sendersCallback = [];
    static bool isInitialized;

    public static void Initialize()
    {
        StaticState.Register(static () =>
        {
            isInitialized = false;
            sendersCallback.Clear();
        });
        isInitialized = true;
    }

    public static void ShowPopupWithoutButtons(string? title, string? message)
    {
        CheckInitialization();
        ZqActivity.ShowPopup(CheckText(title), CheckText(message), isCancelable: false, buttons: null, isBoldAcceptButton: false);
    }

    public static void HidePopupWithoutButtons() => CheckInitialization();

    public static void ShowPopUp(string? title, string? message, string? buttonTitle, Action? callback) => CheckInitialization();

    public static void ShowPopUpWithTwoButtons(string? title, string? message, string? firstButtonTitle, string? secondButtonTitle, Action? firstCallback, Action? secondCallback,
        bool isVerticalLayout, bool isSecondButtonBold = false) => CheckInitialization();

    /// <summary>Called by native code when a button was pressed. Each key can be used only once.</summary>
    public static void PopUpManagerCallback(string callbackKey)
    {
        if (sendersCallback.Remove(callbackKey, out var callback))
            callback();
    }

    public static string CheckText(string? text)
    {
        if (text is null)
            CustomDebug.LogWarning("Provided value is null");
        return text ?? "";
    }

    /// <summary>Stores a callback and returns the key with which native code can call it, or an empty text if the callback is null.</summary>
    public static string CheckCallback(Action? callback)
    {
        if (callback is null)
            return "";
        string key = Guid.NewGuid().ToString();
        sendersCallback.Add(key, callback);
        return key;
    }

    static void CheckInitialization()
    {
        if (!isInitialized)
            throw new InvalidOperationException(NoSystemPopupManagerText);
    }
}
