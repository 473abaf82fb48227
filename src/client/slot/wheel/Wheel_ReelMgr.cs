/*
 * Passes a reel its result list, which the reel keeps without copying.
 */
using Google.Protobuf.Collections;

namespace Kavora.Client;

public class Wheel_ReelMgr(Node node) : ReelRow<Wheel_Reel>(node)
{
    public void SetReelResultSymbol(int iReel, RepeatedField<PrizeWithId> reelPrizes) => m_vecReel[iReel].m_vecReelResultPrize = reelPrizes;
}
