using System.Globalization;
using System.Text.Json;

namespace Kavora.Client;

/// <summary>What the server writes about missions, as players read it.</summary>
internal static class MissionText
{
    /// <summary>The mission in words, with its numbers grouped.</summary>
    public static string Describe(Ts.MissionData mission) => LanguageManager.GetText(
        mission.Description.ToString(CultureInfo.InvariantCulture),
        [.. mission.DescArgs.Select(argument => Grouped(ServerNumber.Long(argument)))]);

    /// <summary>A label, what is reached and the goal: ["",3,10]. Without a text nothing is reached yet.</summary>
    public static (string Label, long Reached, long Goal) Numbers(string json)
    {
        using var document = JsonDocument.Parse(json.Length > 0 ? json : """["",0,0]""");
        var parts = document.RootElement;
        return (parts[0].GetString() ?? "", parts[1].GetInt64(), parts[2].GetInt64());
    }

    public static string Grouped(float number) => number.ToString("N0", CultureInfo.InvariantCulture);
}
