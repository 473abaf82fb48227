/*
 * Plays the treasury wheel on top of PrizeWheel, which calls the overrides here as the feature
 * moves on. The start panel comes first; a click on it sends a step to the server, and play goes
 * on once the answer is in. Appear then closes the panel, brings the wheel in and starts the
 * blinking lights, which SpinPressed winds down. After the result, ShowCollect stores the win in
 * decTempCollectWin, and End uses it to move the pig on the map before handing back.
 */
using Music = Kavora.Games.G001.G001_SoundSystem.Music;
using Sound = Kavora.Games.G001.G001_SoundSystem.Sound;

namespace Kavora.Games.G001;

/// <summary>The wheel by which the pig reaches a treasury.</summary>
public sealed partial class G001_WheelBonus : PrizeWheel
{
    private const float StarTime = .2f;

    public G001_GameManager g001_GM;

    [Scene] public OneShot spaniResultEft = null!;
    [Scene] public OneShot spaniSpinEft = null!;
    [Scene] public EasingColorAlpha ecaBtnSpin = null!;
    [Scene] public EasingCanvasGroupAlpha ecgaStar_1 = null!;
    [Scene] public EasingCanvasGroupAlpha ecgaStar_2 = null!;

    protected override G001_GameManager Hub => g001_GM;

    protected override int WinLocate => Extra.MapWheelInfo.WinLocate;

    protected override AudioSourceCtrl TurnSound => Hub.soundSys.Entry(Sound.SE_Pelloran_WheelTurn);

    protected override AudioSourceCtrl RestSound => Hub.soundSys.Entry(Sound.SE_Pelloran_WheelStop);

    private Gs.PelloranExtraInfo Extra => Hub.gameData.extraInfo;

    public override void WaitShowSpecialStartCB() => Hub.panelManager.WheelStart.Show();

    /// <summary>
    /// The click alone is not enough: WinLocate and the prizes are read from the game data, so the
    /// wheel also waits for the spin response.
    /// </summary>
    public override bool PassWaitSpecialStartCB() => bWheelStartClicked && Hub.gameNetworkBase.bReceiveSpinResponse;

    public override void WaitSpecialStartCB()
    {
        bPassWaitSpecialPlayingCB = btnWheelSpin.Interactable = false;
        Run(Appear());
    }

    public void Btn_WheelBonusStart()
    {
        Hub.gameNetworkBase.SendStep();
        bWheelStartClicked = true;
    }

    public void Btn_WheelBonusCollect()
    {
        // The collected win becomes the current win before the click flag is set, so whoever waits
        // for the flag finds the amount in place.
        Hub.gameData.decWinNum = Hub.gameData.decCollectGameWin;
        bWheelCollectClicked = true;
    }

    /// <summary>Writes the prizes on the wheel and shows what the treasury ahead holds.</summary>
    public override void SetWheelInfomation()
    {
        WheelInit();
        // Zip ends with the shorter list, so labels without a matching prize keep the text they
        // had.
        foreach (var (coins, text) in Extra.MapWheelInfo.BonusCoins.Zip(vecWheelCoins))
        {
            text.Text = GameTool.UnitCoins(ServerNumber.Decimal(coins));
        }

        // With no booster ahead, the slot and the sign keep their former picture and name.
        if (Hub.gameData.BoosterAhead is { } booster)
        {
            imgFeature.Picture = _boosterSign.Picture = Hub.spriteStore.vecSpWheelBooster[booster];
            _boosterName.Says(FormattableString.Invariant($"g001_booster_{booster}"));
        }
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The button's easing is cancelled and both star groups are made invisible, so nothing
        // glows until Appear starts the loops.
        ecaBtnSpin.Cancel();
        ecgaStar_1.canvasGroup.Alpha = ecgaStar_2.canvasGroup.Alpha = 0;
    }

    protected override void SpinPressed()
    {
        spaniSpinEft.Play();
        ecaBtnSpin.bLoop = ecgaStar_1.bLoop = ecgaStar_2.bLoop = false;
        // The looped run of ecgaStar_1 ends at full alpha, so a last fade has to put it out. That
        // of ecgaStar_2 ends at 0 and needs none.
        ecgaStar_1.actFinishCB = () => ecgaStar_1.From(1).To(0, StarTime, EaseType.EaseInSine);
    }

    protected override void OfferSpin()
    {
        base.OfferSpin();
        Hub.soundSys.KeepPlaying(Music.BGM_Pelloran_WheelBouns);
    }

    protected override void ResultCame()
    {
        spaniResultEft.Play();
        Hub.soundSys.Stop(Music.BGM_Pelloran_WheelBouns);
    }

    protected override void OfferCollect() => ShowCollect();

    protected override IEnumerator<Wait> End()
    {
        // The order matters: the panel is collected and the wheel goes out before the pig moves on
        // the map, and control is handed back only after that move.
        yield return Wait.For(Hub.panelManager.WheelCollect.Collect());
        yield return Wait.For(GoOut());
        spaniResultEft.Stop();
        yield return Wait.For(Hub.mapManager.FeatureOverMoveMap(decTempCollectWin));
        HandBack();
    }

    private IEnumerator<Wait> Appear()
    {
        yield return Hub.panelManager.WheelStart.Close();
        ComeIn(() => Hub.soundSys.Play(Sound.SE_Pelloran_WheelAppear));
        ecaBtnSpin.From(1).To(0, SlideTime).To(1, SlideTime).Loops();
        // The two groups run in opposite phase, one fading out while the other fades in. A full
        // blink takes twice StarTime, .4 seconds.
        ecgaStar_1.From(1).To(0, StarTime, EaseType.EaseInSine).To(1, StarTime, EaseType.EaseInSine).Loops();
        ecgaStar_2.From(0).To(1, StarTime, EaseType.EaseInSine).To(0, StarTime, EaseType.EaseInSine).Loops();
    }

    private void ShowCollect()
    {
        // Kept for End, which passes the same amount to the map after the panel has closed.
        decTempCollectWin = Hub.gameData.decCollectGameWin;
        Hub.panelManager.ShowWheelBonusCollect(decTempCollectWin, Extra.MapWheelInfo.WinLocate);
    }
}
