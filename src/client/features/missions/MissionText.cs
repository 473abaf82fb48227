using System.Globalization;
using System.Text.Json;

namespace Kavora.Client;

/// <summary>What the server writes about missions, as players read it.</summary>
internal static class MissionText
{
    /// <summary>The mission in words, with its numbers grouped.</summary>
    public static string Describe(Ts.MissionData mission) => LanguageManager.GetText(
        mission.Description.ToString(CultureInfo.InvariantCulture),
        [.. mission.DescArgs.Select(static argument => long.TryParse(argument, NumberStyles.Integer, CultureInfo.InvariantCulture, out long number) ? Grouped(number) : argument)]);

    /// <summary>A label, what is reached and the goal: ["",3,10]. Without such a text nothing is reached yet.</summary>
    public static (string Label, long Reached, long Goal) Numbers(string json) =>
        ListIn(json) is [var label, var reached, var goal, ..] && IsWhole(reached, out long done) && IsWhole(goal, out long all)
            ? (label.ToString(), done, all)
            : ("", 0, 0);

    /// <summary>What a mission brings: [{"type":"coin","value":"500"}]. Null where the text is no list, and in place of what is no reward.</summary>
    public static List<MissionReward?>? Rewards(string json) => ListIn(json)?.ConvertAll(static reward =>
        reward.ValueKind == JsonValueKind.Object ? new MissionReward(Member(reward, "type") ?? "", Member(reward, "value")) : null);

    public static string Grouped(float number) => number.ToString("N0", CultureInfo.InvariantCulture);

    private static string? Member(JsonElement reward, string name) => reward.TryGetProperty(name, out var member) ? member.ToString() : null;

    private static bool IsWhole(JsonElement part, out long number)
    {
        number = 0;
        return part.ValueKind == JsonValueKind.Number && part.TryGetInt64(out number);
    }

    private static List<JsonElement>? ListIn(string json)
    {
        try
        {
            using var document = JsonDocument.Parse(json);
            return document.RootElement.ValueKind == JsonValueKind.Array ? [.. document.RootElement.Clone().EnumerateArray()] : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
