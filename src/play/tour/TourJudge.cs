using Kavora.Cluster;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>Finds what is wrong with a tour whose steps have all held: errors, stand-ins, boards over boards, and what was prepared but never played.</summary>
internal sealed class TourJudge(LocalCluster? servers)
{
    private const int MostLetters = 200;

    /// <summary>The coins of a great win take the longest.</summary>
    private const double SecondsToLeave = 1;

    /// <summary>How long after a fault a client may still be giving its request up.</summary>
    private static readonly TimeSpan Aftermath = TimeSpan.FromSeconds(30);

    /// <summary>How the errors begin with which a client tells of a request that has failed.</summary>
    private static readonly string[] FailedRequest =
        ["发送错误日志：", "[NotifyLogout]", "[Network] LoginHall failed", "InputIpData.json download failed", "DownLoad Language.txt failed"];

    private static readonly string[] UnreadableReply =
        ["InvalidProtocolBufferException", "Google.Protobuf.InvalidProtocolBufferException", "InvalidDataException", "FormatException"];

    private readonly List<string> _complaints = [];
    private readonly List<Fault> _armed = [];
    private readonly HashSet<string> _crowds = [];
    private readonly Promises _promises = new();
    private string _crowd = "";
    private double _crowdSince;

    /// <summary>A fault that some request has to meet before the tour ends.</summary>
    public void Expect(Fault fault) => _armed.Add(fault);

    /// <summary>Tells of each error on the error output, since the client switches its own off.</summary>
    public void Hear(LogEntry entry)
    {
        if (!entry.IsFlaw)
        {
            return;
        }

        Console.Error.WriteLine($"{entry.Kind}: {(entry.Trace.Length > 0 ? entry.Trace : entry.Text)}");
        if (!IsExcused(entry))
        {
            string line = entry.Text.Split('\n')[0];
            _complaints.Add($"the client has logged: {line[..Math.Min(line.Length, MostLetters)]}");
        }
    }

    /// <summary>
    /// One board lies over another that has nothing to do with it: somebody has not waited for his turn. One that leaves may still be seen
    /// below the one that it led to. Each pair is told once.
    /// </summary>
    public bool FindsCrowd(IClientView view, double seconds)
    {
        string[] boards = [.. view.Boards];
        string crowd = string.Join(' ', boards);
        if (crowd != _crowd)
        {
            (_crowd, _crowdSince) = (crowd, seconds);
        }

        if (boards.Length < 2 || seconds - _crowdSince < SecondsToLeave || !_crowds.Add(crowd))
        {
            return false;
        }

        _complaints.Add(FormattableString.Invariant($"after {_crowdSince:0.0} s {boards[^1]} lies over {boards[^2]}"));
        return true;
    }

    /// <summary>Coins set out to the player that no board, button or sign has told of.</summary>
    public void CompareCoins(World world, IClientView view, double seconds)
    {
        if (_promises.FindsUntold(world, view.CoinsSetOut, seconds) is { } sum)
        {
            _complaints.Add(FormattableString.Invariant($"after {seconds:0.0} s {sum} coins come that the screen has not told"));
        }
    }

    /// <summary>A forced value that the servers could not take; whatever fails after it only follows from it.</summary>
    public string? Misfit => servers?.Draws.Misfit;

    /// <summary>None when all is well.</summary>
    public string? Verdict()
    {
        string[] wrong =
        [
            .. (servers?.Draws.Waiting ?? []).Select(draw => $"the forced draw {draw} was never taken"),
            .. _armed.Where(fault => fault.IsUnspent).Select(fault => $"no request has met the fault {fault.Name} {fault.Path}"),
            .. _complaints.Distinct(),
        ];
        return wrong.Length > 0 ? string.Join("; ", wrong) : null;
    }

    private static bool Begins(LogEntry entry, string[] ways) => ways.Any(way => entry.Text.StartsWith(way, StringComparison.Ordinal));

    private bool IsExcused(LogEntry entry)
    {
        var struck = servers?.Faults.StruckWithin(Aftermath) ?? [];
        return (struck.Count > 0 && Begins(entry, FailedRequest)) || (struck.Any(static name => name is Faults.Garbage or Faults.Empty or Faults.Senseless) && Begins(entry, UnreadableReply));
    }
}
