using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class MapTests
{
    public static TheoryData<int> Machines => [1, 5, 7, 10, 14, 16, 17, 18, 21, 23, 27, 42];

    /// <summary>A server may have nothing to tell of a player who has never spun there.</summary>
    [Theory]
    [MemberData(nameof(Machines))]
    public async Task Meter_and_map_open_without_a_record(int machine)
    {
        var fields = Gs.ReConnectInfo.Descriptor.Fields.InDeclarationOrder();
        var records = fields.Where(field => field.PropertyName.EndsWith("ExtraInfo", StringComparison.Ordinal));
        var server = new OtherServer().Changes<Gs.ReConnectInfo>(round => records.ToList().ForEach(record => record.Accessor.Clear(round)));
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine, server);
        run.Spin();
        run.PlayToEnd();
        Assert.True(server.HasDiffered);
    }
}
