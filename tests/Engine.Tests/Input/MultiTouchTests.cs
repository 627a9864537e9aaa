using Brakkel.Engine;

namespace Brakkel.Tests;

public class MultiTouchTests : GameTest
{
    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 1)]
    public void Without_multi_touch_only_the_first_finger_counts(bool isEnabled, int touches)
    {
        Input.IsMultiTouchEnabled = isEnabled;
        Input.Raw.IsPrimaryHeld = true;
        Input.Raw.MoreFingers.Add(new(100, 100));
        GameLoop.Frame();
        Assert.Equal(touches, Input.TouchCount);
    }
}
