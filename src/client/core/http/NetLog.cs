using Google.Protobuf;

namespace Kavora.Client;

/// <summary>Records in the log. Those with tokens must never come here.</summary>
internal static class NetLog
{
    /// <summary>The text of a large record is only made for somebody who reads it.</summary>
    public static void Record(string title, IMessage record)
    {
        if (App.World.Log.OutputOn)
        {
            App.World.Log.Info($"{title}: {record}");
        }
    }
}
