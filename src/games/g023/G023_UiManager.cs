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

    /// <summary>Puts up the look of the game that is played now.</summary>
    public void SetGameUI()
    {
        _stage.View.Node.Visible = !_hub.bInSuperFreeGame;
        _hub.superFreeGame.Wins.View.Node.Visible = _hub.bInSuperFreeGame;
        PlaceImp();
        _hub.collectBar.Node.Visible = _hub.bInSuperFreeGame || !_hub.bInFreeGame;
        _hub.winSymbolAniSystem.WinSymbolInit();
        _hub.superFreeGame.Wins.WinSymbolInit();
        _hub.gameJpManager!.SetCurrentBet(_hub.bInSuperFreeGame ? _hub.gameData.MapBet : _hub.RoundBet);
    }

    /// <summary>Upright the jackpots hang right above his horns, so he stays on the ground.</summary>
    private void PlaceImp()
    {
        objDevilBaby.Stretch = new(_hub.bInSuperFreeGame ? CHANGE_DEVIL_BABY_SCALE : 1);
        objDevilBaby.Shift = _hub.bInSuperFreeGame && !_isUpright ? CHANGE_DEVIL_BABY_POS : Vector2.Zero;
    }
}
