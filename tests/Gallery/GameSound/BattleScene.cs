using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Sound;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// <summary>About the loudest moment of the game: a strong squad on its way to the boss, with all sounds of a level.</summary>
sealed class BattleScene : GalleryScene
{
    static readonly string[] squad = ["Archer", "Warrior", "Crossbow", "Hammer", "IceWizard", "Shaman", "Viking", "GnomeBomber"];

    public override string Name => "Sound: a battle and its boss";
    public override float BestMoment => 6;

    public override void Open()
    {
        LevelStage.AddSound();
        LevelStage.Open();
        var hub = ServicesHub.Instance;
        new RoomSounds(hub.EventsService, hub.LevelService, hub.SoundService).Initialize();
        LevelStage.Start(chapter: 0, level: 9);
        LevelStage.Call(squad, strength: 8);
        new SceneObject("Guide").AddComponent<Guide>();
        hub.SoundService.PlayMusic(SoundKeys.music_gameplay);
    }
}
