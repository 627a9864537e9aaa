using Brakkel.Battle.Levels;
using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// Lets the figures of the story talk. Stands in until they have their screen: nobody says a word, and it is over in the next frame.
public class UiViewDialogPresenter : UiPresenter
{
    protected readonly Subject<bool> onAnimateOut = new();

    /// The screen goes.
    public Observable<bool> OnAnimateOut => onAnimateOut;
    /// Called once.
    public Action? OnDialogCompleted { get; set; }

    public virtual void ShowDialog(List<PhraseInfo> phrases) => Streams.NextFrame().Subscribe(_ =>
    {
        var completed = OnDialogCompleted;
        OnDialogCompleted = null;
        completed?.Invoke();
        onAnimateOut.OnNext(true);
    });
}
