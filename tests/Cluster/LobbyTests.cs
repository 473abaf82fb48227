/*
 * Follows wins and promises made in the lobby until they are paid or run out. The tests force
 * draws, let a SlotVisitor play whole rounds and read what was pushed to the player meanwhile,
 * then ask the lobby and compare its answer with the balance. Moving the servers' clock stands for
 * the days that pass.
 */
using Google.Protobuf;

namespace Kavora.Tests.Cluster;

public class LobbyTests
{
    /// <summary>On a reel of its own, on a coin of a respin, and on a wheel.</summary>
    [Theory]
    [InlineData(1, "jackpot=1")]
    [InlineData(5, "respin=1 coin=2 land=0 land=0 land=0")]
    [InlineData(25, "wheel=1 slice=0")]
    public async Task A_jackpot_is_told_as_one_wherever_it_was_won(int machine, string draws)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(machine);
        await visitor.Enter(player);
        servers.Force(draws);
        await visitor.PlayRound();

        // Single also demands that the round is told exactly once; no broadcast or a second one
        // fails here.
        var news = player.Open<Ts.Broadcast>(visitor.Pushed.Single(entry => entry.Command == Ts.EnumRequestCmd.CommandBroadcast));
        Assert.Equal(Ts.BonusType.Jackpot, news.Type);
        // The told bonus is at least ten bets and at most the whole win of the round, which may
        // hold other prizes too.
        Assert.InRange(TestPlayer.Coins(news.Bonus), 10 * visitor.Bet, visitor.Won);
    }

    [Fact]
    public async Task A_full_book_and_lucky_spins_pay_once()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(1);
        await visitor.Enter(player);
        // The level rises before the first stamp, so the reward told in this round already belongs
        // to level 10 and can be compared with that of the full book.
        servers.Now.Draws.Force("level", "10");
        await visitor.PlayRound();
        var told = player.Open<Ts.StampYear>(visitor.Pushed.Last(entry => entry.Command == Ts.EnumRequestCmd.CommandSendStampList));
        // Stamps 0 to 11 fill the first set, and the second 11 is a duplicate that must not
        // disturb it.
        foreach (int stamp in Enumerable.Range(0, 12).Append(11))
        {
            servers.Now.Draws.Force("stamp");
            servers.Now.Draws.Force("stamp-kind", $"{stamp}");
            await visitor.PlayRound();
        }

        var season = (await player.Ask<Ts.StampYear>("/lobby/GET_STAMP_LIST")).Seasons[0];
        Assert.Equal(told.Seasons[0].Sets[0].Reward, season.Sets[0].Reward);
        decimal before = servers.Now.Balance(player.Id);
        // Sets are counted from 1 in the request, so Set 1 is Sets[0] in the list.
        var book = new Ts.StampCollectRequest { Year = season.Year, Season = season.Season, Set = 1 };
        await player.Ask<Ts.StampCollectResponse>("/lobby/STAMP_SET_COLLECT", book);
        // The assignment inside the check moves the expected balance on, and the lucky spins below
        // start from it.
        Assert.Equal(before += TestPlayer.Coins(season.Sets[0].Reward), servers.Now.Balance(player.Id));
        // Set 1 has just been paid, set 2 has not been filled, and 0, 9 and -1 name no set of the
        // book.
        foreach (int set in (int[])[0, 1, 2, 9, -1])
        {
            book.Set = set;
            await player.AskInVain("/lobby/STAMP_SET_COLLECT", book);
        }

        var entry = await player.Ask<Ts.LuckySpinEntryAck>("/lobby/LUCKY_SPIN_ENTRY");
        Assert.Equal(2, entry.Status.Spins);
        foreach (int hit in (int[])[3, 4])
        {
            servers.Now.Draws.Force("lucky", $"{hit}");
            Assert.Equal(hit, (await player.Ask<Ts.LuckySpinAck>("/lobby/LUCKY_SPIN", requestId: $"spin{hit}")).Hit);
            // The same request id has to give the same hit and use up no spin. Were the repeat a
            // spin of its own, none would be left for hit 4.
            Assert.Equal(hit, (await player.Ask<Ts.LuckySpinAck>("/lobby/LUCKY_SPIN", requestId: $"spin{hit}")).Hit);
        }

        // Both spins are used, so a further request is refused.
        await player.AskInVain("/lobby/LUCKY_SPIN", new Ts.Request());
        var won = await player.Ask<Ts.LuckySpinCollectAck>("/lobby/LUCKY_SPIN_COLLECT");
        // Only cell 3 brings coins. Hit 4 shows up as the pack of five stamps checked next.
        Assert.Equal(before + TestPlayer.Coins(entry.Cells[3].Value), servers.Now.Balance(player.Id));
        Assert.Equal(("lucky", 5), (Assert.Single(won.Packs).OpenPack, won.Packs[0].Records.Count));
        Assert.Empty((await player.Ask<Ts.LuckySpinCollectAck>("/lobby/LUCKY_SPIN_COLLECT")).Packs);
        // The balance is still what the first collection told, so the second one paid nothing.
        Assert.Equal(TestPlayer.Coins(won.PlayerCoins), servers.Now.Balance(player.Id));
    }

    [Theory]
    [InlineData(Ts.enumThirdPartyType.ThirdPartyNone)]
    [InlineData(Ts.enumThirdPartyType.ThirdPartyFb)]
    [InlineData(Ts.enumThirdPartyType.ThirdPartyApple)]
    public async Task A_deletion_is_called_off_by_coming_back_and_done_after_its_days(Ts.enumThirdPartyType kind)
    {
        await using var servers = new TestServers();
        var ask = new Ts.CustomControlRequest { Body = { ["SelfDelete.Set"] = "DeleteAccount" } };
        var ann = new Ts.LoginRequest { ClientID = "device", ThirdParty = kind, ThirdPartyID = "ann", ThirdPartyToken = "secret" };
        using var player = await TestPlayer.Start(servers.Now, "device");
        // The login is bound in all three cases, but the answer is not checked.
        await player.Send("/lobby/BIND_THIRD_PARTY", ann.ToByteArray());
        var confirmed = await player.Ask<Ts.CustomControlResult>("/lobby/CUSTOM_CONTROL", ask);
        Assert.Equal(player.Id, player.Open<Ts.PlayerSelfDelete>(confirmed.PopList[0]).PlayerId);

        // Six days are still within the period. Signing in calls the deletion off, and the lobby
        // says so on entry.
        servers.Clock.Now += TimeSpan.FromDays(6);
        using var back = await TestPlayer.Start(servers.Now, "device");
        Assert.Equal(player.Id, back.Id);
        Assert.True((await back.Ask<Ts.EnterLobbyResponse>("/lobby/ENTER")).PlayerSelfDeleteInfo.IsCancelSelfDelete);

        // By now fourteen days have passed since the request, so an account that still opens
        // proves that the deletion was dropped and not just put off.
        servers.Clock.Now += TimeSpan.FromDays(8);
        using var still = await TestPlayer.Start(servers.Now, "device");
        Assert.Equal(player.Id, still.Id);

        // The request has to come from the newest session, as each sign-in ends the one before.
        // This time nobody comes back within the eight days.
        await still.Ask<Ts.CustomControlResult>("/lobby/CUSTOM_CONTROL", ask);
        servers.Clock.Now += TimeSpan.FromDays(8);
        using var stranger = await TestPlayer.Start(servers.Now, "device");
        using var anew = await TestPlayer.SignIn(servers.Now, ann);
        // Neither the device nor the outside login may lead to the old account. The empty id is
        // excluded too, because a refused sign-in would otherwise pass as a new player.
        Assert.DoesNotContain(stranger.Id, (string[])["", player.Id]);
        Assert.DoesNotContain(anew.Id, (string[])["", player.Id]);
    }
}
