using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Figures that are hit, burnt and healed, with the numbers that float up from them.</summary>
sealed class NumbersScene : GalleryScene
{
    public override string Name => "Effects: numbers";
    public override float BestMoment => 1.5f;

    public override void Open()
    {
        RoomSketch.Lawn(16, 20);
        for (int i = 0; i < 6; i++)
        {
            var at = new Vector3((i % 3 - 1) * 2.6f, 0, 2 - i / 3 * 3.6f);
            var body = LineUp.Stand(i % 2 == 0 ? "grunt" : "slinger", at, 173);
            var name = new SceneObject("Name").AddComponent<WorldText>();
            (name.Text, name.Height, name.Color) = (i % 2 == 0 ? "Grunt" : "Slinger", 0.2f, Color.Parse("#ffd95c"));
            name.Transform.Position = at + new Vector3(0, 0, -0.9f);
            body.SceneObject.AddComponent<Target>().Number = i;
        }
        Look(new(0, 0.8f, 0), 14);
    }

    /// <summary>A figure that is hit, burnt and healed in turn.</summary>
    sealed class Target : Component
    {
        static readonly (string Hit, string Sign, string Color, float Size)[] blows =
            [("Hit_Spark", "", "#fff7e8", 1), ("Hit_Star", "", "#ffc53d", 1.5f), ("Burn", "", "#f58a2c", 0.9f), ("Heal_Hero", "+", "#9dff5a", 1)];

        public int Number;
        readonly List<EffectPlayer> players = [];
        float left;

        protected override void WhenStarted() => left = 0.1f + Number * 0.13f;

        protected override void WhenUpdated()
        {
            left -= Clock.Delta;
            if (left > 0)
                return;
            left += 0.45f;
            Number++;
            foreach (var player in players)
                player.Stop();
            var (hit, sign, color, size) = blows[Number % blows.Length];
            Play(hit, 0.7f, 1);
            var number = Play("InGameDamageValueFade", 1.2f, size);
            number.Text = sign + (Number * 37 % 90 + 10) + (size > 1 ? "!" : "");
            number.Tint = Color.Parse(color);
        }

        /// <summary>Plays an effect, and reuses players whose last effect has ended.</summary>
        EffectPlayer Play(string effect, float height, float size)
        {
            var player = players.Find(p => !p.IsAlive);
            if (player is null)
                players.Add(player = new SceneObject("Effect", Transform).AddComponent<EffectPlayer>());
            player.Effect = effect;
            player.Transform.LocalPosition = new(0, effect is "Burn" or "Heal_Hero" ? 0 : height, 0);
            player.Transform.LocalScale = new(size);
            player.Play();
            return player;
        }
    }
}
