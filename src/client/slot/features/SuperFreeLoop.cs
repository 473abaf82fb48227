using Kavora.Host;

namespace Kavora.Client;

/// <summary>Free games of the map that are spun on the main reels. What covers the reels and how it begins is the machine's own.</summary>
public abstract class SuperFreeLoop(Node node) : SpinLoop(node)
{
    public const int WildReel = 2;

    public bool bSuperFreeFinish;

    public enum SuperFreeState
    {
        None = 0,
        WaitStart = 1,
        WaitSpin = 2,
        WaitStop = 3,
        ShowResult = 4,
        ShowWin = 5,
        CheckState = 6,
        WaitFinish = 7,
    }

    public SuperFreeState superFreeState
    {
        get => (SuperFreeState)Now;
        set => Now = (Step)value;
    }

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameSuperfree;

    protected abstract override RoundHub Hub { get; }

    protected Gs.CommonFreeGameInfo Rounds => Hub.Rounds;

    /// <summary>A spin's win goes on top of what the bar shows.</summary>
    protected virtual bool AddsWin => true;

    protected abstract void ReelWaitStopCB(int reel);

    protected override IStopTiming MakeLanding() => new ReelStopTiming(Hub.reelMgr)
    {
        HasResult = () => Hub.gameNetworkBase.bReceiveSpinResponse,
        CanStop = OfferStop,
    };

    protected override void SpinBegins() => Hub.winSymbolSystemBase.WinSymbolInit();

    protected override IEnumerator<Wait> ShowWin()
    {
        if (Data.bigWinType != Gs.EnumBigWinType.BigwinNone)
        {
            yield return Seconds(1);
        }

        if (Data.decWinNum > 0)
        {
            Game.ShowWin(Data.decWinNum, AddsWin);
        }
    }

    protected void ShowWinSymbols()
    {
        if (Data.decWinNum > 0 && Data.vecWinFacePos.Count > 0)
        {
            Hub.winSymbolSystemBase.ShowWinSymbol();
        }
    }

    /// <summary>Reels and bar belong to the feature.</summary>
    protected void TakeReels()
    {
        Hub.reelMgr.SetTapes(Data.nextReelTapeTable);
        foreach (var reel in Hub.reelMgr.m_vecReel)
        {
            reel.m_actWaitStopOver = ReelWaitStopCB;
            reel.m_actStopOver = null;
        }

        SetBottomBarBtnCB();
    }

    /// <summary>The main game has reels and bar again and shows the total.</summary>
    protected void HandBack()
    {
        Game.SetBarBtnCB();
        ((RoundMainGame)Game).SetBaseReelCB();
        Hub.bInSuperFreeGame = false;
        Game.ShowTotalWin();
    }
}
