using static Kavora.Client.SoundSystemCommon_Slot;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G017;

/// <summary>The base game: its result, the way into each feature, and the way back in after a break.</summary>
public sealed partial class G017_SlotMainGame : FeatureMainGame
{
    public const int Cog = 0;
    public const int Shield = 1;
    public const int Tower = 2;
    public const int MainReels = 5;
    public const int Rows = 3;

    private const float LastTowerLands = .53f;
    private const float AlarmTime = 2.8f;

    public G017_GameManager g017gm;

    protected override G017_GameManager Hub => g017gm;

    protected override AudioSourceCtrl Music => Hub.ReelMusic;

    protected override FreeGame FreeGames => Hub.slotfreeGame;

    protected override bool ShowsLastTotal => true;

    /// <summary>An ingot of the base game is collected above an empty bar.</summary>
    protected override decimal WonSoFar => Data is { nextGameType: GameBase, collectGameType: CollectG017Wheel } ? 0 : base.WonSoFar;

    protected override WayBack[] WaysBack =>
    [
        new(GameWheel, null, null, WithinFree(Hub.mapCoinCollect.Begin)),
        new(null, null, GameSuper, WithinFree(() => Hub.pickBonusGame.Begin(Phase.Play)), () => !CheckPickGameEnd()),
        new(GameSuper, null, null, WithinFree(() =>
        {
            // Who comes back hears its tune on the way there.
            Hub.gameNetwork.SendStep();
            Sounds.KeepPlaying(G017_SoundSystem.Music.G017_BGM_PickBonus);
            Hub.pickBonusGame.Begin();
        })),
        new(null, CollectG017Wheel, null, WithinFree(() => Hub.mapCoinCollect.Begin(Phase.Collect))),
        new(null, CollectG017SuperGame, null, WithinFree(() => Hub.pickBonusGame.Begin(Phase.Collect))),
        new(GameStep, null, GameStep, WithinFree(() => Hub.stepGame.Begin(Phase.Play))),
        new(GameStep, null, null, WithinFree(Hub.stepGame.Begin)),
        new(null, CollectG017Step, null, WithinFree(() => Hub.stepGame.Begin(Phase.Play))),
        FreeGamesUnderWay,
        FreeTotal,
    ];

    private new G017_GameData Data => Hub.gameData;

    private G017_SoundSystem Sounds => Hub.soundSystem;

    private G017_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    /// <summary>A press that begins no spin clicks all the same.</summary>
    public override void BtnCB_Spin()
    {
        base.BtnCB_Spin();
        if (!bSpinClicked)
        {
            Play(SlotCommonAudioSource.SE_Slot_PressButton);
        }
    }

    public bool CheckPickGameEnd() => Data.extraInfo.SuperGameInfos.All(floor => floor.ChooseLocate != 0);

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game != GameStep;

    protected override IEnumerator<Wait> WaitShowResult()
    {
        if (Data is { decWinNum: > 0, vecWinFacePos.Count: > 0 } && Shows(LastReel, IsTower))
        {
            yield return LastTowerLands;
        }

        yield return Wait.For(base.WaitShowResult());
    }

    /// <summary>Free games that follow the tower or a building are heard before it is shown what has won them.</summary>
    protected override IEnumerator<Wait> GoOn()
    {
        if (IsFreeNext && Data.currentGameType is (GameStep or GameSuper))
        {
            Sounds.KeepPlaying(G017_SoundSystem.Music.G017_BGM_FreeGames);
        }

        return base.GoOn();
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameWheel => LeaveForMap(Hub.mapCoinCollect, 2),
        GameSuper => LeaveForBuilding(),
        GameStep => LeaveForTower(),
        _ => base.LeadTo(feature),
    };

    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        ClearWins();
        return Hub.slotfreeGame.Links is { Count: > 0 } links ? Announce(() => Wins.ShowScatterWinAni(links), 1.2f) : GameWait.Nothing();
    }

    /// <summary>The coins of the spin are still on their way to the meter.</summary>
    private IEnumerator<Wait> LeaveForMap(SlotFeature feature, float seconds)
    {
        ClearWins();
        yield return seconds;
        feature.Begin();
    }

    /// <summary>The way into a building. Meanwhile the server tells what its floors hold.</summary>
    private IEnumerator<Wait> LeaveForBuilding()
    {
        Hub.gameNetwork.SendStep();
        return LeaveForMap(Hub.pickBonusGame, 1);
    }

    private IEnumerator<Wait> LeaveForTower()
    {
        yield return Wait.For(Announce(Wins.ShowBonusAppearAni, 1));
        Hub.stepGame.Begin();
    }

    /// <summary>The symbols that have won a feature dance to the alarm.</summary>
    private IEnumerator<Wait> Announce(Action dance, float after)
    {
        SetButton(SpinBtnState.Disable);
        yield return after;
        ClearWins();
        SoundAlarm();
        dance();
        yield return AlarmTime;
    }
}
