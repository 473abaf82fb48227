namespace Kavora.Cluster;

/// <summary>A signed-in player's request, with the account as it stands.</summary>
internal sealed record Visit(Call Call, StoreWork Work, Session Session, Account Account)
{
    public Seat Seat => new(Account, Session);
}
