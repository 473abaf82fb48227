namespace Kavora.Games.G023;

/// <summary>What the screen looks like in each game, and the passage that hides its change.</summary>
public sealed class G023_UiManager(SlotStage stage, G023_GameManager hub)
{
    public const float TRANSITION_TIME = 4.5f;
    private const float LaughsAfter = .4f;
    public const float ChangesAfter = 1.3f;

    public readonly SceneCover freeGameTransition = new SceneCover(
        PassageKit.Passage(stage.Screen, stage.Theme, "sky", "imp", TRANSITION_TIME, Plot.March),
        null,
        ChangesAfter);

    /// <summary>Puts the look of a game up at once, and tells the hub that this one is played.</summary>
    public void SetGameUI(Gs.EnumGameType type)
    {
        hub.bInFreeGame = type == Gs.EnumGameType.GameFree;
        hub.bInSuperFreeGame = type == Gs.EnumGameType.GameSuperfree;
        stage.ShowSky(hub.bInFreeGame ? "sky-free" : hub.bInSuperFreeGame ? "sky-super" : "sky");
        stage.View.Node.Visible = !hub.bInSuperFreeGame;
        hub.superFreeGame.Wins.View.Node.Visible = hub.bInSuperFreeGame;
        hub.collectBar.Node.Visible = !hub.bInFreeGame;
        hub.winSymbolAniSystem.WinSymbolInit();
        hub.superFreeGame.Wins.WinSymbolInit();
        hub.gameJpManager!.SetCurrentBet(hub.bInSuperFreeGame ? hub.gameData.MapBet : hub.RoundBet);
        if (type == Gs.EnumGameType.GameBase)
        {
            hub.barBottomGame.SetFreePanelClose();
        }
        else
        {
            hub.barBottomGame.SetFreePanelOpen(hub.Rounds.CurrRound, hub.Rounds.MaxRound, hub.RoundBet);
            if (hub.bInSuperFreeGame)
            {
                hub.barBottomGame.NameCount("slot_super_free_games");
                hub.barBottomGame.SetAverageBet(hub.gameData.MapBet);
            }
        }
    }

    /// <param name="change">Called while the screen is covered.</param>
    public IEnumerator<Wait> ShowFreeGameTransition(Action change)
    {
        hub.soundSystem.Entry(G023_SoundSystem.Sound.G023_SE_DevilBabyLaugh).PlayWithDelay(LaughsAfter);
        return freeGameTransition.Play(change);
    }
}
