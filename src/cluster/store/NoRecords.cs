using System.Text.Json;

namespace Kavora.Cluster;

/// <summary>For a player who is not kept: each record is as on the first day, and what is written is lost.</summary>
internal sealed class NoRecords : IRecords
{
    public T? ReadRecord<T>(string player, string name)
        where T : class => JsonSerializer.Deserialize<T>("{}");

    public void WriteRecord<T>(string player, string name, T record)
        where T : class => JsonSerializer.Serialize(record);
}
