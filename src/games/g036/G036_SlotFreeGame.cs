/*
 * Runs the free games on top of WildSpins, with the overrides here supplying the music, the panels
 * and the cell animations. The main game starts it through Begin, either from a spin that led to
 * the feature or when it takes up a saved round. A result hands the rivals' events to the main
 * game before it is shown, and a counted win may refresh the player's own score, so the tournament
 * moves on.
 */
namespace Kavora.Games.G036;

/// <summary>The hatchlings' free games. The tournament goes on meanwhile, and their wins score.</summary>
public sealed class G036_SlotFreeGame(Node node, G036_GameManager hub) : WildSpins(node, hub)
{
    public override bool IsSuper => false;

    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(G036_SoundSystem.Music.G036_BGM_FreeGames);

    protected override long MaxRound => FreeCount.MaxRound;

    public override void ReturnToStage()
    {
        Hub.mainGame.FoldExtraRounds();
        base.ReturnToStage();
        if (Hub.battleEventManager.CheckHurryUp() && !Hub.topMessageBarManager.bIsChangeFinalMessage)
        {
            Panels.ShowHurryUp_ForNormalFgRecover();
        }
    }

    public override IEnumerator<Wait> ShowFreeExtra()
    {
        // Fade and wait are both .5, so the alarm starts once the tune is down; the last step
        // restores full volume at once.
        Hub.soundSystem.FadeOut(Music, .5f);
        yield return .5f;
        Game.SoundAlarm();
        yield return Wait.For(Cells.ShowAppearAni());
        yield return Wait.For(Panels.ShowFreeExtra());
        Hub.soundSystem.FadeTo(Music, 1, 0);
    }

    protected override IEnumerator<Wait> ShowFreeStart() => Panels.ShowFreeStart();

    protected override IEnumerator<Wait> ShowFreeWin(decimal win) => Panels.ShowFreeCollect(win);

    protected override void EnterStage()
    {
        Panels.ChangeFreeView();
        base.EnterStage();
    }

    protected override void LeaveStage()
    {
        Panels.ResetBaseViewForFree();
        base.LeaveStage();
    }

    protected override void ReelWaitStopCB(int reel) => Cells.SpecialStopReelAni(reel);

    protected override IEnumerator<Wait> ShowResult()
    {
        Hub.mainGame.TakeEvents();
        yield return Wait.For(base.ShowResult());
        fAutoWait = AutoWait;
    }

    protected override IEnumerator<Wait> CountWin()
    {
        yield return Wait.For(base.CountWin());
        // The score is text, so only the exact string "0" skips the leaderboard.
        if (Hub.Battle.ScoreCurrent != "0")
        {
            Hub.RankManager.ShowOwnScore();
        }
    }
}
