using System.Numerics;

namespace Kavora.Client;

/// <summary>The lobby's top bar, with the player's avatar where games have the way home.</summary>
public partial class BarTopLobby(Node node) : BarTopCommon(node)
{
    private static BarTopLobby? _instance;

    /// <summary>The picture last set; it outlives the lobby.</summary>
    private static Picture? _spriteAvatar;

    [Scene] public Button m_btnAvatar = null!;
    [Scene] public Node m_avatarRect = null!;
    public Vector2 FB_AVATAR_SIZE = new(69);
    public Vector2 NOMAL_AVATAR_SIZE = new(65);

    private Node? _coinNews;

    public static BarTopLobby? Instance => _instance.Exists() ? _instance : null;

    /// <summary>The player is still reading what was told last.</summary>
    public bool IsTelling => _coinNews.Exists();

    /// <summary>Does nothing: the lobby is home already.</summary>
    public override void Btn_Home()
    {
    }

    public void SetFBTexture(Picture? texture)
    {
        if (texture is null)
        {
            World.Log.Info("SetFBTexture IS NULL");
            return;
        }

        ShowAvatar(texture, FB_AVATAR_SIZE);
    }

    public void SetAvatarSprite(Picture? sprite)
    {
        if (sprite is null)
        {
            World.Log.Info("[BarTopLobby]SetAvatarSprite IS NULL");
            return;
        }

        _spriteAvatar = sprite;
        ShowAvatar(sprite, GameManager.Instance?.GetPersonalSystem() is { isFaceBookAvatar: true } ? FB_AVATAR_SIZE : NOMAL_AVATAR_SIZE);
    }

    /// <summary>Says below the balance what coins are that arrive by themselves.</summary>
    public void TellCoins(string text)
    {
        var bubble = _coinNews = TipKit.Bubble(Node, text, 536, 62, 440, 100, below: true).Node.Parent!;
        bubble.Touchable = false;
        bubble.PopIn();
        Run(HideRead(bubble));
    }

    public Picture? GetCurrAvatarSprite() => _spriteAvatar;

    public void SetBtnHome() => ShowHome(true);

    public void SetBtnFB() => ShowHome(false);

    protected override void OnCreated()
    {
        base.OnCreated();
        _instance = this;
    }

    protected override void OnDestroyed()
    {
        _instance = _instance.Is(this) ? null : _instance;
        base.OnDestroyed();
    }

    /// <summary>Time under a popup does not count.</summary>
    private IEnumerator<Wait> HideRead(Node bubble)
    {
        const float Seconds = 6;
        for (float read = 0; read < Seconds; read += PopupLayers.IsClear ? World.Delta : 0)
        {
            yield return Wait.Frame;
        }

        bubble.Destroy();
    }

    private void ShowAvatar(Picture picture, Vector2 size)
    {
        if (m_btnAvatar.Face is { Destroyed: false } face)
        {
            face.Picture = picture;
        }

        m_btnAvatar.Faces = m_btnAvatar.Faces with { Pressed = picture };
        m_avatarRect.SizeDelta = size;
    }

    private void ShowHome(bool home)
    {
        Switch(m_btnHome?.Node, home);
        m_btnAvatar.Node.Active = !home;
    }
}
