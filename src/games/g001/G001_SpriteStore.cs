namespace Kavora.Games.G001;

/// <summary>Pictures that are put on during the game, and what moves them. A picture drawn in parts is its own skeleton.</summary>
public sealed partial class G001_SpriteStore : Component
{
    /// <summary>The pig of the free games.</summary>
    [Scene] public Picture pigSymbolSkeletonData = null!;
    [Scene] public ClipSet pigSymbolAnimatorController = null!;

    /// <summary>The pig coin of the base game.</summary>
    [Scene] public Picture pigCoinSkeletonData = null!;
    [Scene] public ClipSet pigCoinAnimatorController = null!;

    /// <summary>What symbol 0 looks like: in the base game, in the free games, and after its coins were counted.</summary>
    [Scene] public Picture spPiggyCoin = null!;
    [Scene] public Picture spPiggy = null!;
    [Scene] public Picture spPiggyBroken = null!;

    /// <summary>The mark of a booster that was won, and of one that was missed.</summary>
    public List<Picture> vecSpBuildingBoosterGetSymbol = [];

    /// <summary>The boosters on the wheel, by their numbers.</summary>
    public List<Picture> vecSpWheelBooster = [];
    public List<Picture> vecSpWheelBooster_Collect = [];

    /// <summary>The names of the jackpots, from the lowest.</summary>
    public List<Picture> vecSpFlashJpWinSymName = [];
}
