namespace Kavora.Games.G041;

/// <summary>For scripts: names and numbers of the jackpots, the link, and the wild that a changed one was.</summary>
public partial class G041_GameManager
{
    public const int NUM_LENGTH = 3;
    public const int JP_ID_NULLJP = JP_NULL_ID;
    public const int JP_ID_MINI = JP_MINI_ID;
    public const int JP_ID_MINOR = JP_MINOR_ID;
    public const int JP_ID_MAJOR = JP_MAJOR_ID;
    public const int JP_ID_GRAND = JP_GRAND_ID;
    public const string PARAM_JP_NULLJP = JPTYPE_NULLJP;
    public const string PARAM_JP_MINI = JPTYPE_MINI;
    public const string PARAM_JP_MINOR = JPTYPE_MINOR;
    public const string PARAM_JP_MAJOR = JPTYPE_MAJOR;
    public const string PARAM_JP_GRAND = JPTYPE_GRAND;

    [Scene] public G041_Network gameNetwork = null!;

    public int GetWildIdCorrespondingToChangedWildId(int rChangedWildId) => Pair(rChangedWildId, SYMBOL_ID_W1, SYMBOL_ID_W4, SYMBOL_ID_S1);
}
