/*
 * Feeds a prize wheel three jackpots and three multipliers and passes commands on to its WheelMgr.
 * OnCreated fills data, so results are to be set after that.
 */
using Google.Protobuf.Collections;

namespace Kavora.Client;

/// <summary>Tries out a prize wheel with six prizes.</summary>
public class DemoScene_Wheel(Node node) : Component(node)
{
    [Scene] public WheelMgr wheelMgr = null!;

    public RepeatedField<PrizeWithId> data = [];

    public void Spin() => wheelMgr.BtnCB_Spin();

    public void SetStopDirection_Upward() => wheelMgr.SetStopDirection(WheelMgr.Direction.Upward);

    public void SetStopDirection_Downward() => wheelMgr.SetStopDirection(WheelMgr.Direction.Downward);

    /// <summary>
    /// The index is the place in data, 0 to 5, and equals the Id there: 3 picks the prize with Id 3
    /// and odds 3.
    /// </summary>
    public void SetReelResultSymbolInOrder(int iHitIndex) => wheelMgr.SetReelResultSymbol(0, data, iHitIndex, -1);

    protected override void OnCreated() => data =
    [
        Jackpot(0, "GRAND"), Multiplier(1, 2), Jackpot(2, "MAJOR"), Multiplier(3, 3), Jackpot(4, "MAXI"), Multiplier(5, 5),
    ];

    private static PrizeWithId Jackpot(int id, string name) => new() { Id = id, Prize = new() { Jp = new() { JP = name } } };

    /// <summary>
    /// Fills XOdds and leaves Jp unset, the reverse of Jackpot.
    /// </summary>
    private static PrizeWithId Multiplier(int id, uint odds) => new() { Id = id, Prize = new() { XOdds = new() { XOdds = odds } } };
}
