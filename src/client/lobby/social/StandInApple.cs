namespace Kavora.Client;

/// <summary>Plays Apple's side with the account that the build profile names.</summary>
internal sealed class StandInApple(World world, OutsideAccount account) : IAppleSignIn
{
    public void LogIn(Action<AppleCredential?> done) =>
        world.Outside.After(1, () => done(new AppleCredential(account.Id, account.Name, account.Token, account.Token)));
}
