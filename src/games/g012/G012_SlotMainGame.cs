using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G012.G012_SoundSystem.Sound;

namespace Kavora.Games.G012;

/// <summary>The base game: spins with suspense, the way into the features and back.</summary>
public sealed partial class G012_SlotMainGame : FeatureMainGame
{
    public const int Scatter = 0;
    public const int Chilli = 1;
    public const int Macaw = 2;
    public const int FirstVisibleFace = 2;
    public const int VisibleRows = 3;

    public G012_GameManager g012gm;

    protected override bool HasWins => Data.HasWinsBeside(Scatter);

    protected override G012_GameManager Hub => g012gm;

    protected override WayBack[] WaysBack =>
    [
        new(null, null, GameWheel, WithinFree(ResumeRespin), When: () => Respin.IsPending),
        FreeTotalAfterFeature,
        new(GameFree, CollectNone, null, ResumeFree),
        new(GameFree, null, null, ResumeFreeTotal),
        new(GameWheel, null, null, WithinFree(ResumeRespin)),
        new(GameChoose, null, null, () => Run(WaitChooseResponse())),
        new(GameTitanex, null, GameTitanex, WithinFree(ResumeRespin)),
        new(GameTitanex, null, null, WithinFree(() => Run(Respin.AskForBoard()))),
    ];

    private new G012_GameData Data => Hub.gameData;

    private G012_SoundSystem Sounds => Hub.soundSys;

    private G012_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    private G012_MainUICtrl Screen => Hub.uiCtrl;

    private G012_Titanex Respin => Hub.titanex;

    /// <summary>A server may name the total of free games as a collect without a win.</summary>
    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        base.TakeRecord(round);
        Data.collectGameType = round.CollectGame;
    }

    /// <summary>Scatters and chillis land with a show.</summary>
    public static bool IsSpecial(int symbol) => symbol is Scatter or Chilli;

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game is GameBase or GameFree;

    /// <summary>A respin is followed by the reels of the paid spin, also within free games.</summary>
    protected override void ShowSavedRound() =>
        Reels.SetFaces(Data is { currentGameType: GameFree, nextGameType: GameBase or GameFree } ? Data.currentScreenTable : Data.bgScreenTable);

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameChoose => LetChoose(),
        GameTitanex => EnterRespin(),
        _ => base.LeadTo(feature),
    };

    /// <summary>The first free games are chosen, and the choice has shown its scatters.</summary>
    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        if (!isMore)
        {
            yield break;
        }

        ClearWins();
        Wins.showWinFace = Data.TriggerOf(GameFree)?.HitWinTable;
        Wins.ScatterEnterShow();
        SoundAlarm();
        Sounds.Silence(G012_SoundSystem.Music.FreeGame);
        yield return 1.5f;
        Wins.WinSymbolInit();
    }

    /// <summary>The scatters show themselves, then the player chooses; the reply says what follows.</summary>
    private IEnumerator<Wait> LetChoose()
    {
        yield return Wait.For(PauseAndClearWins());
        Wins.showWinFace = Data.TriggerOf(GameBase, GameChoose)?.HitWinTable;
        Wins.ScatterEnterShow();
        SoundAlarm();
        Sounds.Stop(G012_SoundSystem.Music.BaseGame);
        yield return 1.5f;
        Wins.WinSymbolInit();
        Sounds.Play(Sound.ChooseGameEnter);
        yield return Wait.For(WaitChooseResponse());
    }

    private IEnumerator<Wait> WaitChooseResponse()
    {
        Hub.IsSelected = false;
        Screen.ShowSelectionView(true, Data.extraInfo.ChooseGame?.Lv ?? 0);
        yield return Wait.Until(() => Hub.IsSelected);
        yield return 3;
        yield return Hub.gameNetwork.Reply();
        Sounds.Stop(Sound.ChooseBtnClicked);
        TakeBack(Exit.CheckState);
    }

    private IEnumerator<Wait> EnterRespin()
    {
        if (!Screen.IsSelectionActive())
        {
            yield return Wait.For(PauseAndClearWins());
        }

        Respin.Begin();
    }

    private void ResumeRespin() => Respin.Begin(Phase.Play);

    /// <summary>What waits to be collected outside the respin is the win of the free games.</summary>
    private void ResumeFreeTotal()
    {
        Hub.freeGame.ReturnToStage();
        GoOnToFreeTotal();
    }
}
