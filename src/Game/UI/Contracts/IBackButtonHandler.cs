namespace Brakkel.UI;

/// <summary>Implemented by screens that respond to the back button, which is Escape on a keyboard.</summary>
public interface IBackButtonHandler
{
    /// <summary>Returns false to pass the press on to the view below.</summary>
    bool OnBackButtonPressed();
}
