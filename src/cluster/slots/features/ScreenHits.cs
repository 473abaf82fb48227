namespace Kavora.Cluster;

internal static class ScreenHits
{
    /// <summary>Tells the cells that have won something, as clients look them up.</summary>
    /// <param name="round">Its reply holds them.</param>
    /// <param name="game">Where they have won.</param>
    /// <param name="feature">What they have won.</param>
    /// <param name="cells">With the symbols on them, where those pay.</param>
    public static Gs.GlobalHitList TellHit(this Round round, Gs.EnumGameType game, Gs.EnumGameType feature, IEnumerable<Gs.SymbolPoint> cells)
    {
        var hit = new Gs.CommonHitSlot { Base = new() { GameType = feature }, WinTable = new() { Points = { cells } } };
        return round.Reply.LastHitGameRec[(int)game] = new() { ScreenHit = new() { List = { new Gs.CommonHit { HitType = Gs.EnumHitType.HitSlot, HitSlot = hit } } } };
    }
}
