using System.Globalization;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G041;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G041_GameData(Node node) : RoundData<Gs.G041ExtraInfo>(node)
{
    public Gs.CommonProgressScreenG041 Progress => progressScreenList?.List.FirstOrDefault()?.ProgressScreenG041 ?? new();

    public override decimal? AverageBet => BetIn(extraInfo.MapGameAvgbet);

    /// <summary>What has opened the wheel of this round.</summary>
    public Gs.CommonHitSlot? WheelHit =>
        (lastHitGameRec?.GetValueOrDefault((int)GameBase)?.ScreenHit?.List ?? []).FirstOrDefault(hit => KindOf(hit) is GameWheel or GameSuper)?.HitSlot;

    /// <summary>No coloured lantern has opened the wheel, but a panel that could hold no more.</summary>
    public bool IsByFullPanel => WheelHit?.WinTable?.Points.Any(cell => cell.Symbol.Id != G041_GameManager.SYMBOL_ID_C1) != true;

    /// <summary>The letters leave the reels in the free games.</summary>
    public bool HasNoLetters => extraInfo.FgExtraInfo?.MainGroupList is [1, ..];

    /// <summary>The reels that are wild in the free games.</summary>
    public IReadOnlyList<int> WildReels => extraInfo.FgExtraInfo is { } games ? games.WildReelIdxList : [];

    /// <summary>The wisps of this spin, each with the wild that it turns into.</summary>
    public IEnumerable<Gs.SymbolPoint> CollectedWilds =>
        from action in extraInfo.ReelActionList?.List ?? []
        where action.ReelActionChange?.BeforeID.Any(G041_GameManager.IsWild) == true
        from change in action.ReelActionChange.ActSymbolList
        select change.SymbolLoc;

    /// <summary>How often a wild counts, from the text that its symbol carries: a record, or a bare number.</summary>
    public static int XOddsOf(string extraInfo) =>
        int.TryParse(extraInfo, CultureInfo.InvariantCulture, out int number) ? number : (int)SymbolInfo.Read(extraInfo).Coins("XOdds");

    /// <summary>The cells of a list of thrown wilds; its first entry is none.</summary>
    public static List<Gs.CommonBuffCell> HitsIn(Gs.CommonBuffList? buffs) =>
        [.. (buffs?.List ?? []).Skip(1).Select(buff => buff.Cell).OfType<Gs.CommonBuffCell>()];

    /// <summary>The game that a hit has opened.</summary>
    public static Gs.EnumGameType KindOf(Gs.CommonHit hit) => (hit.HitSlot?.Base ?? hit.HitBase)?.GameType ?? GameNone;

    /// <summary>What a panel holds after the last spin, by the id of its wild.</summary>
    public int WildsOf(int wild) => Progress.RunSymbolSave?.SymbolIdMap.GetValueOrDefault(wild) ?? 0;

    public override void Take(Gs.G041ExtraInfo? info)
    {
        base.Take(info);
        TakePrizes(extraInfo.JpBaseEachPrize, extraInfo.JpRandEachPrize);
    }
}
