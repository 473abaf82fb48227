using static Kavora.Client.SlotStateBase;
using static Kavora.Client.SoundSystemCommon_Slot;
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
    private readonly G004_SuperFreeGame _bankGame;

    /// <summary>How many reels of this spin have shown an acorn wheel.</summary>
    private int bonusSoundNumber;

    protected override bool AddsWin => false;

    protected override bool MayLand => base.MayLand && HasShaken();

    private G004_SoundSystem Sounds => g004_GM.soundSys;

    private new G004_GameData Data => g004_GM.gameData;

    private G004_WinSymbolSystem Wins => g004_GM.winSymbolAniSystem;

    private G004_CollectBar Meter => g004_GM.collectBar;

    public override void WaitSpinCB()
    {
        Sounds.BringIn(Music!);
        base.WaitSpinCB();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        g004_GM.reelMgr.m_vecReel.ForEach(reel => reel.m_actStopOver = Wins.ShowBonusAppearAni);
    }

    protected override void AnalysisAPIEntryResponse(Gs.APIEntryResponse entry)
    {
        base.AnalysisAPIEntryResponse(entry);
        Data.TakeFeatureBets(entry.PlayerUpdate);
        Data.Take(entry.ReconnectInfo?.TessivarExtraInfo);
    }

    /// <summary>Opens the machine where the player left it.</summary>
    protected override void Open()
    {
        Reels.SetFaces(Data.bgScreenTable);
        bool isWheel = Data.nextGameType == Gs.EnumGameType.GameWheel || Data.extraInfo.WheelmapInfo is not null;
        bool isBank = Data.nextGameType == Gs.EnumGameType.GameSuperfree || Data.extraInfo.BankgameInfo is not null;
        if (isWheel || isBank)
        {
            SetRecover();
            Bar.SetBtnState(SpinBtnState.Disable);
            Bar.SetWinImmediately(Data.WonSoFar);
            (isWheel ? (SlotFeature)_wheelBonus : _bankGame).Begin(isWheel && g004_GM.gameData.extraInfo.WheelmapInfo is null ? Phase.Intro : Phase.Play);
        }
        else
        {
            StartFresh();
            Sounds.Keep(Music!);
        }
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        bonusSoundNumber = 0;
    }

    protected override int FocusBegins(int reel)
    {
        Wins.Suspense.Begin(reel);
        return -1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        Wins.Suspense.End(reel);
        if (Wins.ScattersOn(reel).Any())
        {
            Sounds.Play((Sound)Math.Min((int)Sound.BonusHit + bonusSoundNumber++, (int)Sound.BonusHit2));
        }
        else
        {
            base.ReelWaitStopCB(reel);
        }
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        if (!Wins.ShowFreeCoinCollectAni(_flights) && Data.nextGameType == Gs.EnumGameType.GameSuperfree)
        {
            Meter.UpdateCurrentCoinCount(Data.Coins.Current, false);
        }

        yield return Wait.For(base.WaitShowResult());
    }

    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        switch (Data.nextGameType)
        {
            case Gs.EnumGameType.GameWheel:
                ClearWins();
                Wins.Dance(Data.TriggerOf(Gs.EnumGameType.GameBase, Gs.EnumGameType.GameWheel)?.HitWinTable);
                yield return Wait.For(LeaveFor(_wheelBonus, 4));
                break;
            case Gs.EnumGameType.GameSuperfree:
                yield return Wait.For(LeaveFor(_bankGame, 1));
                break;
            default:
                slotStateBase.m_slotState = SlotGameState.CollectedMoney;
                break;
        }
    }

    /// <summary>Some big wins shake the reels before they land.</summary>
    private bool HasShaken()
    {
        var shake = g004_GM.mainUICtrl.shakeEfx;
        if (g004_GM.bBigWinShake)
        {
            g004_GM.bBigWinShake = false;
            shake.Shake(ShakeTime, ShakeAmount);
            Sounds.Play(Sound.WinForecast);
        }

        return !shake.Enabled;
    }

    private IEnumerator<Wait> LeaveFor(SlotFeature feature, float after)
    {
        SetButton(SpinBtnState.Disable);
        yield return Seconds(after);
        ClearWins();
        Sounds.Stop(G004_SoundSystem.Music.BaseGame);
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        yield return Seconds(1);
        ShowTotal();
        feature.Begin();
    }
}
