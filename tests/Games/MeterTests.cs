/*
 * Checks the collecting meters, their lamps, locks and bet notes against what the replies tell or
 * leave out. Most tests enter a machine through CutRound, often with an OtherServer that rewrites
 * replies, then force the draws, spin, and look at the screen's nodes. Some rewrite the stored
 * record of the machine first, and others break a round off and enter again on the same servers.
 * Forcing has to come before the spin it is meant for, and a rewrite before the entry that should
 * show it.
 */
using Kavora.Client;
using Kavora.Host;
using Kavora.Tests.Cluster;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class MeterTests
{
    /// <summary>The reply to the map's step tells how long the next stretch is.</summary>
    [Fact]
    public async Task A_full_meter_rests_until_the_map_has_shown_the_new_point()
    {
        await using var servers = new TestServers();
        using (var player = await TestPlayer.SignIn(servers.Now))
        {
            await player.Enter(16);
        }

        await servers.Rewrite("slot.16.own", """{"Meter": 20}""");
        using var run = CutRound.Enter(servers, 16);
        var meter = run.World.Root.FindAll<RoadMeter>(false)[0];
        var map = run.World.Root.FindAll<StepMap>(false)[0];
        // Kept from before the spin, as the only measure for telling at the end that a longer
        // stretch has replaced this one.
        int stretch = meter.Road.Progress.Max;
        servers.Force("meter=1 step=0");
        run.Spin();
        run.WaitUntil(() => meter.IsFull && !meter.easingMove.Enabled);
        // Looks at each frame between the full meter and the map's showing, because a move that
        // began and ended in between would escape a single look at the end.
        for (; !map.bMapShowing; run.Frame())
        {
            Assert.False(meter.easingMove.Enabled);
        }

        Assert.True(meter.Road.Progress.Max > stretch);
        run.PlayToEnd();
    }

    [Theory]
    [InlineData(25)]
    [InlineData(26)]
    public async Task Lamps_burn_on_when_a_reply_does_not_tell_of_them(int machine)
    {
        await using var servers = new TestServers();
        using (var player = await TestPlayer.SignIn(servers.Now))
        {
            await player.Enter(machine);
        }

        await servers.Rewrite($"slot.{machine}.own", """{"Lights": 8}""");
        using var run = CutRound.Enter(servers, machine, new OtherServer().Omits<Gs.APISpinResponse>("progress_screen_list"));
        // Counted before the spin as well, so that the 8 after the round shows lamps that stayed,
        // not lamps that the round lit.
        Assert.Equal(8, Burning(run));
        run.Spin();
        run.PlayToEnd();
        Assert.Equal(8, Burning(run));
    }

    [Theory]
    [InlineData(24, "free=1 power=0 meter=4 games=1 jackpot=0 jackpot=0", "free=0 jackpot=0", 5)]
    [InlineData(25, "wheel=1 lights=8 slice=0", "wheel=0", 9)]
    public async Task Lamps_of_a_feature_burn_on_after_a_round_that_does_not_name_them(int machine, string feature, string then, int lamps)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine, new OtherServer().Changes<Gs.APISpinResponse>(reply =>
        {
            // Only a round that starts and ends in the base game loses its list. Replies that lead
            // into a feature, belong to it or lead out of it still tell of the lamps, so the
            // feature can light them.
            if (reply is { CurrGame: Gs.EnumGameType.GameBase, NextGame: Gs.EnumGameType.GameBase })
            {
                reply.ProgressScreenList = null;
            }
        }));
        servers.Force(feature);
        run.Spin();
        run.PlayToEnd();
        servers.Force(then);
        run.Spin();
        run.PlayToEnd();
        Assert.Equal(lamps, Burning(run));
    }

    /// <summary>The symbols that could bring it lie behind the free games.</summary>
    [Theory]
    [InlineData(22, "meter=192 step=19 games=1")]
    [InlineData(23, "free=1 games=1")]
    public async Task A_count_that_is_told_in_free_games_waits_for_the_next_round(int machine, string draws)
    {
        const int Told = 17;
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine, new OtherServer().Changes<Gs.APISpinResponse>(reply =>
        {
            // Base game replies keep their own count, so 17 can reach the client only by way of a
            // free game.
            if (reply.CurrGame is Gs.EnumGameType.GameFree or Gs.EnumGameType.GameSuperfree)
            {
                reply.ProgressScreenList.List[0].ProgressScreenMap.EndData.CollectNowCount = Told;
            }
        }));
        servers.Force(draws);
        run.Spin();
        run.PlayToEnd();
        var meter = run.World.Root.FindAll<RoadMeter>(false)[0];
        Assert.Equal(Told, meter.Road.Progress.Current);
        // The road already holds the 17 that was told, while the meter's own count must still
        // differ from it: the number is stored but not yet taken over.
        Assert.False(meter.IsFull || meter.iCollectNum_Current == Told);
    }

    /// <summary>In one machine nothing is seen then but the bet that opens it.</summary>
    [Theory]
    [InlineData(20, true)]
    [InlineData(24, false)]
    public async Task A_meter_locks_with_the_reply_that_raises_its_bet(int machine, bool showsLamps)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, machine, new OtherServer().Changes<Gs.APISpinResponse>(reply =>
        {
            // Cleared before adding, so that 20000 is the only feature bet left in the reply.
            reply.PlayerUpdate.MachineFeatureBet.Clear();
            reply.PlayerUpdate.MachineFeatureBet.Add("20000");
        }));
        var sign = run.Game.slotGameManager.Stage.Screen.FindAll<Button>().Find(button => button.Node.Name == "unlock")!.Node;
        var row = sign.Parent!;
        Assert.False(sign.Touchable);
        run.Spin();
        // The sign was not touchable before the spin. The state checked next shows that the change
        // came while the round was still in WaitStop, not after its end.
        run.WaitUntil(() => sign.Touchable);
        Assert.Equal(SlotStateBase.SlotGameState.WaitStop, run.State);
        Assert.Equal(showsLamps, row.FindAll<Image>(false).Exists(image => image.Node.IsSeen && image.Node.Path.Contains("/lamp/", StringComparison.Ordinal)));
        run.PlayToEnd();
    }

    /// <summary>
    /// Machine 5 is the exception and names its value; the others take the default, true.
    /// </summary>
    [Theory]
    [InlineData(5, false)]
    [InlineData(7)]
    [InlineData(10)]
    [InlineData(17)]
    [InlineData(18)]
    [InlineData(21)]
    [InlineData(27)]
    public async Task The_meter_of_an_interrupted_round_goes_by_the_bets_of_today_in_most_machines(int machine, bool isOpen = true)
    {
        await using var servers = new TestServers();
        using (var run = CutRound.Enter(servers, machine))
        {
            servers.Force("meter=1 step=0");
            run.Spin();
            // Leaving the block here disposes the run with its round unfinished, which is what the
            // next entry on the same servers takes up.
            Assert.True(run.PlayToReply(1, 1));
        }

        // Without the recorded feature bets of the round, the client has only the present ones to
        // go by.
        using var back = CutRound.Enter(servers, machine, new OtherServer().Changes<Gs.ReConnectInfo>(round => round.LastFeatureBetRecord.Clear()));
        Assert.True(back.Game.slotGameManager.bIsRecover);
        Assert.Equal(isOpen, !back.World.Root.FindAll<RoadMeter>(false)[0].bCoinHintIsShow);
        back.PlayToEnd();
    }

    [Theory]
    [InlineData(7)]
    [InlineData(21)]
    public async Task A_map_feature_that_is_taken_up_again_leaves_the_meter_as_it_is(int machine)
    {
        // Progress is changed wherever it lies in a reply, and both entries use this same changer,
        // so the meter is told 3 before the break and after it.
        var server = new OtherServer().Changes<Gs.Progress>(progress => progress.Current = 3);
        await using var servers = new TestServers();
        using (var run = CutRound.Enter(servers, machine, server))
        {
            servers.Force("meter=1 step=0");
            run.Spin();
            Assert.True(run.PlayToReply(1, 1));
        }

        using var back = CutRound.Enter(servers, machine, server);
        var meter = back.World.Root.FindAll<RoadMeter>(false)[0];
        back.WaitUntil(() => back.Game.slotGameManager.bIsRecover);
        // Stops at whichever comes first, a moving meter or the wait for the next spin. The
        // assertion then holds only if the round came to its end without a move.
        back.PlayUntil(() => meter.easingMove.Enabled || back.State == SlotStateBase.SlotGameState.WaitSpin);
        Assert.False(meter.easingMove.Enabled);
    }

    [Fact]
    public async Task A_lock_that_leads_to_the_highest_bet_sounds_the_note_of_that_bet()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 32);
        var hub = run.Game.slotGameManager;
        int highest = run.Bar.m_vecBetRange.Count - 1;
        hub.RaiseBetTo(highest);
        run.Frame();
        Assert.Equal(highest, run.Bar.m_iBetRangeUse);
        // The notes must follow one another in the enum from SE_Slot_BetButton_01 in the order of
        // the bets: with five bets the highest index is 4, and the fifth note is expected.
        Assert.True(IsHeard(SlotCommonAudioSource.SE_Slot_BetButton_01 + highest));
        Assert.False(IsHeard(SlotCommonAudioSource.SE_Slot_MaxBet));

        bool IsHeard(SlotCommonAudioSource sound) => hub.soundSystemCommon_Slot.listAudioSourceCtrl_Sound[(int)sound].Source.IsPlaying;
    }

    /// <summary>
    /// Several images may share a parent, so the parents are made distinct before counting: two
    /// images under one shown "lit" node count as one lamp.
    /// </summary>
    private static int Burning(MachineRun run) => run.Game.slotGameManager.Stage.Screen.FindAll<Image>(false)
        .Select(image => image.Node.Parent!).Distinct().Count(node => node.Name == "lit" && node.IsShown);
}
