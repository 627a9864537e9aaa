namespace Brakkel.UI;

/// <summary>A list whose items can be any views. The code that fills the list knows their types.</summary>
public class UiViewCollection : UiCollection<UiView>;
