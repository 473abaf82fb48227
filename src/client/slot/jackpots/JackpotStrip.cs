using Google.Protobuf.Collections;

namespace Kavora.Client;

/// <summary>The columns of a jackpot reel, which the client lays itself: blanks and prizes take turns.</summary>
/// <param name="prizes">Their symbols, in the order of the tape.</param>
public sealed class JackpotStrip(params int[] prizes)
{
    private const int Faces = 7;
    private const int Middle = Faces / 2;
    private const int Blank = 0;
    private const int Repeats = 3;

    /// <summary>A reel with nothing but the four jackpots.</summary>
    public static readonly JackpotStrip OfJackpots = new(1, 2, 3, 4);

    /// <summary>What the reel turns through from the first spin on.</summary>
    public Gs.ReelTape Tape() => new()
    {
        Symbols = { Enumerable.Range(0, 2 * Repeats * prizes.Length).Select(i => New(i % 2 == 0 ? Blank : prizes[i / 2 % prizes.Length])) },
    };

    /// <summary>What the reel lands on, with the prize in the middle, or none there.</summary>
    public RepeatedField<Gs.ReelSymbol> Result(int prize, RandomSource random) => Lay(prize != Blank ? Blank : Any(random), prize, random);

    /// <summary>What the reel shows at rest when the game opens.</summary>
    public RepeatedField<Gs.ReelSymbol> Idle(int prize, RandomSource random) =>
        Lay(prize == Blank && random.Range(0, 2) == 1 ? Any(random) : Blank, prize, random);

    private static Gs.ReelSymbol New(int id) => new() { Id = id };

    private RepeatedField<Gs.ReelSymbol> Lay(int top, int prize, RandomSource random)
    {
        var column = new RepeatedField<Gs.ReelSymbol> { New(top) };
        for (int i = 1; i < Faces; i++)
        {
            bool afterPrize = column[i - 1].Id != Blank;
            column.Add(New(afterPrize ? Blank : i == Middle && prize != Blank ? prize : Any(random)));
        }

        return column;
    }

    private int Any(RandomSource random) => prizes[random.Range(0, prizes.Length)];
}
