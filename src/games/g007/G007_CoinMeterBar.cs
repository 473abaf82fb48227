using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>The meter that coins fill. It leads to the next point of the map.</summary>
public sealed partial class G007_CoinMeterBar : ExplainedMeter
{
    private const float ShineTime = 1.2f;
    private const float OpenTime = 1;
    private const int OtherTreasury = 5;

    /// <summary>Shines while the meter moves.</summary>
    [Scene] public Node goFxCoinBarShine = null!;

    /// <summary>The bet opens the meter.</summary>
    [Scene] public Node goFeatureOpenFx = null!;
    [Scene] public Node goFxBarMaxEft = null!;
    [Scene] public Node goFxMapSymbol = null!;

    /// <summary>A coin has arrived.</summary>
    [Scene] public Node goFxGift = null!;
    [Scene] public EasingTimer etWait = null!;

    protected override RoundHub Hub => G007_GameManager.Instance;

    private static G007_GameManager Manager => G007_GameManager.Instance;

    private static int BuildingAhead => Array.IndexOf(G007_MapManager.Buildings, Manager.MapStep + 1) + 1;

    /// <summary>Shows a building right before it, else a treasury.</summary>
    public void SetCoinBarMapBuilding()
    {
        imgMapSymbol.Picture = Manager.spriteStore.vecSpCoinBarBuilding[BuildingAhead];
        goFxBarMaxEft.Active = false;
    }

    /// <summary>The same for a full meter, with a glow round a building.</summary>
    public void CoinMeterBarMaxChangeIco()
    {
        int building = BuildingAhead;
        imgMapSymbol.Picture = Manager.spriteStore.vecSpCoinBarBuilding[building == 0 ? OtherTreasury : building];
        goFxMapSymbol.Active = building != 0;
    }

    public override void ShowCoinHint()
    {
        base.ShowCoinHint();
        Manager.soundSystem.Play(SE.G007_SE_MeterOFF);
    }

    public override void HideCoinHint()
    {
        base.HideCoinHint();
        Run(ShowFor(goFeatureOpenFx, OpenTime));
        Manager.soundSystem.Play(SE.G007_SE_MeterON);
    }

    /// <summary>The count itself moves at once; what is shown follows.</summary>
    public override void TakeCount(Gs.Progress progress)
    {
        base.TakeCount(progress);
        iCollectNum_Current = progress.Current;
    }

    public void Btn_CoinMeterIntro() => Press();

    public void ShowBarMoveEft() => Run(ShowFor(goFxCoinBarShine, ShineTime));

    public void GiftWaitForSecondsDisable() => Run(HideAfter(goFxGift, ShineTime));

    protected override void BetRaised() => Run(ShowFor(goFeatureOpenFx, OpenTime));

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        goFxBarMaxEft.Active = goFeatureOpenFx.Active = false;
    }

    private static IEnumerator<Wait> ShowFor(Node effect, float seconds)
    {
        effect.Active = true;
        return HideAfter(effect, seconds);
    }

    private static IEnumerator<Wait> HideAfter(Node effect, float seconds)
    {
        yield return seconds;
        effect.Active = false;
    }
}
