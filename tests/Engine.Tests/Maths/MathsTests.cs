using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Tests;

public class MathsTests
{
    static readonly Curve hill = new(new CurveKey(1, 0), new CurveKey(0, 0), new CurveKey(0.4f, 1.2f)),
        stairs = new(new CurveKey(0, 0), new CurveKey(0.2f, 0.7f), new CurveKey(0.6f, 1), new CurveKey(2, 1));

    public static TheoryData<Curve, float, float> Curves => new()
    {
        { Curve.Linear, 0.3f, 0.3f }, { Curve.EaseIn, 0.5f, 0.25f }, { Curve.EaseOut, 0.5f, 0.75f }, { Curve.EaseInOut, 0.5f, 0.5f },
        { Curve.Named("easeIn"), 2, 1 }, { new(), 0.5f, 0 }, { Curve.Constant(3), -1, 3 },
        { hill, 0.4f, 1.2f }, { hill, -1, 0 }, { hill, 5, 0 }, { stairs, 0.2f, 0.7f }, { stairs, 1.3f, 1 },
    };

    [Theory]
    [MemberData(nameof(Curves))]
    public void A_curve_goes_through_its_keys_and_rests_outside(Curve curve, float time, float value) => Assert.Equal(value, curve.Evaluate(time), 1e-5f);

    [Fact]
    public void A_curve_never_leaves_the_range_of_its_keys()
    {
        Assert.Equal((1f, 2f), (hill.Duration, stairs.Duration));
        for (float t = 0; t < 2; t += 0.01f)
        {
            Assert.InRange(hill.Evaluate(t), 0, 1.2f);
            Assert.InRange(stairs.Evaluate(t), stairs.Evaluate(t - 0.01f) - 1e-5f, 1.00001f);
        }
    }

    [Fact]
    public void Colours_flow_from_key_to_key()
    {
        var gradient = new Gradient(new GradientKey(0, Color.Black), new GradientKey(0.5f, Color.White), new GradientKey(1, new(1, 0, 0, 0)));
        Assert.Equal(new Color(0.5f, 0.5f, 0.5f), gradient.Evaluate(0.25f));
        Assert.Equal(new Color(1, 0, 0, 0), gradient.Evaluate(3));
        Assert.Equal(Color.White, new Gradient().Evaluate(0));
    }

    [Theory]
    [InlineData(0.5, 0), InlineData(1.5, 2), InlineData(37.5, 38), InlineData(-2.5, -2), InlineData(2.6, 3)]
    public void Halves_are_rounded_to_even(double value, int expected) => Assert.Equal(expected, Numbers.Round(value));

    [Theory]
    [InlineData(1, 1.0000005f, true), InlineData(1, 1.00001f, false), InlineData(0, 1e-44f, true), InlineData(0, 1e-40f, false), InlineData(1e6f, 1e6f + 0.5f, true)]
    public void Floats_are_equal_up_to_their_inexactness(float a, float b, bool expected) => Assert.Equal(expected, Numbers.Approximately(a, b));

    [Fact]
    public void Lots_repeat_and_keep_to_their_ranges()
    {
        var (a, b) = (new Lots(5), new Lots(5));
        var counts = new int[5];
        float inner = 0;
        for (int i = 0; i < 20000; i++)
        {
            int drawn = a.Range(-2, 3);
            Assert.Equal(drawn, b.Range(-2, 3));
            counts[drawn + 2]++;
            Assert.InRange(a.Range(2f, 5f), 2, 5);
            var point = a.InsideUnitCircle;
            Assert.InRange(point.Length(), 0, 1.00001f);
            inner += point.Length() < 0.5f ? 1 : 0;
            Assert.Equal(1, a.OnUnitSphere.Length(), 1e-4f);
            Assert.Equal(1, a.Rotation.Length(), 1e-4f);
            b = new Lots(i);
            a = new Lots(i);
        }
        Assert.All(counts, c => Assert.InRange(c, 3600, 4400));
        Assert.InRange(inner / 20000, 0.23f, 0.27f);
        Assert.Equal((7, 7), (a.Range(7, 7), a.Range(7, 3)));
        a.Range(int.MinValue, int.MaxValue);
    }

    [Fact]
    public void What_follows_arrives_without_swinging_and_no_faster_than_allowed()
    {
        Vector3 place = default, velocity = default, target = new(10, 0, 0);
        for (int i = 0; i < 600; i++)
        {
            var next = Follow.Damped(place, target, ref velocity, 0.3f, 4, 1 / 60f);
            Assert.InRange(next.X - place.X, 0, 4 / 60f + 1e-4f);
            place = next;
        }
        Assert.Equal(10, place.X, 1e-3f);
        Assert.Equal(place, Follow.Damped(place, default, ref velocity, 0.3f, 4, 0));
    }
}
