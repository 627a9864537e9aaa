namespace Brakkel.UI;

/// <summary>Optional changes to the buttons of a confirmation popup.</summary>
public sealed class PopupsConfirmData
{
    public string? ButtonTextOk, ButtonTextCancel;
    public bool ShouldHideCancelButton;
}
