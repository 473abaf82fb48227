/*
 * Restores the screen and the state of an unfinished round. TakeRecord keeps the round's extra
 * info and jackpot result, and Open compares the next game, the current game and what waits to be
 * collected to choose one way back. Most ways call SetRecover, put the saved faces on the reels,
 * and then hand over to a feature or set the slot state from which play goes on.
 */
using static Kavora.Client.SlotStateBase;

namespace Kavora.Games.G001;

/// <summary>Opens the machine where the player left it.</summary>
public sealed partial class G001_SlotMainGame
{
    private bool IsJackpotOpen => Data.collectGameType == Gs.EnumCollectGameType.CollectPelloranFastjp;

    private bool IsWheelOpen => Data.collectGameType == Gs.EnumCollectGameType.CollectPelloranWheelBonus;

    public override void SetReelFace(bool bFree)
    {
        var store = g001_GameManager.spriteStore;
        g001_GameManager.ShowPigsAs(bFree ? store.spPiggy : store.spPiggyCoin);
        // Without a saved free screen, even a free game falls back to the base game's faces.
        Reels.SetFaces(bFree && Rounds.ReelScreenTable is { Screens.Count: > 0 } free ? free : Data.bgScreenTable);
        SetFastJpReelFace(g001_GameManager.iFastJpResult != 0);
    }

    /// <summary>
    /// A result of 0 means that no jackpot was won.
    /// </summary>
    public void SetFastJpReelFace(bool bHaveWin) =>
        JackpotReel.SetReelFaceInit(JackpotStrip.OfJackpots.Idle(bHaveWin ? g001_GameManager.iFastJpResult : 0, World.Random));

    protected override void AnalysisAPIEntryResponse(Gs.APIEntryResponse entry)
    {
        base.AnalysisAPIEntryResponse(entry);
        JackpotReel.m_pbReelSymbolGridle = JackpotStrip.OfJackpots.Tape();
        // Needs the tape set just before, as its symbol count bounds the random starting place.
        JackpotReel.m_iReelGridleNum = World.Random.Range(0, JackpotReel.m_pbReelSymbolGridle.Symbols.Count);
    }

    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        // A round without extra info gets an empty one, because the next line reads it without a
        // null check.
        Data.extraInfo = round.PelloranExtraInfo ?? Empty();
        if (Data.extraInfo.FastjpWinSymbol.Length > 0)
        {
            g001_GameManager.SetFastJpResult(Data.extraInfo.FastjpWinSymbol);
        }
    }

    protected override void Open()
    {
        bool hasPlayedRounds = Rounds.CurrRound != 0;
        // The order of the cases matters: whatever waits to be collected comes before the game
        // that follows. With GameBase next, 10 rounds played and GameFree current, the free games'
        // total is shown; with 0 rounds played, the machine starts fresh.
        switch (Data.nextGameType)
        {
            // The guard holds for both game types, not only for GameFree.
            case Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree when IsWheelOpen:
                RecoverWheelCollect();
                break;
            case not Gs.EnumGameType.GameNone when IsJackpotOpen:
                RecoverJackpot();
                break;
            case Gs.EnumGameType.GameBase when hasPlayedRounds && Data.currentGameType == Gs.EnumGameType.GameSuperfree:
            // Super free games can end with free games still to come; this must stand before the
            // plain GameFree case, which would take them.
            case Gs.EnumGameType.GameFree when Rounds.CurrRound == Rounds.MaxRound && Data.currentGameType == Gs.EnumGameType.GameSuperfree:
                RecoverSuperFreeCollect();
                break;
            case Gs.EnumGameType.GameBase when hasPlayedRounds && Data.currentGameType == Gs.EnumGameType.GameFree:
                SetRecover();
                G001_SlotFreeGame.Instance.FreeCollectRecover();
                ShowFreeScreen();
                break;
            case Gs.EnumGameType.GameFree:
                SetRecover();
                FoldExtraRounds();
                G001_SlotFreeGame.Instance.FreeRecover();
                ShowFreeScreen();
                break;
            case Gs.EnumGameType.GameSuperfree:
                SetRecover();
                SetReelFace(false);
                G001_SuperFreeGameMgr.Instance.SetSpecialCB();
                G001_SuperFreeGameMgr.Instance.SuperFreeRecover();
                break;
            case Gs.EnumGameType.GameWheel:
                SetRecover();
                SetReelFace(false);
                Bar.SetBtnState(SpinBtnState.Disable);
                ShowTotal();
                g001_GameManager.wheelBonus.SetSpecialCB();
                // Here the wheel has yet to start, whereas RecoverWheelCollect waits for its win
                // to be collected.
                slotStateBase.m_slotState = SlotGameState.WaitShowSpecialStart;
                break;
            default:
                StartFresh();
                break;
        }
    }

    private ReelBase JackpotReel => Reels.At(Reels.Count - 1);

    private static Gs.PelloranExtraInfo Empty() => new()
    {
        ProgressCoins = new Gs.Progress { Max = 1 },
        MapInfo = new Gs.PelloranMap { MapAvgBetCoins = "0" },
    };

    /// <summary>The result of the spin is shown again; its jackpot comes first.</summary>
    private void RecoverJackpot()
    {
        SetRecover();
        bool isFree = Rounds.CurrRound != 0 && Data.nextGameType is Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree;
        if (isFree)
        {
            G001_SlotFreeGame.Instance.FreeRecoverUiSet();
        }

        SetReelFace(isFree);
        // The bar begins with what was won before this spin, as the pigs add their coins again
        // when they break. With a total of 500, a spin win of 120 and two pigs at 40, it shows
        // 300. The pigs are counted on the reels, so SetReelFace has to come first.
        decimal before = Data.decTotalWinNum - Data.decWinNum - (isFree ? CountPigCoins() : 0);
        if (before > 0)
        {
            Bar.SetWinImmediately(before);
        }

        Bar.SetBtnState(SpinBtnState.Disable);
        // Showing the result again leads through BeforeWins, which collects the jackpot and then
        // breaks the pigs.
        slotStateBase.m_slotState = SlotGameState.ShowResult;
    }

    private void RecoverWheelCollect()
    {
        SetRecover();
        SetReelFace(false);
        ShowTotal();
        g001_GameManager.wheelBonus.SetSpecialCB();
        g001_GameManager.wheelBonus.ShowCollectRecover();
        slotStateBase.m_slotState = SlotGameState.WaitSpecialCollectClicked;
    }

    private void RecoverSuperFreeCollect()
    {
        SetRecover();
        SetReelFace(false);
        ShowTotal();
        G001_SuperFreeGameMgr.Instance.SetSpecialCB();
        G001_SuperFreeGameMgr.Instance.SuperFreeCollectRecover();
    }

    private void ShowFreeScreen()
    {
        SetReelFace(true);
        // These pigs have already paid, so they are shown broken. This follows SetReelFace, which
        // puts up whole ones.
        foreach (var pig in VisiblePigs())
        {
            pig.m_spSymbol.Picture = g001_GameManager.spriteStore.spPiggyBroken;
        }

        ShowTotal();
    }

    private decimal CountPigCoins() => ServerNumber.Decimal(Data.extraInfo.FgExtraInfo.EachPigCoins) * VisiblePigs().Count();

    private IEnumerable<Text_ReelFace> VisiblePigs() => Window.FacesOf(symbol => symbol == Pig).Select(cell => cell.Face);
}
