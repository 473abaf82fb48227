using System.Globalization;

namespace Kavora.Client;

/// <summary>Conversions that scripts cannot make themselves.</summary>
public static class DataConverterCS
{
    public static ArrayBuffer ByteArrayToArrayBuffer(byte[]? data) => new(data);

    public static decimal FloatToDecimal(float data) => (decimal)data;

    public static long FloatToLong(float data) => (long)data;

    public static string FloatToString(float data, string format) => data.ToString(format, CultureInfo.InvariantCulture);

    /// <summary>Rounds to the nearest whole number, a half to the even one.</summary>
    public static long DoubleToLong(double data) => checked((long)Math.Round(data, MidpointRounding.ToEven));
}
