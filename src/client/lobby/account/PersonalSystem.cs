namespace Kavora.Client;

/// <summary>Keeps the player's avatar. Other pictures come through the scripts from <see cref="Avatars"/>.</summary>
public partial class PersonalSystem(Node node) : Component(node)
{
    private const string SMALL_AVATAR_SUFFIX = "_90x90";
    private const string Model = "Model_PersonalInfoData";

    private Picture? _spriteCurrAvatar;
    private Picture? _spriteSmallCurrAvatar;

    /// <summary>From the wish to announce a new avatar until its popup has closed.</summary>
    public bool isNewPersonalPopping { get; private set; }

    public bool isFaceBookAvatar { get; private set; }

    public Picture? sprite_GetCurrAvatar() => _spriteCurrAvatar;

    public Picture? spriteSmall_GetCurrAvatar() => _spriteSmallCurrAvatar;

    public void SetCurrAvatar(Picture? sprite) => _spriteCurrAvatar = sprite;

    public void SetSmallCurrAvatar(Picture? sprite) => _spriteSmallCurrAvatar = sprite;

    public void SetisFaceBookAvatar(bool isFacebook) => isFaceBookAvatar = isFacebook;

    public Picture? sprite_GetAvatar(string avatarId) =>
        HotfixManager.Get<Func<string, Picture?>>(Model, $"{Model}.Instance.GetAvatarIDSpriteForClient")(avatarId);

    public Picture? spriteSmall_GetAvatar(string avatarId)
    {
        string id = avatarId.EndsWith(SMALL_AVATAR_SUFFIX, StringComparison.Ordinal) ? avatarId : avatarId + SMALL_AVATAR_SUFFIX;
        return HotfixManager.Get<Func<string, Picture?>>(Model, $"{Model}.Instance.GetAvatarIDSmallSpriteForClient")(id);
    }

    public void CheckHaveNewPersonalForLevelUp() => HotfixManager.Run(Model, $".{Model}.Instance.UpdateNewAtavarInfo()");

    /// <summary>Announces a new avatar once nothing else is shown.</summary>
    public void ShowNewPersonal()
    {
        isNewPersonalPopping = true;
        Run(WaitShowNewPersonal());
    }

    public void CreateNewPersonal() => HotfixManager.Run("Controller_PersonalInfoMain", ".Controller_PersonalInfoMain.Instance.CreateNewAvatarUI()");

    public void OnCloseNewPersonal()
    {
        isNewPersonalPopping = false;
        PopupManager.GetInstance().OnDismissUI(nameof(CreateNewPersonal));
    }

    private IEnumerator<Wait> WaitShowNewPersonal()
    {
        yield return Wait.While(() => GameManager.Instance!.GetStampSystem().IsStampPopping);
        PopupManager.GetInstance().Request(new PendingUI { Rank = PopupRank.Question, Show = Announce });
    }

    /// <summary>Shows the popup of a new avatar. The scripts may close it before this call returns.</summary>
    private bool Announce()
    {
        PopupManager.GetInstance().OnShowUI(nameof(CreateNewPersonal));
        CreateNewPersonal();
        return true;
    }
}
