/*
 * Runs the free games as a feature the hub owns: added games, the passage in and out of the stage,
 * and the slide that completes partly visible macaws. While free games run, the main game waits
 * for SlideMacaws before it shows the result of a spin. The boards come from hub.uiCtrl in the
 * base call, so the hub must have its uiCtrl before this is built.
 */
using System.Numerics;

namespace Kavora.Games.G012;

/// <summary>The free games. They were chosen, so no board begins them.</summary>
public sealed class G012_FreeGame(Node node, G012_GameManager hub) : FreeGame(node, more: hub.uiCtrl.freeExtraBoard, total: hub.uiCtrl.freeCollectionBoard)
{
    private const float SlideTime = .5f;
    private const float AfterSlide = .3f;

    public override AudioSourceCtrl Music => hub.soundSys.Entry(G012_SoundSystem.Music.FreeGame);

    protected override float PauseAfterReturn => 0;

    protected override bool MoreGamesClearWins => true;

    /// <summary>The bar counts the games that were added before their board goes.</summary>
    public override IEnumerator<Wait> ShowFreeExtra()
    {
        // A count outside the offers is only logged; the board still shows it.
        if (!hub.uiCtrl.FreeTimes.Contains(FreeCount.ExtraRound))
        {
            World.Log.Error("非規格次數", this);
        }

        MoreBoard!.Show(FreeCount.ExtraRound);
        yield return MoreBoard.Answer();
        // The board has read ExtraRound by now, so the fold must not move above Show.
        Game.FoldExtraRounds();
        Count(FreeCount.CurrRound);
        yield return MoreBoard.Close();
    }

    /// <summary>Macaws that are seen in part come into view as a whole, and greet the player.</summary>
    internal IEnumerator<Wait> SlideMacaws(Gs.CommonReelActionList actions)
    {
        // Turns that are null or move by zero drop out. The list is walked twice and counted, so
        // the query is run once here.
        var turns = actions.List.Select(action => action.ReelActionTurn).Where(turn => turn is { TurnGrid: not 0 }).ToList();
        foreach (var turn in turns)
        {
            var reel = hub.reelMgr.m_vecReel[turn.ReelNo];
            // TurnGrid counts face heights and its sign gives the direction: -2 shifts the faces
            // by two heights towards negative y.
            var way = new Vector2(0, turn.TurnGrid * reel.m_reelData.m_fReelFaceHeight);
            reel.m_vecReelFace.ForEach(face => World.Tweens.Shift(face.m_tfReelFace, way, SlideTime).Eased(Ease.Linear));
        }

        if (turns.Count > 0)
        {
            hub.soundSys.Play(G012_SoundSystem.Sound.WildMoving);
        }

        // As long as the tweens last. With no turns the half second still passes.
        yield return SlideTime;
        foreach (var face in hub.reelMgr.m_vecReel.SelectMany(reel => reel.m_vecReelFace))
        {
            // The tween ends before the shift is cleared, and the new faces follow without a
            // yield, so the completed macaw replaces the slid one in the same place. A shift left
            // over would keep the reel off its rows.
            World.Tweens.Kill(face.m_tfReelFace);
            face.m_tfReelFace.Shift = Vector2.Zero;
        }

        hub.MainReels.SetFaces(hub.gameData.currentScreenTable);
        turns.ForEach(turn => hub.winSymbolAniSystem.ShowMacawHint(turn.ReelNo));
        yield return AfterSlide;
    }

    protected override IEnumerator<Wait> ShowFreeStart() => GameWait.Nothing();

    protected override IEnumerator<Wait> ShowFreeWin(decimal win) => G012_MainUICtrl.Collect(TotalBoard, win);

    protected override IEnumerator<Wait> Pass(bool isIn, Action change) => base.Pass(isIn, () =>
    {
        // Closes the choice at the moment the stage changes; level 0 leaves the numbers on the
        // cards alone.
        hub.uiCtrl.ShowSelectionView(false, 0);
        change();
    });

    protected override void EnterStage()
    {
        base.EnterStage();
        hub.uiCtrl.SwiftBG(G012_MainUICtrl.GameType.freeGame);
    }

    protected override void LeaveStage()
    {
        Bar.SetFreePanelClose();
        hub.uiCtrl.SwiftBG(G012_MainUICtrl.GameType.baseGame);
    }

    protected override IEnumerator<Wait> BeforeFirstSpin() => GameWait.Nothing();
}
