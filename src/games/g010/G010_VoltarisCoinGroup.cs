using System.Numerics;

namespace Kavora.Games.G010;

/// <summary>One board of the respin. When it is full a banner says that it pays double, and gives way to a seal on its frame when that happens.</summary>
internal sealed class G010_VoltarisCoinGroup
{
    private const float BannerTime = .4f;

    private readonly Node _banner;
    private readonly Node _seal;
    private readonly Dictionary<GridCoin, G010_MoonFlyFXCtrl> _fires;

    /// <param name="frame">Its reels.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="labels">What stands on its coins.</param>
    /// <param name="landed">Hears of each coin.</param>
    /// <param name="seal">Where the seal has room beside the coins, from the upper right corner.</param>
    /// <param name="uprightSeal">Where the seal has room in the upright form.</param>
    public G010_VoltarisCoinGroup(ReelsView frame, SlotTheme theme, CoinLabels labels, Action<GridCoin> landed, Vector2 seal, Vector2 uprightSeal)
    {
        Frame = frame;
        Grid = new CoinGrid(frame, theme, labels, (G010_GameManager.Wild + 1)..G010_GameManager.RedCoin, IsCoin) { Landed = landed };
        _fires = Grid.Coins.ToDictionary(coin => coin, coin => new G010_MoonFlyFXCtrl(coin, theme));
        _banner = new Node(Grid.Node, "all-win")
        {
            AnchorMin = new Vector2(.5f, 1),
            AnchorMax = new Vector2(.5f, 1),
            SizeDelta = new Vector2(640, 120),
            Stretch = Vector2.Zero,
        };
        _banner.OnForm(upright => _banner.Position = new Vector2(0, upright ? -64 : -20));
        EffectKit.WinBeams(_banner, 320, 60, 600);
        PanelKit.Ribbon(_banner, "", 0, 0, 640).Says("g010_full");
        _seal = new Node(Grid.Node, "seal") { AnchorMin = Vector2.One, AnchorMax = Vector2.One, SizeDelta = new Vector2(120) };
        _seal.OnForm(upright => _seal.Position = upright ? uprightSeal : seal);
        _seal.Picture(theme.Own("moon-red"), -15, -15, 150);
        _seal.Text("x2", 60, 60, new TextLook(58, Face.Gold, 9));
        _seal.Active = false;
    }

    public ReelsView Frame { get; }

    public CoinGrid Grid { get; }

    /// <summary>Which symbols stand on the cells is told by the screen, and what they are worth by the score table where it knows.</summary>
    public static CellSource Scored(Gs.ReelScreenTable? screen, Gs.ReelScreenTable? score, int hidden = 0) => (column, row) =>
    {
        var symbol = screen.Cells(hidden)(column, row);
        return score?.Screens.ElementAtOrDefault(column)?.Symbols.ElementAtOrDefault(row) is { ExtraInfo.Length: > 0 } scored
            ? new Gs.ReelSymbol { Id = symbol.Id, ExtraInfo = scored.ExtraInfo }
            : symbol;
    };

    public G010_MoonFlyFXCtrl FireOf(GridCoin coin) => _fires[coin];

    /// <summary>The banner comes and stands until the board is paid; each spin that ends with a full board shows it anew.</summary>
    public void ShowAllWin2x()
    {
        _banner.Stretch = Vector2.Zero;
        _banner.World.Tweens.Stretch(_banner, Vector2.One, BannerTime).Eased(Ease.OutBack);
    }

    /// <summary>Neither banner nor seal.</summary>
    public void Clear()
    {
        _banner.World.Tweens.Kill(_banner);
        _banner.Stretch = Vector2.Zero;
        _seal.Active = false;
    }

    public void HideAllWin2x()
    {
        _banner.World.Tweens.Stretch(_banner, Vector2.Zero, BannerTime).Eased(Ease.In);
        _seal.PopIn(BannerTime);
    }

    /// <summary>The board pays a coin a second time.</summary>
    public void BumpSeal() => _seal.Bump(1.5f);

    private static bool IsCoin(int symbol) => symbol is > 0 and < G010_GameManager.Wild or >= G010_GameManager.RedCoin;
}
