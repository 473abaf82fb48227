/*
 * Checks that the Lucky77 event, its popup and its win news work whatever the server puts into its
 * free fields. The constructor registers the offer screens, signs in and waits for the server
 * time, from which the test derives its start and end times. Tell then passes records straight to
 * the network listeners, and the test looks for the icon, the popup and the unchanged balance.
 */
using Google.Protobuf;
using Kavora.Client;
using Kavora.Host;
using static Pb.TsProtocol.EnumRequestCmd;

namespace Kavora.Tests.Client;

/// <summary>The lucky sevens of a lobby server that fills the fields of its own as it likes, or not at all.</summary>
[Collection("client")]
public sealed class LuckySevensTests : IDisposable
{
    private const string Name = "Lucky77";

    private readonly NetRun _run = new();

    public LuckySevensTests()
    {
        new OfferScreens().Register(_run.Client.World);
        _run.SignIn();
        _run.Client.FramesUntil(() => _run.Network.ServerTimestamp > 0);
    }

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData("")]
    [InlineData("""{"t":7}""")]
    [InlineData("102")]
    public void They_are_announced_shown_and_won_by_their_name_and_time_alone(string own)
    {
        long now = _run.Network.ServerTimestamp;
        // Data and Const01 change with each case, with lengths 0, 7 and 3, yet the outcome has to
        // be the same.
        var row = new Ss.Event { ID = 7, Type = Name, End = now + 600, Data = own, Const01 = own.Length };
        Tell(CommandSendEventList, new Ts.EventList { EventList_ = new Ss.EventList { List = { row } } });
        var bar = new EventBar_SlotGameEvent(_run.Client.NewNode());
        var news = new Ts.Advertisement { AdName = Name, PrefabID = "Popup_Lucky77", AdTypeID = { own, own }, StartTime = Time(now), EndTime = Time(now + 20) };
        Tell(CommandSendAdvertisementList, new Ts.AdvertisementList { AdEventType = 3, List = { news } });
        _run.Client.Seconds(2);
        Assert.Single(bar.Node.FindAll<EventInGame>());
        var popup = Assert.Single(_run.Client.World.Root.FindAll<Lucky77PopupWindow>(false));
        // The length check is needed because every string contains the empty one, which would fail
        // the first case on any label.
        Assert.DoesNotContain(popup.Node.FindAll<Label>(false), label => own.Length > 0 && label.Text.Contains(own, StringComparison.Ordinal));
        // The popup's news ends 20 seconds after now and 2 have passed already, so it must be gone
        // by then.
        _run.Client.Seconds(20);
        Assert.Empty(_run.Client.World.Root.FindAll<Lucky77PopupWindow>(false));

        // Whatever the news holds, the balance comes with the round.
        decimal coins = PlayerData.Instance.MoneyNum;
        Tell(CommandSendPlayerGotLucky77, new Ts.PlayerGotLucky77 { WinCoins = own });
        _run.Client.Seconds(2);
        // The second record is empty, and one press on the button must still leave no win screen
        // open.
        Tell(CommandSendPlayerGotLucky77, new Ts.PlayerGotLucky77());
        _run.Press("Button_Close");
        _run.Client.Seconds(3);
        Assert.Equal((coins, false), (PlayerData.Instance.MoneyNum, _run.Manager.GetUIControlSystem()!.IsCallUI(UIControl.LUCKY_77_WIN)));
        Assert.Empty(_run.Client.Errors);
    }

    /// <summary>
    /// The time is in UTC, as the Z says; the quotes keep T and Z as plain letters in the format.
    /// </summary>
    private static string Time(long seconds) => DateTimeOffset.FromUnixTimeSeconds(seconds).ToString("yyyy-MM-dd'T'HH:mm:ss'Z'", null);

    private void Tell(Ts.EnumRequestCmd command, IMessage record) => _run.Network.InvokeEventListeners(NetDataTests.Reply(command, record));
}
