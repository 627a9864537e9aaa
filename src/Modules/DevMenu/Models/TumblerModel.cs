namespace Modules.DevMenu;

/// On or off.
public class TumblerModel : PlainModel<TumblerView, bool>;
