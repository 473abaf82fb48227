using Google.Protobuf.Collections;

namespace Kavora.Games.G001;

/// <summary>The columns of the jackpot reel, which the client lays itself: blanks and jackpots take turns.</summary>
internal static class JackpotStrip
{
    private const int Faces = 7;
    private const int Middle = Faces / 2;
    private const int Blank = 0;
    private const int Jackpots = 4;

    /// <summary>What the reel turns through from the first spin on.</summary>
    public static Gs.ReelTape Tape()
    {
        var tape = new Gs.ReelTape();
        tape.Symbols.Add(Enumerable.Range(0, 6 * Jackpots).Select(i => New(i % 2 == 0 ? Blank : i / 2 % Jackpots + 1)));
        return tape;
    }

    /// <summary>What the reel lands on, with the jackpot in the middle, or none there.</summary>
    public static RepeatedField<Gs.ReelSymbol> Result(int jackpot, RandomSource random) =>
        Lay(jackpot != 0 ? Blank : Any(random), jackpot, random);

    /// <summary>What the reel shows at rest when the game opens.</summary>
    public static RepeatedField<Gs.ReelSymbol> Idle(int jackpot, RandomSource random) =>
        Lay(jackpot == 0 && random.Range(0, 2) == 1 ? Any(random) : Blank, jackpot, random);

    private static RepeatedField<Gs.ReelSymbol> Lay(int top, int jackpot, RandomSource random)
    {
        var column = new RepeatedField<Gs.ReelSymbol> { New(top) };
        for (int i = 1; i < Faces; i++)
        {
            bool afterJackpot = column[i - 1].Id != Blank;
            column.Add(New(afterJackpot ? Blank : i == Middle && jackpot != 0 ? jackpot : Any(random)));
        }

        return column;
    }

    private static int Any(RandomSource random) => random.Range(1, Jackpots + 1);

    private static Gs.ReelSymbol New(int id) => new() { Id = id };
}
