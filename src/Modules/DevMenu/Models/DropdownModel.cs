namespace Modules.DevMenu;

/// <summary>A choice from a drop-down list. An invalid index shows an empty text and raises no callbacks.</summary>
public class DropdownModel : ChoiceModel<DropdownView>;
