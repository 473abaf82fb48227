/*
 * Joins the reels of this slot game to its tycoon, map, diamonds and match feature by overriding
 * hooks of the shared main game. While a reel is in suspense the tycoon strikes a pose, which
 * ReelWaitStopCB or ShowLanded ends. ShowLanded waits for the pulled reels and then starts the
 * diamonds, and PassWaitFreeFinishCB tells when they have arrived. GoOn and GoOnBase take the next
 * tapes before the coming spin, and WaysBack picks where an interrupted player resumes.
 */
using static Kavora.Games.G038.G038_GameManager;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G038;

/// <summary>What happens on landed reels: cash boxes fill them and open, and diamonds fly into the bowl.</summary>
public sealed partial class G038_SlotMainGame : OptionMainGame
{
    private const float PARAM_SHOW_WHOLE_SYMBOL = 3.5f;

    /// <summary>Seconds before a free game that does not follow a plain one.</summary>
    private const float BeforeFree = .5f;

    private static readonly int[] JACKPOT_SEGMENT = [6, 7, 9, 12];

    public G038_GameManager g038gm;

    protected override G038_GameManager Hub => g038gm;

    protected override int WildId => SYMBOL_ID_W1;

    /// <summary>
    /// Built anew at each read, and the method group binds to what matchGame holds then, so it must
    /// already be a G038_SlotMatchGame.
    /// </summary>
    protected override WayBack[] WaysBack =>
    [
        new(null, CollectG038MatchJp, GameMatch, WithinFree(ResumeMatch)),
        new(GameMatch, null, GameMatch, WithinFree(ResumeMatch)),
        new(GameMatch, null, null, WithinFree(((G038_SlotMatchGame)matchGame).RecoverMatchStart)),
        new(GameChoose, null, null, ResumeChoice),
        new(null, null, GameWheel, ResumeChoice),
        new(null, null, GameMega, ResumeChoice),
        new(null, null, GameSuper, ResumeChoice),
        FreeGamesUnderWay,
        FreeTotalAfterFeature,
    ];

    protected override string? TextOn(Gs.ReelSymbol symbol) => symbol.Id == SYMBOL_ID_W1 ? SymbolWords.Wild : null;

    /// <summary>The cells that the server names. After a match it names none, and the reels tell them.</summary>
    protected override List<(int Reel, int Row)> Scatters() =>
        Hub.gameData.LastHitCellsOf(GameBase, GameChoose) is { Points: [_, ..] cells } ? [.. cells.Select(cell => (cell.X, cell.Y))] : base.Scatters();

    protected override int FocusBegins(int reel)
    {
        Hub.billionaireManager.ShowBaseBillionaireReadyStart();
        return base.FocusBegins(reel);
    }

    protected override void ReelWaitStopCB(int reel)
    {
        base.ReelWaitStopCB(reel);
        // The pose goes on just when the next reel is the one in focus: while m_iFocusReel is 3,
        // the stop of reel 2 leaves it, and that of reel 3 or of the last reel ends it.
        if (Reels.m_iFocusReel != reel + 1 || reel == Reels.Count - 1)
        {
            Hub.billionaireManager.ShowBaseBillionaireReadyEnd();
        }
    }

    public override bool PassWaitFreeFinishCB() => Hub.diamondManager.bAllCollectFinish;

    protected override IEnumerator<Wait> GoOn()
    {
        // A round already counted means that free games resume after another feature. The button
        // is locked first, so that the half second takes no spin.
        if (IsFreeNext && FreeCount.CurrRound > 0 && Data.currentGameType != GameFree)
        {
            SetButton(SpinBtnState.Disable);
            TakeNextTapes();
            yield return BeforeFree;
        }

        yield return Wait.For(base.GoOn());
    }

    /// <summary>Any spin may have brought other tapes.</summary>
    protected override IEnumerator<Wait> GoOnBase()
    {
        // Runs at the call itself, since this method is no iterator, and so before the first step
        // of the base routine.
        TakeNextTapes();
        return base.GoOnBase();
    }

    protected override IEnumerator<Wait> ShowChooseTrigger()
    {
        if (Data.vecWinFacePos.Count > 0)
        {
            yield return 1;
            wins.WinSymbolInit();
        }

        yield return MusicFades();
        Hub.Sounds.StopMusic();
        ShowScatters();
        Hub.billionaireManager.ShowBaseBillionaireLaugh();
        Delay(G038_MapManager.LightsAfter, () => meter.SetLightMap(Lights.RunNowNum, true));
        yield return PARAM_SHOW_WHOLE_SYMBOL;
    }

    protected override IEnumerator<Wait> ShowLanded()
    {
        Hub.billionaireManager.ShowBaseBillionaireReadyEnd();
        yield return Wait.For(Hub.pullReelManager.ShowAllPullReel());
        Hub.diamondManager.ShowCollectDiamond();
    }
}
