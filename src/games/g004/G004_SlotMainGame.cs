/*
 * Drives a spin of the base game from the reels' stop to the next feature. While the reels land it
 * plays the shake, the suspense and the acorn wheel sounds; after that it brings the meter up to
 * date and LeadTo picks the way into the wheels or the banks. WaysBack does the same for a player
 * who returns in the middle of a game. Both paths end in Begin on one of the two features, which
 * then take over.
 */
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G004.G004_SoundSystem.Sound;

namespace Kavora.Games.G004;

/// <summary>The base game: spins, coins for the meter, and the way into the wheels and to the banks.</summary>
public sealed partial class G004_SlotMainGame : FeatureMainGame
{
    public const int Scatter = 0;
    public const int Rows = 3;
    public const int HiddenRows = 2;

    private const float ShakeTime = 3;
    private const float ShakeAmount = 5;

    public G004_GameManager g004_GM;

    private readonly Flights _flights;
    private readonly G004_WheelBonusGame _wheelBonus;
    private readonly G004_SuperFreeGameMgr _bankGame;

    /// <summary>How many reels of this spin have shown an acorn wheel.</summary>
    private int _bonusSoundNumber;

    protected override G004_GameManager Hub => g004_GM;

    /// <summary>
    /// HasShaken starts the shake as a side effect, so it stands second and is asked only when the
    /// base would let the reels land.
    /// </summary>
    protected override bool MayLand => base.MayLand && HasShaken();

    /// <summary>
    /// Only GameWheel with GameBase goes through ResumeBeforeWheel, which must first ask for the
    /// wheel's contents. The other rows begin their feature at once.
    /// </summary>
    protected override WayBack[] WaysBack =>
    [
        new(GameBase, null, GameSuperfree, ResumeBank),
        new(GameBase, null, GameWheel, ResumeWheel),
        new(GameBase, null, GamePick, ResumePicks),
        new(GameBase, null, GameMoneybag, ResumeBank),
        new(GameSuperfree, null, null, ResumeBank),
        new(GameWheel, null, GameBase, () => Run(ResumeBeforeWheel())),
        new(GameWheel, null, GameSuperfree, ResumeBank),
        new(GameWheel, null, null, ResumeWheel),
        new(GamePick, null, null, ResumePicks),
        new(GameMoneybag, null, null, ResumeBank),
    ];

    private G004_SoundSystem Sounds => Hub.soundSys;

    private new G004_GameData Data => Hub.gameData;

    private G004_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    private G004_CollectBar Meter => Hub.collectBar;

    public override void ShowResultCB()
    {
        Sounds.Stop(Sound.BonusReadyHandSound);
        base.ShowResultCB();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Each reel reports its own stop, so that its acorn wheels can be animated as it comes to
        // rest.
        Hub.reelMgr.m_vecReel.ForEach(reel => reel.m_actStopOver = Wins.ShowBonusAppearAni);
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        _bonusSoundNumber = 0;
    }

    protected override int FocusBegins(int reel)
    {
        // ReelWaitStopCB ends this suspense when the same reel stops.
        Wins.Suspense.Begin(reel);
        return -1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        Wins.Suspense.End(reel);
        if (Wins.ScattersOn(reel).Any())
        {
            // Climbs one sound per reel with an acorn wheel: 22, 23, then 24, where it stays. This
            // needs BonusHit to BonusHit2 to keep consecutive numbers. The sound replaces what the
            // base does for a plain stop.
            Sounds.Play((Sound)Math.Min((int)Sound.BonusHit + _bonusSoundNumber++, (int)Sound.BonusHit2));
        }
        else
        {
            base.ReelWaitStopCB(reel);
        }
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        // The flight is tried only if no lock hint is up and the coins have grown. If it is not
        // tried, or reports false, the meter is set here without it.
        if (Meter.isShowLockHint || Data.Coins <= Meter.Count || !Wins.ShowFreeCoinCollectAni(_flights))
        {
            Meter.UpdateCurrentCoinCount(Data.Coins, false);
        }

        yield return Wait.For(base.WaitShowResult());
    }

    /// <summary>The bar's short count ends with the sound of any other.</summary>
    protected override void EndBigWin(Action bringMusicBack)
    {
        base.EndBigWin(bringMusicBack);
        Cues.CountEnd!.Play();
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameWheel => LeaveForWheel(),
        GameSuperfree => LeaveForBanks(),
        _ => base.LeadTo(feature),
    };

    /// <summary>Some big wins shake the reels before they land.</summary>
    private bool HasShaken()
    {
        var shake = Hub.mainUICtrl.shakeEfx;
        if (Hub.bBigWinShake)
        {
            // Cleared at once, so that later calls only wait for the running shake and don't start
            // another.
            Hub.bBigWinShake = false;
            shake.Shake(ShakeTime, ShakeAmount);
            Sounds.Play(Sound.WinForecast);
        }

        return !shake.Enabled;
    }

    private IEnumerator<Wait> LeaveForWheel()
    {
        SetButton(SpinBtnState.Disable);
        yield return 4;
        // The reply has to be in before the feature begins, because its intro builds the wheels
        // from that data.
        yield return AskForWheel();
        yield return Wait.For(LeaveFor(_wheelBonus));
    }

    private IEnumerator<Wait> LeaveForBanks()
    {
        SetButton(SpinBtnState.Disable);
        yield return 1;
        yield return Wait.For(LeaveFor(_bankGame));
    }

    /// <summary>The first request of the bonus only asks what stands on the wheel.</summary>
    private Wait AskForWheel()
    {
        Hub.gameNetwork.SendStep();
        return Link.Reply();
    }

    private IEnumerator<Wait> LeaveFor(SlotFeature feature)
    {
        ClearWins();
        Hub.collectionGameUICtrl.CloseMoneyBankUI();
        Sounds.Stop(G004_SoundSystem.Music.BaseGame);
        SoundAlarm();
        yield return 1;
        ShowTotal();
        // Comes last: the reels, the bank window and the music are cleared away before the feature
        // takes the screen.
        feature.Begin();
    }

    private IEnumerator<Wait> ResumeBeforeWheel()
    {
        yield return AskForWheel();
        ResumeWheel();
    }

    private void ResumeBank() => _bankGame.Begin(Phase.Play);

    private void ResumeWheel() => _wheelBonus.Begin(Phase.Play);

    /// <summary>Both features end with the same picks; only those of a bank have a multiplier.</summary>
    private void ResumePicks() => (Data.IsBankPick ? (SlotFeature)_bankGame : _wheelBonus).Begin(Phase.Play);
}
