/*
 * Puts the count and the prize of the running Lucky77 event on its icon. The constructor lays out
 * the labels, and OnFirstFrame starts listening for event lists, from which OnRecvEvents passes
 * the matching row to Show. OnDestroyed takes the listener off again.
 */
namespace Kavora.Client;

/// <summary>The lucky sevens' icon in their machine: the spins that are left, and the prize.</summary>
public class Lucky77InGame : EventInGame
{
    public const string Type = "Lucky77";

    private readonly Label _prize;

    public Lucky77InGame(Node node)
        : base(node, Type, "kit/disc", "lucky77_title", 188)
    {
        node.Text("77", EventIconKit.Size / 2, 17, Looks.Amount with { Size = 26, Edge = 5 });
        _prize = RowKit.Coins(Box, 20, 64, 34, 0, Looks.Amount with { Size = 27, Edge = 5 });
        _prize.FitWidth = 116;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        GameManager.Instance?.GetNetworkManager()?.AddEventListener(Ts.EnumRequestCmd.CommandSendEventList, OnRecvEvents);
    }

    protected override void OnDestroyed() =>
        GameManager.Instance?.GetNetworkManager()?.RemoveEventListener(Ts.EnumRequestCmd.CommandSendEventList, OnRecvEvents);

    protected override void Show(Ss.Event row)
    {
        // The corner is set first, because the next line puts its text into the bubble's sentence.
        Corner.Set(row.Const01);
        About.Says("lucky77_title_about", Corner.Text);
        _prize.Set(ServerNumber.Decimal(row.Data));
    }

    private void OnRecvEvents(RequestResultInfo result) => ReplyGuard.Take(ClientErrorModuleEnum.Lucky77ManagerError, "", () =>
    {
        // A reply without a list or without a row of this type leaves the icon as it is.
        if (result.Read(Ts.EventList.Parser).EventList_?.List.FirstOrDefault(static row => row.Type == Type) is { } row)
        {
            Show(row);
        }
    });
}
