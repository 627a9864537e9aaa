namespace Brakkel.UI;

/// A screen that has an own answer to the back button. On a keyboard that is Escape.
public interface IBackButtonHandler
{
    /// False hands it on to what lies below.
    bool OnBackButtonPressed();
}
