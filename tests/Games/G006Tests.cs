/*
 * Plays rounds on machine 6, with its free game towers, respins and jackpot wheels, and checks
 * payouts, the count of games won and the layout of the respin board. Payout tests run their draws
 * through CutRound.EndsWithTheSameCoins against servers that thin out the records or name cells
 * and rounds differently. KeepWheels gives Barest its rule for when wheel data may be seen. The
 * last test compares rectangles on the screen, so it has to measure again after the screen has
 * turned.
 */
using System.Globalization;
using Kavora.Games.G006;
using Kavora.Host;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G006Tests
{
    private const int Machine = 6;

    /// <summary>The respin's record comes with its first spin, and the wheels with their own reply alone. No reel is nudged.</summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Keeps<Gs.CommonFreeGameInfo>("curr_round max_round extra_round")
        .Keeps<Gs.CommonReSpinGameInfo>("curr_round max_round reel_screen_init_table reel_screen_table")
        .Omits<Gs.G006ExtraInfo>("reel_action_list")
        .Omits<Gs.G006ExtraInfo>("rs_common_info", when: info => info.RsCommonInfo?.CurrRound == 0)
        .Changes<Gs.APISpinResponse>(reply => KeepWheels(reply.G006ExtraInfo, reply.CollectGame))
        .Omits<Gs.APICollectResponse>("g006_extra_info")
        .Changes<Gs.ReConnectInfo>(round => KeepWheels(round.G006ExtraInfo, round.CollectGame));

    /// <summary>This server names a tower by its top.</summary>
    private static OtherServer Careless =>
        OtherServer.Careless<Gs.G006ExtraInfo>(besides: "respin_jp_curr_prize respin_jp_next_prize", except: "fg_common_info reel_action_list")
            .Changes<Gs.WinSPGame>(hit =>
            {
                // Only wins of free games hold towers that are moved; for others the loop runs
                // over an empty list and changes nothing.
                foreach (var tower in hit.HitGame == Gs.EnumGameType.GameFree ? hit.HitWinTable.Points : [])
                {
                    // A tower is three cells high and Y grows downwards, so a foot at 4 is named
                    // by its top at 2.
                    tower.Y -= 2;
                }
            });

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("respin=1 missing=0 land=4 balls=3 special=0 special=2 special=3 land=0 land=0 land=0")]
    [InlineData("respin=1 land=21 balls=3 special=1 special=3 special=1", Server.Others)]
    [InlineData("free=1 free=1 games=0 games=0 games=0 games=0 games=0 games=0 respin=0 respin=0 respin=1 land=24", Server.Others)]
    [InlineData("free=1 games=0 games=0 games=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=0 respin=1 land=23 balls=1 special=1")]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    [Fact]
    public async Task A_tower_gives_its_games_once_though_the_server_names_all_its_cells()
    {
        await using var servers = new TestServers();
        // The altered server names three cells for a tower: a foot at X 1, Y 4 also gets 1,3 and
        // 1,2. A client that gave games for each cell would count the tower three times.
        using var run = CutRound.Enter(servers, Machine, new OtherServer().Changes<Gs.WinSPGame>(hit =>
        {
            // Goes through a copy, because cells are added to Points in the loop, and adding to a
            // collection while it is enumerated would throw.
            foreach (var foot in hit.HitWinTable.Points.ToList())
            {
                hit.HitWinTable.Points.Add([new() { X = foot.X, Y = foot.Y - 1 }, new() { X = foot.X, Y = foot.Y - 2 }]);
            }
        }));
        servers.Force("free=1 games=0 games=1 games=2");
        run.Spin();
        var hub = (G006_GameManager)run.Game.slotGameManager;
        run.WaitUntil(() => hub.Boards.IsShown);
        // One label under the slab must have exactly this number as its text; a number inside a
        // longer text would not match.
        Assert.Contains(hub.FreeCount.MaxRound.ToString(CultureInfo.InvariantCulture), hub.goBaseGame.Child("slab")!.FindAll<Label>().Select(label => label.Text));
        run.AssertNoErrors();
    }

    /// <summary>Without a number it is the first; some servers also count the wheels of earlier spins.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("5")]
    public Task A_wheel_is_taken_up_whatever_number_it_has(string number) => CutRound.EndsWithTheSameCoins(
        Machine,
        "respin=1 land=20 balls=3 special=1 special=3 special=1",
        new OtherServer().Changes<Gs.ReConnectInfo>(round => round.RoundTag = number));

    /// <summary>Three more rows make it narrower on the wide screen, and so high on the upright one that it could rise behind the small wheel.</summary>
    [Fact]
    public async Task The_board_of_the_respin_grows_in_the_hands_that_hold_it()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("respin=1 land=0 balls=3 special=3 special=3 special=3");
        run.Spin();
        var hub = (G006_GameManager)run.Game.slotGameManager;
        // The three special=3 draws each have to be finished before measuring, as the board has
        // its full height only after the last one.
        run.PlayUntil(() => hub.respinGame.iSpRecoverFinishedCount == 3);
        var screen = hub.Stage.Screen;
        var board = OnScreen(screen.Child("respin-board")!.Child("board")!);
        // The left edge of the board has to lie within the claw and the right edge within the
        // hands, each taken at the middle height of the piece that holds it. A board that grew
        // narrower without its holders following would leave them empty.
        Assert.True(Piece("claw").Contains(board.X, Piece("claw").CenterY));
        Assert.True(Piece("hands").Contains(board.Right, Piece("hands").CenterY));

        run.World.Screen.Turn(Orientation.Portrait);
        // Positions are read only once the screen reports that it is upright, not straight after
        // the turn is asked for.
        run.WaitUntil(() => run.World.Screen.Upright);
        // The earlier rectangle was measured on the wide screen, so the board is found and
        // measured anew.
        board = OnScreen(screen.Child("respin-board")!.Child("board")!);
        Assert.True(Piece("hands-up").Contains(board.CenterX, board.Y));
        // A smaller Y is higher up, so the stand of the wheel must reach above the upper edge of
        // the board.
        Assert.True(OnScreen(screen.Child("wheel-stand")!).Top < board.Y);

        // Looks the piece up and measures it at each call, so after the turn it gives the new
        // place without being fetched again.
        Rect Piece(string name) => OnScreen(hub.Stage.Piece(name)!);
        Rect OnScreen(Node node) => run.World.Order.OnScreen(node);
    }

    /// <summary>
    /// Wheel data stays only when the wheel jackpot is the collect that is due. In other replies
    /// both wheels become null and the current prizes are emptied in place, so the list itself must
    /// exist, as must the info.
    /// </summary>
    private static void KeepWheels(Gs.G006ExtraInfo info, Gs.EnumCollectGameType due)
    {
        if (due != Gs.EnumCollectGameType.CollectG006WheelJackpot)
        {
            (info.RespinJpPrizeWheel, info.RespinJpXoddsWheel) = (null, null);
            info.RespinJpCurrPrize.Clear();
        }
    }
}
