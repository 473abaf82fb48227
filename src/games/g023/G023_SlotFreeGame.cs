namespace Kavora.Games.G023;

/// <summary>The free games that gates win, on the main reels.</summary>
public sealed class G023_SlotFreeGame(Node node, G023_GameManager hub, G023_SlotMainGame game)
    : FreeGame(node, hub.panelManager.objFreeGameStart, hub.panelManager.objFreeGameExtra, hub.panelManager.objFreeGameCollect)
{
    /// <summary>These games are never super, even when they follow super free games, which the round's record still names.</summary>
    public override bool IsSuper => false;

    /// <summary>The music of the base game has faded away, and plays on unheard.</summary>
    public override bool StopsMusic => false;

    protected override float PauseAfterReturn => .3f;

    public override AudioSourceCtrl Music => hub.soundSystem.Entry(G023_SoundSystem.Music.G023_BGM_FreeGames);

    protected override void EnterStage()
    {
        base.EnterStage();
        hub.uiManager.SetGameUI();
    }

    protected override IEnumerator<Wait> BeforeFirstSpin()
    {
        yield return .3f;
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        hub.uiManager.SetGameUI();
        game.DarkenJackpotReel();
    }
}
