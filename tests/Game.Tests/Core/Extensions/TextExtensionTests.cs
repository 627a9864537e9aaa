using Brakkel.Core;

namespace Brakkel.Tests;

public class TextExtensionTests
{
    [Theory]
    [InlineData("999", "999")]
    [InlineData("1034", "1k")]
    [InlineData("1999", "1.9k")]
    [InlineData("12345", "12.3k")]
    [InlineData("123456", "123k")]
    [InlineData("1050000", "1M")]
    [InlineData("1234567", "1.2M")]
    [InlineData("123456789", "123M")]
    [InlineData("1234567890", "1234M")]
    [InlineData("a score of 25000 points, 1 life", "a score of 25k points, 1 life")]
    public void Long_numbers_are_shortened(string text, string expected) => Assert.Equal(expected, text.GetShortNumberForm());

    [Theory]
    [InlineData("PascalCase", "pascal_case")]
    [InlineData("myValue", "my_value")]
    [InlineData("ABTest", "a_b_test")]
    [InlineData("A", "a")]
    public void Names_become_snake_case(string text, string expected) => Assert.Equal(expected, text.PascalToSnakeCase());

    [Fact]
    public void Numbers_are_read_whatever_the_language()
    {
        Assert.Equal(0.5f, "0.5".ParseFloat(-1));
        Assert.Equal(-1, "0,5".ParseFloat(-1));
        Assert.Equal(42, " 42 ".ParseInt(-1));
        Assert.Equal(-1, "4.2".ParseInt(-1));
        Assert.Equal(7, "70000".ParseUShort(7));
    }

    [Fact]
    public void Control_characters_and_last_occurrences()
    {
        Assert.Equal("a\nb c", "a\r\nb\t c".RemoveCharsControl());
        Assert.Equal("one, two and three", "one, two, three".ReplaceLastOccurrence(",", " and"));
        Assert.Equal("one", "one".ReplaceLastOccurrence(",", " and"));
    }

    [Theory]
    [InlineData("1.01:05:07", "01:05:07", "01:05", "05:07", "65:07", "25:05:07")]
    [InlineData("01:02:03", "01:02:03", "01:02", "02:03", "62:03", "1:02:03")]
    [InlineData("-00:00:05", "00:00:00", "00:00", "00:00", "00:-05", "0:00:-05")]
    public void Clock_formats(string span, string hhmmss, string hhmm, string mmss, string timer, string full)
    {
        var time = TimeSpan.Parse(span, System.Globalization.CultureInfo.InvariantCulture);
        Assert.Equal([hhmmss, hhmm, mmss, timer, full], [time.ToHHMMSS(), time.ToHHMM(), time.ToMMSS(), time.ToTimerString(), time.ToShortTimeString()]);
    }

    [Theory]
    [InlineData(3.14159f, 2, 3.14f)]
    [InlineData(-3.149f, 1, -3.1f)]
    public void Cut_rounds_nothing(float value, int tail, float expected) => Assert.Equal(expected, value.Cut(tail), 1e-6f);
}
