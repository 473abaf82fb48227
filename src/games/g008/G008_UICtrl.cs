namespace Kavora.Games.G008;

/// <summary>What lies behind and over the reels: places and boards of the features, and what hides a change of scene.</summary>
public sealed partial class G008_UICtrl : Component
{
    public const int Base = 0;
    public const int Free = 1;
    public const int Respin = 2;
    public const int RespinInFree = 3;

    public AskingBoard enterFGBoard;
    public AskingBoard extraFGBoard;
    public AskingBoard FGResultBoard;
    public AskingBoard enterVTXBoard;
    public AskingBoard VTXResultBoard;

    public SceneCover VTXTrans;

    /// <summary>A respin has its own sky, whatever it was won in.</summary>
    public void SwitchBG(int gameType)
    {
        if (gameType is >= Base and <= RespinInFree)
        {
            _stage.GoTo(gameType switch { Base => Gs.EnumGameType.GameBase, Free => Gs.EnumGameType.GameFree, _ => Gs.EnumGameType.GameVoltaris });
        }
    }
}
