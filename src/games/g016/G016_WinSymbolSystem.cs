/*
 * Shows what happens on the fifteen main cells and on the single cell of the fast reel. A place is
 * reel * Rows + row, from 0 to 14, and the fast reel's cell is 15; the cat animations are stored
 * in that order. The main game calls ActiveFocusFrame and Land as reels stop, while CellsWith
 * finds the faces that are later broken or sent to the meter. The hub's bInFreeGame decides
 * whether cats or coins are the symbols that count.
 */
namespace Kavora.Games.G016;

/// <summary>What happens on the cells: wins, landing coins and cats, cats that break and coins that fly off. The sixth reel's cell comes last.</summary>
public sealed class G016_WinSymbolSystem : CoinWinSymbols<G016_CoinCollectAni>
{
    private const int Rows = G016_SlotMainGame.VisibleRows;
    /// <summary>
    /// 5 * 3 = 15, the first index after the main cells.
    /// </summary>
    private const int FastCell = G016_SlotMainGame.MainReels * Rows;
    private const float StepTime = 1.7f;

    public List<G016_NekoAni> vecCatAni;

    private readonly G016_GameManager _hub;
    private readonly Picture _spNekoBroken;
    private readonly Picture _smallBroken;

    public G016_WinSymbolSystem(Node node, ReelsView view, SlotTheme theme, G016_GameManager hub)
        : base(node, view, hub, hub.soundSys.Entry(G016_SoundSystem.Sound.G016_LSE_ReadyHand), StepTime)
    {
        _hub = hub;
        Suspense.SoundEndsWithReel = true;
        LeftOut = [G016_SlotMainGame.Cat];
        (_spNekoBroken, _smallBroken) = (theme.Symbol("cat-broken", view.Wide.CellHeight), theme.Symbol("cat-broken", FastReel.RowHeight));
        var cats = view.NewLayer("cats");
        // Cell 7 becomes reel 2, row 1. The fast reel's cell has to be appended last to get index
        // FastCell.
        var cells = Enumerable.Range(0, FastCell).Select(cell => view.OnCell(cats, cell / Rows, cell % Rows)).Append(hub.fastReel.Lights.Middle);
        vecCatAni = [.. cells.Select(cell => new G016_NekoAni(new Node(cell, "cat"), view.Symbols.Pictures[G016_SlotMainGame.Cat]))];
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        _hub.fastReel.Flash(false);
        vecCatAni.ForEach(cat => cat.Init());
    }

    public void ActiveFocusFrame(int rFocusReel) => Suspense.Begin(rFocusReel);

    /// <summary>The visible coins or cats of all six reels.</summary>
    public List<(Text_ReelFace Face, int Place)> CellsWith(int symbol)
    {
        var cells = FacesOf(shown => shown == symbol);
        // The fast reel's prize stands for a cat in free games and for a coin outside them. Asking
        // for the other symbol makes the two sides differ, and its cell is left out.
        bool isOnFastReel = _hub.fastReel.HasSymbol && _hub.bInFreeGame == (symbol == G016_SlotMainGame.Cat);
        return isOnFastReel ? [.. cells, (_hub.fastReel.PrizeFace, FastCell)] : cells;
    }

    public void Land(int reel)
    {
        Suspense.End(reel);
        ShowStopSymbols(reel, _hub.bInFreeGame ? G016_SlotMainGame.Cat : G016_SlotMainGame.Coin);
    }

    /// <summary>The coins that have won the free games dance.</summary>
    public void ShowFreeCoinAni()
    {
        _hub.fastReel.Flash(_hub.fastReel.HasSymbol || G016_SlotMainGame.Instance.GetFastJP_Multiple() > 1);
        Cheer(_hub.gameData.TriggerOf(Gs.EnumGameType.GameBase)?.HitWinTable, symbol => symbol == G016_SlotMainGame.Coin);
    }

    /// <summary>Each visible coin sends one to the meter.</summary>
    public bool ShowFreeCoinCollectAni() => SendCoins(CellsWith(G016_SlotMainGame.Coin));

    /// <summary>A cat of which nothing is told only breaks.</summary>
    public IEnumerator<Wait> BreakCat(Text_ReelFace face, int place)
    {
        if (face.sExtraInfo.Length == 0)
        {
            ShowBroken(face, place);
            yield break;
        }

        var info = SymbolInfo.Read(face.sExtraInfo);
        Figures.Stop();
        // The face is hidden while the animation plays over it; ShowBroken switches it on again
        // with the broken picture.
        face.m_spSymbol.Enabled = false;
        vecCatAni[place].ShowNekoAni(info.BonusCoins, info.FGExtra);
        yield return 1;
        ShowBroken(face, place);
        // The broken cat is already in place while the opening runs on, and the shake starts only
        // when that has ended.
        yield return Wait.While(() => vecCatAni[place].IsOpening);
        yield return vecCatAni[place].Shake();
    }

    public void ShowBroken(Text_ReelFace face, int place)
    {
        // The fast reel has rows of another height, so its cell takes the picture made for that
        // size.
        face.m_spSymbol.Picture = place == FastCell ? _smallBroken : _spNekoBroken;
        face.m_spSymbol.Enabled = true;
    }

    internal void AddCoins(Node screen, ReelsView view, SlotTheme theme)
    {
        AddCoins(screen, view, _hub.coinCollectBar.Start, node => new G016_CoinCollectAni(node, theme, _hub.coinCollectBar));
        var cell = screen.Box("fast-coin", 0, 0, 1, 1).Stands(JackpotReelLights.MiddleOf(view.Wide), JackpotReelLights.MiddleOf(view.Upright));
        // Added after the base call has made the other coins, so that the fast reel's coin comes
        // last, as its cell does.
        vecCoinCollectAni.Add(new G016_CoinCollectAni(new Node(cell, "flying"), theme, _hub.coinCollectBar));
    }
}
