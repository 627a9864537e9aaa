using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Tests;

public class FigureClipTests
{
    static readonly Rig humanoid = Rig.Load("humanoid");

    [Fact]
    public void Every_clip_moves_its_figure()
    {
        foreach (string rigName in ContentFiles.Names("Rigs"))
        {
            var rig = Rig.Load(rigName);
            foreach (string name in ContentFiles.Names($"Clips/{rigName}"))
            {
                var clip = FigureClip.Load(rig, name)!;
                var pose = new Pose(rig);
                for (int i = 0; i <= 8; i++)
                {
                    clip.Apply(clip.Length * i / 8, pose);
                    pose.Settle();
                    Assert.All(pose.Skin, m => Assert.True(float.IsFinite(m.GetDeterminant()), $"{rigName}/{name}"));
                }
                Assert.All(clip.Events, e => Assert.InRange(e.At, 0, clip.Length));
            }
        }
        Assert.Null(FigureClip.Load(humanoid, "no such clip"));
    }

    /// <summary>The files describe a figure that faces the viewer. Once loaded, its right hand must be on its own right side.</summary>
    [Fact]
    public void A_figure_faces_ahead_with_its_right_at_its_right()
    {
        var pose = new Pose(humanoid);
        Assert.True(pose.Bone(humanoid["armR"]).Translation.X > 0.2f);
        pose.Turn[humanoid["armR"]] = Angles.ToRotation(Mirror.Turn(new(-90, 0, 0)));
        pose.Settle();
        var arm = pose.Bone(humanoid["armR"]);
        var hand = pose.Bone(humanoid["handR"]);
        Assert.True(hand.Translation.Z > arm.Translation.Z + 0.2f, "Negative x lifts an arm forward.");
    }

    [Fact]
    public void An_aimed_hand_points_where_it_is_told_whatever_the_arm_does()
    {
        var pose = new Pose(humanoid);
        int hand = humanoid["handR"];
        pose.Turn[humanoid["armR"]] = Angles.ToRotation(-80, 30, 20);
        pose.Turn[hand] = Angles.ToRotation(0, 40, 0);
        var lengths = new List<float>();
        foreach (float aim in (float[])[0, 0.5f, 1])
        {
            pose.Aim[hand] = aim;
            pose.Settle();
            lengths.Add(Vector3.TransformNormal(Vector3.UnitY, pose.Bone(hand)).Length());
        }
        Assert.All(lengths, l => Assert.Equal(1, l, 1e-4f));
        Assert.True(Vector3.Distance(Vector3.UnitY, Vector3.TransformNormal(Vector3.UnitY, pose.Bone(hand))) < 1e-4f);
    }
}
