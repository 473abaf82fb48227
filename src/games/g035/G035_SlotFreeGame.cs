/*
 * Runs the free games through the FreeGame base and supplies what is this machine's own: the
 * music, the sounds of the opening and closing boards, the waits and the interface. EnterStage and
 * LeaveStage form a pair: both let the base do its part first, then switch the interface to the
 * free games or back to the base game.
 */
using Sound = Kavora.Games.G035.G035_SoundSystem.Sound;

namespace Kavora.Games.G035;

/// <summary>The free games under the night sky.</summary>
public sealed class G035_SlotFreeGame(Node node, G035_GameManager hub) : FreeGame(node, hub.Boards, "fennec-figure")
{
    public override AudioSourceCtrl Music => hub.soundSystem.Entry(G035_SoundSystem.Music.G035_BGM_FreeGames);

    protected override FreeBoardStyles BoardStyles =>
        FreeBoardStyles.Of("fennec-figure", hub.soundSystem.Entry(Sound.G035_LSE_FreeGamesIntro), hub.soundSystem.Entry(Sound.G035_LSE_FreeGamesResult));

    protected override void EnterStage()
    {
        base.EnterStage();
        hub.uiManager.SetGameUI(Gs.EnumGameType.GameFree);
    }

    /// <summary>Once the passage has cleared, nothing is left to wait for.</summary>
    protected override IEnumerator<Wait> BeforeFirstSpin() => GameWait.Nothing();

    protected override float PauseAfterReturn => 0;

    protected override void BringMusicBack() => Game.PlayMusic();

    protected override void LeaveStage()
    {
        base.LeaveStage();
        hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
    }
}
