/*
 * Runs the free spins of the map on the shared reels while the tiger covers the wild one.
 * EnterStage takes over the reels, fills them and hides the wild reel's faces behind the tiger.
 * For each spin ReelsTurn has the tiger put its sign away, and ShowResult brings it back with the
 * multiplier before wins are shown. LeaveStage hands the reels to the free game that was
 * interrupted, or to the base game.
 */
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G005.G005_SoundSystem.Sound;

namespace Kavora.Games.G005;

/// <summary>Free spins of the map: a tiger covers the middle reel, is wild and multiplies. They can come in the middle of a free game.</summary>
public sealed class G005_SuperFreeGame : MapFreeGame
{
    private const int Faces = 7;

    [Scene] public G005_SuperFgWildCtrl superFgWildCtrl = null!;

    public G005_GameManager g005gm;

    public G005_SuperFreeGame(Node node, G005_GameManager hub)
        : base(node)
    {
        g005gm = hub;
    }

    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(G005_SoundSystem.Music.G005_BGM_FreeGames);

    protected override G005_GameManager Hub => g005gm;

    /// <summary>The music goes on until the base game is back, and into free games.</summary>
    protected override bool MusicPlaysUnderTotal => true;

    protected override float PauseAfterReturn => 0;

    protected override void OnFirstFrame() => superFgWildCtrl.GroupHide();

    /// <summary>The board asks when the map has gone.</summary>
    protected override IEnumerator<Wait> ShowFreeStart() => GameWait.Nothing();

    protected override IEnumerator<Wait> ShowFreeWin(decimal win) => Hub.panelManager.ShowSFG_Collect(win);

    /// <summary>
    /// On the way in the map makes the change at its own moment; the way out uses the base class's
    /// passage.
    /// </summary>
    protected override IEnumerator<Wait> Pass(bool isIn, Action change) => isIn ? Hub.mapManager.ShowMapPoint(change) : base.Pass(isIn, change);

    protected override IEnumerator<Wait> BeforeFirstSpin()
    {
        yield return 1;
        // Asked for before the board, so that the music doesn't wait until the player has dealt
        // with it.
        Hub.soundSystem.KeepPlaying(Music, MachineSounds.FadeTime);
        yield return Wait.For(Hub.panelManager.ShowSFG_Start());
    }

    protected override void ReelsTurn() => superFgWildCtrl.GroupEnd();

    protected override IEnumerator<Wait> ShowResult()
    {
        // Writes iMultiNum on the sign, so the reply's multiplier must be stored there before this
        // runs.
        superFgWildCtrl.GroupStart();
        Hub.soundSystem.Play(Sound.G005_SE_FreeGamesCutscene);
        // Read from the clip, so wins still wait for the sign if the clip's length changes.
        yield return superFgWildCtrl.listSFGTigerAniClip[0].Seconds;
        ShowWinSymbols();
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        Hub.Stage.GoTo(SlotStage.SuperFreeGames);
        Hub.ShowTigerGroup(false);
        Loop.TakeReels(Hub.reelMgr, ReelWaitStopCB);
        Hub.reelMgr.m_vecReel.ForEach(reel => reel.SetReelFaceInit([.. Enumerable.Range(0, Faces).Select(_ => new Gs.ReelSymbol { Id = Filler() })]));
        // Once a round has been played, its screen replaces the random fillers. This has to follow
        // SetReelFaceInit, which would otherwise cover it again.
        if (FreeCount.CurrRound > 0)
        {
            Hub.reelMgr.SetFaces(FreeCount.ReelScreenTable);
        }

        superFgWildCtrl.GroupShow();
        ShowMiddleReel(false);
    }

    private int Filler() => World.Random.Range(G005_SlotMainGame.Fillers.Start.Value, G005_SlotMainGame.Fillers.End.Value);

    /// <summary>
    /// Only the nodes of the faces are switched. The reel stays in the list, so reel numbers keep
    /// their meaning.
    /// </summary>
    private void ShowMiddleReel(bool isSeen) => Hub.reelMgr.m_vecReel[WildReel].m_vecReelFace.ForEach(face => face.Node.Active = isSeen);

    private void ReelWaitStopCB(int reel)
    {
        var reels = Hub.reelMgr;
        // The last reel always sounds. Others do so only while the loop isn't stopped and their
        // number is below iStopFinishReel: at 3, reels 0 to 2 and the last are heard; after a
        // stop, only the last.
        if (reel == reels.Count - 1 || !Loop.IsStopped && reel < reels.iStopFinishReel)
        {
            Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    /// <summary>The free games in which these super free games were won go on.</summary>
    protected override void LeaveStage()
    {
        base.LeaveStage();
        Hub.ShowTigerGroup(true);
        // True only for another kind of free game that has played at least one round. Its own
        // screen then comes back; in all other cases the base game's does.
        bool isInFreeGame = FreeCount is { CurrRound: > 0, CurrGame: not Gs.EnumGameType.GameSuperfree };
        Hub.reelMgr.SetFaces(isInFreeGame ? FreeCount.ReelScreenTable : Data.bgScreenTable);
        if (isInFreeGame)
        {
            Hub.freeGame.ReturnToStage();
        }
        else
        {
            Hub.Stage.GoHome();
        }

        // The reels are shared, so the wild reel's faces must be made visible again, and only
        // after SetFaces has given them the screen of the game that follows.
        superFgWildCtrl.GroupHide();
        ShowMiddleReel(true);
    }
}
