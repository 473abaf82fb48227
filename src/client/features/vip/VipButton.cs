/*
 * Keeps the badge in step with the player's level by listening to OnVipLevelUp from the first
 * frame until it is destroyed. A press calls up the VIP panel, or switches one that is already up
 * with ShowVipGroup.
 */
namespace Kavora.Client;

/// <summary>The lobby's VIP badge: it shows the player's level and opens the panel.</summary>
public class VipButton(Node node) : Component(node)
{
    [Scene] public Image m_VipImage = null!;

    /// <summary>The badges, one for each level.</summary>
    public List<Picture> vipSprites = [];

    private GameManager? _gameManager;
    private UIControlSystem? _screens;
    private PlayerData? _player;

    public void Btn_ShowVipPanel()
    {
        // Presses before the first frame are ignored, as the screen system is not known yet.
        if (_screens is null)
        {
            return;
        }

        if (!_screens.IsCallUI(UIControl.VIP_PANEL))
        {
            _screens.CallUI(UIControl.VIP_PANEL);
        }
        else if (_screens.GetCurrentUIManager<VipPanelPrefabManager>(UIControl.VIP_PANEL)?.vipPanelMgr is { Destroyed: false } panel)
        {
            panel.ShowVipGroup();
        }
    }

    protected override void OnFirstFrame()
    {
        _gameManager = GameManager.Instance;
        _screens = _gameManager?.GetUIControlSystem();
        _player = PlayerData.Instance;
        SetVipSprite();
        _player.OnVipLevelUp += SetVipSprite;
    }

    protected override void OnDestroyed()
    {
        // Null if the badge goes before its first frame. Otherwise the handler must be taken off,
        // or PlayerData would keep calling a destroyed badge.
        if (_player is not null)
        {
            _player.OnVipLevelUp -= SetVipSprite;
        }
    }

    private void SetVipSprite()
    {
        // Level 1 takes index 0. Level 0, or a level beyond the list, leaves the present picture
        // as it is.
        if (_player?.vipInfo is { Lv: > 0 } vip && vip.Lv <= vipSprites.Count)
        {
            m_VipImage.Picture = vipSprites[(int)vip.Lv - 1];
        }
    }
}
