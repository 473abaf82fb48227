using Sound = Kavora.Games.G005.G005_SoundSystem.Sound;

namespace Kavora.Games.G005;

/// <summary>The meter that coins fill. It leads to the next point of the map.</summary>
public sealed partial class G005_CollectBar : BetLockedMeter
{
    private const string FillMotion = "G005_BG_Machine_Meter_Gold_Animation_01";
    private const float JadeRests = 5;

    /// <summary>Shines as long as the meter is open.</summary>
    [Scene] public Node goUnLockEft = null!;
    [Scene] public Particles pscBarEft = null!;

    /// <summary>The ornament swings now and then.</summary>
    [Scene] public EasingTimer etJadeAniLoopWait = null!;
    [Scene] public AnimatorCtrl anicJade = null!;

    /// <summary>Gold runs in as the meter moves.</summary>
    [Scene] public AnimatorCtrl anictrlCoinCollectIn = null!;

    public EasingCanvasGroupAlpha ecaBarHint => ecaHint;

    public Image spBarHint => imgCoinHint;

    /// <summary>Opens the map.</summary>
    public Button btn_Jade => Hub.mapManager.btnMapIntro;

    protected override G005_GameManager Hub => G005_GameManager.Instance;

    /// <summary>Shows the next building right before it, else an ingot.</summary>
    public void SetCoinBarMapBuilding() =>
        imgMapSymbol.Picture = Hub.spriteStore.listCoinBarMapSymbol[Array.IndexOf(G005_MapManager.Buildings, Hub.MapStep + 1) + 1];

    public void ShowCoinHint(bool bImmediately) => SetLock(true, bImmediately);

    public void HideCoinHint(bool bImmediately) => SetLock(false, bImmediately);

    public void Btn_CoinCollectIntro() => Press();

    public override void Follow(decimal bet, bool isFirst) => Follow(Hub.Fills(bet), isFirst);

    /// <summary>Moves to the count that waits longest.</summary>
    internal void Fill()
    {
        easingMove.actFinishCB = () =>
        {
            if (iCollectNum_Current >= iCollectNum_Max)
            {
                Hub.soundSystem.Play(Sound.G005_SE_FillMeter);
            }
        };
        SetBarByQueue(Hub.Progress.Max, false, false);
        pscBarEft.Play();
        anictrlCoinCollectIn.Node.Active = true;
        anictrlCoinCollectIn.Play(FillMotion, 0, 0);
    }

    internal void Follow(bool fills, bool isFirst)
    {
        bool isAtOnce = isFirst || !Hub.goTigerCoinBar.IsShown;
        if (fills && (bCoinHintIsShow || isFirst))
        {
            HideCoinHint(isAtOnce);
        }
        else if (!fills && !bCoinHintIsShow)
        {
            ShowCoinHint(isAtOnce);
        }
    }

    protected override void Press()
    {
        if (bCoinHintIsShow && Hub.FeatureBets.Count > 0 && !Hub.Fills(Hub.barBottomGame.GetCurrentBet()))
        {
            RaiseBet();
        }
    }

    protected override void OnFirstFrame() =>
        etJadeAniLoopWait.SetInformationWithCallback(JadeRests, true, true, () => anicJade.Play("swing", 0, 0));

    private void SetLock(bool isLocked, bool isAtOnce)
    {
        FadeHint(isLocked, isAtOnce);
        goUnLockEft.Active = !isLocked;
        if (!isAtOnce)
        {
            Hub.soundSystem.Play(isLocked ? Sound.G005_SE_MeterOFF : Sound.G005_SE_MeterON);
        }
    }
}
