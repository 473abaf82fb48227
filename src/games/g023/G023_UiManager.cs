using System.Numerics;

namespace Kavora.Games.G023;

/// <summary>What the screen looks like in each game.</summary>
public sealed class G023_UiManager(SlotStage stage, G023_GameManager hub, Node objDevilBaby)
{
    private const float CHANGE_DEVIL_BABY_SCALE = .9f;
    private static readonly Vector2 CHANGE_DEVIL_BABY_POS = new(0, 34);

    /// <summary>Puts the look of a game up at once, and tells the hub that this one is played.</summary>
    public void SetGameUI(Gs.EnumGameType type)
    {
        hub.bInFreeGame = type == Gs.EnumGameType.GameFree;
        hub.bInSuperFreeGame = type == Gs.EnumGameType.GameSuperfree;
        stage.ShowSky(hub.bInFreeGame ? "sky-free" : hub.bInSuperFreeGame ? "sky-super" : "sky");
        stage.View.Node.Visible = !hub.bInSuperFreeGame;
        hub.superFreeGame.Wins.View.Node.Visible = hub.bInSuperFreeGame;
        objDevilBaby.Stretch = new(hub.bInSuperFreeGame ? CHANGE_DEVIL_BABY_SCALE : 1);
        objDevilBaby.Shift = hub.bInSuperFreeGame ? CHANGE_DEVIL_BABY_POS : Vector2.Zero;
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
}
