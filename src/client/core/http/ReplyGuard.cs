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
    /// <param name="parser">The parser of the answer's record.</param>
    /// <param name="canBeEmpty">The client has been told the coins before, so that there may be nothing more to say.</param>
    /// <param name="isUsable">Whether the feature can go on with what was read.</param>
    public static T? ReadCredit<T>(RequestResultInfo reply, MessageParser<T> parser, bool canBeEmpty = false, Func<T, bool>? isUsable = null)
        where T : class, IMessage<T>
    {
        try
        {
            var read = canBeEmpty ? reply.Read(parser) : reply.ReadFilled(parser);
            return isUsable?.Invoke(read) == false ? throw new InvalidDataException("the reply leads nowhere") : read;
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
