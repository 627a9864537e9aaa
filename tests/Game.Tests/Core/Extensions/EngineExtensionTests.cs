using System.Numerics;
using Brakkel.Core;
using Brakkel.Engine;
using Helpers;

namespace Brakkel.Tests;

public class EngineExtensionTests : GameTest
{
    [Fact]
    public void Searches_below_and_above()
    {
        SceneObject root = new("A"), child = new("B", root.Transform), leaf = new("C", child.Transform), other = new("D", root.Transform);
        var own = leaf.AddComponent<Camera>();
        child.IsActive = false;

        Assert.Same(own, root.FindComponentInChildren<Camera>());
        Assert.False(root.TryGetComponentInChildren<Camera>(out _));
        Assert.Null(leaf.GetComponentOnlyInParent<Camera>());
        var top = root.AddComponent<Camera>();
        child.AddComponent<Camera>();
        Assert.Same(top, leaf.GetComponentOnlyInParent<Camera>());
        Assert.Equal("/A/B/C", leaf.Transform.FullTransformName());
        Assert.Equal([child, leaf, other], root.GetAllChildren());

        Camera? required = null;
        Assert.Same(own, leaf.GetRequiredComponent(ref required));
        Scenery.Destroy(own);
        Assert.NotSame(own, leaf.GetRequiredComponent(ref required));
    }

    [Fact]
    public void Global_scale_makes_up_for_the_parents()
    {
        var parent = new SceneObject("Parent") { Transform = { LocalScale = new(2) } };
        var child = new SceneObject("Child", parent.Transform).Transform;
        child.SetGlobalScale(Vector3.One);
        Assert.Equal(new Vector3(0.5f), child.LocalScale);
    }

    [Theory]
    [InlineData("#FF0000", 0, 1, 0.5)]
    [InlineData("#00FF00", 120, 1, 0.5)]
    [InlineData("#0000FF", 240, 1, 0.5)]
    [InlineData("#FF0080", 329.88, 1, 0.5)]
    [InlineData("#FFCCCC", 0, 1, 0.9)]
    [InlineData("#808080", 0, 0, 0.50196)]
    public void Hue_saturation_and_brightness(string color, float hue, float saturation, float brightness)
    {
        var c = Color.Parse(color);
        Assert.Equal([hue, saturation, brightness], [c.GetHue(), c.GetSaturation(), c.GetBrightness()], static (a, b) => MathF.Abs(a - b) < 0.01f);
    }

    [Fact]
    public void Colours_as_numbers_and_texts()
    {
        var color = new Color32(0x11, 0x22, 0x33, 0x44);
        Assert.Equal(0x44112233u, color.ToUInt());
        Assert.Equal(color, color.ToInt().ToColor32());
        Assert.Equal("#FF8000FF", new Color(1, 0.5f, 0).ToHex());
        Assert.Equal(new(255, 20, 10, 7), new Color32(250, 10, 0, 7).Shift(10));
    }

    [Fact]
    public void Vectors_are_clamped_and_compared_by_coordinate()
    {
        Assert.Equal(new(0, 0.5f, 1), new Vector3(-1, 0.5f, 3).Clamp(0, 1));
        Assert.True(new Vector2(1, 2).CompareTo(new(1.4f, 1.6f), 0.5f));
        Assert.False(new Vector2(1, 2).CompareTo(new(1, 2.5f), 0.5f));
        Assert.Equal(new(2, 2, 3), new Vector3(1, 1, 3).Add(Vector2.One));
    }

    [Fact]
    public void Routines_call_back_when_the_work_is_done()
    {
        int done = 0;
        Task.CompletedTask.StartRoutine(() => done++);
        Assert.Equal(1, done);

        var work = new TaskCompletionSource();
        work.Task.StartRoutine(() => done++);
        var stopped = work.Task.StartRoutine(() => done += 10);
        GameLoop.Frame();
        Assert.Equal(1, done);
        stopped.StopRoutine();
        work.SetResult();
        GameLoop.Frame();
        Assert.Equal(2, done);
    }

    [Fact]
    public void A_fixed_rotation_withstands_the_parent()
    {
        var parent = new SceneObject("Parent");
        var child = new SceneObject("Child", parent.Transform);
        child.AddComponent<FixedRotationObject>();
        parent.Transform.EulerAngles = new(0, 90, 0);
        GameLoop.Frame();
        Assert.True(Angles.Between(Vector3.UnitZ, child.Transform.Forward) < 0.1f);
    }
}
