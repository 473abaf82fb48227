using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>The meter that landed pigs fill. It leads to the next point of the map.</summary>
public sealed partial class G001_CoinCollectBar : ICollectBarBase
{
    private const float HintTime = .3f;
    private const float IntroStep = .2f;
    private const float IntroStays = 3;

    public bool bCoinHintIsShow;

    [Scene]
    public EasingCanvasGroupAlpha ecaHint = null!;

    /// <summary>Tells that the bet is too low for the meter.</summary>
    [Scene]
    public Image imgCoinHint = null!;

    public bool bCoinIntroIsShow;

    [Scene]
    public EasingScale esCoinIntro = null!;

    [Scene]
    public Image imgMapSymbol = null!;

    [Scene]
    public Node rtCoinIntro = null!;

    [Scene]
    public Button btnCoinIntro = null!;

    [Scene]
    public EasingColorAlpha ecaCoinBarShine = null!;

    [Scene]
    public EasingColorAlpha ecaFrameShine = null!;

    [Scene]
    public OneShot spaniFeatureOpenEft = null!;

    [Scene]
    public OneShot spaniBarMaxEft = null!;

    public readonly EasingFloat efTime = new() { bFinish = true };
    public Action? actCB;

    private static G001_GameManager Hub => G001_GameManager.Instance;

    private static G001_GameData Data => Hub.gameData;

    /// <summary>The next building right before it, else a treasury.</summary>
    public void SetCoinBarMapBuilding()
    {
        int next = Data.extraInfo.MapInfo.MapStep + 1;
        int picture = MapWay.IsBuilding(next) ? MapWay.StretchOf(next - 1)!.Value + 1 : 0;
        imgMapSymbol.Picture = Hub.spriteStore.vecSpCoinBarBuilding[picture];
    }

    public void ShowCoinHint()
    {
        ecaHint.SetInformation(0, HintTime, imgCoinHint.Node.Alpha, 1, true, false);
        bCoinHintIsShow = true;
    }

    public void HideCoinHint()
    {
        ecaHint.SetInformation(0, HintTime, imgCoinHint.Node.Alpha, 0, true, false);
        bCoinHintIsShow = false;
        spaniFeatureOpenEft.Play();
    }

    public void ShowCoinIntro()
    {
        esCoinIntro.Pop(IntroStep, new Vector2(1, 0), new Vector2(1, 1.2f), Vector2.One, () =>
        {
            actCB = HideCoinIntro;
            efTime.SetInformation(IntroStays, 0, 1, EaseType.Linear);
            Enabled = true;
        });
        bCoinIntroIsShow = true;
        IntroSound();
    }

    public void HideCoinIntro()
    {
        actCB = null;
        esCoinIntro.Pop(IntroStep, Vector2.One, new Vector2(1, 1.2f), new Vector2(1, 0));
        bCoinIntroIsShow = false;
        IntroSound();
    }

    /// <summary>Explains the meter; with a bet that is too low it first raises it.</summary>
    public void Btn_CoinCollectIntro()
    {
        if (esCoinIntro.Enabled || Data.vecMapFeatureBet.Count == 0)
        {
            return;
        }

        var bar = Hub.barBottomGame;
        decimal lowest = Data.vecMapFeatureBet[0];
        if (bar.GetCurrentBet() >= lowest)
        {
            if (bCoinIntroIsShow)
            {
                HideCoinIntro();
            }
            else
            {
                ShowCoinIntro();
            }

            return;
        }

        int bet = bar.m_vecBetRange.FindIndex(one => one >= lowest);
        if (bet >= 0)
        {
            Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_BetButton_01 + bet);
            bar.SetTotalBet(bar.m_vecBetRange[bet]);
            if (Hub.gameJpManager.Exists())
            {
                Hub.gameJpManager.SetCurrentBet(bar.GetCurrentBet());
            }
        }

        G001_SlotMainGame.Instance.CheckCoinHintShowForCurrentBet();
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
        SetBarByQueue(Data.extraInfo.ProgressCoins.Max, false, false);
        Hub.soundSys.Play(Sound.SE_Pelloran_AddToMeter);
        ShowBarMoveEft();
    }

    protected override void OnFirstFrame()
    {
        spaniFeatureOpenEft.Stop();
        spaniBarMaxEft.Stop();
        Enabled = !efTime.bFinish;
    }

    protected override void OnFrame()
    {
        if (!efTime.bFinish)
        {
            efTime.FloatUpdate();
            if (efTime.bFinish)
            {
                actCB?.Invoke();
            }
        }

        Enabled = !efTime.bFinish;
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
            Hub.soundSys.Play(Sound.SE_Pelloran_MeterFull);
        }
    }

    private void IntroSound()
    {
        if (!Hub.bIsRecover)
        {
            Hub.soundSys.Play(Sound.SE_Pelloran_MeterTip);
        }
    }
}
