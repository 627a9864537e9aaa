namespace Modules.General.Abstraction.Privacy;

/// <summary>The texts of one system dialog.</summary>
public class PopupContentTexts
{
    public PopupContentTexts() { }

    public PopupContentTexts(string header, string message, string firstButtonText, string secondButtonText) =>
        UpdateAll(header, message, firstButtonText, secondButtonText);

    public string? Header { get; set; }
    public string? Message { get; set; }
    public string? FirstButtonText { get; set; }
    public string? SecondButtonText { get; set; }

    public PopupContentTexts WithHeader(string text)
    {
        Header = text;
        return this;
    }

    public PopupContentTexts WithMessage(string text)
    {
        Message = text;
        return this;
    }

    public PopupContentTexts WithFirstButtonText(string text)
    {
        FirstButtonText = text;
        return this;
    }

    public PopupContentTexts WithSecondButtonText(string text)
    {
        SecondButtonText = text;
        return this;
    }

    public void UpdateAll(string header, string message, string firstButtonText, string secondButtonText) =>
        (Header, Message, FirstButtonText, SecondButtonText) = (header, message, firstButtonText, secondButtonText);
}
