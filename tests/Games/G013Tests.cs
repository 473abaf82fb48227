/*
 * Plays forced rounds of slot machine 13 in a running client and checks what the client shows and
 * asks for. The theory hands its draw strings to CutRound together with two altered servers,
 * Barest and Careless, whose replies are bent before the client reads them. The other tests enter
 * the machine, force the draws, spin, and then advance the run to the moment at which they look at
 * the scene. Force has to come before Spin, because it settles the draws of that round. The game
 * is reached through statics such as G013_GameManager.Instance, and the shared "client" collection
 * keeps xUnit from running these tests in parallel with others of that collection.
 */
using Kavora.Client;
using Kavora.Games.G013;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G013Tests
{
    private const int Machine = 13;

    /// <summary>A base spin tells only the bubbles of its own bet, the coins of free games pay nothing, and a full meter is empty at once.</summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Keeps<Gs.WinSPGame>("bubble_num hit_win_table hit_win_coins")
        .Changes<Gs.Progress>(meter => meter.Current %= 10)
        .NamesBaseGame()
        .Changes<Gs.APISpinResponse>(reply =>
        {
            if (reply.CurrGame == Gs.EnumGameType.GameBase)
            {
                // The first screen is taken out here because the list is emptied below for replies
                // of any kind; after that there would be nothing at index 0.
                reply.G013ExtraInfo.BubbleScreen = reply.G013ExtraInfo.BgBubbleScreens[0];
                // Whatever stood under 1 gives way to a record with a single win, which names free
                // games but no coins.
                reply.LastSpGameRec[1] = new() { WinSpGames = { new Gs.WinSPGame { HitGame = Gs.EnumGameType.GameFree } } };
            }

            reply.G013ExtraInfo.BgBubbleScreens.Clear();
        });

    /// <summary>One of the picked bubbles is empty, and no jackpot's worth is told there. Bubbles over the reels may be of any form and kind.</summary>
    private static OtherServer Careless => OtherServer.Careless<Gs.G013ExtraInfo>(except: "fg_common_info")
        .Changes<Gs.Bubble>(bubble =>
        {
            // Num decides what is bent, so the same bubble is bent the same way each time: 6 loses
            // its height, 8 its width, 12 both, 10 gets picture 99, and 7 stays as it was.
            bubble.Height = bubble.Num % 3 == 0 ? 0 : bubble.Height;
            bubble.Width = bubble.Num % 4 == 0 ? 0 : bubble.Width;
            bubble.ImgId = bubble.Num % 5 == 0 ? 99 : bubble.ImgId;
        })
        .Changes<Gs.G013WrapGame>(picks =>
        {
            picks.Jp.Clear();
            picks.Jp.Add("-");
            if (picks.Coins.Count > 0)
            {
                picks.Coins[1] = "NONE";
            }
        });

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("bubble=9 catch=1", Server.Others)]
    [InlineData("free=1 games=1 free=1 games=1", Server.Others)]
    [InlineData("meter=9 free=1 games=2", Server.Others)]
    [InlineData("pick=1 picks=4 shell=2", Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    /// <summary>The server counts a pick for each request, whatever number that names.</summary>
    [Fact]
    public async Task Each_pick_goes_out_by_itself_and_scripts_hear_only_of_the_spin()
    {
        int picks = 0;
        // The counter lives outside the lambda and goes up with each bonus record that passes, so
        // CurrRound reads 0, 1, 2 and so on, regardless of the number in the request.
        var counting = new OtherServer().Changes<Gs.G013WrapGame>(bonus => bonus.CurrRound = picks++);
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine, counting);
        int heard = 0;
        // The hook is static, so it is set before the spin; a later call replaces nothing and is
        // simply counted.
        G013_Network.SetRngInitBubbleTs = () => heard++;
        servers.Force("pick=1 picks=8");
        run.Spin();
        run.PlayToEnd();
        Assert.Equal(1, heard);

        // Beside the picks the spin, the start of the bonus and its collect.
        Assert.Equal(8 + 3, run.Replies);
    }

    [Fact]
    public async Task A_stop_in_the_super_bonus_puts_the_bubbles_in_their_places_as_in_any_spin()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        servers.Force("meter=9 free=1 games=2");
        run.Spin();
        // Both conditions are needed: the flag says that the super bonus runs, and the Stop state
        // of the button says that a spin is there to be stopped, as the delegate below is called
        // without going through the button.
        run.PlayUntil(() => G013_GameManager.Instance.bInSuperFreeGame && run.Bar.m_SpinBtnType == SpinBtnState.Stop);
        run.Bar.m_actBtn_SpinStop!();
        run.PlayUntil(() => run.World.Root.FindAll<ReelBase>(false).TrueForAll(reel => reel.m_bReelStop));
        var staying = run.World.Root.FindAll<G013_BubbleObj>(false).FindAll(bubble => !bubble.bBurst);
        // The positions are copied into an array now, while the query in the last comparison reads
        // them anew, after one more frame. A bubble that still had to jump to its place would
        // differ between the two.
        System.Numerics.Vector2[] places = [.. staying.Select(bubble => bubble.Node.Position)];
        run.World.RunFrame();
        // Two empty lists would be equal, so without this check the test would pass with no bubble
        // left.
        Assert.NotEmpty(places);
        Assert.Equal(places, staying.Select(bubble => bubble.Node.Position));
        run.PlayToEnd();
    }

    [Fact]
    public async Task Each_jackpot_of_a_visit_is_told_over_the_reels()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        var plate = G013_GameManager.Instance.Stage.Screen.Child("jackpot-prize")!;
        for (int jackpot = 0; jackpot < 2; jackpot++)
        {
            // On the second pass this also proves that the plate of the first jackpot has been put
            // away, since otherwise the wait below would be over at once.
            Assert.Equal(0, plate.WorldScale.X);
            servers.Force("bubble=9 catch=1");
            run.Spin();
            run.PlayUntil(() => plate.WorldScale.X > 0);
            run.PlayToEnd();
        }
    }

    [Fact]
    public async Task No_worth_covers_another_while_the_bubbles_rise()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine);
        // Y grows upwards from the top of the reels, so their lower edge is negative: 3 rows of
        // height 100 would give -300.
        float foot = -G013_SlotMainGame.VisibleRows * G013_GameManager.Instance.Stage.View.Wide.CellHeight;
        for (int spin = 0; spin < 5; spin++)
        {
            servers.Force("bubble=6 column=0");
            run.Spin();
            // The check sits inside the condition, so it runs whenever the condition is asked
            // during the spin and not just at its end.
            run.PlayUntil(() =>
            {
                // Burst bubbles and jackpots are left out, as are plates whose upper edge has not
                // yet risen above the foot of the reels.
                var worths = run.World.Root.FindAll<G013_BubbleObj>(false).FindAll(bubble => !bubble.bBurst && bubble.Jackpot < 0).ConvertAll(Worth)
                    .FindAll(worth => worth.Y + worth.Height / 2 > foot);
                // Two plates cover each other when their centres are closer than half the sum of
                // their sizes on both axes. The 2 lets them touch slightly: with two widths of 80,
                // a distance of 77 counts as covering and 78 does not.
                Assert.DoesNotContain(worths, one => worths.Exists(other => other != one
                    && Math.Abs(one.X - other.X) < (one.Width + other.Width) / 2 - 2 && Math.Abs(one.Y - other.Y) < (one.Height + other.Height) / 2 - 2));
                return run.IsAtRest;
            });
        }

        static (float X, float Y, float Width, float Height) Worth(G013_BubbleObj bubble)
        {
            var plate = bubble.Node.Child("art")!.Child("plate")!;
            return (bubble.Node.X + plate.X, bubble.Node.Y + plate.Y, plate.SizeDelta.X, plate.SizeDelta.Y);
        }
    }
}
