using System.Globalization;
using Sound = Kavora.Games.G018.G018_SoundSystem.Sound;

namespace Kavora.Games.G018;

/// <summary>Free games or super free games. They begin with the golden buffalos that the wheel has won.</summary>
public sealed class G018_SlotFreeGame : FreeGame
{
    /// <summary>How long the counter board stands before its first step.</summary>
    private const float StandsEmpty = .6f;

    /// <summary>From the end of the board with more games until their tune is heard again; the next game turns already.</summary>
    private const float MusicReturnsAfter = 1.4f;

    public G018_SlotFreeGame(Node node, FeatureBoards boards, bool isSuper)
        : base(node, boards, "buffalo-figure") => IsSuper = isSuper;

    public override bool IsSuper { get; }

    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(G018_SoundSystem.Music.G018_BGM_FreeGames);

    /// <summary>More games have been told, and their tune is not back yet.</summary>
    public bool IsStill { get; private set; }

    protected override FreeBoardStyles BoardStyles =>
        FreeBoardStyles.Of(
            "buffalo-figure",
            Hub.soundSystem.Entry(Sound.G018_LSE_FreeGamesIntro),
            Hub.soundSystem.Entry(Sound.G018_LSE_FreeGamesResult))
            .MoreBy("campfire")
            .MoreStands(1)
            .As(IsSuper ? BoardDress.Super : BoardDress.Free, IsSuper ? "g018_super" : "slot_free_games");

    protected override G018_GameManager Hub => (G018_GameManager)base.Hub;

    protected override bool IsSpinPressHeard => false;

    /// <summary>The board has been settled after that time where a wheel follows.</summary>
    protected override float TotalComesAfter => Hub.gameData.nextGameType == Gs.EnumGameType.GameWheel ? 0 : base.TotalComesAfter;

    /// <summary>The golden buffalos with which the games begin, as the wheel has won them.</summary>
    private int StartBuffalos => Hub.gameData.wheelGameList is { Count: > 0 } ? Hub.jackpotwheel.cowCollectedNumber : Hub.gameData.GoldBuffalos;

    /// <summary>A player who comes back finds the game counted that is played next, and all buffalos that he has.</summary>
    public override void ReturnToStage()
    {
        base.ReturnToStage();
        Hub.objFreeGameBoard.SetFreeGameBoard(Hub.gameData.GoldBuffalos);
        Count(Math.Min(FreeCount.CurrRound + 1, FreeCount.MaxRound));
    }

    public override IEnumerator<Wait> ShowFreeExtra()
    {
        Hub.soundSystem.Play(Sound.G018_SE_BoardSound);
        return Dressed(MoreBoard!, BoardStyles.More).Ask(FreeCount.ExtraRound, untilGone: false);
    }

    protected override void BringMusicBack()
    {
        IsStill = true;
        Delay(MusicReturnsAfter, () =>
        {
            IsStill = false;
            Music.ResumeOriVolume();
        });
    }

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        bool hasBuffalos = StartBuffalos > 0;
        StartBoard.Brings(hasBuffalos ? "gold-buffalo" : null, hasBuffalos ? StartBuffalos.ToString(CultureInfo.InvariantCulture) : "");
        if (IsSuper)
        {
            Dressed(StartBoard, BoardStyles.Start).Caption("g018_range", Hub.RangeAt(((IRoad)Hub.gameData).NewPoint));
        }

        Hub.soundSystem.Play(Sound.G018_SE_BoardSound);
        return base.ShowFreeStart();
    }

    /// <summary>The way back from super free games begins while their board still goes.</summary>
    protected override IEnumerator<Wait> ShowFreeWin(decimal win) => IsSuper ? Dressed(TotalBoard, BoardStyles.Total).Collect(win, untilGone: false) : base.ShowFreeWin(win);

    protected override void EnterStage()
    {
        base.EnterStage();
        Hub.jackpotwheel.Hide();
        Hub.ShowStage(isFree: true);
        Hub.objFreeGameBoard.SetFreeGameBoard(0);
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Hub.ShowStage(isFree: false);
    }

    protected override IEnumerator<Wait> BeforeFirstSpin()
    {
        Hub.soundSystem.KeepPlaying(Music);
        yield return StandsEmpty;
        yield return Wait.For(Hub.objFreeGameBoard.SetBuffaloNumberOnStart(StartBuffalos));
    }
}
