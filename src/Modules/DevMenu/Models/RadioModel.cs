namespace Modules.DevMenu;

/// <summary>A choice among options that are all visible. The value is the index of the chosen option.</summary>
public class RadioModel : PlainModel<RadioView, int>
{
    string[] options = [];

    public string[] Options { get => options; set => Set(ref options, value); }
}
