using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>Plays the machines: checks every request against the player's round and is the one place that moves their coins.</summary>
internal sealed class GameServer : SignedInServer
{
    const string Prefix = "/game/";
    const int LongestRound = 10_000;

    readonly IReadOnlyList<Machine> m_machines;
    readonly PlayerTable m_players;
    readonly PlayerGrowth m_growth;
    readonly Draws m_draws;
    readonly decimal m_jackpotGrowth;
    readonly bool m_testMode;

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
        m_machines = machines;
        m_players = players;
        m_growth = new PlayerGrowth(players);
        m_draws = draws;
        m_jackpotGrowth = jackpotGrowth;
        m_testMode = testMode;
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

    Gs.APIEntryResponse Enter(Account account, Gs.APIEntryRequest request)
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
            PlayerUpdate = m_growth.Update(account, account.Level, machine.Facts.MiniBet, withBets: true),
            CurrGame = last.CurrGame,
            NextGame = last.NextGame,
            NextReelTapeTable = last.NextReelTapeTable,
            ReconnectInfo = reconnect,
        };
    }

    Gs.APISpinResponse Spin(Account account, Gs.APISpinRequest request)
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

    Gs.APICollectResponse Collect(Account account, Gs.APICollectRequest request)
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
    Gs.APISkipReconnectResponse Skip(Account account, Gs.APISkipReconnectRequest request)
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
            PlayerUpdate = m_growth.Update(account, account.Level, machine.Facts.MiniBet, withBets: true),
        };
    }

    SlotState Open(Account account, Machine machine)
    {
        var state = new SlotState();
        var round = NewRound(account, machine, state, NewReply(state), new Gs.APISpinRequest());
        machine.Rules!.Open(round);
        Finish(account, machine, state, round, account.Level);
        return state;
    }

    Gs.APISpinResponse Spin(Account account, Machine machine, SlotState state, Gs.APISpinRequest request)
    {
        var levelBefore = account.Level;
        if (state.Next == Gs.EnumGameType.GameBase)
        {
            state.Bet = Bet(account, machine, request.BetLevel);
            state.Total = 0;
            account.Spend(state.Bet);
            m_growth.Bet(account, state.Bet);
        }

        var round = NewRound(account, machine, state, NewReply(state), request);
        machine.Rules!.Spin(round);
        return Finish(account, machine, state, round, levelBefore);
    }

    Gs.APISpinResponse Collect(Account account, Machine machine, SlotState state)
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

    Gs.APISpinResponse Finish(Account account, Machine machine, SlotState state, Round round, int levelBefore)
    {
        round.Reply.CurrentWin = Coins.Text(round.Won - round.WonUnsaid);
        Grade(round.Reply, machine, round.Won, state.Bet);
        return Close(account, machine, state, round, levelBefore);
    }

    /// <summary>Credits a finished round and saves where the player stands. Nothing leaves before the store has it.</summary>
    Gs.APISpinResponse Close(Account account, Machine machine, SlotState state, Round round, int levelBefore)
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
        reply.PlayerUpdate = m_growth.Update(account, levelBefore, machine.Facts.MiniBet, withBets: false);
        return reply;
    }

    /// <summary>What a player finds who comes back after a finished round: the same screen and meters, nothing to resume.</summary>
    static Gs.APISpinResponse AtRest(Gs.APISpinResponse reply)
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

    static void Grade(Gs.APISpinResponse reply, Machine machine, decimal win, decimal bet)
    {
        var tier = bet == 0 ? 0 : machine.Facts.BigWins.Count(odds => win >= odds * bet);
        reply.BigWinType = (Gs.EnumBigWinType)tier;
        reply.BigWinCoins = tier == 0 ? "" : Coins.Text(win);
    }

    decimal Bet(Account account, Machine machine, long level)
    {
        if (level < 1 || level > m_players.BetCount(account.Level))
        {
            throw new Refusal(Cs.EnumErrorCode.PlayerBetLevelError, $"Bet level {level} is not open.");
        }

        return m_players.Bets[(int)level - 1].Coins * machine.Facts.MiniBet;
    }

    void Force(Gs.DebugRngInputInfo input)
    {
        if (!m_testMode)
        {
            throw new Refusal(Cs.EnumErrorCode.RequestParamInvalid, "Draws are forced in test mode only.");
        }

        foreach (var (name, value) in input.GlobalExt)
        {
            m_draws.Force(name, value);
        }
    }

    Machine Find(Account account, Gs.EnumSlotType slot)
    {
        var machine = m_machines.FirstOrDefault(machine => machine.Row.Id == (int)slot);
        if (machine is not { IsOpen: true })
        {
            throw new Refusal(Cs.EnumErrorCode.MachineCreateFailed, $"Machine {(int)slot} is not open.");
        }

        return account.Level >= machine.Row.UnlockLevel
            ? machine
            : throw new Refusal(Cs.EnumErrorCode.MachineUnlockLvFailed, $"Level {machine.Row.UnlockLevel} opens it.");
    }

    static SlotState Entered(Account account, Machine machine)
    {
        return Load(account, machine)
            ?? throw new Refusal(Cs.EnumErrorCode.MachineIsNotEntry, "The machine was not entered.");
    }

    static SlotState? Load(Account account, Machine machine)
    {
        var state = account.Read<SlotState>(StateName(machine));
        return state.Reply.Length == 0 ? null : state;
    }

    static string StateName(Machine machine) => $"slot.{machine.Row.Id}";

    decimal FeatureBet(Account account, Machine machine) => m_players.FeatureBet(account.Level) * machine.Facts.MiniBet;

    Round NewRound(Account account, Machine machine, SlotState state, Gs.APISpinResponse reply, Gs.APISpinRequest input)
    {
        return new Round(account, state, StateName(machine) + ".own", m_draws, reply)
        {
            Input = input,
            FeatureBet = FeatureBet(account, machine),
            Jackpots = [.. machine.Facts.Jackpots.Select(odds => odds * m_jackpotGrowth)],
        };
    }

    static Gs.APISpinResponse NewReply(SlotState state) => new()
    {
        CurrGame = state.Next,
        CurrentBetCoins = Coins.Text(state.Bet),
    };
}
