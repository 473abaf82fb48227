namespace Kavora.Cluster;

/// <summary>A machine as the lobby shows it.</summary>
internal sealed record MachineRow(int Id, string Title, int UnlockLevel, MachineMark Mark = MachineMark.None)
{
    /// <summary>The machine's short name, such as "G001".</summary>
    public string Name => Id == TestRules.Number ? "TEST" : $"G{Id:000}";

    /// <summary>The key under which the language table holds the title.</summary>
    public string TitleKey => $"Machine_{Id:000}";
}
