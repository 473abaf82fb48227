namespace Kavora.Cluster;

/// <summary>A machine of the lobby. Its rules are made when somebody first plays it, or the program would start later; without any it comes soon.</summary>
internal sealed class Machine(MachineRow row, Tables tables, Func<GameRules>? makeRules)
{
    private readonly Lazy<GameRules>? _rules = makeRules is null ? null : new(makeRules);

    public MachineRow Row { get; } = row;

    public MachineFacts Facts { get; } = (makeRules is null ? null : tables.Read<MachineFacts>($"{row.Name.ToLowerInvariant()}/machine", "facts")) ?? new MachineFacts();

    public GameRules? Rules => _rules?.Value;

    public bool IsOpen => _rules is not null;

    /// <summary>The name of the record that tells where a player stands in the machine.</summary>
    public string StateName { get; } = $"slot.{row.Id}";

    /// <summary>The record of the machine's own rules.</summary>
    public string OwnName { get; } = $"slot.{row.Id}.own";
}
