namespace Kavora.Cluster;

/// <summary>A signed-in player's request, with the account as it stands.</summary>
internal sealed record PlayerRequest(Call Call, Transaction Transaction, Session Session, Account Account)
{
    public Seat Seat => new(Account, Session);
}
