using System.Numerics;
using Brakkel.Engine;
using Brakkel.Sound;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// <summary>Shows how the game mixes its sounds: a crowd of any size over each piece of music, with the player's sound switches.</summary>
sealed class MixScene : GalleryScene
{
    public override string Name => "Sound: a fight over music";
    public override float BestMoment => 3;

    public override void Open()
    {
        var module = LevelStage.AddSound();
        var service = new SoundService();
        var crowd = new SceneObject("Crowd").AddComponent<Crowd>();
        crowd.Sounds = service;

        var page = Sheet.Open("The mix");
        page.Frame("panel/inner-dark", 20, 176, 1040, 190).On.SceneObject.AddComponent<LevelMeter>();
        int placed = 0;
        foreach (string name in (string[])["music_menu", "music_gameplay", "music_boss"])
            Add("red", name[6..], () => service.PlayMusic(name));
        Add("red", "no music", service.StopMusic);
        foreach (int fighters in (int[])[0, 4, 10, 22])
            Add("blue", fighters == 0 ? "peace" : $"{fighters} fight", () => crowd.Fighters = fighters);
        Add("green", "effects", () => service.IsSoundEnabled = !service.IsSoundEnabled);
        Add("green", "music", () => service.IsMusicEnabled = !service.IsMusicEnabled);
        Add("green", "advert", () => module.SetBlocked(true, "advert"));
        Add("green", "advert over", () => module.SetBlocked(false, "advert"));
        service.PlayMusic("music_gameplay");

        void Add(string colour, string text, Action press)
        {
            page.Button(colour, text, 20 + placed % 4 * 262.6f, 396 + placed / 4 * 120, 252, 104, "label").Clicked.Add(_ => press());
            placed++;
        }
    }

    /// <summary>Fighters that attack about once a second, somewhere in the room, and always hit.</summary>
    sealed class Crowd : Component
    {
        static readonly string[] sets = ["hero_attack_set", "mage_attack_set", "frostfox_attack_set", "hammer_attack_set", "rogue_attack_set", "enemy_attack_set"];

        public SoundService Sounds = null!;
        public int Fighters = 10;

        readonly Lots lots = new(1);

        protected override void WhenUpdated()
        {
            for (int i = 0; i < Fighters; i++)
                if (lots.Value < Clock.Delta)
                {
                    var at = new Vector3(lots.Range(-6f, 6f), 0, lots.Range(-6f, 8f));
                    Sounds.PlaySoundFromSoundSet(sets[i % sets.Length], at, true);
                    Sounds.PlaySound("damage_01", at, true);
                }
        }
    }
}
