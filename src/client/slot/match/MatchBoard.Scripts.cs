namespace Kavora.Client;

/// <summary>Scripts read here how many picked pieces have shown each jackpot.</summary>
public sealed partial class MatchBoard
{
    public int MiniCount => Found(0);

    public int MinorCount => Found(1);

    public int MajorCount => Found(2);

    public int GrandCount => Found(3);

    private int Found(int jackpot) => Pieces.Count(piece => piece.IsTaken && piece.m_iObjResult == jackpot);
}
