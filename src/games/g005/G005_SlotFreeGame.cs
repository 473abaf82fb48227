/*
 * Fits the shared FreeGame with this machine's boards, music and pauses. The boards are read from
 * the panel manager during construction, so that has to exist first.
 */
namespace Kavora.Games.G005;

public sealed class G005_SlotFreeGame(Node node, G005_GameManager hub)
    : FreeGame(node, hub.panelManager.FreeStart, hub.panelManager.FreeExtra, hub.panelManager.FreeCollect)
{
    public override AudioSourceCtrl Music => hub.soundSystem.Entry(G005_SoundSystem.Music.G005_BGM_FreeGames);

    protected override bool MusicPlaysUnderTotal => true;

    /// <summary>The next game does not wait until the board has gone.</summary>
    public override IEnumerator<Wait> ShowFreeExtra() => hub.panelManager.FreeExtra.Ask(FreeCount.ExtraRound, untilGone: false);

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        // The music is kept going at the call, before the board's own steps run.
        hub.soundSystem.KeepPlaying(Music, MachineSounds.FadeTime);
        return base.ShowFreeStart();
    }

    /// <summary>
    /// Goes through CollectTotal so that the winnings sound starts with the roll.
    /// </summary>
    protected override IEnumerator<Wait> ShowFreeWin(decimal win) => hub.panelManager.CollectTotal(TotalBoard, win);

    protected override IEnumerator<Wait> BeforeFirstSpin()
    {
        yield return 1;
    }
}
