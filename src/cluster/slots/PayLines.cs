namespace Kavora.Cluster;

/// <summary>The usual lines of five reels: for each the row on every reel.</summary>
internal static class PayLines
{
    public static readonly IReadOnlyList<IReadOnlyList<int>> Twenty =
    [
        [1, 1, 1, 1, 1], [0, 0, 0, 0, 0], [2, 2, 2, 2, 2], [0, 1, 2, 1, 0], [2, 1, 0, 1, 2],
        [0, 0, 1, 2, 2], [2, 2, 1, 0, 0], [1, 0, 0, 0, 1], [1, 2, 2, 2, 1], [1, 0, 1, 2, 1],
        [1, 2, 1, 0, 1], [0, 1, 1, 1, 0], [2, 1, 1, 1, 2], [0, 1, 0, 1, 0], [2, 1, 2, 1, 2],
        [1, 1, 0, 1, 1], [1, 1, 2, 1, 1], [0, 0, 2, 0, 0], [2, 2, 0, 2, 2], [0, 2, 2, 2, 0],
    ];

    /// <summary>Thirty-four: the twenty in the upper three rows and in the lower three, none twice.</summary>
    public static readonly IReadOnlyList<IReadOnlyList<int>> OnFourRows = [.. Twenty, .. Twenty.Where(line => line.Contains(2)).Select(line => line.Select(row => row + 1).ToArray())];

    /// <summary>For six rows: the twenty in the upper three and in the lower three.</summary>
    public static readonly IReadOnlyList<IReadOnlyList<int>> Forty = [.. Twenty, .. Twenty.Select(line => line.Select(row => row + 3).ToArray())];
}
