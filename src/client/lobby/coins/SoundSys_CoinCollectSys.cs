namespace Kavora.Client;

/// <summary>The sounds of coins that leave and of coins that arrive.</summary>
public sealed class SoundSys_CoinCollectSys : SoundSystemBase
{
    public const int Leave = 0;
    public const int Arrive = 1;

    public SoundSys_CoinCollectSys(Node node)
        : base(node)
    {
        pauseLevel = GamePauseSystem.ActType.HighestLevel;
        MakeEntry("CoinsLeave");
        MakeEntry("CoinsArrive");
    }

    protected override bool StaysAudible => true;
}
