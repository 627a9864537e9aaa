using System.Globalization;

namespace Brakkel.Engine;

/// <summary>Calculates expressions such as "(w-52)*full" in screen files.</summary>
ref struct Sum(ReadOnlySpan<char> text, Func<string, string?> valueOf)
{
    readonly ReadOnlySpan<char> text = text;
    int at;

    /// <summary>Returns the result. Throws a FormatException when the text isn't a valid expression, or when a name in it has no number.</summary>
    public static float Of(string text, Func<string, string?> valueOf)
    {
        var sum = new Sum(text, valueOf);
        float result = sum.Add();
        return sum.at == text.Length ? result : throw new FormatException($"'{text}' is no sum");
    }

    float Add()
    {
        float left = Multiply();
        while (Next is '+' or '-')
            left = text[at++] == '+' ? left + Multiply() : left - Multiply();
        return left;
    }

    float Multiply()
    {
        float left = Single();
        while (Next is '*' or '/')
            left = text[at++] == '*' ? left * Single() : left / Single();
        return left;
    }

    float Single()
    {
        if (Next == '(')
        {
            at++;
            float inner = Add();
            return Next == ')' && at++ >= 0 ? inner : throw new FormatException($"'{text}' lacks a bracket");
        }
        int start = at;
        if (Next == '-')
            at++;
        while (char.IsLetterOrDigit(Next) || Next == '.')
            at++;
        string word = text[start..at].ToString();
        string number = word.Length > 0 && char.IsLetter(word[0]) ? valueOf(word) ?? throw new FormatException($"there is no value '{word}'") : word;
        return float.TryParse(number, NumberStyles.Float, CultureInfo.InvariantCulture, out float value)
            ? value : throw new FormatException($"'{number}' in '{text}' is no number");
    }

    readonly char Next => at < text.Length ? text[at] : '\0';
}
