/*
 * Plays forced rounds on a machine twice, once against a server as it is and once against one
 * whose replies still carry details of an earlier feature, and demands the same result from both.
 * Play forces the draws, spins, plays each round to its end and gathers a list of what the player
 * could see, with the stored coins last. Forgetful builds the second server, whose reply changes
 * share one remembered free game record. The last test hands the same server to CutRound, for a
 * player who comes back in the middle of a round.
 */
using Google.Protobuf;
using Kavora.Client;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

/// <summary>
/// Classes that name the same xunit collection do not run side by side.
/// </summary>
[Collection("client")]
public sealed class VisitTests
{
    /// <summary>
    /// The trailing space matters: it parts these draws from the ones the rows for machine 30
    /// append to them.
    /// </summary>
    private const string Pond = "screen=4,4,5/4,6,7/4,8,9/5,6,7/8,9,10 ";

    /// <summary>What wins a feature still tells of the last one: what was collected, which coins were picked, how many free games were played.</summary>
    private static OtherServer Forgetful
    {
        // Each read makes a new server with a memory of its own, so nothing is carried from one
        // test case into the next.
        get
        {
            Gs.CommonFreeGameInfo? last = null;
            // The two-argument change for G015ExtraInfo has its own parameter named last, which
            // hides the local. It keeps the reply's picks if there are any and otherwise puts back
            // those of the earlier record. The other two changes pass spin and collect replies
            // through LeaveGames, so both feed the same local.
            return new OtherServer()
                .LeavesStanding<Gs.APISpinResponse>("collect_game")
                .Changes<Gs.G015ExtraInfo>((record, last) => record.JpGames = record.JpGames is { Pos.Count: > 0 } picks ? picks : last?.JpGames)
                .Changes<Gs.APISpinResponse>(reply => LeaveGames(reply.Record))
                .Changes<Gs.APICollectResponse>(reply => LeaveGames(reply.Record));

            void LeaveGames(IMessage? record)
            {
                // Looking the field up by its name lets one function serve records of different
                // message types; a null record, or one without the field, is left alone.
                if (record?.Descriptor.FindFieldByName("fg_common_info")?.Accessor is not { } count)
                {
                    return;
                }

                var games = (Gs.CommonFreeGameInfo?)count.GetValue(record);
                if (games is { CurrRound: > 0 })
                {
                    // A copy is kept because the message is mutable and goes on as part of the
                    // reply.
                    last = games.Clone();
                }
                else if (last is not null)
                {
                    // Outside free games the reply gets the old record back. With 3 of 5 played
                    // before, a reply of MaxRound 8 and CurrRound 0 leaves with CurrRound still 3
                    // but MaxRound 8, so CurrRound above zero proves nothing about the present
                    // round. Before any free game has been seen, nothing is changed.
                    count.SetValue(record, games is null ? last : new(last) { MaxRound = games.MaxRound, ExtraRound = games.ExtraRound });
                }
            }
        }
    }

    /// <summary>
    /// After the machine number, each string holds the draws of one spin. The first row is thus two
    /// spins; the row for machine 10 is a single one.
    /// </summary>
    [Theory]
    [InlineData(1, "free=1 extra=0", "free=1 extra=2 extra=0")]
    [InlineData(1, "free=1 extra=0", "meter=1 step=2 boosters=0")]
    [InlineData(3, "free=1 games=1", "free=1 games=1")]
    [InlineData(3, "drums=6", "free=1 games=1")]
    [InlineData(5, "meter=1 step=1", "free=1 free=0")]
    [InlineData(7, "free=1 free=0", "meter=1 step=12 free=1")]
    [InlineData(7, "free=1 free=0", "respin=1 free=1 land=0 land=0 land=0")]
    [InlineData(7, "free=1 free=0", "free=1 meter=0 meter=0 meter=0 meter=0 meter=0 meter=0 meter=1 step=1")]
    [InlineData(10, "meter=1 step=19 free=1 games=2 games=2 games=1")]
    [InlineData(11, "map=1 die=6 die=0 die=2 die=6 die=6 die=6 die=6 die=6 die=2 games=2", "map=1 die=6 die=0 die=2 die=6 die=6 die=6 die=6 die=6 die=2 games=1")]
    [InlineData(15, "jackpot=1 prize=0", "jackpot=1 prize=3")]
    [InlineData(15, "free=1 games=1 meter=9", "free=1 games=2 free=1 games=1")]
    [InlineData(15, "free=1 games=1", "free=1 games=1 meter=9 jackpot=0 jackpot=1 prize=3")]
    [InlineData(20, "free=1 games=1 gifts=2", "free=1 games=1 gifts=2 free=1")]
    [InlineData(21, "free=1 games=1 large=0", "respin=1 free=1 land=34 games=1 large=0")]
    [InlineData(22, "jackpot=1 prize=0", "jackpot=1 prize=3")]
    [InlineData(23, "free=1 games=1", "meter=1 step=1 free=1 games=1 games=1")]
    [InlineData(23, "free=1 games=1", "meter=1 free=1 games=1 classic=10")]
    [InlineData(25, "wheel=1 slice=4", "wheel=1 slice=1 games=1")]
    [InlineData(26, "wheel=1 slice=2", "wheel=1 slice=1 games=1 wolf=0")]
    [InlineData(27, "step=27 meter=1", "step=1 free=1 games=1 games=1 meter=0 meter=1")]
    [InlineData(30, Pond + "pots=4 lights=3 games=1 pots=0", Pond + "pots=3 lights=0 games=1 pots=12")]
    [InlineData(30, Pond + "pots=3 lights=0 games=1 pots=0", Pond + "pots=3 lights=7 games=1 pots=12")]
    [InlineData(39, "free=1 games=1", "free=1 stop-of-meter=2 games=1")]
    [InlineData(42, "free=1 games=1", "point=3 games=1 free=1 games=1")]
    [InlineData(42, "free=1 games=1", "point=1 wheel=0 free=1 games=1")]
    public async Task A_feature_is_new_whatever_the_replies_still_hold_of_an_earlier_one(int machine, params string[] rounds)
    {
        Assert.Equal(await Play(null), await Play(Forgetful));

        // The boards that open over what has won them, what the bar counts, and in the end the coins.
        async Task<List<string>> Play(OtherServer? server)
        {
            // Both plays get fresh servers, so the coins at the end can be compared. The run is
            // disposed before the servers it uses.
            await using var servers = new TestServers();
            using var run = CutRound.Enter(servers, machine, server);
            var seen = new List<string>();
            // The handlers are attached before the first spin, or an opening in the first round
            // would be missed.
            foreach (var asking in run.Game.slotGameManager.Boards.Node.FindAll<AskingBoard>())
            {
                asking.Opened += () => seen.Add($"{asking.Board.Node.Name} {asking.Board.Number?.Text}, {Lit(run)} cells lit");
            }

            // An empty entry is added when the free game panel is hidden, so a panel shown at the
            // wrong time makes the lists differ too.
            run.Asking += () => seen.Add(run.Bar.m_goFreeGamePanel.Active ? run.Bar.m_txtFreeGameTimes.Text : "");
            foreach (string draws in rounds)
            {
                // The draws have to be in place before the spin that uses them.
                servers.Force(draws);
                run.Spin();
                run.PlayToEnd();
            }

            return [.. seen, $"{run.Coins.Stored}"];
        }
    }

    /// <summary>What is kept of earlier features may be those of another round, or of this one.</summary>
    [Theory]
    [InlineData(3, "retrogem=0,0,0,0,0 free=1 games=1 retrogem=0,0,0,0,1 drums=0 drums=5")]
    [InlineData(6, "respin=1 land=21 balls=3 special=1 special=3 special=1")]
    public Task A_player_who_comes_back_plays_on_whatever_the_replies_still_hold(int machine, string draws) =>
        CutRound.EndsWithTheSameCoins(machine, draws, Forgetful);

    /// <summary>
    /// Machines whose win symbols are of another type count as 0 in both plays.
    /// </summary>
    private static int Lit(MachineRun run) =>
        run.Game.slotGameManager.winSymbolSystemBase is SlotWinSymbols wins ? wins.Cells.Count(cell => wins.IsLit(cell.Reel, cell.Row)) : 0;
}
