using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.UI;
using Modules.Injection;

namespace Brakkel.Gallery;

sealed class NextStairScene : MenuWindowScene
{
    public override string Name => "Menu: the next step of the stairs";

    protected override void Show(DiContainer own, Canvas canvas)
    {
        own.Instance<ICascadeEventDataService>(new SampleStairs());
        own.BindTransientViewPresenter<UiViewCascadeEventInfo, UiViewCascadeEventInfo.Factory, UiViewCascadeEventInfoPresenter>(
            Engine.Screens.Find(nameof(UiViewCascadeEventInfo))!.GetComponent<UiView>()!, canvas);
        own.Start();
        own.Resolve<UiViewCascadeEventInfoPresenter>().Show();
    }
}
