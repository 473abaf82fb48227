using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G027.G027_GameData;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G027.G027_SoundSystem.Sound;

namespace Kavora.Games.G027;

/// <summary>The base game: spins, eggs that fill the meter, the coin cells of the map, the way into features and back.</summary>
public sealed partial class G027_SlotMainGame : FeatureMainGame
{
    private const int Rows = 3;
    public const int MainReels = 5;
    public const int VisibleRows = Rows;

    private const int Wild = 4;
    private const float ForecastTime = 3.3f;

    /// <summary>The eggs reach the meter and fill it.</summary>
    private const float MeterTime = 1.3f;

    private readonly G027_GameManager g027_GameManager;
    private readonly G027_SuperFreeGame _superFreeGame;
    private readonly G027_MapCoinCollect mapCoinCollect;
    private readonly ReelSuspense _suspense;
    private readonly OneShot _forecast;

    protected override G027_GameManager Hub => g027_GameManager;

    protected override FreeGame Free => IsSuper ? _superFreeGame : LockUp;

    protected override bool IsFreeNext => base.IsFreeNext || Data.nextGameType == GameLockup;

    protected override ResumeRow[] Resumes =>
    [
        new(null, CollectG027Wheel, null, WithinFree(() => mapCoinCollect.Begin(Phase.Collect))),
        new(GameWheel, null, null, WithinFree(mapCoinCollect.Begin)),
        new(GameSuperfree, null, null, BeginSuperFree, () => !HasSpunFree),
    ];

    private bool IsSuper => Data.extraInfo.FgCommonInfo is not null;

    private G027_SlotLockupGame LockUp => g027_GameManager.lockupGame;

    private G027_SoundSystem Sounds => g027_GameManager.soundSystem;

    private SlotWinSymbols Wins => g027_GameManager.winSymbolAniSystem;

    private new G027_GameData Data => g027_GameManager.gameData;

    public void ShowWinForecast()
    {
        Sounds.Play(Sound.G027_LSE_FGTrigger);
        _forecast.Play();
        HoldReels(ForecastTime, () => Sounds.Stop(Sound.G027_LSE_FGTrigger));
    }

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        face.m_txtShowString!.Enabled = symbol.Id == Wild;
        face.m_txtShowString.Text = SymbolWords.Wild;
    }

    protected override void TakeRecord(Gs.ReConnectInfo round) => Data.Take(round.G027ExtraInfo, showsGold: false);

    protected override IEnumerator<Wait> AddFreeSpins()
    {
        yield return Wait.For(base.AddFreeSpins());
        g027_GameManager.uiManager.Counter.UpdateFreeGameCount(Rounds.CurrRound, Rounds.MaxRound);
    }

    protected override void CountFreeSpin()
    {
        base.CountFreeSpin();
        g027_GameManager.uiManager.Counter.UpdateFreeGameCount(Rounds.CurrRound + 1, Rounds.MaxRound);
        _superFreeGame.wildControl.ShowWildWordDisappear();
    }

    protected override int FocusBegins(int reel)
    {
        _suspense.Begin(reel);
        return reel + 1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        _suspense.End(reel);
        if (Wins.Shows(HeardWith(reel), SYMBOLC1_ID))
        {
            Sounds.Play(Sound.G027_G020_SE_ScatterStop);
        }
        else if (Data.currentGameType != GameSuperfree || reel != G027_SuperFreeGameWildControl.MID_WILD_REEL_ID)
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    protected override void ReelStopOverCB(int reel) => Wins.ShowStopSymbols(reel, SYMBOLC1_ID);

    protected override IEnumerator<Wait> BeforeWins()
    {
        if (Data.currentGameType == GameSuperfree)
        {
            Sounds.Play(Sound.G027_G017_SE_RevealWILD);
            _superFreeGame.wildControl.ShowWildWordAppear(Data.extraInfo.SfgWildOdds);
            yield return Seconds(1.2f);
        }
        else
        {
            yield return Wait.For(base.BeforeWins());
        }
    }

    protected override IEnumerator<Wait> CheckState()
    {
        if (Data.currentGameType == GameLockup && Hub.bInFreeGame)
        {
            yield return WinIsShown();
            yield return Wait.For(LockUp.ShowFrames());
        }

        yield return Wait.For(base.CheckState());
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) =>
        feature == GameWheel ? LeadTo(mapCoinCollect.Begin, MakeRoomForMap()) : base.Leave(feature);

    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        if (IsSuper)
        {
            yield return Wait.For(MakeRoomForMap());
            yield break;
        }

        ClearWins();
        yield return MusicFades();
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        Wins.Dance(SYMBOLC1_ID);
        yield return Seconds(isMore ? 2 : 3.5f);
    }

    private IEnumerator<Wait> MakeRoomForMap()
    {
        SetButton(SpinBtnState.Disable);
        Sounds.FadeOut(Music!);
        yield return Seconds(MeterTime);
        ClearWins();
    }

    /// <summary>The map can have come in the middle of a lock-up game, which then stands behind it.</summary>
    private void BeginSuperFree()
    {
        LockUp.StandIfUnderWay();
        BeginFree();
    }
}
