using System.Numerics;
using System.Reflection;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Tests.Battle.Enemies;

public sealed class ZzProbe : EnemyTest
{
    const BindingFlags All = BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public;

    static string Running(BehaviourTree tree)
    {
        var names = new List<string>();
        var grown = typeof(BehaviourTree).GetField("root", All)!.GetValue(tree);
        void Walk(object? node)
        {
            if (node is null) return;
            var type = node.GetType();
            if (type.Name == "TaskNode")
            {
                if ((bool)type.GetField("hasStarted", All)!.GetValue(node)!)
                    foreach (var f in type.GetFields(All))
                        if (f.GetValue(node) is TreeTask t) names.Add(t.GetType().Name);
                return;
            }
            foreach (var f in type.GetFields(All))
                switch (f.GetValue(node))
                {
                    case System.Collections.IEnumerable list when list is not string && f.FieldType.IsArray:
                        foreach (var child in list) if (child?.GetType().Name.EndsWith("Node") == true) Walk(child);
                        break;
                    case { } one when one.GetType().Name.EndsWith("Node") && f.Name.Contains("child"):
                        Walk(one);
                        break;
                }
        }
        Walk(grown);
        return string.Join("+", names);
    }

    [Theory]
    [InlineData("OgreBoss"), InlineData("Glowhoard"), InlineData("Boiler"), InlineData("Snuffer"), InlineData("Caller"), InlineData("Wisp"), InlineData("Bull"), InlineData("Huffstool"), InlineData("Grunt")]
    public void Watch(string id)
    {
        Start();
        using var file = new StreamWriter($"/tmp/enemies/probe-{id}.txt");
        double start = Clock.Time;
        void Say(string text) => file.WriteLine($"{Clock.Time - start:0.00} {text}");
        var enemy = Call(id, new(0, 0, 7), hasLanded: true);
        Events.CharacterDamaged.Where(static d => d.Target.IsHero).Subscribe(d => { Say($"hero hit {d.Damage}"); d.Target.StatsHandler.ChangeCurrentStats(new() { hp = d.Damage }, true); });
        Events.OnSpawnEnemy.Subscribe(e => Say($"came {((EnemyManager)e).EnemyInfo.Id}"));
        Events.OnAttackStarted += s => { if (s == enemy) Say("attack starts"); };
        Events.OnAttackAnimationExit += (s, _, _) => { if (s == enemy) Say("attack clip over"); };
        var tree = enemy.GetComponent<BehaviourTree>()!;
        string last = "";
        int shots = 0;
        for (int i = 0; i < 60 * 40; i++)
        {
            GameLoop.Frame();
            if (!enemy.Exists() || enemy.StatsHandler.IsDead) { Say("dead"); break; }
            foreach (var h in Hub.HeroesGroupService.Heroes) if (h.StatsHandler.Health < h.StatsHandler.MaxHealth / 2) h.StatsHandler.ChangeCurrentStats(new() { hp = h.StatsHandler.MaxHealth / 2 }, true);
            if (enemy.StatsHandler.Health < enemy.StatsHandler.MaxHealth / 4) enemy.StatsHandler.ChangeCurrentStats(new() { hp = enemy.StatsHandler.MaxHealth / 2 }, true);
            string now = Running(tree);
            if (now != last) Say($"   -> {now}   at {Vector3.Distance(enemy.Transform.Position, Squad):0.0} from squad");
            last = now;
            int flying = Scenery.FindComponents<Brakkel.Battle.Combat.BulletData>().Count(b => b.SceneObject.IsActiveInScene && b.SceneObject.Name.Contains("Arrow") == false);
            if (flying > shots) Say($"shots in the air {flying}");
            shots = flying;
        }
        file.WriteLine(string.Join("\n", Logged.Where(l => l.Contains("rror") || l.Contains("xception")).Take(10)));
    }
}
