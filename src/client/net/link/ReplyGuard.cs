using Google.Protobuf;

namespace Kavora.Client;

/// <summary>A reply that a feature cannot take is reported and stops nobody else.</summary>
internal static class ReplyGuard
{
    /// <summary>
    /// Reads a reply with which the server has credited coins. What cannot be read, or says nothing, was credited all the same: only a new
    /// sign-in, to which the player is asked then, brings the right balance.
    /// </summary>
    /// <param name="reply">The server's answer.</param>
    /// <param name="parser">Of its record.</param>
    /// <param name="canBeEmpty">The client has been told the coins before, so that there may be nothing more to say.</param>
    public static T? ReadCredit<T>(RequestResultInfo reply, MessageParser<T> parser, bool canBeEmpty = false)
        where T : class, IMessage<T>
    {
        try
        {
            return canBeEmpty ? reply.Read(parser) : reply.ReadFilled(parser);
        }
        catch (Exception error)
        {
            GameManager.Instance!.NotifyLogout(Errors.LobbyError(reply.OldResponseCmdInt, 0, error.Message));
            return null;
        }
    }

    public static void Take(ClientErrorModuleEnum module, string title, Action take)
    {
        try
        {
            take();
        }
        catch (Exception error)
        {
            ActionRecordCenter.SendErrorMessageToServer(module, ClientErrorSubModEnum.HTTPReceiveCallBackError, null, -1, 0, title + error);
        }
    }
}
