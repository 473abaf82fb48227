/*
 * Leaves a machine in the middle of play, or gives it an entry altered by OtherServer, and checks
 * that whoever enters can play on. Some tests dispose a first run before CutRound.Enter opens
 * another on the same TestServers, which keep the state of the round. Others pass their draws to
 * CutRound.EndsWithTheSameCoins, which plays the round whole, then cuts it after reply 1, 2, 3 and
 * so on until it ends before the cut, and wants equal coins each time. Games finds the free games
 * in a machine's record, and CoinsAtNextSpin reads the coins on the reels.
 */
using Google.Protobuf.Reflection;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

/// <summary>
/// Test classes of one xUnit collection do not run in parallel with one another, so these tests
/// take turns with the other classes marked "client".
/// </summary>
[Collection("client")]
public sealed class ComingBackTests
{
    /// <summary>
    /// Both plays run to the third reply before they part, so their coins are read at the same
    /// point: when the next spin is asked for.
    /// </summary>
    private const int RepliesBefore = 3;

    [Theory]
    [InlineData(7)]
    [InlineData(8)]
    [InlineData(9)]
    [InlineData(10)]
    [InlineData(11)]
    [InlineData(14)]
    [InlineData(21)]
    public async Task A_player_who_comes_back_finds_the_coins_that_he_had_left(int machine)
    {
        // The uncut play gives the measure. Each play starts on new servers with the same forced
        // draws, so the cut is what sets them apart.
        string left = await Play(isCut: false);
        // Two empty strings would be equal as well, so a machine that shows no coin text has to
        // fail here.
        Assert.NotEmpty(left);
        Assert.Equal(left, await Play(isCut: true));

        async Task<string> Play(bool isCut)
        {
            await using var servers = new TestServers();
            // The block disposes this run before the second one enters. The servers live on around
            // both, which is why the open round can be found again.
            using (var run = CutRound.Enter(servers, machine))
            {
                servers.Force("respin=1 land=2 land=1 land=1");
                run.Spin();
                run.PlayUntil(() => run.Replies == RepliesBefore);
                if (!isCut)
                {
                    return CoinsAtNextSpin(run);
                }
            }

            using var back = CutRound.Enter(servers, machine);
            return CoinsAtNextSpin(back);
        }
    }

    [Theory]
    [InlineData(6, "free=1 free=1")]
    [InlineData(10, "meter=1 step=1")]
    [InlineData(23, "free=1 games=2")]
    public async Task Free_games_that_had_not_begun_go_on_without_a_press(int machine, string draws)
    {
        await using var servers = new TestServers();
        using (var run = CutRound.Enter(servers, machine))
        {
            servers.Force(draws);
            run.Spin();
            // The run is dropped right after the reply to the paid spin, before it has asked for a
            // free game.
            run.PlayUntil(() => run.Replies == 1);
        }

        using var back = CutRound.Enter(servers, machine);
        // Spin is not called on this run, and its replies are counted from 0 again, so the 1
        // stands for a request that the machine has made by itself.
        back.WaitUntil(() => back.Replies == 1);
        Assert.True(back.Bar.m_goFreeGamePanel.Active);
    }

    /// <summary>These go by the count of the games or by what waits to be collected.</summary>
    [Theory]
    [InlineData(2, "free=1")]
    [InlineData(5, "free=1")]
    [InlineData(5, "meter=1 step=1")]
    [InlineData(6, "free=1 free=1")]
    [InlineData(15, "free=1 games=1 jackpot=0 jackpot=0")]
    [InlineData(17, "tower=1 spins=1 climb=1 free=1 games=1")]
    [InlineData(18, "meter=1 step=1 wheel=0 games=1")]
    [InlineData(21, "free=1 games=1 large=3 large=3")]
    [InlineData(21, "meter=1 step=1 games=1")]
    [InlineData(22, "jackpot=1 prize=2")]
    [InlineData(25, "wheel=1 lights=9 slice=1 games=1")]
    [InlineData(25, "wheel=1 lights=9 slice=4")]
    [InlineData(26, "wheel=1 slice=1 games=1 wolf=0")]
    [InlineData(27, "step=1 free=1 games=1 games=1 meter=0 meter=1")]
    [InlineData(42, "point=3 games=1")]
    public Task A_feature_that_is_over_is_collected_whatever_the_entry_calls_the_last_game(int machine, string draws) =>
        CutRound.EndsWithTheSameCoins(machine, draws, new OtherServer().NamesBaseGame());

    /// <summary>A server may leave the count of free games standing that it has collected. The next paid spin wins something else, or nothing.</summary>
    [Theory]
    [InlineData(7, "free=1", "respin=1 land=0 land=0 land=0")]
    [InlineData(7, "free=1", "meter=1 step=0 wheel=3")]
    [InlineData(10, "free=1 games=1", "meter=1 step=2 wheel=0 respin=0 free=0")]
    [InlineData(14, "free=1 games=1 large=11", "respin=1 coin=1 land=1 land=0 land=0 land=0")]
    [InlineData(16, "free=1 games=1 fast=0 extra=0 fast=0", "fast=2")]
    [InlineData(38, "free=1 games=1", "free=0", "option-0")]
    [InlineData(39, "free=1 games=1 bingo=0", "bingo=2 wheel=1")]
    public async Task Free_games_that_were_collected_are_over_though_their_count_stands(int machine, string draws, string next, string? prefers = null)
    {
        // Holds the last free games that a spin reply has carried. An unset message field reads as
        // null, and ?? then keeps the older value: after game 8 of 8, a paid spin without free
        // games leaves 8 of 8 standing.
        object? games = null;
        var server = new OtherServer()
            .Changes<Gs.APISpinResponse>(reply => games = Games(reply).Accessor.GetValue(reply.Record) ?? games)
            .Changes<Gs.ReConnectInfo>(round =>
            {
                // On the first entry no spin has been answered, so nothing is written. Both runs
                // are given the same server object, so the second entry gets the count that the
                // first run has left.
                if (games is not null)
                {
                    Games(round).Accessor.SetValue(round.Record, games);
                }
            });
        await using var servers = new TestServers();
        using (var run = CutRound.Enter(servers, machine, server))
        {
            run.Prefers = prefers;
            servers.Force(draws);
            run.Spin();
            run.PlayToEnd();
            // Taken after the free games are over, so that the wait below ends with the first
            // reply to the next paid spin: if 12 have come by now, with the thirteenth.
            int replies = run.Replies;
            servers.Force(next);
            run.Spin();
            run.PlayUntil(() => run.Replies > replies);
        }

        using var back = CutRound.Enter(servers, machine, server);
        // Nothing is asserted after this. The test rests on the round being played out from an
        // entry that still tells of the old games.
        back.PlayToEnd();
    }

    /// <summary>The same of what a collect has settled.</summary>
    [Theory]
    [InlineData(4, Gs.EnumCollectGameType.CollectTessivarSuperBucksnareBonus)]
    [InlineData(8, Gs.EnumCollectGameType.CollectG008Voltaris)]
    [InlineData(9, Gs.EnumCollectGameType.CollectLanterroVoltaris)]
    [InlineData(12, Gs.EnumCollectGameType.CollectG012Wheel)]
    [InlineData(32, Gs.EnumCollectGameType.CollectG032Titanex)]
    [InlineData(33, Gs.EnumCollectGameType.CollectG033WheelStep)]
    [InlineData(35, Gs.EnumCollectGameType.CollectG035Titanex)]
    [InlineData(38, Gs.EnumCollectGameType.CollectG038MatchJp)]
    [InlineData(41, Gs.EnumCollectGameType.CollectG041WheelGame)]
    [InlineData(42, Gs.EnumCollectGameType.CollectG042RespinRepeat)]
    public async Task A_win_that_was_collected_is_over_though_its_kind_stands(int machine, Gs.EnumCollectGameType kind)
    {
        await using var servers = new TestServers();
        // No round has been played on these servers, so the kind stands in the entry with no win
        // behind it, and the spin must come to its end all the same.
        using var run = CutRound.Enter(servers, machine, new OtherServer().Changes<Gs.ReConnectInfo>(round => round.CollectGame = kind));
        run.Spin();
        run.PlayToEnd();
    }

    /// <summary>Whoever comes back in the middle of a feature finds both as an earlier round has left them, and plays on.</summary>
    [Theory]
    [InlineData(2, "jackpot=1 prize=1", Gs.EnumCollectGameType.CollectQuivanneJp)]
    [InlineData(5, "meter=1 step=0 classic=0 classic=9", Gs.EnumCollectGameType.CollectG005Classic)]
    [InlineData(12, "respin=1 land=2 land=0 land=0 land=0", Gs.EnumCollectGameType.CollectG012Wheel)]
    [InlineData(13, "pick=1 picks=4 shell=2", Gs.EnumCollectGameType.CollectG013WrapGame)]
    [InlineData(21, "respin=1 coin=2 land=12 land=0 land=0 land=0", Gs.EnumCollectGameType.CollectG021Wheel)]
    [InlineData(22, "jackpot=1 prize=2", Gs.EnumCollectGameType.CollectG022FastJp)]
    [InlineData(42, "point=1 wheel=0 free=1 games=1", Gs.EnumCollectGameType.CollectG042WheelGame)]
    public Task A_feature_goes_on_though_old_games_and_an_old_collect_stand(int machine, string draws, Gs.EnumCollectGameType kind) =>
        CutRound.EndsWithTheSameCoins(machine, draws, new OtherServer { MayRefuse = true }.Changes<Gs.APIEntryResponse>(entry =>
        {
            var round = entry.ReconnectInfo;
            bool isCollectDue = round.CollectGame != Gs.EnumCollectGameType.CollectNone;
            // An entry between rounds, with the base game next and no collect due, stays as it is.
            // The old games and the old collect are put only into entries that lie within a
            // feature.
            if (entry.NextGame == Gs.EnumGameType.GameBase && !isCollectDue)
            {
                return;
            }

            // A collect that is really due keeps its kind, since the feature needs it to go on.
            // Only CollectNone gives way to the old one.
            round.CollectGame = isCollectDue ? round.CollectGame : kind;
            // The pattern fails for null as well as for a MaxRound of 0, so both are filled in,
            // while games that the server does count are kept.
            if (Games(round).Accessor.GetValue(round.Record) is not Gs.CommonFreeGameInfo { MaxRound: > 0 })
            {
                // Game 5 of 5 tells of games that are played out, so by the count none is left to
                // play.
                Games(round).Accessor.SetValue(
                    round.Record,
                    new Gs.CommonFreeGameInfo { CurrGame = Gs.EnumGameType.GameFree, CurrRound = 5, MaxRound = 5, ReelScreenTable = round.BgReelScreenTable });
            }
        }));

    /// <summary>These have other reels than the base game, whose last spin the entry shows.</summary>
    [Theory]
    [InlineData(26, Gs.EnumGameType.GameSuperfree)]
    [InlineData(30, Gs.EnumGameType.GameMega)]
    [InlineData(30, Gs.EnumGameType.GameSuperfree)]
    public async Task Who_enters_between_rounds_is_not_led_to_free_games_that_only_an_old_count_tells_of(int machine, Gs.EnumGameType game)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine, new OtherServer().Changes<Gs.ReConnectInfo>(round =>
            Games(round).Accessor.SetValue(round.Record, new Gs.CommonFreeGameInfo { CurrGame = game, CurrRound = 5, MaxRound = 5 })));
        // Looked at before Spin, which would itself end the rest. A machine that had followed the
        // count of 5 of 5 into free games would not be at rest here.
        Assert.True(run.IsAtRest);
        run.Spin();
        run.PlayToEnd();
    }

    /// <summary>A server may count further games only when they are played.</summary>
    [Theory]
    [InlineData(25, "wheel=1 slice=1 games=1 screen=5,7,7")]
    [InlineData(26, "wheel=1 slice=1 games=1 wolf=1 nudge=2 pot=2 more=0")]
    public Task Free_games_go_on_as_long_as_the_server_names_them_next(int machine, string draws) =>
        CutRound.EndsWithTheSameCoins(machine, draws, new OtherServer().Omits<Gs.CommonFreeGameInfo>("extra_round"));

    /// <summary>Each machine's, with a round that they matter to: at the last point of a map, or with the win that lights a lamp.</summary>
    [Theory]
    [InlineData(1, """{"Meter": 3000}""", "step=17")]
    [InlineData(3, """{"MeterBets": [10000, 10000, 10000, 10000, 10000, 10000, 10000, 10000, 10000, 10000, 10000, 10000]}""", "free=1 games=1")]
    [InlineData(4, """{"Meter": 3000, "Staked": 30000000}""", "step=3 key=1")]
    [InlineData(5, """{"Meter": 3000}""", "step=19")]
    [InlineData(7, """{"Meter": 3000}""", "step=19")]
    [InlineData(10, """{"Meter": 3000}""", "step=19")]
    [InlineData(11, """{"Village": {"Points": 30000}}""", "respin=1")]
    [InlineData(13, """{"Meter": 30}""", "free=1 games=1")]
    [InlineData(14, """{"Meter": 3000}""", "step=19")]
    [InlineData(15, """{"Meter": {"Sum": 300000, "Count": 30}}""", "free=1 games=1")]
    [InlineData(16, """{"Meter": 3000}""", "step=19")]
    [InlineData(17, """{"Meter": 3000}""", "step=24")]
    [InlineData(18, """{"Walk": {"Meter": 3000}}""", "step=19")]
    [InlineData(20, """{"Meter": 30}""", "free=1 games=1")]
    [InlineData(21, """{"Meter": 3000}""", "step=19")]
    [InlineData(22, """{"Meter": {"Sum": 30000000, "Count": 3000}}""", "step=19")]
    [InlineData(23, """{"Meter": 3000}""", "step=19")]
    [InlineData(24, """{"Meter": {"Sum": 300000, "Count": 30}, "LightsShown": 30}""", "free=1 games=1")]
    [InlineData(25, """{"Lights": 30}""", "wheel=1 slice=1 games=1")]
    [InlineData(26, """{"Lights": 30}""", "wheel=1 slice=1 games=1")]
    [InlineData(27, """{"Walk": {"Meter": 3000}}""", "step=27")]
    [InlineData(30, """{"Lights": 30}""", "pots=3 games=1")]
    [InlineData(33, """{"Letters": {"0": 2, "1": 2, "2": 2, "3": 2, "4": 2, "5": 2, "6": 2, "7": 2, "8": 2, "9": 2, "10": 2, "11": 2, "12": 2, "13": 2}}""", "letters=1 find=0 find=0")]
    [InlineData(38, """{"Meter": {"Sum": 300000, "Count": 30}, "LightsShown": 30}""", "free=1 games=1")]
    [InlineData(39, """{"Lights": 30}""", "free=1 games=1")]
    [InlineData(41, """{"Lights": 30, "Wilds": {"1": [30, 30, 30, 30]}}""", "wheel=2 slice=3 games=1")]
    [InlineData(42, """{"Map": {"Honey": 3000}}""", "point=18")]
    public async Task A_meter_that_was_longer_when_it_was_filled_keeps_nobody_from_playing(int machine, string saved, string draws)
    {
        await using var servers = new TestServers();
        // This visit is over before the saved state is rewritten, so the entry further down is the
        // one that meets the longer meter.
        using (var player = await TestPlayer.SignIn(servers.Now))
        {
            await player.Enter(machine);
        }

        // The key holds the number of the machine, such as slot.7.own for machine 7.
        await servers.Rewrite($"slot.{machine}.own", saved);
        using var run = CutRound.Enter(servers, machine);
        run.Bar.Btn_MaxBet();
        servers.Force(draws);
        // The draws are forced once, ahead of the loop, and not for each round. The rounds after
        // the first show that the machine can still be played once the long meter has been met.
        for (int round = 0; round < 3; round++)
        {
            run.Spin();
            run.PlayToEnd();
        }
    }

    /// <summary>Another server's screen at rest may be shorter than the reels.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(11)]
    public async Task A_machine_opens_with_symbols_missing_on_its_screen(int machine)
    {
        await using var servers = new TestServers();
        using (var run = CutRound.Enter(servers, machine))
        {
            // A round is played first, so that there is a last screen from which symbols can be
            // taken.
            run.Spin();
            run.PlayToEnd();
        }

        using var back = CutRound.Enter(servers, machine, new OtherServer().Changes<Gs.ReConnectInfo>(round =>
        {
            // The columns stay and only their symbols go: a screen of five columns still has five,
            // each with a length of 0.
            foreach (var column in round.BgReelScreenTable.Screens)
            {
                column.Symbols.Clear();
            }
        }));
        back.Spin();
        back.PlayUntil(() => back.IsAtRest);
        // Being at rest does not tell by itself that the spin was answered. One reply does, and a
        // second would mean that the machine had asked again.
        Assert.Equal(1, back.Replies);
    }

    /// <summary>Most machines open with an empty bar.</summary>
    [Theory]
    [InlineData(5, false)]
    [InlineData(17, true)]
    [InlineData(22, true)]
    [InlineData(25, true)]
    public async Task The_last_total_stands_on_the_bar_where_the_machine_keeps_it(int machine, bool isKept)
    {
        await using var servers = new TestServers();
        decimal total = 0;
        using (var run = CutRound.Enter(servers, machine))
        {
            // A total of 0 would make both kinds of row expect the same, so rounds are played
            // until one wins. What is read is the total of the latest round, the one that a later
            // entry can show.
            while (total == 0)
            {
                run.Spin();
                run.PlayToEnd();
                total = run.Game.slotGameManager.slotGameData.decTotalWinNum;
            }
        }

        using var back = CutRound.Enter(servers, machine);
        // After a win of 250, a row with isKept must find 250 on the bar, and one without it must
        // find 0.
        Assert.Equal(isKept ? total : 0, back.Bar.GetBotBarCurrentMoney());
    }

    /// <summary>The reels land once more where they have landed before.</summary>
    [Theory]
    [MemberData(nameof(RulePageTests.Machines), MemberType = typeof(RulePageTests))]
    public async Task A_paid_spin_without_a_screen_comes_to_its_end(int machine)
    {
        // The handler reads this flag whenever a reply passes, so one handler leaves the first
        // spin whole and strips the second.
        bool isBare = false;
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine, new OtherServer().Changes<Gs.APISpinResponse>(reply =>
        {
            if (isBare)
            {
                // The wins go together with the screens on which they lie. WinTables is cleared
                // and not set to null, because protobuf gives repeated fields no setter.
                reply.CurrReelScreenTable = reply.CurrReelScreenInitTable = reply.CurrReelScreenScoreTable = null;
                reply.AllWinTable = null;
                reply.WinTables.Clear();
            }
        }));
        run.Spin();
        run.PlayToEnd();
        // Set only after a whole round, so that the reels have a landing place to come back to.
        isBare = true;
        run.Spin();
        run.PlayUntil(() => run.IsAtRest);
        run.AssertNoErrors();
    }

    /// <summary>
    /// The field is looked up by name in the descriptor of the record at hand, so one helper serves
    /// the different record types of the machines. The record must be set and must have this field:
    /// FindFieldByName gives null for an unknown name, and callers use the Accessor at once.
    /// </summary>
    private static FieldDescriptor Games(Gs.IMachineReply reply) => reply.Record!.Descriptor.FindFieldByName("fg_common_info");

    /// <summary>What stands on the coins that stay, just before the others turn again.</summary>
    private static string CoinsAtNextSpin(MachineRun run)
    {
        // Null means that nothing has been read yet. The handler stays attached, but ??= keeps the
        // first reading. A screen without coins gives an empty string, which is not null and so
        // ends the wait too.
        string? coins = null;
        // Sorting makes the result independent of the order in which the labels are found: 50, 100
        // and 50 become "100 50 50" in ordinal order. It also means that the places of the coins
        // are not compared.
        run.Asking += () => coins ??= string.Join(' ', run.Game.slotGameManager.Stage.Screen.FindAll<Label>(false)
            .Where(label => label.Node.IsShown && label.Node.Path.Contains("/figure/", StringComparison.Ordinal))
            .Select(label => label.Text).Order(StringComparer.Ordinal));
        run.PlayUntil(() => coins is not null);
        return coins!;
    }
}
