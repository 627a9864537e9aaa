using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.UI;
using Modules.Injection;

namespace Brakkel.Gallery;

sealed class StairsScene : MenuWindowScene
{
    public override string Name => "Menu: the stairs of an event";

    protected override void Show(DiContainer own, Canvas canvas)
    {
        own.Instance<ICascadeEventDataService>(new SampleStairs());
        Open<UiViewCascadeEvent, UiViewCascadeEventPresenter>(own, canvas);
    }
}
