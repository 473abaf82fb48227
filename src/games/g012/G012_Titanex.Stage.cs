using static Kavora.Games.G012.G012_MainUICtrl;
using Sound = Kavora.Games.G012.G012_SoundSystem.Sound;

namespace Kavora.Games.G012;

/// <summary>The way into the respin and out of it.</summary>
public sealed partial class G012_Titanex
{
    private const float CoveredAfter = 2;

    /// <summary>Free games go on without a total.</summary>
    protected override Exit Exit => g012gm.IsInFreeGame ? Exit.CheckState : Exit.ShowTotal;

    protected override IEnumerator<Wait> Intro()
    {
        bool isChosen = Screen.IsSelectionActive();
        TitanexBaseSet();
        yield return Wait.For(Pass(() =>
        {
            Screen.ShowSelectionView(false, 0);
            SetTNXReelUI();
            ShowRounds(Data.extraInfo.TitanexRemainRound);
            Screen.ShowTNXMsg(true, true);
            Screen.SwiftBG(GameType.titanex);
        }));

        // Chillis that were won on the main reels grow together before the first spin.
        if (!isChosen)
        {
            yield return Wait.For(Merge());
        }
    }

    protected override void Restore()
    {
        Screen.SwiftBG(GameType.titanex);
        SetTitanexRecover();
    }

    protected override IEnumerator<Wait> PayOut()
    {
        bTitanexFinished = false;
        Run(ShowTitanexChilliResult());
        yield return Wait.Until(() => bTitanexFinished);
        yield return Seconds(2);
    }

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(Screen.titanexCollectionBoard.Collect(Data.decCollectGameWin));
        yield return Wait.For(Pass(() =>
        {
            Screen.SwiftBG(g012gm.IsInFreeGame ? GameType.freeGame : GameType.baseGame);
            Screen.ShowTNXMsg(false, false);
            g012gm.IsInTitanex = false;
            ShowBoard(false);
            ClearChilliReel();
            g012gm.RestartJackpots(Enumerable.Range(0, g012gm.gameJpManager!.list_JpNumAni.Count));
        }));
    }

    private IEnumerator<Wait> Pass(Action change)
    {
        Screen.titanexTransition.Play();
        Sounds.Play(Sound.TNXTransition);
        yield return Seconds(CoveredAfter);
        change();
        yield return Wait.While(() => Screen.titanexTransition.Node.Active);
    }
}
