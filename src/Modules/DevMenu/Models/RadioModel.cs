namespace Modules.DevMenu;

/// One of several that are all seen, by its place.
public class RadioModel : PlainModel<RadioView, int>
{
    string[] options = [];

    public string[] Options { get => options; set => Set(ref options, value); }
}
