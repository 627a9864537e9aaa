using System.Numerics;
using Brakkel.Engine;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// <summary>A squad of three cards. It keeps its formation of rings while it runs, and heroes that are held up behind rocks catch up.</summary>
sealed class SquadScene : GalleryScene
{
    public override string Name => "Characters: squad";
    public override float BestMoment => 3.2f;

    public override void Open()
    {
        RoomSketch.Open("Chapter1/ThreeIslands", "Meadow");
        Footing.Make();
        BattleStage.Open(reach: 0);
        BattleStage.AddSquads("Archer", "Warrior", "Spearman");
        Course.Add((1, default), (1.2f, new(0.2f, 1)), (0.7f, new(-1, 0)), (1.8f, new(0.1f, -1)), (0.6f, default), (1.5f, new(-0.5f, 1)));
        new SceneObject("Follower").AddComponent<Follower>().View = Look(default, 16);
    }

    /// <summary>Keeps the squad in the picture.</summary>
    sealed class Follower : Component
    {
        public Camera View = null!;
        Vector3 offset;

        protected override void WhenStarted() => offset = View.Transform.Position;

        protected override void WhenLateUpdated()
        {
            var goal = offset + BattleStage.Hub.HeroesGroupService.AveragePosition;
            View.Transform.Position += (goal - View.Transform.Position) * Math.Min(1, Clock.Delta * 5);
        }
    }
}
