namespace Kavora.Games.G026;

/// <summary>For scripts: the names of the jackpots, the link, and the places behind the reels.</summary>
public partial class G026_GameManager
{
    public const string JP_MINI_STRING = JPTYPE_MINI;
    public const string JP_MINOR_STRING = JPTYPE_MINOR;
    public const string JP_MAJOR_STRING = JPTYPE_MAJOR;
    public const string JP_GRAND_STRING = JPTYPE_GRAND;

    [Scene] public G026_Network gameNetwork = null!;

    public StageUi uiManager => new(Stage);
}
