namespace Kavora.Client;

public class Obj_ReelMgr(Node node) : ReelRow<Obj_Reel>(node)
{
    /// <summary>Clears all marks; the game then sets those of the new result.</summary>
    public void InitReelCoinData()
    {
        foreach (var reel in m_vecReel)
        {
            reel.coinOpenArray = new bool[reel.reelShowObjCount];
        }
    }
}
