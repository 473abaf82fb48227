namespace Kavora.Client;

/// <summary>A sector of a prize wheel: its place in the server's list, which is also that of its picture, and its first prize.</summary>
public class PrizeWithId
{
    public int Id;
    public Gs.Prize Prize = new();
}
