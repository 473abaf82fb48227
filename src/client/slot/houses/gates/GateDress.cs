namespace Kavora.Client;

/// <summary>What a gate takes from the house that it leads to: its colours, its frame and the machine's symbols.</summary>
internal sealed class GateDress
{
    private const float Whitened = .1f;

    /// <summary>How bright the enamel may be for the eye: green and turquoise would glare.</summary>
    private const float Brightest = .66f;

    private static readonly string[] Ranks = ["high", "mid"];

    private readonly House _house;
    private readonly Color _deepLight;

    public GateDress(House house)
    {
        _house = house;
        var reels = house.List.Colour("reelMiddle", house.Stage.Theme.Colour("reelMiddle", 0x4A2E96));
        Enamel = Bright(reels);
        Light = house.List.Colour("light", Color.Hex(0xFFE9A8));

        // Warm light goes through red, cold light through its own colour.
        _deepLight = Light * (Light.R > .8f ? new Color(1, .55f, .7f) : Light);
        Dark = house.List.Colour("dark", PanelKit.Dark);
    }

    /// <summary>The colour of the reels, but bright.</summary>
    public Color Enamel { get; }

    public Color Light { get; }

    public Color Dark { get; }

    public Picture Frame => _house.Frame;

    /// <summary>The symbol that leads to the house.</summary>
    public Picture Emblem => _house.Stage.Theme.Seal(_house.List["seal"]?.GetString());

    public static Color Bright(Color reels)
    {
        float most = Math.Max(reels.R, Math.Max(reels.G, reels.B));
        var bright = new Color(reels.R / most, reels.G / most, reels.B / most).Toward(Color.White, Whitened);
        float dimmed = Math.Min(1, Brightest / (.21f * bright.R + .72f * bright.G + .07f * bright.B));
        return new Color(bright.R * dimmed, bright.G * dimmed, bright.B * dimmed);
    }

    /// <summary>The colour of the house's lamps as their light comes and goes, from 0 to 1.</summary>
    public Color LightAt(float part) => _deepLight.Toward(Light, part);

    /// <summary>The machine's two best symbols, one for each leaf. The seal leaves no room for them before a wheel or on a disc.</summary>
    public Picture? Carving(int side)
    {
        if (_house.Rim is not null || _house.IsRound)
        {
            return null;
        }

        var symbols = _house.World.Art.Facts(_house.Stage.Theme.Game).Symbols;
        int Rank(SymbolFact symbol) => Array.IndexOf(Ranks, symbol.Role) is >= 0 and var rank ? rank : Ranks.Length;
        return _house.World.Art[symbols.OrderBy(Rank).ElementAt(side).Picture].Bare;
    }

    public Picture Piece(string name) => _house.World.Art[_house.Stage.Theme.Piece("slot-kit/gate-" + name)];
}
