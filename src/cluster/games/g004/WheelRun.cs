using EnumWheelType = Pb.GsProtocol.TessivarExtraInfo.Types.EnumWheelType;

namespace Kavora.Cluster.G004;

/// <summary>Where a player stands in the wheel bonus.</summary>
internal sealed class WheelRun
{
    public EnumWheelType Now { get; set; }

    public EnumWheelType Next { get; set; } = EnumWheelType.WheelBig;

    public int Big { get; set; }

    public int Small { get; set; }

    /// <summary>What the multiplied coins have come to.</summary>
    public decimal Won { get; set; }
}
