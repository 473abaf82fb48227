namespace Kavora.Games.G009;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed partial class G009_GameData(Node node) : RoundData<Gs.LanterroExtraInfo>(node)
{
    /// <summary>The spins that are left, as they are shown: a spin counts from its start.</summary>
    public int voltarisRemainingTimes;

    public override void Take(Gs.LanterroExtraInfo? info)
    {
        base.Take(info);
        TakePrizes(extraInfo.JpBaseEachPrize, extraInfo.JpRandEachPrize);
    }
}
