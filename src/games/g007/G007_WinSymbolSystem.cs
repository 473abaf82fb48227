using System.Numerics;

namespace Kavora.Games.G007;

/// <summary>What happens on the fifteen visible cells: wins, suspense, landing symbols and coins that fly off. Cells count reel by reel from the top.</summary>
public sealed partial class G007_WinSymbolSystem : CoinWinSymbols<G007_CoinCollectAni>
{
    /// <summary>Stands for all winning cells together.</summary>
    private const int AllWins = 100;

    public List<G007_Symbols_Animation_Ctrl> SymAniAnimationCtrlList = [];

    public List<Node> goWinFrameAniList = [];

    /// <summary>By reel.</summary>
    public List<Node> goFocusFrameAniList = [];

    public bool bShowFreeCoinCollectAni;

    /// <summary>The two parts of each step in which a win is shown.</summary>
    public float m_fHideTime = .5f;
    public float m_fShowTime = 2;

    private readonly G007_GameManager _hub;

    /// <summary>The win that is shown next: a place in the list, or 100 for all together.</summary>
    public int iWinLine
    {
        get => bShowAllWin ? AllWins : iShowCount;
        set => (bShowAllWin, iShowCount) = (value == AllWins, value == AllWins ? 0 : value);
    }

    /// <summary>Wins are being shown.</summary>
    public bool bShowLW => Enabled;

    /// <summary>The meter is on its way to a new count.</summary>
    public bool bShowBarMove => _hub.coinMeterBar.easingMove.Enabled;

    protected override float TimeOfStep => m_fHideTime + m_fShowTime;

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        WinSymbolStopAnimation();
        WinFrameAniStop();
    }

    public void WinSymbolStopAnimation() => SymAniAnimationCtrlList.ForEach(cell => cell.StopSymbolAnimation());

    public void WinFrameAniStop() => goWinFrameAniList.ForEach(frame => frame.Active = false);

    public void FocusFrameAniPlay(int iFocusReel) => Suspense.Begin(iFocusReel);

    public void FocusFrameAniStop()
    {
        for (int reel = 0; reel < goFocusFrameAniList.Count; reel++)
        {
            Suspense.End(reel);
        }
    }

    /// <summary>Every visible coin sends one to the meter.</summary>
    public bool ShowFreeCoinCollectAni()
    {
        vecCoinCollectAni.ForEach(coin => coin.SetTargetAndMode(new Vector3(tfCoinCollectTarget.WorldPosition, 0), false));
        return bShowFreeCoinCollectAni = SendCoins(FacesOf(_hub.Labels.IsCoin));
    }

    /// <summary>In the super free game the middle reel's wilds show their odds themselves.</summary>
    protected override bool IsAlive(Gs.SymbolPoint cell) => !_hub.bInSuperFreeGame || cell.X != G007_SuperFreeGame.WildReel;
}
