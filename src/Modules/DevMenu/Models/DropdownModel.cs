namespace Modules.DevMenu;

/// Chosen from a menu that unfolds. A place that there is not is shown as nothing, and not told.
public class DropdownModel : ChoiceModel<DropdownView>;
