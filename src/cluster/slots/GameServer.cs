using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>The machines' requests, each checked against where the player stands.</summary>
internal sealed class GameServer(
    Store store,
    Sessions sessions,
    IReadOnlyList<Machine> machines,
    PlayerGrowth growth,
    Dealer dealer,
    Draws? forcible) : SignedInServer(store, sessions)
{
    private const string Prefix = "/game/";
    private const int LongestRound = 10_000;

    public override bool Owns(Call call) => call.Path.StartsWith(Prefix, StringComparison.Ordinal);

    protected override IMessage? Serve(PlayerRequest player) => player.Call.Path[Prefix.Length..] switch
    {
        "entry" => Enter(player, player.Call.Message<Gs.APIEntryRequest>()),
        "spin" => Spin(player, player.Call.Message<Gs.APISpinRequest>()),
        "collect" => Collect(player, player.Call.Message<Gs.APICollectRequest>()),
        "skip" => Skip(player, player.Call.Message<Gs.APISkipReconnectRequest>()),
        var name => throw new Refusal(Cs.EnumErrorCode.ProtoError, $"There is no game request {name}."),
    };

    private Gs.APIEntryResponse Enter(PlayerRequest player, Gs.APIEntryRequest request)
    {
        var account = player.Account;
        var machine = Find(account, request.SlotType);
        var state = Dealer.Load(account, machine) ?? dealer.Open(player.Seat, machine);
        var last = dealer.Enter(player.Seat, machine, state);
        var reconnect = new Gs.ReConnectInfo();
        FieldCopy.ByName(last, reconnect);
        reconnect.BgReelScreenTable = Gs.ReelScreenTable.Parser.ParseFrom(state.BaseScreen);
        reconnect.PlayerBetCoins = Coins.Text(state.Bet);
        reconnect.LastFeatureBetRecord.Add(Coins.Text(dealer.FeatureBetOf(account, machine, state)));
        return new Gs.APIEntryResponse
        {
            PlayerUpdate = Update(account, machine),
            CurrGame = last.CurrGame,
            NextGame = last.NextGame,
            NextReelTapeTable = last.NextReelTapeTable,
            ReconnectInfo = reconnect,
        };
    }

    private Gs.APISpinResponse Spin(PlayerRequest player, Gs.APISpinRequest request)
    {
        var machine = Find(player.Account, request.SlotType);
        var state = Entered(player.Account, machine);
        if (state.IsCollectDue)
        {
            throw new Refusal(Cs.EnumErrorCode.MachineCollectGameExist, "A win waits to be collected first.");
        }

        if (request.ExtraGameInputCase == Gs.APISpinRequest.ExtraGameInputOneofCase.DebugRngInputInfo)
        {
            Force(request.DebugRngInputInfo);
        }

        return dealer.Spin(player.Seat, machine, state, request);
    }

    private Gs.APICollectResponse Collect(PlayerRequest player, Gs.APICollectRequest request)
    {
        var machine = Find(player.Account, request.SlotType);
        var state = Entered(player.Account, machine);
        if (!state.IsCollectDue)
        {
            throw new Refusal(Cs.EnumErrorCode.MachineCollectGameEmpty, "No win waits to be collected.");
        }

        string collected = Coins.Text(state.CollectWin);
        var answer = new Gs.APICollectResponse();
        FieldCopy.ByName(dealer.Collect(player.Seat, machine, state), answer);

        // The dealer's reply names the next win that waits; without one the answer names what was collected.
        if (answer.CollectGame == Gs.EnumCollectGameType.CollectNone)
        {
            answer.CollectWin = collected;
        }

        return answer;
    }

    /// <summary>The interrupted round is played to its end without being shown.</summary>
    private Gs.APISkipReconnectResponse Skip(PlayerRequest player, Gs.APISkipReconnectRequest request)
    {
        var machine = Find(player.Account, request.SlotType);
        var state = Entered(player.Account, machine);
        for (int step = 0; !state.IsClosed; step++)
        {
            if (step == LongestRound)
            {
                throw new InvalidOperationException($"A round of {machine.Row.Title} does not end.");
            }

            if (state.IsCollectDue)
            {
                dealer.Collect(player.Seat, machine, state);
            }
            else
            {
                dealer.Spin(player.Seat, machine, state, new Gs.APISpinRequest());
            }
        }

        return new Gs.APISkipReconnectResponse { SlotType = request.SlotType, PlayerUpdate = Update(player.Account, machine) };
    }

    private void Force(Gs.DebugRngInputInfo input)
    {
        if (forcible is null)
        {
            throw new Refusal(Cs.EnumErrorCode.RequestParamInvalid, "Draws are forced in test mode only.");
        }

        foreach (var (name, value) in input.GlobalExt)
        {
            forcible.Force(name, value);
        }
    }

    private Machine Find(Account account, Gs.EnumSlotType slot)
    {
        var machine = machines.FirstOrDefault(machine => machine.Row.Id == (int)slot);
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
        return Dealer.Load(account, machine)
            ?? throw new Refusal(Cs.EnumErrorCode.MachineIsNotEntry, "The machine was not entered.");
    }

    private Gs.PlayerUpdInfo Update(Account account, Machine machine) => growth.Update(account, account.Level, machine.Facts.MiniBet, withBets: true);
}
