using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G006;

/// <summary>The spins of base game and free games, the ways between them, and the way back in.</summary>
public sealed partial class G006_SlotMainGame : FeatureMainGame
{
    public G006_GameManager g006gm;

    protected override G006_GameManager Hub => g006gm;

    protected override bool IsStopPressHeard => false;

    public static G006_SlotMainGame Instance => SceneSingleton<G006_SlotMainGame>.Instance;

    protected override AudioSourceCtrl? Music => Sounds.Entry(Hub.CurrentMusic);

    protected override FreeGame FreeGames => Hub.freeGame;

    protected override WayBack[] WaysBack =>
    [
        new(GameRespin, null, null, WithinFree(ResumeRespin)),
        new(GameWheel, null, null, WithinFree(ResumeRespin)),
        new(null, CollectG006Respin, null, WithinFree(ResumeRespin)),
        new(null, CollectG006WheelJackpot, null, WithinFree(ResumeRespin)),
        FreeGamesUnderWay,
        FreeTotal,
    ];

    private new G006_GameData Data => Hub.gameData;

    private G006_SoundSystem Sounds => Hub.soundSystem;

    private G006_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    /// <summary>Puts the last screen of the free games on the reels, or that of the base game. Where the games' record has none, their last reply tells it.</summary>
    public void SetReelFace(bool bFree) => Reels.SetFaces(
        !bFree ? Data.bgScreenTable
        : FreeCount.ReelScreenTable is { Screens.Count: > 0 } screen ? screen
        : Data.currentGameType == GameFree ? Data.currentScreenTable
        : Data.bgScreenTable);

    /// <summary>The screen that won a respin was never seen whole, so the reels show something else after it.</summary>
    public void SetReelFaceFromRespin() => BackReels.Show(Reels, Hub.topBarBase.Level);

    protected override void OnCreated()
    {
        base.OnCreated();
        SceneSingleton<G006_SlotMainGame>.Enter(this);
    }

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game is not (GameWheel or GameRespin);

    protected override void ShowSavedRound()
    {
        if (!RunsOnMainReels(Data.nextGameType) || Data.collectGameType != CollectNone || Data.extraInfo.RespinLeaveFlag)
        {
            SetReelFaceFromRespin();
        }
        else
        {
            base.ShowSavedRound();
        }
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Hub.bIsChangingToRespine = false;
    }

    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        ClearWins();
        Wins.showWinFace = Data.TriggerOf(isMore ? GameFree : GameBase)?.HitWinTable;
        SetReelFace(Hub.bInFreeGame);
        Wins.ShowScatterWinAni();
        yield return MusicFades();
        SoundAlarm();
        Sounds.Stop(Hub.CurrentMusic);
        yield return 2;
    }

    private void ResumeRespin() => Hub.respinGame.Begin(Phase.Play);
}
