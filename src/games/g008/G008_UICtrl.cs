namespace Kavora.Games.G008;

/// <summary>What lies behind and over the reels: sky, boards of the features, and the mist that hides a change of scene.</summary>
public sealed partial class G008_UICtrl : Component
{
    public const int Base = 0;
    public const int Free = 1;
    public const int Respin = 2;
    public const int RespinInFree = 3;

    public FeatureBoard enterFGBoard;
    public FeatureBoard extraFGBoard;
    public FeatureBoard FGResultBoard;
    public NumberAnimation_UGUI FGPrizeAnima;
    public FeatureBoard enterVTXBoard;
    public FeatureBoard VTXResultBoard;
    public NumberAnimation_UGUI VTXPrizeAnima;

    public OneShot FGTrans;
    public OneShot VTXTrans;

    /// <summary>Darkens the screen behind a board and keeps touches away.</summary>
    public Image boardMask => _boards.Mask;

    public void Open(FeatureBoard board) => _boards.Open(board);

    public void Close(FeatureBoard board) => _boards.Close(board);

    /// <summary>A respin has the night sky, whatever it was won in.</summary>
    public void SwitchBG(int gameType)
    {
        _sky.Picture = gameType == Base ? _baseSky : _freeSky;
        _sky.Color = gameType is Respin or RespinInFree ? Night : Color.White;
    }
}
