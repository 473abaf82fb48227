using Sound = Kavora.Games.G012.G012_SoundSystem.Sound;

namespace Kavora.Games.G012;

/// <summary>The way into the respin and out of it.</summary>
public sealed partial class G012_Titanex
{
    /// <summary>Free games go on at once.</summary>
    protected override Exit Exit => Hub.bInFreeGame ? Exit.CheckState : Exit.ShowTotal;

    /// <summary>For a player who was cut off before he has seen the board: a spin asks for it.</summary>
    internal IEnumerator<Wait> AskForBoard()
    {
        yield return Send();
        Begin(Phase.Play);
    }

    /// <summary>Chillis on the reels ask for the board with a spin; a chosen respin has it already.</summary>
    protected override IEnumerator<Wait> Intro()
    {
        bool isChosen = Screen.IsSelectionActive();
        if (!isChosen)
        {
            yield return Wait.For(ShowChillis());
        }

        TitanexBaseSet();
        yield return Wait.For(Pass(() =>
        {
            SetTNXReelUI();
            Screen.SwiftBG(G012_MainUICtrl.GameType.titanex);
            Screen.ShowTNXMsg(showed: true, remaining: true);
            Screen.SetTNXRemaining(Data.titanexRemainingTimes = Data.extraInfo.TitanexRemainRound);
        }));

        // Chillis that were won on the main reels grow together before the first spin.
        if (!isChosen)
        {
            yield return Wait.For(Merge(isEntry: true));
        }
    }

    protected override void Restore()
    {
        Screen.SwiftBG(G012_MainUICtrl.GameType.titanex);
        SetTitanexRecover();
    }

    protected override IEnumerator<Wait> PayOut()
    {
        yield return Wait.For(ShowTitanexChilliResult());
        yield return 2;
    }

    protected override IEnumerator<Wait> Collect()
    {
        decimal win = Data.decCollectGameWin;
        yield return Wait.For(G012_MainUICtrl.Collect(Screen.titanexCollectionBoard, win));
        yield return Wait.For(Pass(() =>
        {
            Screen.SwiftBG(Hub.bInFreeGame ? G012_MainUICtrl.GameType.freeGame : G012_MainUICtrl.GameType.baseGame);
            Hub.IsInTitanex = false;
            ShowBoard(false);
            ClearChilliReel();
            Hub.RestartJackpots(_jackpotsWon);
            _jackpotsWon.Clear();
        }));
        if (Hub.bInFreeGame)
        {
            Bar.SetWinImmediately(Bar.m_decShowWinNum + win);
        }
    }

    private IEnumerator<Wait> ShowChillis()
    {
        var wins = Hub.winSymbolAniSystem;
        wins.showWinFace = Data.TriggerOf(Data.currentGameType, GameType)?.HitWinTable;
        wins.TitanexEnterShow();
        Sounds.Play(Sound.TNXEnterSymbolShow);
        Sounds.StopMusic();
        var reply = Send();
        yield return 2;
        yield return reply;
        wins.WinSymbolInit();
        yield return Wait.For(Screen.titanexStartBoard.Ask(Data.extraInfo.TitanexRemainRound));
    }

    /// <summary>The way to the respin's place. The choice and the signs stay until the gate has shut.</summary>
    private IEnumerator<Wait> Pass(Action change) => Hub.Stage.PassageTo(SlotStage.Respin).Play(() =>
    {
        Screen.ShowSelectionView(false, 0);
        Screen.ShowTNXMsg(showed: false, remaining: false);
        Screen.QuenchJackpots();
        change();
    });
}
