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
            (_, held) => request.Length > 0 && held.Request == request ? held : new Session(player, device, request));
    }

    /// <summary>The session that the call's headers prove, or null.</summary>
    public Session? Find(Call call)
    {
        return _sessions.TryGetValue(call.Header("X-Player-ID"), out var session) && session.Holds(call.Header("X-Access-Token"))
            ? session
            : null;
    }
}
