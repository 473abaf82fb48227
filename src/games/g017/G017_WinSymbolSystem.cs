using Sound = Kavora.Games.G017.G017_SoundSystem.Sound;

namespace Kavora.Games.G017;

/// <summary>What happens over the main reels: wins, frames of suspense, symbols that move and coins that fly off.</summary>
public sealed class G017_WinSymbolSystem : CoinWinSymbols<G017_CoinCollectAni>
{
    private const float ChangeWinTime = 2;

    /// <summary>Burns round the first reel while its tower waits for the other.</summary>
    public Node BonusFireFrame;

    public Node BonusFocusFrame;

    private readonly G017_GameManager _hub;
    private readonly Node[] _listFocusFrameObject;

    public G017_WinSymbolSystem(Node node, ReelsView view, G017_GameManager hub)
        : base(node, view, hub, hub.soundSystem.Entry(Sound.G017_LSE_MapFeature_RandyHand), ChangeWinTime)
    {
        _hub = hub;
        _listFocusFrameObject = view.FocusFrames;

        // The tower calls no longer than the coins.
        hub.soundSystem.Entry(Sound.G017_LSE_JackpotGames_RandyHand).Source.Clip = hub.soundSystem.Entry(Sound.G017_LSE_MapFeature_RandyHand).Source.Clip;
        Figures.Awaits = new[] { view.Symbols.Pictures[G017_SlotMainGame.Cog], view.Symbols.Pictures[G017_SlotMainGame.Shield] }.Contains;
        var frames = view.NewLayer("tower-frames");
        (BonusFireFrame, BonusFocusFrame) = (TowerFrame(frames, view, 0), TowerFrame(frames, view, G017_SlotMainGame.MainReels - 1));
    }

    public void ShowFocus(int reel) => Suspense.Begin(reel);

    /// <summary>Tells whether the reel was held for coins.</summary>
    public bool EndFocus(int reel)
    {
        bool wasHeld = _listFocusFrameObject[reel].Active;
        Suspense.End(reel);
        return wasHeld;
    }

    /// <summary>The coins that have won free games dance until the wins are cleared.</summary>
    public void ShowScatterWinAni(IEnumerable<(int Reel, int Row)> links) => Cheer([.. Find(G017_SlotMainGame.IsCoin).Intersect(links)]);

    /// <summary>The towers that have won the climb dance.</summary>
    public void ShowBonusAppearAni() => Cheer(symbol => symbol == G017_SlotMainGame.Tower);

    /// <summary>The towers of a reel hop once.</summary>
    public void BonusStopReelAni(int reel) => ShowStopSymbols(reel, G017_SlotMainGame.Tower);

    /// <summary>The coins of these reels hop, and wait for those of the next one.</summary>
    public void LinkCoins(int from, int to) => Land(Find(G017_SlotMainGame.IsCoin).FindAll(cell => from <= cell.Reel && cell.Reel <= to));

    /// <summary>Each cog and shield sends a coin to the meter. Tells whether there are any.</summary>
    public bool ShowCoinCollectAni()
    {
        bool flies = SendCoins(FacesOf(G017_SlotMainGame.IsCoin));
        if (flies)
        {
            _hub.soundSystem.Play(Sound.G017_SE_Mark_Turn);
            _hub.soundSystem.Play(Sound.G017_SE_Mark_CollectLine);
        }

        return flies;
    }

    internal void AddCoins(Node screen, ReelsView view) => AddCoins(screen, view, _hub.collectBar.Start, node => new G017_CoinCollectAni(node, _hub));

    private static Node TowerFrame(Node layer, ReelsView view, int reel)
    {
        const float Margin = 12;
        var frame = layer.Picture("slot-kit/focus-frame", 0, 0);
        frame.Color = Color.Hex(0xFF7ACB);
        frame.Node.Stands(Column(view.Wide), Column(view.Upright)).Active = false;
        return frame.Node;

        Place Column(ReelForm form) => form.Cell(reel, 0, Margin) with { Height = form.Reels.H + 2 * Margin };
    }
}
