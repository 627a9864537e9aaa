namespace Brakkel.UI;

/// Knows which views are on screen, and whose they are.
public interface IUIViewRegistryService
{
    void MapPresenterToView(UiView view, IUiPresenterCommon presenter);
    void UnmapPresenterFromView(UiView view, IUiPresenterCommon presenter);
    /// Offers the views one by one, as they lie on each other, until one is taken. Not every view has a presenter.
    bool Visit(Func<UiView, IUiPresenterCommon?, bool> visitorCallback, bool mostVisibleToLeastVisibleOrder);
    /// Whether there is such a view, wherever it lies. It may be asked all the time; the answer must not show or hide any.
    bool IsAny(Func<UiView, IUiPresenterCommon?, bool> isSuch);
}
