/*
 * Plays a base game whose scatters open a wheel, and the free games or jackpot which that wheel
 * brings. StepOf sends each request to SpinBase, TurnWheel or SpinFree, while derived machines
 * supply the strips and score the reels. The state's Lights count ties it together: at AllLights,
 * IsSuper holds, which switches the wheel, the kind of free games and the bet at once. That count
 * therefore has to stay put from the winning spin until Collect closes the feature.
 */
using Google.Protobuf;

namespace Kavora.Cluster;

/// <summary>
/// Three scatters open a wheel that wins a jackpot or free games, and light a lamp. The tenth opens the super wheel, which is played with
/// the average bet of the ten. A machine adds what its reels do.
/// </summary>
internal abstract class LightWheelRules<TState>(LightWheelTable table) : GameRules<TState>
    where TState : LightWheelState, new()
{
    protected const int Scatter = 1;
    protected const int Reels = 5;

    private const int ScattersToWin = 3;

    public override MachineFacts Facts => table.Facts;

    protected static DrawInfo[] WheelDraws { get; } =
    [
        .. CommonDraws,
        new("wheel", "1 puts three scatters on the reels of the base game"),
        new("lights", "how many lamps were lit before the next wheel, 0 to 9; 9 makes it the super wheel"),
        new("slice", "where the wheel stops: 0 is GRAND, odd ones are free games"),
        new("games", "how many free games there are, in place of what was won"),
    ];

    protected abstract Gs.EnumCollectGameType JackpotCollect { get; }

    protected override Window FirstScreen(Round round)
    {
        // Expected below AllLights: a player who began at ten would count as being in the super
        // wheel from the first spin.
        Own(round).Lights = Facts.FirstLights;
        return StripsOf(Gs.EnumGameType.GameBase).Stop(round.Draws);
    }

    /// <summary>
    /// Games not named here fall to SpinFree, which relies on TurnWheel having set Free.
    /// </summary>
    protected override Action<Round, TState> StepOf(Gs.EnumGameType game) => game switch
    {
        Gs.EnumGameType.GameBase => SpinBase,
        Gs.EnumGameType.GameWheel or Gs.EnumGameType.GameSuper => TurnWheel,
        _ => SpinFree,
    };

    protected override void Collect(Round round, TState own, Gs.EnumCollectGameType kind)
    {
        // A jackpot can come together with free games. Collecting it then must leave Lights and
        // Bets alone, as the games still depend on them.
        if (own.Free is { IsOver: false })
        {
            round.Celebrated = 0;
        }
        else
        {
            own.Free = null;
            // Has to come before the lamps wrap, because IsSuper reads Lights. Ten lamps become 0
            // with fresh bets, while four stay four and keep theirs.
            own.Bets = own.IsSuper ? new BetAverage() : own.Bets;
            own.Lights %= LightWheelState.AllLights;
        }
    }

    protected override Gs.ReelTapeTable NextTapes(Round round, TState own) => StripsOf(own.OnReels).Tapes;

    protected override void Answer(Round round, TState own)
    {
        // Both numbers are the same, so no lamp is shown as moving. During the super feature the
        // client sees all ten lit.
        var lights = new Gs.CommonProgressScreenLight { LightNumList = { LightWheelState.AllLights }, RunNowNum = own.Lights, EndNowNum = own.Lights };
        round.Reply.ProgressScreenList = new Gs.CommonProgressScreenList { List = { new Gs.CommonProgressScreen { ProgressScreenLight = lights } } };
        base.Answer(round, own);
    }

    protected static decimal BetOf(Round round, TState own) => own.IsSuper ? own.Bets.Or(round.Bet) : round.Bet;

    protected abstract Strips StripsOf(Gs.EnumGameType game);

    /// <summary>Shows and pays a spin of any game; the scatters that the window holds afterwards count.</summary>
    protected abstract void SpinReels(Round round, TState own, Window window);

    protected virtual void BeginFree(TState own)
    {
    }

    /// <summary>
    /// One array of weights serves all the reels. In free games a symbol missing from FreeWeights
    /// keeps its usual weight.
    /// </summary>
    protected Strips Lay(bool isFree, int rows, int hidden) => new(
        [.. Enumerable.Repeat(table.Symbols.Select(row => (row.Id, isFree ? table.FreeWeights.GetValueOrDefault(row.Id, row.Weight) : row.Weight)).ToArray(), Reels)],
        rows,
        hidden: hidden);

    private IReadOnlyList<WheelSlice> WheelOf(TState own) => own.IsSuper ? table.SuperWheel : table.Wheel;

    private void SpinBase(Round round, TState own)
    {
        var window = StripsOf(round.Playing).Stop(round.Draws);
        window.PutForced(round.Draws, "wheel", Scatter, ScattersToWin, inMiddle: true);
        SpinReels(round, own, window);
        // Counted after SpinReels, which may change the window. Lights also rises only afterwards,
        // so the tenth winning spin itself is still scored while BetOf gives the round's own bet.
        if (window.Count(Scatter) < ScattersToWin)
        {
            return;
        }

        // With nine lamps lit this makes ten, and IsSuper then selects the super wheel two lines
        // on.
        own.Lights = (round.Draws.Forced("lights") ?? own.Lights) + 1;
        own.Bets.Add(round.Bet);
        round.Lead(own.IsSuper ? Gs.EnumGameType.GameSuper : Gs.EnumGameType.GameWheel);
        // Names round.Next as the game won, so it follows the call to Lead.
        round.Trigger(round.Next, window.All(Scatter));
    }

    private void SpinFree(Round round, TState own)
    {
        own.Free!.Begin();
        round.AtAverage(BetOf(round, own));
        SpinReels(round, own, StripsOf(round.Playing).Stop(round.Draws));
        own.Free.Keep(round);
        if (own.Free.IsOver)
        {
            round.EndFeature();
        }
    }

    private void TurnWheel(Round round, TState own)
    {
        var slices = WheelOf(own);
        int hit = round.Draws.Hit("slice", slices);
        // The wheel is told at the bet that pays it: the average for the super wheel, the round's
        // bet otherwise.
        round.Reply.WheelGameList.Add(slices.ToMessage(round, hit, round.AtAverage(BetOf(round, own))));
        if (slices[hit].Games > 0)
        {
            var screen = StripsOf(own.FreeKind).Stop(round.Draws).ToMessage();
            // Free is set before Lead, since OnReels reads it: with games it leads to free or
            // super free games, without them to the base game. The forced number counts only on a
            // slice that has games.
            own.Free = new FreeRounds { Total = round.Draws.Forced("games") ?? slices[hit].Games, Screen = screen.ToByteArray() };
            BeginFree(own);
        }

        round.Lead(own.OnReels);
        if (slices[hit].Jackpot is not null)
        {
            decimal win = slices[hit].WinOf(round, BetOf(round, own));
            round.Offer(JackpotCollect, win, paidApart: false);
            round.HitJackpot(win);
        }
    }
}
