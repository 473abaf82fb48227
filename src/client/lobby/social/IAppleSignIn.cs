namespace Kavora.Client;

/// <summary>What the game needs of Apple's sign-in. None on machines without it.</summary>
public interface IAppleSignIn
{
    void LogIn(Action<AppleCredential?> done);
}

/// <summary>Token and code prove the player's identity and never go to the log. A name comes only with the first sign-in.</summary>
public sealed record AppleCredential(string UserId, string? Nickname, string IdentityToken, string AuthorizationCode);
