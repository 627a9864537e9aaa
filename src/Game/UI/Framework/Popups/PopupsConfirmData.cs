namespace Brakkel.UI;

/// What may differ about a question.
public sealed class PopupsConfirmData
{
    public string? ButtonTextOk, ButtonTextCancel;
    public bool ShouldHideCancelButton;
}
