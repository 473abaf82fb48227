namespace Kavora.Client;

/// <summary>A reply that a feature cannot take is reported and stops nobody else.</summary>
internal static class ReplyGuard
{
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
