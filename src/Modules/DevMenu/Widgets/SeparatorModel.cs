namespace Brakkel.Tools.DevMenu;

/// A heading.
public class SeparatorModel : LabelledModel<SeparatorView>;
