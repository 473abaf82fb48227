namespace Kavora.Client;

/// <summary>A row whose reels are columns of cells.</summary>
public interface IReelGrid : IReelRow
{
    ReelBase At(int iGroup, int iReel);
}
