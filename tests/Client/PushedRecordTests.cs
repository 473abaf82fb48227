/*
 * Sends sparse protobuf records through NetworkManager.DispatchData to a client that has reached
 * the lobby, and fails if the client logs errors. The records of Pushed go out twice: first as
 * they stand, then as copies from WithBareEntries whose message fields hold blank messages. Faults
 * are gathered over the whole run and asserted at the end, so one bad record doesn't hide the
 * next.
 */
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Kavora.Client;
using static Pb.TsProtocol.EnumRequestCmd;

namespace Kavora.Tests.Client;

/// <summary>Whatever a server pushes, the player goes on: records that say nothing, and lists of entries that say nothing.</summary>
[Collection("client")]
public sealed class PushedRecordTests : IDisposable
{
    private static readonly (Ts.EnumRequestCmd Command, IMessage Record)[] Pushed =
    [
        (CommandSendMissionList, new Ts.MissionDataList()),
        (CommandSendMissionList, new Ts.MissionDataList { List = { new Ts.MissionData { Status = Ts.EnumMissionStatus.MissionActive } } }),
        (CommandSendPlayerCashBack, new Ts.PlayerCashBack()),
        (CommandSendPlayerItemStatus, new Ts.PlayerItemStatus()),
        (CommandSendPlayerGotLucky77, new Ts.PlayerGotLucky77 { WinCoins = "0" }),
        (CommandSendStampGain, new Ts.StampHistory()),
        (CommandSendStampPackGain, new Ts.StampMailCollectList()),
        (CommandBroadcast, new Ts.Broadcast()),
        (CommandSendCustomControlResult, new Ts.PlayerSelfDelete()),
        (CommandSendVipInfo, new Ts.VipInfo()),
        (CommandSendMultiplier, new Ts.Multiplier()),
        (CommandSendPlayerMapInfo, new Ts.PlayerMapInfo()),
        (CommandSendPlayerFreeCoinMap, new Ts.PlayerFreeCoinMap()),
        (CommandSendEventList, new Ts.EventList()),
        (CommandSendAdvertisementList, new Ts.AdvertisementList()),
    ];

    private readonly AppRun _run = new();

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Records_that_say_nothing_harm_nobody()
    {
        _run.Start();
        _run.ReachLobby();
        var faults = new List<string>();
        foreach (var (command, record) in Pushed.Concat(Pushed.Select(push => (push.Command, WithBareEntries(push.Record)))))
        {
            // Errors pile up over the run, so the count taken here lets Skip pass over those of
            // earlier records. Only the first new error of a record is kept.
            int before = _run.Client.Errors.Count();
            NetworkManager.DispatchData(command, record);
            _run.Client.Seconds(3);

            // An unknown stamp is reported.
            faults.AddRange(_run.Client.Errors.Skip(before).Where(static error => !error.Contains("the album lacks the stamp")).Take(1)
                .Select(error => $"{command} {record}: {error}"));
        }

        Assert.True(faults.Count == 0, string.Join("\n\n", faults));
    }

    [Fact]
    public void A_coupon_without_an_end_keeps_nobody_out_of_the_lobby()
    {
        _run.Start();
        _run.ReachLobby();
        // WithBareEntries leaves maps out, so a blank entry under a map key is built by hand here.
        // Loading the lobby again makes it start with the coupon already known.
        NetworkManager.DispatchData(CommandSendEventList, new Ts.EventList { ShopEventList = { ["opening_coupon"] = new Ts.ShopEvent() } });
        _run.Client.World.Scenes.Load("LobbyScene");
        _run.Client.Seconds(3);
        Assert.Empty(_run.Client.Errors);
    }

    private static IMessage WithBareEntries(IMessage record)
    {
        // Writing the record out and parsing it again gives a copy, so the shared records in
        // Pushed stay as they are.
        var filled = record.Descriptor.Parser.ParseFrom(record.ToByteArray());
        // Map fields are passed over because their accessor gives a dictionary, which the cast to
        // IList below would not take.
        foreach (var field in record.Descriptor.Fields.InDeclarationOrder().Where(field => field is { FieldType: FieldType.Message, IsMap: false }))
        {
            // Parsing no bytes gives a message with all its fields unset. A list gains it as one
            // more entry, so the mission list with one mission goes out with two.
            var bare = field.MessageType.Parser.ParseFrom([]);
            if (field.IsRepeated)
            {
                ((System.Collections.IList)field.Accessor.GetValue(filled)).Add(bare);
            }
            else
            {
                field.Accessor.SetValue(filled, bare);
            }
        }

        return filled;
    }
}
