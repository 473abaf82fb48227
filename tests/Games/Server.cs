namespace Kavora.Tests.Games;

/// <summary>Whom a row of a machine's table is played against; see <see cref="OtherServer"/>.</summary>
[Flags]
public enum Server
{
    Ours = 1,
    Barest = 2,
    Careless = 4,
    Liberal = 8,
    Others = Barest | Careless | Liberal,
}
