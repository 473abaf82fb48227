namespace Kavora.Cluster;

/// <summary>A machine as the lobby shows it.</summary>
internal sealed record MachineRow(int Id, string Title, string TitleTw, int UnlockLevel, MachineMark Mark = MachineMark.None)
{
    /// <summary>The key under which the language table holds the title.</summary>
    public string TitleKey => $"Machine_{Id:000}";
}
