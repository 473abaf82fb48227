/*
 * Turns a machine's JSON table into text lines that begin with pays, line or number. Write sends
 * each top field by its name to one of three writers. WritePays and WriteLines put a row of values
 * on one line through Row, while WriteNumbers walks down nested values and builds a dotted path as
 * it goes.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Kavora.Bake;

/// <summary>What players may know of a machine's table: pays, lines and every number that is no chance.</summary>
public static class MachineNumbers
{
    public static void Write(StringBuilder table, JsonElement machine)
    {
        foreach (var field in machine.EnumerateObject())
        {
            if (field.Name == "symbols")
            {
                WritePays(table, field.Value);
            }
            else if (field.Name.EndsWith("lines", StringComparison.OrdinalIgnoreCase))
            {
                WriteLines(table, field.Name, field.Value);
            }
            else
            {
                WriteNumbers(table, field.Name, field.Value);
            }
        }
    }

    private static void WritePays(StringBuilder table, JsonElement symbols)
    {
        // Of a symbol only id and pays are written, so its other fields stay out; one without pays
        // has no line.
        foreach (var symbol in symbols.EnumerateArray())
        {
            if (symbol.TryGetProperty("pays", out var pays))
            {
                table.Append(CultureInfo.InvariantCulture, $"pays {symbol.GetProperty("id")} {Row(pays)}\n");
            }
        }
    }

    private static void WriteLines(StringBuilder table, string name, JsonElement lines)
    {
        foreach (var line in lines.EnumerateArray())
        {
            table.Append(CultureInfo.InvariantCulture, $"line {name} {Row(line)}\n");
        }
    }

    private static void WriteNumbers(StringBuilder table, string path, JsonElement value)
    {
        // Tested before going deeper, so a name caught here drops all that is below it. "In" needs
        // its capital: oneIn is dropped, while min is kept.
        if (path.Contains("weight", StringComparison.OrdinalIgnoreCase) || path.EndsWith("In", StringComparison.Ordinal))
        {
            return;
        }

        switch (value.ValueKind)
        {
            case JsonValueKind.Number:
                table.Append(CultureInfo.InvariantCulture, $"number {path} {value}\n");
                break;
            case JsonValueKind.Array:
                // The index joins the path: spins with [8, 12] gives "number spins.0 8" and
                // "number spins.1 12".
                foreach (var (index, item) in value.EnumerateArray().Index())
                {
                    WriteNumbers(table, FormattableString.Invariant($"{path}.{index}"), item);
                }

                break;
            case JsonValueKind.Object:
                foreach (var field in value.EnumerateObject())
                {
                    WriteNumbers(table, $"{path}.{field.Name}", field.Value);
                }

                break;
        }
    }

    private static string Row(JsonElement numbers) => string.Join(' ', numbers.EnumerateArray());
}
