using System.Numerics;
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>The meter that landed pigs fill. It leads to the next point of the map.</summary>
public sealed partial class G001_CoinCollectBar : ExplainedMeter
{
    [Scene] public EasingColorAlpha ecaCoinBarShine = null!;
    [Scene] public EasingColorAlpha ecaFrameShine = null!;
    [Scene] public OneShot spaniFeatureOpenEft = null!;
    [Scene] public OneShot spaniBarMaxEft = null!;

    protected override RoundHub Hub => Manager;

    private static G001_GameManager Manager => G001_GameManager.Instance;

    /// <summary>The next building right before it, else a treasury.</summary>
    public void SetCoinBarMapBuilding()
    {
        int next = Hub.MapStep + 1;
        int picture = MapWay.IsBuilding(next) ? MapWay.StretchOf(next - 1)!.Value + 1 : 0;
        imgMapSymbol.Picture = Manager.spriteStore.vecSpCoinBarBuilding[picture];
    }

    public override void HideCoinHint()
    {
        base.HideCoinHint();
        spaniFeatureOpenEft.Play();
    }

    public override void ShowCoinIntro()
    {
        base.ShowCoinIntro();
        IntroSound();
    }

    public override void HideCoinIntro()
    {
        base.HideCoinIntro();
        IntroSound();
    }

    /// <summary>Does nothing while the explanation comes or goes.</summary>
    public void Btn_CoinCollectIntro()
    {
        if (!esCoinIntro.Enabled)
        {
            base.Press();
        }
    }

    /// <summary>The bar shines as long as it moves.</summary>
    public void ShowBarMoveEft()
    {
        foreach (var shine in new[] { ecaCoinBarShine, ecaFrameShine })
        {
            shine.vecObjEasingColorAlpha = [new EasingFloat(), new EasingFloat()];
            shine.SetInformation(0, fObjMoveTime / 2, 0, 1, true, false);
            shine.SetInformation(1, fObjMoveTime / 2, 1, 0, true, false);
        }

        Hop(imgMapSymbol.Node);
    }

    /// <summary>The first coin has arrived.</summary>
    internal void TakeCoins()
    {
        easingMove.actFinishCB = CheckFull;
        SetBarByQueue(Hub.Progress.Max, false, false);
        Manager.soundSys.Play(Sound.SE_Pelloran_AddToMeter);
        ShowBarMoveEft();
    }

    protected override void Press() => Btn_CoinCollectIntro();

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        spaniFeatureOpenEft.Stop();
        spaniBarMaxEft.Stop();
    }

    private void Hop(Node goal)
    {
        World.Tweens.Kill(goal);
        goal.Stretch = Vector2.One;
        World.Tweens.Stretch(goal, new Vector2(1.08f, .9f), fObjMoveTime / 4).Eased(Ease.InOut).Loops(2, true);
    }

    private void CheckFull()
    {
        if (iCollectNum_Current >= iCollectNum_Max)
        {
            spaniBarMaxEft.Play();
            Manager.soundSys.Play(Sound.SE_Pelloran_MeterFull);
        }
    }

    private void IntroSound()
    {
        if (!Hub.bIsRecover)
        {
            Manager.soundSys.Play(Sound.SE_Pelloran_MeterTip);
        }
    }
}
