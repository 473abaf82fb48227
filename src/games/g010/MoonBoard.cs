/*
 * Joins a reel frame to the coin grid laid over it and to a banner hanging on that grid. The
 * banner is built at zero stretch, so it stays unseen until ShowAllWin2x(true) stretches it out;
 * the same call with false folds it up again.
 */
using System.Numerics;

namespace Kavora.Games.G010;

/// <summary>One board of the respin, with the banner that it gets when it is full.</summary>
internal sealed class MoonBoard
{
    private const float BannerTime = .4f;

    private readonly Node _banner;

    public MoonBoard(ReelsView frame, SlotTheme theme, CoinLabels labels, Action<GridCoin> landed)
    {
        Frame = frame;
        Grid = new CoinGrid(frame, theme, labels, (G010_GameManager.Wild + 1)..G010_GameManager.RedCoin, IsCoin) { Landed = landed };
        _banner = new Node(Grid.Node, "all-win") { SizeDelta = new Vector2(640, 120), Stretch = Vector2.Zero };
        EffectKit.Rays(_banner, 320, 60, 800, .6f);
        PanelKit.Ribbon(_banner, "", 0, 0, 640).Says("g010_full");
    }

    public ReelsView Frame { get; }

    public CoinGrid Grid { get; }

    public void ShowAllWin2x(bool isSeen) =>
        _banner.World.Tweens.Stretch(_banner, isSeen ? Vector2.One : Vector2.Zero, BannerTime).Eased(isSeen ? Ease.OutBack : Ease.In);

    /// <summary>
    /// Zero, negative numbers and the span from Wild up to just below RedCoin are no coins.
    /// </summary>
    private static bool IsCoin(int symbol) => symbol is > 0 and < G010_GameManager.Wild or >= G010_GameManager.RedCoin;
}
