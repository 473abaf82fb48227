namespace Kavora.Games.G033;

/// <summary>For scripts, through the hub: the reels of all sets.</summary>
public partial class G033_SlotFreeGame
{
    internal IEnumerable<Text_ReelMgr> ReelMgrs => Sets.All.Select(set => set.Reels);
}
