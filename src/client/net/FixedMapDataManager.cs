/*
 * Finds entries of the last map given to SetMap by the number of their key. Without a map or an
 * entry the lookup logs and gives null, which the number readers turn into 0.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>The server's loose settings: numbered entries whose values are texts.</summary>
public class FixedMapDataManager
{
    public Ss.FixedMap? fixedMap;

    public void SetMap(Ss.FixedMap map) => fixedMap = map;

    public Ss.Fixed? GetMapData(FIXED_KEY key)
    {
        if (fixedMap is not null && fixedMap.Map.TryGetValue((int)key, out var row))
        {
            return row;
        }

        App.World.Log.Info($"查無此 FixedMap key : {key}");
        return null;
    }

    /// <summary>
    /// "1,250.5" gives 1250.5 under any system language; a text that is no number throws instead of
    /// giving 0.
    /// </summary>
    public decimal GetMapDataToDecimal(FIXED_KEY key) =>
        GetMapData(key) is { } row ? decimal.Parse(row.Value, NumberStyles.Number, CultureInfo.InvariantCulture) : 0;

    /// <summary>
    /// Takes exponents such as "1e3", but no thousands separators.
    /// </summary>
    public double GetMapDataToDouble(FIXED_KEY key) =>
        GetMapData(key) is { } row ? double.Parse(row.Value, NumberStyles.Float, CultureInfo.InvariantCulture) : 0;
}
