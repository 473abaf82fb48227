using Google.Protobuf.Collections;

namespace Kavora.Client;

/// <summary>
/// The round of a machine with features. Its own record comes in at one door, from the entry, a spin and a collect alike.
/// </summary>
public abstract class RoundData(Node node) : ISlotGameData(node)
{
    /// <summary>How many free games were played and how many there are. Until the next ones begin, it may still tell of earlier ones.</summary>
    public Gs.CommonFreeGameInfo FreeCount { get; protected set; } = new();

    /// <summary>Bets at which meter and map work, lowest first.</summary>
    public List<decimal> vecFeatureBet { get; set; } = [];

    /// <summary>
    /// The average by which features pay that are <see cref="ISpecialGameInterface.IsAtAverage"/>, as the machine's record tells it; none where it
    /// does not. Jackpots and rule pages go by it.
    /// </summary>
    public virtual decimal? AverageBet => null;

    /// <summary>What each further coin of a jackpot pays in the respin, the smallest first.</summary>
    public List<string> vecVoltarisBaseJp = [];

    /// <summary>What the first coin of a jackpot pays in the respin, and the jackpot bars show.</summary>
    public List<string> vecVoltarisRandJp = [];

    /// <summary>Where the player stands on the map, and what its meter counts; at the start until a reply tells it.</summary>
    public Gs.CommonProgressScreenMap MapProgress { get; private set; } = new() { RunData = new(), EndData = new() { CollectMaxCount = 1 } };

    /// <summary>The lights that have been won, dark until a reply tells them.</summary>
    public Gs.CommonProgressScreenLight Lights { get; private set; } = new();

    /// <summary>Whether a win of this kind waits to be collected. Without a win the kind may be left from an earlier one.</summary>
    public bool HasToCollect(Gs.EnumCollectGameType kind) => collectGameType == kind && decCollectGameWin > 0;

    /// <summary>Something else has won than the scatters, which show themselves again with what they lead to.</summary>
    public bool HasWinsBeside(int scatter) => winAllFacePos?.Points.Any(cell => cell.Symbol?.Id != scatter) == true;

    /// <summary>What a coin of a jackpot wins in the respin; 0 where the server has not told it, though what is collected is right all the same.</summary>
    /// <param name="jackpot">0 is the smallest.</param>
    /// <param name="isFirst">No coin of this jackpot has been counted before.</param>
    public decimal PrizeOf(int jackpot, bool isFirst = true) =>
        ServerNumber.DecimalIn((isFirst ? vecVoltarisRandJp : vecVoltarisBaseJp).ElementAtOrDefault(jackpot) ?? "") ?? 0;

    /// <summary>
    /// An average bet as the server wrote it. Some servers leave other things in its place, so only what the player could have bet is taken
    /// for one.
    /// </summary>
    protected static decimal? BetIn(string coins) =>
        ServerNumber.DecimalIn(coins) is { } bet && GameData.Instance.GetGameSlotDataManager().listFinalBets is [var least, .., var most] && bet >= least && bet <= most
            ? bet
            : null;

    /// <summary>What won a feature in a game; without a name the free game, or more free spins when it was won in that game.</summary>
    public Gs.WinSPGame? TriggerOf(Gs.EnumGameType game, Gs.EnumGameType feature = Gs.EnumGameType.GameFree) => TriggersOf(game, feature).FirstOrDefault();

    /// <summary>The cells of all hits that won a feature in a game, where several can win it at once.</summary>
    public Gs.WinScreenTable TriggerCellsOf(Gs.EnumGameType game, Gs.EnumGameType feature = Gs.EnumGameType.GameFree) =>
        new() { Points = { TriggersOf(game, feature).SelectMany(one => one.HitWinTable?.Points ?? []) } };

    /// <summary>The cells that have won a feature in a game; without a feature, whatever was hit there.</summary>
    public Gs.WinScreenTable? LastHitCellsOf(Gs.EnumGameType game, Gs.EnumGameType? feature = null) =>
        lastHitGameRec?.GetValueOrDefault((int)game)?.ScreenHit?.List
            .FirstOrDefault(hit => hit.HitSlot is { } slot && (feature is null || slot.Base?.GameType == feature))?.HitSlot.WinTable;

    private IEnumerable<Gs.WinSPGame> TriggersOf(Gs.EnumGameType game, Gs.EnumGameType feature) =>
        mapWinSpGame?.GetValueOrDefault((int)game)?.WinSpGames.Where(one => one.HitGame == feature) ?? [];

    /// <summary>Takes the machine's own record out of a reply.</summary>
    public abstract void TakeRecord(Gs.IMachineReply reply);

    /// <summary>Counts the free games that come next from 0, though the server may still count earlier ones.</summary>
    public void CountAnew(Gs.CommonFreeGameInfo games)
    {
        if (games.CurrRound > 0)
        {
            (games.CurrRound, games.CurrGame) = (0, nextGameType);
        }
    }

    /// <summary>Takes over the bets at which meter and map work. A reply that leaves them out changes nothing.</summary>
    public void TakeFeatureBets(Gs.PlayerUpdInfo? player)
    {
        if (player is { MachineFeatureBet.Count: > 0 })
        {
            vecFeatureBet = [.. player.MachineFeatureBet.Select(ServerNumber.Decimal)];
        }
    }

    /// <summary>Takes over where the player stands on the map. What a reply leaves out stays as it was.</summary>
    protected void TakeMapProgress()
    {
        if (progressScreenList is { List: [{ ProgressScreenMap: { } map }, ..] })
        {
            MapProgress = new() { RunData = map.RunData ?? MapProgress.RunData, EndData = map.EndData ?? MapProgress.EndData };
        }
    }

    /// <summary>Takes over the lights that have been won. A reply that does not tell them changes nothing.</summary>
    protected void TakeLights() =>
        Lights = progressScreenList?.List.FirstOrDefault(static screen => screen.ProgressScreenLight is not null)?.ProgressScreenLight ?? Lights;

    /// <summary>Takes over what coins of jackpots pay in the respin. Prizes that a reply leaves out stay as they were.</summary>
    public void TakePrizes(RepeatedField<string> further, RepeatedField<string> first)
    {
        if (further.Count > 0)
        {
            vecVoltarisBaseJp = [.. further];
        }

        if (first.Count > 0)
        {
            vecVoltarisRandJp = [.. first];
        }
    }
}
