namespace Kavora.Cluster;

/// <summary>All machines of the lobby. A new game is one more line here.</summary>
internal static class MachineCatalog
{
    public static IReadOnlyList<Machine> Open(Tables tables, bool testMode)
    {
        var rules = new Dictionary<int, Func<GameRules>>
        {
            [1] = () => new G001.G001Rules(tables.Read<G001.G001Table>("g001/machine")),
            [2] = () => new G002.G002Rules(tables.Read<G002.G002Table>("g002/machine")),
            [3] = () => new G003.G003Rules(tables.Read<G003.G003Table>("g003/machine")),
            [4] = () => new G004.G004Rules(tables.Read<G004.G004Table>("g004/machine")),
            [5] = () => new G005.G005Rules(tables.Read<G005.G005Table>("g005/machine")),
            [6] = () => new G006.G006Rules(tables.Read<G006.G006Table>("g006/machine")),
            [7] = () => new G007.G007Rules(tables.Read<G007.G007Table>("g007/machine")),
            [8] = () => new G008.G008Rules(tables.Read<G008.G008Table>("g008/machine")),
            [9] = () => new G009.G009Rules(tables.Read<G009.G009Table>("g009/machine")),
            [10] = () => new G010.G010Rules(tables.Read<G010.G010Table>("g010/machine")),
            [11] = () => new G011.G011Rules(tables.Read<G011.G011Table>("g011/machine")),
            [12] = () => new G012.G012Rules(tables.Read<G012.G012Table>("g012/machine")),
            [13] = () => new G013.G013Rules(tables.Read<G013.G013Table>("g013/machine")),
            [14] = () => new G014.G014Rules(tables.Read<G014.G014Table>("g014/machine")),
            [15] = () => new G015.G015Rules(tables.Read<G015.G015Table>("g015/machine")),
            [16] = () => new G016.G016Rules(tables.Read<G016.G016Table>("g016/machine")),
            [17] = () => new G017.G017Rules(tables.Read<G017.G017Table>("g017/machine")),
            [18] = () => new G018.G018Rules(tables.Read<G018.G018Table>("g018/machine")),
            [20] = () => new G020.G020Rules(tables.Read<G020.G020Table>("g020/machine")),
            [21] = () => new G021.G021Rules(tables.Read<G021.G021Table>("g021/machine")),
            [22] = () => new G022.G022Rules(tables.Read<G022.G022Table>("g022/machine")),
            [23] = () => new G023.G023Rules(tables.Read<G023.G023Table>("g023/machine")),
            [24] = () => new G024.G024Rules(tables.Read<G024.G024Table>("g024/machine")),
            [25] = () => new G025.G025Rules(tables.Read<G025.G025Table>("g025/machine")),
            [26] = () => new G026.G026Rules(tables.Read<G026.G026Table>("g026/machine")),
            [27] = () => new G027.G027Rules(tables.Read<G027.G027Table>("g027/machine")),
            [30] = () => new G030.G030Rules(tables.Read<G030.G030Table>("g030/machine")),
            [31] = () => new G031.G031Rules(tables.Read<G031.G031Table>("g031/machine")),
            [32] = () => new G032.G032Rules(tables.Read<G032.G032Table>("g032/machine")),
            [33] = () => new G033.G033Rules(tables.Read<G033.G033Table>("g033/machine")),
            [35] = () => new G035.G035Rules(tables.Read<G035.G035Table>("g035/machine")),
            [36] = () => new G036.G036Rules(tables.Read<G036.G036Table>("g036/machine")),
            [38] = () => new G038.G038Rules(tables.Read<G038.G038Table>("g038/machine")),
            [39] = () => new G039.G039Rules(tables.Read<G039.G039Table>("g039/machine")),
            [41] = () => new G041.G041Rules(tables.Read<G041.G041Table>("g041/machine")),
            [42] = () => new G042.G042Rules(tables.Read<G042.G042Table>("g042/machine")),
        };
        var rows = tables.Read<List<MachineRow>>("machines");
        if (testMode)
        {
            rules[TestRules.Number] = () => new TestRules(tables.Read<LineTable>("test/machine"));
            rows = [.. rows.Select(row => row with { UnlockLevel = 1 })];
            rows.Insert(0, new MachineRow(TestRules.Number, "TEST", UnlockLevel: 1));
        }

        return [.. rows.Select(row => new Machine(row, tables, rules.GetValueOrDefault(row.Id)))];
    }
}
