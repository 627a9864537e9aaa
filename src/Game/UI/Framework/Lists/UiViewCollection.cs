namespace Brakkel.UI;

/// A list whose items are nothing but views; who fills it knows what they are.
public class UiViewCollection : UiCollection<UiView>;
