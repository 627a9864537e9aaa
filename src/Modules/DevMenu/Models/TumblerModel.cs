namespace Brakkel.Tools.DevMenu;

/// On or off.
public class TumblerModel : PlainModel<TumblerView, bool>;
