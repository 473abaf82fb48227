using System.Globalization;
using System.Text.Json;

namespace Kavora.Cluster;

/// <summary>Takes the clients' action records and error reports, and the servers' own notes. A full log replaces the one before it.</summary>
internal sealed class LogSink : IService
{
    private const int LongestEvent = 64;
    private const int LargestFile = 1 << 20;
    private const int LongestLine = 8000;

    /// <summary>What is kept of an error report. The rest names device and accounts, and a device's id alone signs a guest in.</summary>
    private static readonly string[] Kept = ["app_version", "playersn", "module", "submod", "api", "status", "retry", "error", "arg_s1", "arg_s2", "arg_n1", "arg_n2"];

    private readonly Lock _lock = new();
    private readonly string _file;
    private readonly IServerClock _clock;

    public LogSink(string dataDir, IServerClock clock)
    {
        _file = Path.Combine(dataDir, "servers.log");
        _clock = clock;
    }

    public bool Owns(Call call) => call.Path is "/clientlog" or "/clienterr" or "/attribution";

    public Answer Serve(Call call)
    {
        // An action record names the device and the account, so it is taken and not kept.
        if (call.Path == "/clienterr")
        {
            Write("client error " + Report(call.Body));
        }

        if (call.Path == "/attribution")
        {
            var name = call.Body.Take(LongestEvent).Select(sign => (char)sign).Where(sign => char.IsAsciiLetterOrDigit(sign) || sign == '_');
            Write("attribution " + string.Concat(name));
        }

        return Answer.Empty;
    }

    public Answer Refuse(Cs.EnumErrorCode code, string reason) => Answer.Error(code, reason);

    public void Write(string line)
    {
        string time = _clock.Now.ToString("u", CultureInfo.InvariantCulture);
        lock (_lock)
        {
            try
            {
                if (new FileInfo(_file) is { Exists: true, Length: >= LargestFile })
                {
                    File.Move(_file, _file + ".old", true);
                }

                File.AppendAllText(_file, $"{time} {line[..Math.Min(line.Length, LongestLine)].ReplaceLineEndings(" | ")}\n");
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                // No request fails for the sake of its log line.
                Console.Error.WriteLine($"{_file}: {error.Message}");
            }
        }
    }

    private static string Report(byte[] body)
    {
        try
        {
            var report = JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(body) ?? [];
            string text = string.Join(' ', Kept.Where(report.ContainsKey).Select(name => $"{name}={report[name].GetRawText()}"));
            return report.TryGetValue("device_id", out var device) && device.ToString() is { Length: > 0 } id ? text.Replace(id, "(device)") : text;
        }
        catch (JsonException)
        {
            return "that cannot be read";
        }
    }
}
