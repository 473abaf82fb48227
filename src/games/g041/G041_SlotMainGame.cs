/*
 * Runs a spin of the base and free games, from the symbols on turning reels to the step into the
 * next feature. While reels turn, ReelFaceExtraInfoCheck dresses a face for its new symbol;
 * KeepsTurning and ReelWaitStopCB then govern how the reels come to rest. BeforeWins holds back
 * the wins until hits, forecast and collection are done, in that order. LeadTo passes wheel games
 * on to G041_SlotWheelGame, and WaysBack does so for a round that is resumed. The pace is set by
 * isHitWilds, isForecast and the finish flags of the hub's managers.
 */
using static Kavora.Games.G041.G041_GameManager;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>The spins of all games: wilds that are thrown and collected, lanterns that land, and the way to the wheels.</summary>
public sealed partial class G041_SlotMainGame : FeatureMainGame
{
    public G041_GameManager g041_gameManager;
    public G041_SlotWheelGame g041_slotWheelGame;

    /// <summary>What the faces of the reels bear, by the nodes of the faces.</summary>
    private readonly Dictionary<Node, G041_ReelFaceTail> _decorations;

    /// <summary>Wilds are thrown in this spin.</summary>
    public bool isHitWilds { get; set; }

    /// <summary>This spin foretells its wheel.</summary>
    public bool isForecast { get; set; }

    protected override G041_GameManager Hub => g041_gameManager;

    /// <summary>
    /// A stop by hand would cut off the throwing of wilds or the forecast, so either flag rules it
    /// out for the spin.
    /// </summary>
    protected override bool MayStop => !isHitWilds && !isForecast;

    /// <summary>
    /// A wheel with its collection still open resumes in Phase.Collect, one without it in
    /// Phase.Play. Running free games go through ResumeGames, which lays their tapes first; free
    /// games that are only next after the base game go straight to ResumeFree.
    /// </summary>
    protected override WayBack[] WaysBack =>
    [
        new(null, CollectG041WheelGame, GameWheel, () => g041_slotWheelGame.Begin(Phase.Collect)),
        new(null, CollectG041WheelGame, GameSuper, () => g041_slotWheelGame.Begin(Phase.Collect)),
        new(GameWheel, null, null, () => g041_slotWheelGame.Begin(Phase.Play)),
        new(GameSuper, null, null, () => g041_slotWheelGame.Begin(Phase.Play)),
        new(GameFree, null, null, ResumeGames),
        new(GameSuperfree, null, null, ResumeGames),
        new(GameBase, null, GameFree, ResumeFree),
        new(GameBase, null, GameSuperfree, ResumeFree),
    ];

    private new G041_GameData Data => Hub.gameData;

    private G041_SoundSystem Sounds => Hub.soundSystem;

    private G041_WinSymbolSystem Wins => Hub.winSymbolSystem;

    /// <summary>A face has taken another symbol, turning or landing.</summary>
    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        // The indexer throws for an unknown node, so a decoration must be registered for a face
        // before its first symbol arrives.
        var decoration = _decorations[face.Node];
        // Faces are used again for symbol after symbol, so the decoration is reset before either
        // branch; a plain symbol gets nothing beyond this reset.
        decoration.Init();
        face.m_txtShowString!.Enabled = IsChangedWild(symbol.Id);
        face.m_txtShowString.Text = SymbolWords.Wild;
        if (IsChangedWild(symbol.Id))
        {
            decoration.SetWildSprite(symbol.Id, G041_GameData.XOddsOf(symbol.ExtraInfo));
        }
        else if (IsWild(symbol.Id))
        {
            decoration.ShowTail(symbol.Id);
        }
    }

    /// <summary>Puts a changed wild on a landed reel.</summary>
    public void SetReelFace((int Reel, int Row) cell, int wild, int XOdds)
    {
        // The multiplier travels as invariant text in ExtraInfo, the field that XOddsOf reads for
        // a changed wild, so 3 is sent as "3" whatever the culture of the player.
        var symbol = new Gs.ReelSymbol { Id = wild, ExtraInfo = FormattableString.Invariant($"{XOdds}") };
        // Rows count from the first visible cell, while the faces of a reel begin with
        // IGNORE_COUNT others; row 0 is therefore face IGNORE_COUNT.
        Hub.reelMgr.m_vecReel[cell.Reel].SetSingleFace(IGNORE_COUNT + cell.Row, symbol);
    }

    /// <summary>A wheel that has won wilds is collected, too, though it pays nothing.</summary>
    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        base.TakeRecord(round);
        Data.collectGameType = round.CollectGame;
        if (Data.currentGameType is GameWheel or GameSuper)
        {
            // Wheels are turned before the free games.
            Data.CountAnew(FreeCount);
        }
    }

    /// <summary>Only wisps that turn draw a trail.</summary>
    public void HideTails()
    {
        foreach (var face in _decorations.Values)
        {
            face.HideTail(true);
        }
    }

    /// <summary>The saved screen can be that before its wilds were thrown.</summary>
    protected override void ShowSavedRound()
    {
        // SetGameUI also resets the multipliers of the highlighted wild reel, so it has to run
        // before anything of the saved round is shown.
        Hub.uiManager.SetGameUI(GameBase);
        base.ShowSavedRound();
        // The hits are laid over the screen that the base class has put up; done earlier, they
        // would be covered by it.
        foreach (var hit in G041_GameData.HitsIn(Data.commonBuffList_Remove))
        {
            SetReelFace((hit.Point.X, hit.Point.Y), hit.Symbol.Id, G041_GameData.XOddsOf(hit.Symbol.ExtraInfo));
        }

        // Comes last, because setting faces can give unchanged wilds a trail through
        // ReelFaceExtraInfoCheck, and these reels stand still.
        HideTails();
    }

    /// <summary>
    /// &amp;&amp; binds before ||: unfinished hits hold the reels at any time, but an unfinished
    /// forecast holds only the last one. With five reels that is when m_iReelStopCount is 4.
    /// </summary>
    protected override bool KeepsTurning() =>
        !Hub.wildHitManager.isHitFinish || !Hub.forecastSystem.isForecastStopReel && Reels.m_iReelStopCount == Reels.Count - 1;

    /// <summary>
    /// A forecast brings its own tension, so suspense is not begun on top of it. The result is the
    /// reel after the given one in both cases.
    /// </summary>
    protected override int FocusBegins(int reel)
    {
        if (!isForecast)
        {
            Hub.suspense.Begin(reel);
        }

        return reel + 1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        // Suspense and focus frame end with the last reel, before the early return below can leave
        // the method.
        if (reel == Reels.Count - 1)
        {
            Hub.suspense.End(reel);
            Wins.ShowOrHideFocusFrame(false);
        }

        foreach (var face in Hub.reelMgr.m_vecReel[reel].m_vecReelFace)
        {
            _decorations[face.Node].HideTail(false);
        }

        // The second argument of Range is a count, not an end: the list runs to C1 + C4 - 1, which
        // is C4 as long as C1 is 1.
        int[] scatters = [.. Enumerable.Range(SYMBOL_ID_C1, SYMBOL_ID_C4)];
        if (!Wins.Shows((reel, reel), scatters))
        {
            base.ReelWaitStopCB(reel);
            return;
        }

        Wins.ShowStopSymbol(reel);
        // Looks at the reels to the left; for reel 0 the range is (0, -1) and holds none. With
        // five reels and scatters on 1, 3 and 4, reel 1 plays StopC, reel 3 StopB and reel 4 the
        // Reel5 sound, which goes before the other two even for a first scatter.
        bool isFirst = !Wins.Shows((0, reel - 1), scatters);
        Sounds.Play(reel == Reels.Count - 1 ? Sound.G041_SE_ScatterStop_Reel5 : isFirst ? Sound.G041_SE_ScatterStopC : Sound.G041_SE_ScatterStopB);
    }

    protected override IEnumerator<Wait> BeforeWins()
    {
        if (isForecast)
        {
            FadeMusicTo(1, 0);
        }

        yield return Wait.Until(() => Hub.wildHitManager.isShowHitFinish);
        yield return Wait.Until(() => Hub.forecastSystem.isForecastFinish);
        // Clears isAllCollectFinish before it returns if there is anything to collect, so the wait
        // below cannot pass on the value of an earlier spin.
        Hub.wildCollectManager.ShowCollectWild();
        yield return Wait.Until(() => Hub.wildCollectManager.isAllCollectFinish);
    }

    /// <summary>In some games the letters leave the reels.</summary>
    protected override void TakeNextTapes()
    {
        // The base class lays the full tapes first; the filtered ones then replace them.
        base.TakeNextTapes();
        if (IsFreeNext && Data.HasNoLetters)
        {
            SetRemoveAKQJReelTape();
        }
    }

    /// <summary>The wheel has shown what won the free games. Further ones only count.</summary>
    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        if (!isMore)
        {
            yield return .5f;
        }
    }

    /// <summary>The music sinks while the cells of a big win still stand alone.</summary>
    protected override IEnumerator<Wait> WaitShowWin()
    {
        if (IsBigWin)
        {
            FadeMusicTo(Cues.UnderBigWin.Level, Cues.BigWinComesAfter);
        }

        return base.WaitShowWin();
    }

    /// <summary>
    /// Wheels get their own prelude, ShowWheelTrigger, and start through Begin; other features keep
    /// the way of the base class.
    /// </summary>
    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) =>
        feature is GameWheel or GameSuper ? LeadTo(g041_slotWheelGame.Begin, ShowWheelTrigger()) : base.LeadTo(feature);

    /// <summary>After a feature the base game takes a breath.</summary>
    protected override IEnumerator<Wait> GoOnBase()
    {
        // Outside free games, a current type other than GameBase means that a feature has just
        // ended; plain base spins go on without the pause.
        if (!Hub.bInFreeGame && Data.currentGameType != GameBase)
        {
            yield return .5f;
        }

        yield return Wait.For(base.GoOnBase());
    }

    private void SetRemoveAKQJReelTape()
    {
        // Drops the symbols from B1 to B4, both included, and builds new tapes, so
        // Data.nextReelTapeTable keeps its full ones. A missing table gives an empty set of tapes.
        var tapes =
            from tape in Data.nextReelTapeTable?.Tapes ?? []
            select new Gs.ReelTape { Symbols = { tape.Symbols.Where(symbol => symbol.Id is < SYMBOL_ID_B1 or > SYMBOL_ID_B4) } };
        Reels.SetTapes(new Gs.ReelTapeTable { Tapes = { tapes } });
    }

    /// <summary>
    /// Games already under way need the tapes of their next spin before they resume.
    /// </summary>
    private void ResumeGames()
    {
        TakeNextTapes();
        ResumeFree();
    }

    private IEnumerator<Wait> ShowWheelTrigger()
    {
        TakeNextTapes();
        SetButton(SpinBtnState.Disable);
        yield return .5f;
        if (Data.vecWinFacePos.Count > 0)
        {
            yield return 1;
            ClearWins();
        }

        yield return MusicFades();
        Hub.Sounds.StopMusic();
        SoundAlarm();
        // Three or more lanterns won the wheel and are shown on the reels; otherwise a panel did,
        // and that one is shown. Panels count from 0 for colour 2, so colour 4 gives panel 2.
        if (Data.WheelHit?.WinTable is { Points.Count: > 2 } lanterns)
        {
            Wins.showWinFace = lanterns;
            Wins.ShowFreeGameWholeSymbol();
        }
        else
        {
            Hub.wildPanelManager.ShowFinalSelectedWildPanel(Hub.GetScatterId() - 2, Data.IsByFullPanel);
        }

        yield return 2;
        Hub.mapManager.AdvanceMapState();
        // The gold panel belongs to the super wheel alone, and its animation must end before the
        // wheel may cover it.
        if (Data.nextGameType == GameSuper)
        {
            Hub.wildPanelManager.ShowGoldWildPanel();
            yield return Wait.Until(() => Hub.wildPanelManager.isSetResultFinish);
        }

        yield return 1.5f;
    }
}
