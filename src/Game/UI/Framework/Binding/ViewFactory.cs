using Brakkel.Engine;
using Modules.Injection;

namespace Brakkel.UI;

/// Makes copies of a view that have all the services they ask for. Each view that comes more than once has its own kind,
/// by which others ask for it: `public sealed class Factory : ViewFactory&lt;UiViewLottery&gt;;`
public abstract class ViewFactory<TView> where TView : UiView
{
    internal DiContainer Container { get; set; } = null!;
    internal UiView Template { get; set; } = null!;
    /// Where the copies go; null leaves that to the one who asks for them.
    internal Transform? Parent { get; set; }

    public TView Create() => (TView)Container.Instantiate(Template, Parent);
}
