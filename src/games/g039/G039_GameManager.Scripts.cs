namespace Kavora.Games.G039;

/// <summary>For scripts: the order of the cells in numbers, the link, the reels, the passages, the places behind the reels, and the size of a picture.</summary>
public partial class G039_GameManager
{
    public const int IGNORE_COUNT = 2;
    public const int NUM_LENGTH = 3;
    public const int MIN_GROUP_INDEX = 0;
    public const int MAX_GROUP_INDEX = Side - 1;
    public const int MIN_REEL_INDEX = 0;
    public const int MAX_REEL_INDEX = Side - 1;

    [Scene] public G039_Network gameNetwork = null!;
    [Scene] public Text_ReelMgr_Titanex reelMgr = null!;
    [Scene] public G039_TransitionsManager transitionsManager = null!;

    public StageUi uiManager => new(Stage);

    /// <summary>What is drawn larger than the screen counts in hundredths.</summary>
    public void SetImageNativeSize(Image image, Picture sprite)
    {
        const float Most = 1000;
        image.Picture = sprite;
        image.SetNativeSize();
        if (image.Node.SizeDelta is { X: > Most } or { Y: > Most })
        {
            image.Node.SizeDelta /= World.PixelsPerUnit;
        }
    }
}
