using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Plays the machines: checks every request against the player's round and is the one place that moves their coins.</summary>
internal sealed class GameServer : SignedInServer
{
    private const string Prefix = "/game/";
    private const int LongestRound = 10_000;

    private readonly IReadOnlyList<Machine> _machines;
    private readonly PlayerTable _players;
    private readonly PlayerGrowth _growth;
    private readonly Draws _draws;
    private readonly decimal _jackpotGrowth;
    private readonly bool _testMode;

    public GameServer(
        Store store,
        Sessions sessions,
        IReadOnlyList<Machine> machines,
        PlayerTable players,
        Draws draws,
        decimal jackpotGrowth,
        bool testMode)
        : base(store, sessions)
    {
        _machines = machines;
        _players = players;
        _growth = new PlayerGrowth(players);
        _draws = draws;
        _jackpotGrowth = jackpotGrowth;
        _testMode = testMode;
    }

    public override bool Owns(Call call) => call.Path.StartsWith(Prefix, StringComparison.Ordinal);

    protected override IMessage? Serve(Visit visit) => visit.Call.Path[Prefix.Length..] switch
    {
        "entry" => Enter(visit.Account, visit.Call.Message<Gs.APIEntryRequest>()),
        "spin" => Spin(visit.Account, visit.Call.Message<Gs.APISpinRequest>()),
        "collect" => Collect(visit.Account, visit.Call.Message<Gs.APICollectRequest>()),
        "skip" => Skip(visit.Account, visit.Call.Message<Gs.APISkipReconnectRequest>()),
        var name => throw new Refusal(Cs.EnumErrorCode.ProtoError, $"There is no game request {name}."),
    };

    private Gs.APIEntryResponse Enter(Account account, Gs.APIEntryRequest request)
    {
        var machine = Find(account, request.SlotType);
        var state = Load(account, machine) ?? Open(account, machine);
        var last = Gs.APISpinResponse.Parser.ParseFrom(state.Reply);
        var reconnect = new Gs.ReConnectInfo();
        FieldCopy.ByName(last, reconnect);
        reconnect.BgReelScreenTable = Gs.ReelScreenTable.Parser.ParseFrom(state.BaseScreen);
        reconnect.PlayerBetCoins = Coins.Text(state.Bet);
        reconnect.LastFeatureBetRecord.Add(Coins.Text(FeatureBet(account, machine)));
        return new Gs.APIEntryResponse
        {
            PlayerUpdate = _growth.Update(account, account.Level, machine.Facts.MiniBet, withBets: true),
            CurrGame = last.CurrGame,
            NextGame = last.NextGame,
            NextReelTapeTable = last.NextReelTapeTable,
            ReconnectInfo = reconnect,
        };
    }

    private Gs.APISpinResponse Spin(Account account, Gs.APISpinRequest request)
    {
        var machine = Find(account, request.SlotType);
        var state = Entered(account, machine);
        if (state.Collect != Gs.EnumCollectGameType.CollectNone || state.IsFeatureOver)
        {
            throw new Refusal(Cs.EnumErrorCode.MachineCollectGameExist, "A win waits to be collected first.");
        }

        if (request.ExtraGameInputCase == Gs.APISpinRequest.ExtraGameInputOneofCase.DebugRngInputInfo)
        {
            Force(request.DebugRngInputInfo);
        }

        return Spin(account, machine, state, request);
    }

    private Gs.APICollectResponse Collect(Account account, Gs.APICollectRequest request)
    {
        var machine = Find(account, request.SlotType);
        var state = Entered(account, machine);
        if (state.Collect == Gs.EnumCollectGameType.CollectNone && !state.IsFeatureOver)
        {
            throw new Refusal(Cs.EnumErrorCode.MachineCollectGameEmpty, "No win waits to be collected.");
        }

        var reply = Collect(account, machine, state);
        var answer = new Gs.APICollectResponse();
        FieldCopy.ByName(reply, answer);
        return answer;
    }

    /// <summary>The interrupted round is played to its end without being shown.</summary>
    private Gs.APISkipReconnectResponse Skip(Account account, Gs.APISkipReconnectRequest request)
    {
        var machine = Find(account, request.SlotType);
        var state = Entered(account, machine);
        for (var step = 0; !state.IsClosed; step++)
        {
            if (step == LongestRound)
            {
                throw new InvalidOperationException($"A round of {machine.Row.Title} does not end.");
            }

            if (state.Collect != Gs.EnumCollectGameType.CollectNone || state.IsFeatureOver)
            {
                Collect(account, machine, state);
            }
            else
            {
                Spin(account, machine, state, new Gs.APISpinRequest());
            }
        }

        return new Gs.APISkipReconnectResponse
        {
            SlotType = request.SlotType,
            PlayerUpdate = _growth.Update(account, account.Level, machine.Facts.MiniBet, withBets: true),
        };
    }

    private SlotState Open(Account account, Machine machine)
    {
        var state = new SlotState();
        var round = NewRound(account, machine, state, NewReply(state), new Gs.APISpinRequest());
        machine.Rules!.Open(round);
        Finish(account, machine, state, round, account.Level);
        return state;
    }

    private Gs.APISpinResponse Spin(Account account, Machine machine, SlotState state, Gs.APISpinRequest request)
    {
        var levelBefore = account.Level;
        if (state.Next == Gs.EnumGameType.GameBase)
        {
            state.Bet = Bet(account, machine, request.BetLevel);
            state.Total = 0;
            account.Spend(state.Bet);
            _growth.Bet(account, state.Bet);
        }

        var round = NewRound(account, machine, state, NewReply(state), request);
        machine.Rules!.Spin(round);
        return Finish(account, machine, state, round, levelBefore);
    }

    private Gs.APISpinResponse Collect(Account account, Machine machine, SlotState state)
    {
        var reply = Gs.APISpinResponse.Parser.ParseFrom(state.Reply);
        var round = NewRound(account, machine, state, reply, new Gs.APISpinRequest());
        var kind = state.Collect;
        if (kind == Gs.EnumCollectGameType.CollectNone)
        {
            state.IsFeatureOver = false;
            Grade(reply, machine, state.Total, state.Bet);
            reply.CurrentWin = Coins.Text(state.Total);
        }
        else if (state.IsCollectPaidApart)
        {
            account.Credit(state.CollectWin);
        }
        else
        {
            round.Win(state.CollectWin);
            Grade(reply, machine, state.CollectWin, state.Bet);
            reply.CurrentWin = Coins.Text(state.CollectWin);
        }

        round.Offer(Gs.EnumCollectGameType.CollectNone, 0, paidApart: false);
        machine.Rules!.Collect(round, kind);
        return Close(account, machine, state, round, account.Level);
    }

    private Gs.APISpinResponse Finish(Account account, Machine machine, SlotState state, Round round, int levelBefore)
    {
        round.Reply.CurrentWin = Coins.Text(round.Won - round.WonUnsaid);
        Grade(round.Reply, machine, round.Won, state.Bet);
        return Close(account, machine, state, round, levelBefore);
    }

    /// <summary>Credits a finished round and saves where the player stands. Nothing leaves before the store has it.</summary>
    private Gs.APISpinResponse Close(Account account, Machine machine, SlotState state, Round round, int levelBefore)
    {
        var reply = round.Reply;
        if (state.IsClosed)
        {
            account.Credit(state.Total);
        }

        reply.NextGame = state.Next;
        reply.CollectGame = state.Collect;
        reply.CollectWin = Coins.Text(state.CollectWin);
        reply.TotalWin = Coins.Text(state.Total);
        reply.PlayerUpdate = null;
        state.Reply = (state.IsClosed ? AtRest(reply) : reply).ToByteArray();
        round.SaveOwn();
        account.Write(StateName(machine), state);
        reply.PlayerUpdate = _growth.Update(account, levelBefore, machine.Facts.MiniBet, withBets: false);
        return reply;
    }

    /// <summary>What a player finds who comes back after a finished round: the same screen and meters, nothing to resume.</summary>
    private static Gs.APISpinResponse AtRest(Gs.APISpinResponse reply)
    {
        var rest = reply.Clone();
        rest.CurrGame = Gs.EnumGameType.GameBase;
        rest.CurrentWin = rest.TotalWin = Coins.Text(0);
        rest.BigWinType = Gs.EnumBigWinType.BigwinNone;
        rest.BigWinCoins = "";
        rest.WinTables.Clear();
        rest.AllWinTable = null;
        rest.LastSpGameRec.Clear();
        return rest;
    }

    private static void Grade(Gs.APISpinResponse reply, Machine machine, decimal win, decimal bet)
    {
        var tier = bet == 0 ? 0 : machine.Facts.BigWins.Count(odds => win >= odds * bet);
        reply.BigWinType = (Gs.EnumBigWinType)tier;
        reply.BigWinCoins = tier == 0 ? "" : Coins.Text(win);
    }

    private decimal Bet(Account account, Machine machine, long level)
    {
        if (level < 1 || level > _players.BetCount(account.Level))
        {
            throw new Refusal(Cs.EnumErrorCode.PlayerBetLevelError, $"Bet level {level} is not open.");
        }

        return _players.Bets[(int)level - 1].Coins * machine.Facts.MiniBet;
    }

    private void Force(Gs.DebugRngInputInfo input)
    {
        if (!_testMode)
        {
            throw new Refusal(Cs.EnumErrorCode.RequestParamInvalid, "Draws are forced in test mode only.");
        }

        foreach (var (name, value) in input.GlobalExt)
        {
            _draws.Force(name, value);
        }
    }

    private Machine Find(Account account, Gs.EnumSlotType slot)
    {
        var machine = _machines.FirstOrDefault(machine => machine.Row.Id == (int)slot);
        if (machine is not { IsOpen: true })
        {
            throw new Refusal(Cs.EnumErrorCode.MachineCreateFailed, $"Machine {(int)slot} is not open.");
        }

        return account.Level >= machine.Row.UnlockLevel
            ? machine
            : throw new Refusal(Cs.EnumErrorCode.MachineUnlockLvFailed, $"Level {machine.Row.UnlockLevel} opens it.");
    }

    private static SlotState Entered(Account account, Machine machine)
    {
        return Load(account, machine)
            ?? throw new Refusal(Cs.EnumErrorCode.MachineIsNotEntry, "The machine was not entered.");
    }

    private static SlotState? Load(Account account, Machine machine)
    {
        var state = account.Read<SlotState>(StateName(machine));
        return state.Reply.Length == 0 ? null : state;
    }

    private static string StateName(Machine machine) => $"slot.{machine.Row.Id}";

    private decimal FeatureBet(Account account, Machine machine) => _players.FeatureBet(account.Level) * machine.Facts.MiniBet;

    private Round NewRound(Account account, Machine machine, SlotState state, Gs.APISpinResponse reply, Gs.APISpinRequest input)
    {
        return new Round(account, state, StateName(machine) + ".own", _draws, reply)
        {
            Input = input,
            FeatureBet = FeatureBet(account, machine),
            Jackpots = [.. machine.Facts.Jackpots.Select(odds => odds * _jackpotGrowth)],
        };
    }

    private static Gs.APISpinResponse NewReply(SlotState state) => new()
    {
        CurrGame = state.Next,
        CurrentBetCoins = Coins.Text(state.Bet),
    };
}
