using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using R3;

namespace Brakkel.UI;

/// Heroes who would like to come along stand at their levels on the map, and say so when they are pressed.
/// Where the player has been already they would have only their offer to show, and there are no offers yet.
sealed class MapTrialMissions(List<UiViewLocation> chapters, IPlayer player, StoryDialogsController storyDialogsController, SignalBus signalBus)
{
    static TrialMissionDatas Missions => DataHub.Instance.TrialMissionDatas;

    public void ShowFigures()
    {
        for (int i = 0; i < chapters.Count && i <= player.CurrentChapter; i++)
            for (int k = 0; k < chapters[i].ButtonsLocationMarker.Count; k++)
                ShowFigure(chapters[i].ButtonsLocationMarker[k], i, k);
    }

    void ShowFigure(UiViewMarkerMissionItem marker, int chapter, int level)
    {
        if (marker.TrialMissionMapView.Exists())
            Scenery.Destroy(marker.TrialMissionMapView.SceneObject);
        bool isBehind = chapter < player.CurrentChapter || level < player.CurrentLevel;
        if (isBehind || Missions.FindMissionByLocationIndex(level, chapter) is not { } mission
            || ServicesHub.Instance.AssetServices.Ui.Instantiate<UiViewTrialMissionMapCharacter>(Missions.TrialMissionMapViewTemplate, marker.TrialMissionRoot) is not { } figure)
            return;
        marker.TrialMissionMapView = figure;
        (figure.LocationIndex, figure.ChapterIndex) = (level, chapter);
        figure.Image.Sprite = Missions.GetMapImageByCharacterId(mission.TrialCharacterCardId);
        figure.EnableButtonEffects();
        figure.AddSignalClick(signalBus);
        figure.Button.Clicked.Subscribe(_ => Speak(figure)).AddTo(figure);
    }

    void Speak(UiViewTrialMissionMapCharacter figure)
    {
        if (Missions.FindMissionByLocationIndex(figure.LocationIndex, figure.ChapterIndex) is not { } mission)
            return;
        bool isNext = (figure.ChapterIndex, figure.LocationIndex) == (player.CurrentChapter, player.CurrentLevel);
        storyDialogsController.ShowTrialMissionDialog(isNext ? mission.MissionStartedDialog : mission.MissionNotReadyDialog, null);
    }
}
