using System.Numerics;
using Newtonsoft.Json;
using Serialization;

namespace Brakkel.Tests;

public class SerializationTests : GameTest
{
    [Fact]
    public void Any_value_comes_back_with_its_type()
    {
        var list = new List<int> { 1 };
        var kept = new JSONSerializedValue { Value = list };
        list.Add(2);
        var read = JsonConvert.DeserializeObject<JSONSerializedValue>(JsonConvert.SerializeObject(kept))!;
        Assert.Equal([1, 2], Assert.IsType<List<int>>(read.Value));
    }

    [Fact]
    public void A_value_has_a_slot_for_each_kind()
    {
        var value = new SerializedValue(5, "amount");
        Assert.Equal(5, value.Value);
        value.SetParameterType(typeof(Vector2));
        Assert.Equal(Vector2.Zero, value.Value);
        Assert.Throws<KeyNotFoundException>(() => value.SetParameterType(typeof(DayOfWeek)));
    }

    [Fact]
    public void Differences_can_be_put_into_another_object()
    {
        Lamp plain = new(), changed = new() { height = 3 };
        Assert.Empty(SerializeUtility.DiffFields(plain, new Lamp(), typeof(KeptAttribute)));
        var difference = Assert.Single(SerializeUtility.DiffFields(plain, changed, typeof(KeptAttribute)));
        difference.ApplyValue(plain);
        Assert.Equal(3, plain.height);
        new SerializedField { field = "height", jsonValue = "\"tall\"" }.ApplyValue(plain);
        Assert.Equal(3, plain.height);
    }

    [Fact]
    public void A_failed_check_points_at_its_caller()
    {
        var failure = Assert.Throws<Assertions.AssertionException>(Check);
        Assert.Equal("must hold", failure.Message);
        Assert.Contains(nameof(Check), failure.StackTrace);
        Assert.DoesNotContain("IsTrue", failure.StackTrace);

        static void Check() => Assertions.Assert.IsTrue(false, "must hold");
    }

    [AttributeUsage(AttributeTargets.Field)]
    sealed class KeptAttribute : Attribute;

    class Post
    {
        [Kept] public int height = 1;
    }

    sealed class Lamp : Post
    {
        public int other = 2;
    }
}
