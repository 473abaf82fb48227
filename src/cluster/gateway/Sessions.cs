using System.Collections.Concurrent;

namespace Kavora.Cluster;

/// <summary>Who is signed in. A new sign-in ends the player's earlier one.</summary>
internal sealed class Sessions
{
    private readonly ConcurrentDictionary<string, Session> _sessions = new();

    public Session Open(string player, string device, string request)
    {
        return _sessions.AddOrUpdate(
            player,
            _ => new Session(player, device, request),
            (_, held) => IsOpenedBy(player, request) ? held : new Session(player, device, request));
    }

    /// <summary>Whether this sign-in is a repeat of the one that opened the player's session.</summary>
    public bool IsOpenedBy(string player, string request) => request.Length > 0 && _sessions.GetValueOrDefault(player)?.Request == request;

    /// <summary>The session that the call's headers prove, or null.</summary>
    public Session? Find(Call call)
    {
        return _sessions.TryGetValue(call.Header("X-Player-ID"), out var session) && session.Holds(call.Header("X-Access-Token"))
            ? session
            : null;
    }
}
