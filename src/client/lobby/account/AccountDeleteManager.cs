namespace Kavora.Client;

/// <summary>The player's wish to have the account deleted.</summary>
public partial class AccountDeleteManager
{
    private static AccountDeleteManager? _instance;

    public static AccountDeleteManager Instance => _instance ??= new AccountDeleteManager();

    public Ts.PlayerSelfDelete? PlayerSelfDelete { get; private set; }

    public void SetPlayerSelfDelete(Ts.PlayerSelfDelete record) => PlayerSelfDelete = record;
}
