using System.Globalization;
using System.Text;

namespace Brakkel.Engine;

/// <summary>Reads texts with tags. Unknown tags remain part of the text, so that names may contain any character.</summary>
static class TextTags
{
    static readonly Stack<Color32?> colors = new();
    static readonly Stack<float> scales = new();
    static int boldness;
    static bool isPlain;

    /// <summary>Splits a text into its letters. `size` is the text's own font size; sizes in tags are stored relative to it.</summary>
    public static void Read(string text, string weight, float size, List<TextLetter> letters)
    {
        letters.Clear();
        colors.Clear();
        scales.Clear();
        (boldness, isPlain) = (0, false);
        Typeface plain = Typeface.Of(weight), bold = Typeface.Of(weight is "Bold" or "ExtraBold" ? "Black" : "Bold");
        if (weight == "Black")
            bold = plain;
        for (int i = 0; i < text.Length;)
        {
            if (!isPlain && text[i] == '<' && text.IndexOf('>', i) is var end and > 0 && Take(text.AsSpan(i + 1, end - i - 1), size))
            {
                i = end + 1;
                continue;
            }
            Rune.DecodeFromUtf16(text.AsSpan(i), out var rune, out int length);
            i += length;
            if (rune.Value != '\r')
                letters.Add(new(rune.Value == '|' && !isPlain ? '\n' : rune.Value, boldness > 0 ? bold : plain, scales.Count > 0 ? scales.Peek() : 1, colors.Count > 0 ? colors.Peek() : null));
        }
    }

    static bool Take(ReadOnlySpan<char> tag, float size)
    {
        if (tag is "b")
            boldness++;
        else if (tag is "/b")
            boldness--;
        else if (tag is "plain")
            isPlain = true;
        else if (tag is "/color")
            colors.TryPop(out _);
        else if (tag is "/size")
            scales.TryPop(out _);
        else if (tag.StartsWith("color="))
            return TakeColor(tag[6..].Trim('"'));
        else
            return tag.StartsWith("size=") && TakeSize(tag[5..].Trim('"'), size);
        return true;
    }

    static bool TakeColor(ReadOnlySpan<char> value)
    {
        if (value is not ['#', ..] || value.Length is not (7 or 9) || value[1..].ContainsAnyExcept("0123456789abcdefABCDEF"))
            return false;
        colors.Push(Color32.Parse(value.ToString()));
        return true;
    }

    static bool TakeSize(ReadOnlySpan<char> value, float size)
    {
        bool isShare = value is [.., '%'];
        if (!float.TryParse(value.TrimEnd('%'), NumberStyles.Float, CultureInfo.InvariantCulture, out float number) || number <= 0)
            return false;
        scales.Push(number / (isShare ? 100 : size));
        return true;
    }
}
