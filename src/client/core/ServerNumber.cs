using System.Globalization;

namespace Kavora.Client;

/// <summary>Numbers as the servers write them: the same on every machine, coins without any rounding. A zero may come as an empty text or not at all.</summary>
public static class ServerNumber
{
    public static decimal Decimal(string? text) => decimal.Parse(OrZero(text), NumberStyles.Number, CultureInfo.InvariantCulture);

    /// <summary>The amount of a text; none where the text is no amount, for whoever can go on without it.</summary>
    public static decimal? DecimalIn(string? text) =>
        decimal.TryParse(text, NumberStyles.Number, CultureInfo.InvariantCulture, out decimal amount) ? amount : null;

    public static int Int(string? text) => int.Parse(OrZero(text), NumberStyles.Integer, CultureInfo.InvariantCulture);

    public static long Long(string? text) => long.Parse(OrZero(text), NumberStyles.Integer, CultureInfo.InvariantCulture);

    public static double Double(string? text) => double.Parse(OrZero(text), NumberStyles.Float, CultureInfo.InvariantCulture);

    private static string OrZero(string? text) => string.IsNullOrEmpty(text) ? "0" : text;
}
