namespace Brakkel.Tools.DevMenu;

/// On or off.
public class TumblerModel : ValueModel<TumblerView, bool>
{
    public Action<bool>? onChange;

    protected override void Tell() => onChange?.Invoke(Value);
}
