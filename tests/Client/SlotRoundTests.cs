/*
 * Plays whole slot rounds on a machine built without art, against test servers, and checks coins,
 * stopping, automatic spins and repeatable frames. Enter signs a player in, fills the client's
 * shared data and static hooks, and builds the machine, so it has to run before anything else in a
 * test. A press on the bar reaches SendSpin through such a hook; it asks the server and hands the
 * reply to the machine ten frames later. PlayToRest then steps the world until the machine waits
 * again. The hooks are static, which works because xUnit does not run the tests of one collection
 * in parallel.
 */
using Google.Protobuf;
using Kavora.Client;
using Kavora.Host;
using Kavora.Tests.Cluster;
using static Kavora.Client.SlotStateBase;

namespace Kavora.Tests.Client;

/// <summary>A bare machine without pictures plays against the real game server.</summary>
[Collection("client")]
public sealed class SlotRoundTests : IDisposable
{
    private const int Machine = 999;
    /// <summary>
    /// The first three groups have 0 in the middle. NoWin differs only in the second group, where a
    /// 3 takes that 0's place and breaks the run.
    /// </summary>
    private const string SmallWin = "1,0,2/2,0,1/1,0,2/3,1,3/3,1,3";
    private const string NoWin = "1,0,2/2,3,1/1,0,2/3,1,3/3,1,3";

    private ClientRun _run = new();
    private TestServers _servers = new();
    private TestPlayer _player = null!;
    private BareMachine _game = null!;
    /// <summary>
    /// Counts requests as they are sent, not rounds that have ended, so a spin the client refuses
    /// does not show up here.
    /// </summary>
    private int _spins;

    private World World => _run.World;

    private BarBottomGame Bar => _game.slotGameManager.barBottomGame;

    [Fact]
    public void Coins_on_the_bar_are_the_servers_coins_after_every_kind_of_round()
    {
        Enter();
        foreach (string screen in new[] { NoWin, SmallWin, "0,0,0/0,0,0/0,0,0/0,0,0/0,0,0", NoWin })
        {
            // The screen is forced before the press, because the server draws while it answers the
            // request that the press sends.
            _servers.Now.Draws.Force("screen", screen);
            Press();
            PlayToRest();
            Assert.Equal(_servers.Now.Balance(_player.Id), PlayerData.Instance.MoneyNum);
            Assert.Equal(PlayerData.Instance.MoneyNum, _game.slotGameManager.barTopGame.m_unaUserCoinNum.m_decEndNum);
        }

        Assert.Equal(4, _spins);
    }

    [Fact]
    public void The_player_may_stop_the_reels_at_any_moment()
    {
        Enter();
        // The moments run 1, 8, 15 and so on up to 113 frames after the press, which makes 17
        // rounds.
        for (int moment = 1; moment < 120; moment += 7)
        {
            Press();
            World.Run(moment);
            // At some moments the button does not offer a stop; the round then has to end by
            // itself.
            if (Bar.m_SpinBtnType == SpinBtnState.Stop)
            {
                Bar.Btn_SpinStop();
            }

            PlayToRest();
            Assert.Equal(_servers.Now.Balance(_player.Id), PlayerData.Instance.MoneyNum);
        }
    }

    [Fact]
    public void Automatic_spins_play_as_many_rounds_as_were_chosen_and_end_when_not_even_the_coins_on_their_way_reach()
    {
        Enter();
        Bar.Btn_AutoSpinTimes(5);
        PlayToRest();
        Assert.Equal(5, _spins);

        int bankrupt = 0;
        NotificationCenter.AddListener(SlotEventKey.SlotBankrupt, () => bankrupt++);
        Bar.Btn_SetBet(0);
        var top = _game.slotGameManager.barTopGame;
        // One coin less than the bet is shown, but the pending update holds a full bet. That has
        // to be enough for one more spin, the sixth.
        top.SetUserMoney(Bar.GetCurrentBet() - 1);
        PlayerData.Instance.PlayerUpdInfo = new() { CurrCoins = $"{Bar.GetCurrentBet()}" };
        Bar.Btn_AutoSpinTimes(1);
        PlayToRest();
        Assert.Equal(6, _spins);

        // The round before has changed the coins, so they are set short again, now with no update
        // pending. No spin may go out: the count stays 6, and the single bankrupt notice comes
        // from this attempt.
        top.SetUserMoney(Bar.GetCurrentBet() - 1);
        PlayerData.Instance.PlayerUpdInfo = null;
        Bar.Btn_AutoSpinTimes(3);
        World.Run(60);
        Assert.Equal((6, 1, false, SpinBtnState.WaitSpin), (_spins, bankrupt, Bar.m_bIsAutoSpin, Bar.m_SpinBtnType));
    }

    [Fact]
    public void The_same_seed_gives_the_same_frames()
    {
        Enter();
        string first = Film();
        // Servers and client are both made anew, so the second film inherits nothing from the
        // first. The test runner's own Dispose later closes the second set.
        Dispose();
        _servers = new TestServers();
        _run = new ClientRun();
        Enter();
        Assert.Equal(first, Film());
    }

    public void Dispose()
    {
        _run.Dispose();
        _player.Dispose();
        // Disposal starts on a pool thread, so its continuations do not need the thread that
        // blocks here.
        Task.Run(() => _servers.DisposeAsync().AsTask()).Wait();
    }

    /// <summary>The world keeps what is awaited on its own thread for its next frame, so servers are asked from another one.</summary>
    private static T Ask<T>(Func<Task<T>> question) => Task.Run(question).GetAwaiter().GetResult();

    private void Enter()
    {
        // An error in the log becomes an exception, so a fault that the client only logs still
        // fails the test.
        World.Log.Written += entry =>
        {
            if (entry.Kind >= LogKind.Error)
            {
                throw new InvalidOperationException(entry.Trace.Length > 0 ? entry.Trace : entry.Text);
            }
        };
        _player = Ask(() => TestPlayer.SignIn(_servers.Now));
        var entry = Ask(() => _player.Enter(Machine));
        var data = GameData.Instance;
        data.GetGameSlotDataManager().spinResult = entry;
        data.GetGameLevelDataManager().CurrentGameLevelData = new GameLevelData { listShowBigWinOdds = [10, 25, 50, 100], listBigWinScrollTime = [3, 4, 5, 6] };
        var fixedMap = new Ss.FixedMap();
        fixedMap.Map.Add(20001, new Ss.Fixed { Value = "1" });
        data.GetFixedMapDataManager().SetMap(fixedMap);
        PlayerData.Instance.MoneyNum = _servers.Now.Balance(_player.Id);
        PlayerData.Instance.LvNum = 1;
        // A map has no promised order, so the bets are sorted before the first BetLength are
        // taken: 50, 10, 20 with a length of 2 gives 10, 20.
        List<decimal> bets = [.. entry.PlayerUpdate.MapBetValue.Values.Order().Take((int)entry.PlayerUpdate.BetLength).Select(bet => (decimal)bet)];
        GameSlotDataManager.ListFinalBetsTs = () => bets;
        GameSlotDataManager.GetSelectButtonBetTs = () => bets[0];
        GameSlotDataManager.UpdateBaseBetListTs = (_, _) => { };
        GameSlotDataManager.UpdateCurrentSlotBetListTs = () => { };
        SlotGameNetworkBase.SendSpinRequestTs = SendSpin;

        _game = BareMachine.Build(World);
        World.Run(5);
        Assert.Equal(SlotGameState.WaitSpin, _game.slotStateBase.m_slotState);
    }

    /// <summary>Where the faces of the first and the last reel stand in each frame of three rounds, and what they show.</summary>
    private string Film()
    {
        var film = new System.Text.StringBuilder();
        // Three rounds are filmed over a fixed 900 frames, so both films have the same number of
        // lines whatever happens in them.
        Bar.Btn_AutoSpinTimes(3);
        for (int frame = 0; frame < 900; frame++)
        {
            World.RunFrame();
            foreach (int reel in new[] { 0, 4 })
            {
                var face = _game.Reel(reel).Faces[3];
                // The R format writes a float so that it reads back exactly; even the smallest
                // drift between two runs changes the text.
                film.Append(System.Globalization.CultureInfo.InvariantCulture, $"{face.Node.LocalPosition.Y:R} {face.m_iReelFaceSymbol} ");
            }

            film.Append(PlayerData.Instance.MoneyNum).Append('\n');
        }

        return film.ToString();
    }

    private void SendSpin(int bet)
    {
        _spins++;
        var link = _game.slotGameManager.gameNetworkBase;
        // Lowered before the question goes out, so that a flag left from the last round cannot
        // pass for this reply.
        link.bReceiveSpinResponse = false;
        // The server counts bets from one: the client's 0 is sent as 1. The reply goes on as
        // bytes, so the client's own parsing is tested too.
        byte[] reply = Ask(() => _player.Spin(Machine, bet: bet + 1)).ToByteArray();
        World.Outside.After(10, () => link.FetchSpinResponseArrayBuffer(new ArrayBuffer(reply)));
    }

    /// <summary>A press and a click, as a finger makes them.</summary>
    private void Press()
    {
        Bar.Btn_SpinPress(true);
        Bar.Btn_SpinPress(false);
        Bar.Btn_Spin();
        Assert.True(_game.bSpinClicked);
    }

    private void PlayToRest()
    {
        // A frame runs before the first look, since right after a press the machine may still seem
        // to wait. Automatic play must be off as well, or a pause between two of its rounds would
        // count as the end.
        for (int frame = 0; frame < 6000; frame++)
        {
            World.RunFrame();
            if (_game.slotStateBase.m_slotState == SlotGameState.WaitSpin && Bar.m_SpinBtnType == SpinBtnState.WaitSpin && !Bar.m_bIsAutoSpin)
            {
                // Seventy more frames let what still moves after the round, such as counting
                // coins, come to its end.
                World.Run(70);
                return;
            }
        }

        Assert.Fail($"the round hangs in {_game.slotStateBase.m_slotState}");
    }
}
