/*
 * Covers rounds that cannot go their usual way: messages that keep back what the player needs, and
 * a panel that holds the machine. The first two tests only play until a condition is met or the
 * round ends, so a standstill shows as a wait that never succeeds. The panel test alternates
 * between playing and holding until the machine rests, and compares vertices and sound counts
 * during each hold.
 */
using System.Runtime.InteropServices;
using Kavora.Client;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class StandstillTests
{
    /// <summary>
    /// Frames played between two holds; a round of 250 frames is therefore held after 100, 200 and
    /// 300.
    /// </summary>
    private const int Between = 100;
    private const int Held = 60;

    /// <summary>Three such visits, and the server settles the round.</summary>
    [Fact]
    public async Task Coins_that_nobody_has_told_make_a_failed_visit_although_they_can_be_pressed()
    {
        const int Machine = 2;
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine, new OtherServer().Keeps<Gs.QuivanneJPGameInputInfo>(""));
        servers.Force("jackpot=1");
        run.Spin();
        // The count of failed visits is kept per user and machine, so the key ends in the user's
        // id and 2.
        run.PlayUntil(() => LocalStorage.GetInt(FormattableString.Invariant($"FAILED_VISITS_{PlayerData.Instance.UserId}_{Machine}")) == 1);
    }

    [Theory]
    [InlineData(22)]
    [InlineData(24)]
    [InlineData(38)]
    public async Task A_match_whose_cards_nobody_has_told_pays_its_jackpot(int machine)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine, new OtherServer().Keeps<Gs.CommonCardScreen>(""));
        servers.Force("jackpot=1");
        run.Spin();
        run.PlayToEnd();
    }

    [Theory]
    [MemberData(nameof(RulePageTests.Machines), MemberType = typeof(RulePageTests))]
    public async Task A_machine_behind_a_panel_is_a_still_picture_without_a_new_sound(int machine)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine);
        var world = run.World;

        // Level-ups, missions and the menu hold the machine, and so go on.
        run.Game.slotGameManager.barTopGame.Node.Parent!.Visible = false;
        run.Spin();
        do
        {
            for (int frame = 0; frame < Between; frame++)
            {
                run.Frame();
            }

            // Each act type set here is popped at the end of the pass; left in place, it would
            // hold the machine during the next frames of play.
            GamePauseSystem.SetActType("panel", GamePauseSystem.ActType.HighLevel, true);
            world.Draw();
            // The reference is taken after the panel is set and drawn, so that the last moving
            // frame is not compared with a still one.
            byte[] picture = Picture();
            int sounds = world.Sounds.Started;
            for (int frame = 0; frame < Held; frame++)
            {
                world.RunFrame();
                world.Draw();
                Assert.True(picture.AsSpan().SequenceEqual(Picture()), $"something moves in {run.State}");
            }

            Assert.Equal(sounds, world.Sounds.Started);
            GamePauseSystem.PopActType();
        }
        while (!run.IsAtRest);
        run.PlayToEnd();

        // The vertices are copied into a new array, because a later Draw may write over the buffer
        // they came from.
        byte[] Picture() => [.. MemoryMarshal.AsBytes(world.Picture.Vertices)];
    }
}
