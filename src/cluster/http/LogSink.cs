using System.Globalization;
using System.Text;

namespace Kavora.Cluster;

/// <summary>Takes the clients' action records and error reports, and the servers' own notes.</summary>
internal sealed class LogSink : IService
{
    private readonly Lock _lock = new();
    private readonly string _file;
    private readonly IServerClock _clock;

    public LogSink(string dataDir, IServerClock clock)
    {
        _file = Path.Combine(dataDir, "servers.log");
        _clock = clock;
    }

    public bool Owns(Call call) => call.Path is "/clientlog" or "/clienterr";

    public Answer Serve(Call call)
    {
        // An action record names the device and the account, so it is taken and not kept.
        if (call.Path == "/clienterr")
        {
            Write("client error " + Encoding.UTF8.GetString(call.Body));
        }

        return Answer.Empty;
    }

    public Answer Refuse(Cs.EnumErrorCode code, string reason) => Answer.Error(code, reason);

    public void Write(string line)
    {
        var time = _clock.Now.ToString("u", CultureInfo.InvariantCulture);
        lock (_lock)
        {
            File.AppendAllText(_file, $"{time} {line.ReplaceLineEndings(" | ")}\n");
        }
    }
}
