/*
 * Plays rounds on slot machines and checks what a spin costs, pays and reports, also when it is
 * repeated, refused or disturbed on its way. Each test signs in a player on fresh TestServers and
 * enters a machine, because a spin is refused before that. Draws are forced by name ahead of the
 * spin that uses them, and a name given several times serves several draws in turn. Results are
 * checked twice where coins matter: in the answer to the player, and in servers.Now.Balance.
 */
using System.Net;
using Google.Protobuf;
using Kavora.Cluster;

namespace Kavora.Tests.Cluster;

public class RoundTests
{
    private const int Machine = 999;
    /// <summary>
    /// What a spin on this machine takes when no bet is named.
    /// </summary>
    private const decimal Bet = 10_000;
    /// <summary>
    /// Five groups of three symbols. The 0 in the middle of the first three groups wins five bets.
    /// </summary>
    private const string ThreeSevens = "1,0,2/2,0,1/1,0,2/3,1,3/3,1,3";
    /// <summary>
    /// Differs from the board above in one symbol: the middle of the second group is 3 instead of
    /// 0, which breaks the row.
    /// </summary>
    private const string NoWin = "1,0,2/2,3,1/1,0,2/3,1,3/3,1,3";

    [Fact]
    public async Task A_spin_is_played_and_paid_once_however_often_it_is_sent()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        decimal before = servers.Now.Balance(player.Id);
        servers.Now.Draws.Force("screen", ThreeSevens);

        // The text "first" identifies the spin. The second call repeats it and must get the stored
        // outcome: a spin played anew would find no forced board left and would take another bet.
        var spin = await player.Spin(Machine, "first");
        var again = await player.Spin(Machine, "first");
        Assert.Equal(spin, again);
        Assert.Equal(5 * Bet, TestPlayer.Coins(spin.TotalWin));
        // One bet is paid and five are won, so the balance rises by four, or 40,000 coins.
        Assert.Equal(before + (4 * Bet), servers.Now.Balance(player.Id));

        // After reopening, the same player has to come back with the same balance, and entering
        // the machine has to show the last board and its win.
        await servers.Reopen();
        using var back = await TestPlayer.SignIn(servers.Now);
        var entry = await back.Enter(Machine);
        Assert.Equal(player.Id, back.Id);
        Assert.Equal(before + (4 * Bet), servers.Now.Balance(back.Id));
        Assert.Equal(spin.CurrReelScreenTable, entry.ReconnectInfo.BgReelScreenTable);
        Assert.Equal(spin.TotalWin, entry.ReconnectInfo.TotalWin);
    }

    /// <summary>Nobody knows yet what the player will bet, so clients write a worth that fits.</summary>
    [Fact]
    public async Task Coins_on_the_first_board_have_no_worth()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        foreach (int machine in new[] { 5, 7, 8, 9, 10, 11, 14, 21, 32, 35 })
        {
            var board = (await player.Enter(machine)).ReconnectInfo.BgReelScreenTable;
            // The check looks at every symbol on the board, not just at those that look like
            // coins, and compares ordinally, so the case of "Coins" matters.
            Assert.All(board.Screens.SelectMany(reel => reel.Symbols), symbol => Assert.DoesNotContain("Coins", symbol.ExtraInfo, StringComparison.Ordinal));
        }
    }

    /// <summary>The lowest bet, and the highest one that a new player has.</summary>
    [Theory]
    [InlineData(1, 10, 40_000)]
    [InlineData(6, 8, 400_000)]
    public async Task A_level_takes_some_spins_at_any_bet_and_pays_some_of_these_bets(int bet, int spins, long coins)
    {
        await using var servers = new TestServers();
        servers.Clock.Now = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        int played = 0;
        Gs.PlayerUpdInfo update;
        do
        {
            // Forced anew for each spin, since a forced board serves one draw. Without it, wins
            // and features could mix into the count.
            servers.Now.Draws.Force("screen", NoWin);
            update = (await player.Spin(Machine, bet: bet)).PlayerUpdate;
            played++;
        }
        while (update.CurrLv == 1);
        // At bet 1 the tenth spin brings level 2 and pays 40,000; at bet 6 the eighth one does and
        // pays 400,000.
        Assert.Equal((spins, coins), (played, update.CurrLvReward.LvUpCoins));
    }

    /// <summary>The last of these spins brings the level, and with its bet the usual one changes.</summary>
    [Theory]
    [InlineData(1, 6, 1, 40_000)]
    [InlineData(6, 1, 3, 400_000)]
    public async Task A_level_pays_what_was_told_before_the_spin_that_brings_it(int before, int then, int spins, long coins)
    {
        // The number called spins counts those at the second bet, including the one that brings
        // the level. With 1 the loop below is skipped, and last remains the spin at the first bet.
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        var last = await player.Spin(Machine, bet: before);
        for (int spin = 1; spin < spins; spin++)
        {
            last = await player.Spin(Machine, bet: then);
        }

        decimal balance = servers.Now.Balance(player.Id);
        // The level and a board without a win are forced together, so that the balance changes by
        // the bet and the level's reward alone.
        servers.Force($"level=2 screen={NoWin}");
        var risen = await player.Spin(Machine, bet: then);
        // The reward is the one that the spin before had announced, even if the rising spin has
        // another bet: after a spin at bet 1, one at bet 6 still pays 40,000.
        Assert.Equal((coins, coins), (last.PlayerUpdate.NextLvReward.LvUpCoins, risen.PlayerUpdate.CurrLvReward.LvUpCoins));
        Assert.Equal(balance - TestPlayer.Coins(risen.CurrentBetCoins) + coins, servers.Now.Balance(player.Id));
    }

    /// <summary>Experience goes on, but the player is told of a full bar, and at once of events without the boosters of levels.</summary>
    [Fact]
    public async Task Nothing_is_promised_beyond_the_last_level()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force("level=299");
        // Level 299 still has a next level, so a reward is promised; this shows that the empty one
        // at 300 comes from the end of the levels.
        Assert.NotEqual(0, (await player.Spin(Machine)).PlayerUpdate.NextLvReward.LvUpCoins);
        servers.Force("level=300");
        var last = Ts.BatchPopListResponse.Parser.ParseFrom((await player.Spin(Machine)).BatchPopList);
        Assert.Contains(last.PopList, static entry => entry.Command == Ts.EnumRequestCmd.CommandSendEventList);
        var update = (await player.Spin(Machine)).PlayerUpdate;
        // The bar is full when current and maximum experience are equal. The next reward is
        // expected as an empty message, which is not the same as null; in the lobby, NextLevel is
        // null instead.
        Assert.Equal((300, update.CurrLvMaxExp, new Gs.PlayerLevelReward()), (update.CurrLv, update.CurrLvNowExp, update.NextLvReward));
        var lobby = await player.Ask<Ts.EnterLobbyResponse>("/lobby/ENTER");
        Assert.Equal((lobby.Player.CurrentLvExpMax, null), (lobby.Player.CurrentLvExp, lobby.Player.NextLevel));
        Assert.DoesNotContain(lobby.EventList.EventList_.List, row => row.Type.StartsWith("Level_", StringComparison.Ordinal));
    }

    /// <summary>Who has never bet more keeps what his bet opens; who has once is asked for what belongs to his level.</summary>
    [Theory]
    [InlineData(1, 10_000)]
    [InlineData(3, 30_000)]
    [InlineData(6, 80_000)]
    public async Task A_new_level_shuts_no_meter_that_the_usual_bet_has_opened(int usualBet, long opening)
    {
        // The spin at the usual bet has to come before the level, because the opening bet depends
        // on what the player has bet so far. For bet 6 it is 80,000 at level 20.
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        await player.Spin(Machine, bet: usualBet);
        servers.Now.Draws.Force("level", "20");
        Assert.Equal(opening, TestPlayer.Coins((await player.Spin(Machine, bet: 1)).PlayerUpdate.MachineFeatureBet.Single()));
        // The lobby has to tell the same opening bet as the spin did.
        Assert.Equal(opening, TestPlayer.Coins((await player.Ask<Ts.ReturnLobbyResponse>("/lobby/RETURN_LOBBY")).SlotSetList.List[0].FeatureCoins[0]));
    }

    [Fact]
    public async Task A_request_that_does_not_fit_is_refused_and_changes_nothing()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        // Has to run before the machine is entered, since that is what this error is about.
        Assert.Equal(Cs.EnumErrorCode.MachineIsNotEntry, await player.AskInVain("/game/spin", TestPlayer.SpinRequest(Machine)));
        var entry = await player.Enter(Machine);
        decimal before = servers.Now.Balance(player.Id);

        var collect = new Gs.APICollectRequest { SlotType = (Gs.EnumSlotType)Machine };
        // These are whole messages with contents that do not fit: a collect with nothing to
        // collect, bets outside the known ones, and a machine that cannot be created. Each is
        // answered with an error code.
        var cases = new (string Path, IMessage Message, Cs.EnumErrorCode Code)[]
        {
            ("/game/collect", collect, Cs.EnumErrorCode.MachineCollectGameEmpty),
            ("/game/spin", TestPlayer.SpinRequest(Machine, bet: 99), Cs.EnumErrorCode.PlayerBetLevelError),
            ("/game/spin", TestPlayer.SpinRequest(Machine, bet: 0), Cs.EnumErrorCode.PlayerBetLevelError),
            ("/game/spin", TestPlayer.SpinRequest(998), Cs.EnumErrorCode.MachineCreateFailed),
        };
        foreach (var (path, message, code) in cases)
        {
            Assert.Equal(code, await player.AskInVain(path, message));
        }

        // Cutting off the last byte leaves a message that cannot be parsed. It is answered with
        // HTTP status 400 instead of an error code.
        byte[] whole = TestPlayer.SpinRequest(Machine).ToByteArray();
        var (status, _) = await player.Send("/game/spin", whole[..^1]);
        Assert.Equal(HttpStatusCode.BadRequest, status);
        Assert.Equal(before, servers.Now.Balance(player.Id));
        // Entering again has to give the very same answer as before the refused requests, so
        // neither the board nor any other part of it has moved.
        Assert.Equal(entry, await player.Enter(Machine));
    }

    /// <summary>
    /// A single huge game is not celebrated again in the total, unless the player was cut off and
    /// entered anew. Six huge games add up to something greater, and six games below any tier add
    /// up to a big win, so both totals are celebrated.
    /// </summary>
    [Theory]
    [InlineData("7,7,7/7,7,7/7,7,7/8,9,10/8,9,10", 1, Gs.EnumBigWinType.BigwinHuge, Gs.EnumBigWinType.BigwinNone)]
    [InlineData("7,7,7/7,7,7/7,7,7/8,9,10/8,9,10", 1, Gs.EnumBigWinType.BigwinHuge, Gs.EnumBigWinType.BigwinHuge, true)]
    [InlineData("7,7,7/7,7,7/7,7,7/8,9,10/8,9,10", 6, Gs.EnumBigWinType.BigwinHuge, Gs.EnumBigWinType.BigwinApocalyptic)]
    [InlineData("7,7,12/7,11,12/7,8,8/8,9,10/8,9,10", 6, Gs.EnumBigWinType.BigwinNone, Gs.EnumBigWinType.BigwinBig)]
    public async Task A_total_is_celebrated_unless_the_player_has_seen_a_win_in_it_that_was_as_great(
        string screen, int games, Gs.EnumBigWinType each, Gs.EnumBigWinType total, bool isCutOff = false)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(35);
        // The first board starts the free games, "games" sets their number, and then one board is
        // forced for each of them.
        servers.Force($"screen=11,1,12/13,1,14/15,1,7/8,9,10/8,9,10 games={games}" + string.Concat(Enumerable.Repeat($" screen={screen}", games)));
        var spin = await player.Spin(35);
        while (spin.NextGame == Gs.EnumGameType.GameFree)
        {
            // The first spin is outside this check; only the free games have to show the expected
            // tier.
            spin = await player.Spin(35);
            Assert.Equal(each, spin.BigWinType);
        }

        if (isCutOff)
        {
            await player.Enter(35);
        }

        Assert.Equal(total, (await player.Collect(35)).BigWinType);
    }

    /// <summary>Classic machines that win little each, before free games; a respin whose board tells the total, after a free game as great as that.</summary>
    [Theory]
    [InlineData(3, "retrogem=1,1,1,0,0 free=1 games=1 classic=4 classic=4 classic=1", Gs.EnumBigWinType.BigwinBig)]
    [InlineData(35, "screen=11,1,12/13,1,14/15,1,7/8,9,10/8,9,10 games=2 screen=7,7,7/7,7,7/7,7,7/8,9,10/8,9,10 screen=2,2,7/2,2,7/2,2,7/8,9,10/8,9,10 rounds=1 land=9 wheel=1", Gs.EnumBigWinType.BigwinHuge)]
    public async Task A_feature_that_is_great_by_itself_is_celebrated_whatever_comes_before_and_after_it(int machine, string draws, Gs.EnumBigWinType tier)
    {
        // The forced draws are used up in the order in which they are written, so moving one
        // changes the whole course of the round.
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(machine);
        servers.Force(draws);
        // The body is empty because the spin in the condition does the work: it plays on until a
        // spin offers something to collect.
        while ((await player.Spin(machine)).CollectGame == Gs.EnumCollectGameType.CollectNone)
        {
        }

        var end = await player.Collect(machine);

        // The celebrated coins have to be the whole total, not just the part won by the feature.
        Assert.Equal((tier, end.TotalWin), (end.BigWinType, end.BigWinCoins));
    }

    /// <summary>
    /// Both runs start from fresh servers. Ten spins go by unchecked and the eleventh is compared
    /// as text, so any earlier difference in the number of draws would be likely to show there.
    /// </summary>
    [Fact]
    public async Task A_seed_repeats_a_run()
    {
        var runs = new List<string>();
        for (int run = 0; run < 2; run++)
        {
            await using var servers = new TestServers();
            using var player = await TestPlayer.SignIn(servers.Now);
            await player.Enter(Machine);
            for (int spin = 0; spin < 10; spin++)
            {
                await player.Spin(Machine);
            }

            runs.Add((await player.Spin(Machine)).ToString());
        }

        Assert.Equal(runs[0], runs[1]);
    }

    [Fact]
    public async Task Faults_strike_as_often_as_asked_and_lose_no_coins()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        decimal before = servers.Now.Balance(player.Id);

        // Each fault is set once and hits one spin, whose key is the fault's name. The same keys
        // are sent again below.
        foreach (string? name in new[] { Faults.CutOff, Faults.Down })
        {
            servers.Now.Faults.On(name, "/game/spin");
            await Assert.ThrowsAnyAsync<HttpRequestException>(() => player.Spin(Machine, name));
        }

        // Set for the path "/game/", and it strikes a request to "/game/spin", so a fault's path
        // may be a prefix.
        servers.Now.Faults.On(Faults.Refused, "/game/");
        var request = TestPlayer.SpinRequest(Machine);
        Assert.Equal(Cs.EnumErrorCode.ServerRequestBusy, await player.AskInVain("/game/spin", request));

        // The answer arrives but cannot be parsed, so the player does not learn how the spin ended
        // and has to repeat it under the same key.
        servers.Now.Faults.On(Faults.Garbage, "/game/spin");
        await Assert.ThrowsAsync<InvalidProtocolBufferException>(() => player.Spin(Machine, "noise"));

        decimal won = 0m;
        // Repeating the three keys has to succeed now, which shows that no fault strikes a second
        // time.
        foreach (string? name in new[] { Faults.CutOff, Faults.Down, "noise" })
        {
            won += TestPlayer.Coins((await player.Spin(Machine, name)).TotalWin);
        }

        // Three bets for three keys, however many requests were sent. A spin that had been played
        // before its answer was lost may not be charged again, and the refused request costs
        // nothing.
        Assert.Equal(before - (3 * Bet) + won, servers.Now.Balance(player.Id));
    }
}
