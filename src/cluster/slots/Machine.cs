namespace Kavora.Cluster;

/// <summary>A machine of the lobby, with its rules once it is built.</summary>
internal sealed record Machine(MachineRow Row, MachineFacts Facts, GameRules? Rules)
{
    public bool IsOpen => Rules is not null;
}
