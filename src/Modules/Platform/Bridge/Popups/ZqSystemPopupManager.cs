using Brakkel.Engine;

namespace Modules.Platform;

/// The device's messages for modules that know no device. Here only the kind without buttons is shown.
public static class ZqSystemPopupManager
{
    const string NoSystemPopupManagerText = "ZqSystemPopupManager: You need to Initialize() it first!";

    /// By key: what a button of a native message is to call.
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

    /// Called from native code, once for each key.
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

    /// Gives the key under which the method can be called; empty for none.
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
