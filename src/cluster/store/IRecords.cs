namespace Kavora.Cluster;

/// <summary>What features keep for each player, by name.</summary>
internal interface IRecords
{
    T? ReadRecord<T>(string player, string name)
        where T : class;

    void WriteRecord<T>(string player, string name, T record)
        where T : class;
}
