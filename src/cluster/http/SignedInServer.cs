using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>A server for signed-in players: every request runs as a whole or not at all, and one that is sent twice runs once.</summary>
internal abstract class SignedInServer : IService
{
    readonly Store m_store;
    readonly Sessions m_sessions;

    protected SignedInServer(Store store, Sessions sessions)
    {
        m_store = store;
        m_sessions = sessions;
    }

    public abstract bool Owns(Call call);

    public virtual Answer Serve(Call call)
    {
        if (m_sessions.Find(call) is not { } session)
        {
            return Answer.Unauthorized;
        }

        return m_store.Change(work =>
        {
            var request = call.Header("X-Request-ID");
            if (request.Length > 0 && work.FindAnswer(session.Player, request) is { } given && given.Path == call.Path)
            {
                return given.Answer;
            }

            var account = work.FindAccount(session.Player)!;
            var answer = Answer.Of(Serve(new Visit(call, work, session, account)));
            if (request.Length > 0)
            {
                work.WriteAnswer(session.Player, request, new StoredAnswer(call.Path, answer));
            }

            return answer;
        });
    }

    public Answer Refuse(Cs.EnumErrorCode code, string reason) => Answer.Error(code, reason);

    protected abstract IMessage? Serve(Visit visit);

    /// <summary>Work outside any session.</summary>
    protected T Change<T>(Func<StoreWork, T> work) => m_store.Change(work);
}
