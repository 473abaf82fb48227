namespace Kavora.Cluster;

/// <summary>A machine of the lobby, with its rules once it is built.</summary>
internal sealed record Machine(MachineRow Row, MachineFacts Facts, GameRules? Rules)
{
    public bool IsOpen => Rules is not null;

    /// <summary>The record that tells where a player stands in it.</summary>
    public string StateName { get; } = $"slot.{Row.Id}";

    /// <summary>The record of the machine's own rules.</summary>
    public string OwnName { get; } = $"slot.{Row.Id}.own";
}
