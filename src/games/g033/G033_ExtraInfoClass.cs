using System.Globalization;

namespace Kavora.Games.G033;

/// <summary>The letter on a symbol: the letter itself, then two digits for its place on the word map.</summary>
internal sealed record G033_ExtraInfoClass(string MapWord)
{
    private static readonly Dictionary<string, G033_ExtraInfoClass?> Known = [];

    public string Letter { get; } = MapWord[..1];

    public int Place { get; } = int.Parse(MapWord.AsSpan(1, 2), CultureInfo.InvariantCulture);

    /// <summary>The letter that a symbol's text tells; null without one. Each text is read once: it passes on turning reels again and again.</summary>
    public static G033_ExtraInfoClass? Read(string extraInfo) => Known.TryGetValue(extraInfo, out var known)
        ? known
        : Known[extraInfo] = Of(SymbolInfo.Read(extraInfo).Text(nameof(MapWord)));

    public static G033_ExtraInfoClass? Of(string mapWord) => mapWord is [_, >= '0' and <= '9', >= '0' and <= '9', ..] ? new(mapWord) : null;
}
