using System.Numerics;

namespace Kavora.Games.G023;

/// <summary>What the screen looks like in each game.</summary>
public sealed class G023_UiManager
{
    private const float CHANGE_DEVIL_BABY_SCALE = .9f;
    private static readonly Vector2 CHANGE_DEVIL_BABY_POS = new(0, 34);

    private readonly SlotStage _stage;
    private readonly G023_GameManager _hub;
    private readonly Node objDevilBaby;
    private bool _isUpright;

    public G023_UiManager(SlotStage stage, G023_GameManager hub, Node imp)
    {
        (_stage, _hub, objDevilBaby) = (stage, hub, imp);
        imp.OnForm(upright =>
        {
            _isUpright = upright;
            PlaceImp();
        });
    }

    /// <summary>Puts the look of a game up at once, and tells the hub that this one is played.</summary>
    public void SetGameUI(Gs.EnumGameType type)
    {
        _hub.bInFreeGame = type == Gs.EnumGameType.GameFree;
        _hub.bInSuperFreeGame = type == Gs.EnumGameType.GameSuperfree;
        _stage.GoTo(type);
        _stage.View.Node.Visible = !_hub.bInSuperFreeGame;
        _hub.superFreeGame.Wins.View.Node.Visible = _hub.bInSuperFreeGame;
        PlaceImp();
        _hub.collectBar.Node.Visible = !_hub.bInFreeGame;
        _hub.winSymbolAniSystem.WinSymbolInit();
        _hub.superFreeGame.Wins.WinSymbolInit();
        _hub.gameJpManager!.SetCurrentBet(_hub.bInSuperFreeGame ? _hub.gameData.MapBet : _hub.RoundBet);
        if (type == Gs.EnumGameType.GameBase)
        {
            _hub.barBottomGame.SetFreePanelClose();
        }
        else
        {
            _hub.barBottomGame.SetFreePanelOpen(_hub.Rounds.CurrRound, _hub.Rounds.MaxRound, _hub.RoundBet);
            if (_hub.bInSuperFreeGame)
            {
                _hub.barBottomGame.NameCount("slot_super_free_games");
                _hub.barBottomGame.SetAverageBet(_hub.gameData.MapBet);
            }
        }
    }

    /// <summary>Upright the jackpots hang right above his horns, so he stays on the ground.</summary>
    private void PlaceImp()
    {
        objDevilBaby.Stretch = new(_hub.bInSuperFreeGame ? CHANGE_DEVIL_BABY_SCALE : 1);
        objDevilBaby.Shift = _hub.bInSuperFreeGame && !_isUpright ? CHANGE_DEVIL_BABY_POS : Vector2.Zero;
    }
}
