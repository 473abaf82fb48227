using System.Numerics;

namespace Kavora.Games.G007;

/// <summary>What happens on the fifteen visible cells: wins, suspense, landing symbols and coins that fly off. Cells count reel by reel from the top.</summary>
public sealed partial class G007_WinSymbolSystem : CoinWinSymbols<G007_CoinCollectAni>
{
    public List<G007_Symbols_Animation_Ctrl> SymAniAnimationCtrlList = [];

    public List<Node> goWinFrameAniList = [];

    /// <summary>The frame of each reel that is held in suspense.</summary>
    public List<Node> goFocusFrameAniList = [];

    /// <summary>The two parts of each step in which a win is shown.</summary>
    public float m_fHideTime = .5f;
    public float m_fShowTime = 2;

    private readonly G007_GameManager _hub;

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
        return SendCoins(FacesOf(_hub.Labels.IsCoin));
    }

    /// <summary>In the super free game the middle reel's wilds show their odds themselves.</summary>
    protected override bool IsAlive(Gs.SymbolPoint cell) => !_hub.bInSuperFreeGame || cell.X != G007_SuperFreeGame.WildReel;
}
