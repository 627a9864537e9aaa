namespace Modules.DevMenu;

/// <summary>A switch that is on or off.</summary>
public class TumblerModel : PlainModel<TumblerView, bool>;
