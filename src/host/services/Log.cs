using System.Runtime.CompilerServices;

namespace Kavora.Host;

public enum LogKind
{
    Info,
    Warning,
    Error,
    Assert,
    Exception,
}

public readonly record struct LogEntry(LogKind Kind, string Text, string Trace, string Context)
{
    /// <summary>A warning that a clip, picture or sound was asked for which nobody has made.</summary>
    public bool IsStandIn { get; init; }

    /// <summary>The game goes on, but a tour or a test must not pass.</summary>
    public bool IsFlaw => Kind >= LogKind.Error || IsStandIn;
}

/// <summary>
/// Messages of everything that runs. Hooks hear them even while the output is off.
/// Entries of other threads reach the hooks on the main thread.
/// </summary>
public sealed class Log
{
    private readonly Lock _lock = new();
    private readonly Queue<LogEntry> _waiting = new();
    private readonly int _mainThread = Environment.CurrentManagedThreadId;

    public event Action<LogEntry>? Written;

    /// <summary>Warnings and worse alone.</summary>
    public event Action<LogEntry>? Warned;

    public bool OutputOn { get; set; } = true;

    /// <summary>Where the output goes.</summary>
    public TextWriter Writer { get; set; } = Console.Error;

    public int ErrorCount { get; private set; }

    internal bool HearsInfo => OutputOn || Written is not null;

    public void Info(string text, object? context = null) => Put(LogKind.Info, text, "", context);

    public void Info([InterpolatedStringHandlerArgument("")] ref InfoText text, object? context = null)
    {
        if (text.IsHeard)
        {
            Put(LogKind.Info, text.ToStringAndClear(), "", context);
        }
    }

    public void Warning(string text, object? context = null) => Put(LogKind.Warning, text, "", context);

    public void StandIn(string text, object? context = null) => Put(LogKind.Warning, text, "", context, standIn: true);

    public void Error(string text, object? context = null) => Put(LogKind.Error, text, "", context);

    public void Exception(Exception error, object? context = null) =>
        Put(LogKind.Exception, $"{error.GetType().Name}: {error.Message}", error.ToString(), context);

    /// <summary>Whoever listened belonged to a client that is gone.</summary>
    public void ForgetHooks() => Written = Warned = null;

    internal void Pump()
    {
        while (true)
        {
            LogEntry entry;
            lock (_lock)
            {
                if (!_waiting.TryDequeue(out entry))
                {
                    return;
                }
            }

            Tell(entry);
        }
    }

    private void Put(LogKind kind, string text, string trace, object? context, bool standIn = false)
    {
        string where = context switch { null => "", Node node => node.Path, Component component => component.Node.Path, _ => context.ToString() ?? "" };
        var entry = new LogEntry(kind, text, trace, where) { IsStandIn = standIn };
        if (Environment.CurrentManagedThreadId == _mainThread)
        {
            Tell(entry);
            return;
        }

        lock (_lock)
        {
            _waiting.Enqueue(entry);
        }
    }

    private void Tell(in LogEntry entry)
    {
        if (entry.Kind >= LogKind.Error)
        {
            ErrorCount++;
        }

        if (OutputOn)
        {
            string where = entry.Context.Length > 0 ? entry.Context + ": " : "";
            Writer.WriteLine($"{entry.Kind}: {where}{(entry.Trace.Length > 0 ? entry.Trace : entry.Text)}");
        }

        Written?.Invoke(entry);
        if (entry.Kind >= LogKind.Warning)
        {
            Warned?.Invoke(entry);
        }
    }
}
