/*
 * Finds the session first and then does the rest inside one store.Change: look for an earlier
 * answer to the same request id, load the account, let the derived server work, and keep its
 * answer. A derived class says which calls it owns and does the work in the Serve that takes a
 * PlayerRequest.
 */
using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>A server for signed-in players: every request runs as a whole or not at all, and one that is sent twice runs once.</summary>
internal abstract class SignedInServer(Store store, Sessions sessions) : IService
{
    public abstract bool Owns(Call call);

    public virtual Answer Serve(Call call)
    {
        if (sessions.Find(call) is not { } session)
        {
            return Answer.Unauthorized;
        }

        return store.Change(transaction =>
        {
            string request = call.Header("X-Request-ID");
            if (request.Length > 0 && transaction.FindAnswer(session.Player, request) is { } given)
            {
                // An id belongs to one player and one path: sent again to the same path it gets
                // the kept answer, and to another path a refusal.
                return given.Path == call.Path && given.Answer is { } same
                    ? same
                    : throw new Refusal(Cs.EnumErrorCode.RequestParamInvalid, "A request with this id was answered before.");
            }

            var account = transaction.FindAccount(session.Player)!;
            account.DayEnds = session.DayEnds;
            var answer = Answer.Of(Serve(new PlayerRequest(call, transaction, session, account)));
            // Reached only if Serve did not throw, so a refused request can be sent again under
            // its id and runs anew. Without an id nothing is kept and each sending runs.
            if (request.Length > 0)
            {
                transaction.WriteAnswer(session.Player, request, call.Path, answer);
            }

            return answer;
        });
    }

    public Answer Refuse(Cs.EnumErrorCode code, string reason) => Answer.Error(code, reason);

    protected abstract IMessage? Serve(PlayerRequest player);

    /// <summary>Work outside any session.</summary>
    protected T Change<T>(Func<Transaction, T> transaction) => store.Change(transaction);
}
