using Sound = Kavora.Games.G016.G016_SoundSystem.Sound;

namespace Kavora.Games.G016;

/// <summary>The meter that landed coins fill. It leads to the next point of the map.</summary>
public sealed class G016_CoinCollectBar : ExplainedMeter
{
    private const float FullTime = 1.5f;

    private readonly G016_GameManager _hub;
    private readonly SlotTheme _theme;
    private readonly OneShot spaniFeatureOpenEft;
    private readonly OneShot spaniBarMaxEft;
    private readonly OneShot _shine;

    public G016_CoinCollectBar(MeterView view, SlotTheme theme, G016_GameManager hub)
        : base(view, "g016_meter")
    {
        (_hub, _theme) = (hub, theme);
        spaniFeatureOpenEft = OneShotKit.Sweep(view.Fill.Node, 0, 6, 560);
        spaniBarMaxEft = OneShotKit.Flash(view.Goal.Node, 71, 71, 420, FullTime);
        _shine = OneShotKit.Sweep(view.Start, 23, 23, 120, fObjMoveTime);
    }

    protected override RoundHub Hub => _hub;

    /// <summary>Shows a building right before it, else a treasury.</summary>
    public void SetCoinBarMapBuilding() =>
        imgMapSymbol.Picture = World.Art[_theme.Own(G016_MapManager.PictureOf(_hub.gameData.extraInfo.MapInfo.MapStep + 1))];

    public override void ShowCoinHint()
    {
        base.ShowCoinHint();
        Announce(Sound.G016_SE_MeterOFF);
    }

    public override void HideCoinHint()
    {
        if (bCoinHintIsShow)
        {
            Announce(Sound.G016_SE_MeterON);
        }

        base.HideCoinHint();
        spaniFeatureOpenEft.Play();
    }

    /// <summary>The first coin of a spin has arrived.</summary>
    public void TakeCoins()
    {
        easingMove.actFinishCB = CheckFull;
        SetBarByQueue(Hub.Progress.Max, false, false);
        _hub.soundSys.Play(Sound.G016_SE_C1Collect);
        _shine.Play();
    }

    /// <summary>The point is reached: the meter is empty, and leads to the next one.</summary>
    public void Restart()
    {
        qCurrent.Clear();
        SetCurrentQueue(0);
        SetBarByQueue(Hub.Progress.Max, false, false);
        SetCoinBarMapBuilding();
    }

    private void CheckFull()
    {
        if (iCollectNum_Current >= iCollectNum_Max)
        {
            spaniBarMaxEft.Play();
            _hub.soundSys.Play(Sound.G016_SE_MeterFull);
        }
    }

    private void Announce(Sound sound)
    {
        if (!Hub.bIsRecover)
        {
            _hub.soundSys.Play(sound);
        }
    }
}
