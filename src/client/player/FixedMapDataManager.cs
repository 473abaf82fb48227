namespace Kavora.Client;

/// <summary>The server's loose settings: numbered entries whose values are texts. A missing entry is logged and reads as 0 or none.</summary>
public class FixedMapDataManager(GameData gameData) : BaseDataManager(gameData)
{
    public Ss.FixedMap? fixedMap;

    public void SetMap(Ss.FixedMap map) => fixedMap = map;

    public Ss.Fixed? GetMapData(FIXED_KEY key)
    {
        if (fixedMap is not null && fixedMap.Map.TryGetValue((int)key, out var row))
        {
            return row;
        }

        App.World.Log.Info($"查無此 FixedMap key : {(int)key}");
        return null;
    }

    public double GetMapDataToDouble(FIXED_KEY key) => GetMapData(key) is { } row ? ServerNumber.Double(row.Value) : 0;

    public decimal GetMapDataToDecimal(FIXED_KEY key) => GetMapData(key) is { } row ? ServerNumber.Decimal(row.Value) : 0;

    public int GetMapDataToInt32(FIXED_KEY key) => GetMapData(key) is { } row ? ServerNumber.Int(row.Value) : 0;

    public long GetMapDataToLong(FIXED_KEY key) => GetMapData(key) is { } row ? ServerNumber.Long(row.Value) : 0;

    /// <summary>Pieces are neither trimmed nor left out.</summary>
    public string[]? GetMapDataToStringArray(FIXED_KEY key) => GetMapData(key)?.Value.Split(',');

    /// <summary>The settings stay until the server sends others.</summary>
    public override void Clear()
    {
    }
}
