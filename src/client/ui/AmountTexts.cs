namespace Kavora.Client;

/// <summary>Short texts of amounts, each made once: every coin that passes on a turning reel takes one.</summary>
public sealed class AmountTexts(Func<decimal, string> make)
{
    private const int Most = 500;

    private readonly Dictionary<decimal, string> _texts = [];

    public string Of(decimal amount)
    {
        if (_texts.TryGetValue(amount, out string? text))
        {
            return text;
        }

        if (_texts.Count == Most)
        {
            _texts.Clear();
        }

        return _texts[amount] = make(amount);
    }
}
