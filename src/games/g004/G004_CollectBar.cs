using System.Globalization;
using System.Numerics;
using Sound = Kavora.Games.G004.G004_SoundSystem.Sound;

namespace Kavora.Games.G004;

/// <summary>The coin meter with its count, the sign that locks it and the button that shows the banks.</summary>
public sealed class G004_CollectBar : ICollectBarBase
{
    private const float Way = 100;

    private readonly G004_GameManager _hub;
    private readonly MeterView _view;
    private readonly Label _count;
    private readonly Button _map;
    private readonly OneShot _hit;
    private readonly BetLock _lock;

    public G004_CollectBar(Node on, SlotTheme theme, G004_GameManager hub, Action betRaised)
        : base(new Node(on, "collect-bar").Fill())
    {
        _hub = hub;
        _view = StageKit.Meter(Node, theme, "bank-closed", G004_SlotMainGame.Rows);
        tfMoveObj = new Node(Node, "marker");
        easingMove = new EasingMove(tfMoveObj) { bUseAnchoredPosition3D = true };
        v3PosMax = new Vector3(Way, 0, 0);
        _ = new MeterMotion(_view.Fill, this);
        _hit = OneShotKit.Flash(_view.Start, 23, 23, 160, .5f);
        (_map, _count) = StageKit.Map(Node, theme, G004_SlotMainGame.Rows);
        _map.AddClick(ShowBanks);
        _lock = new BetLock(Node, new Place(380, 112, 520, 40), new Place(60, 517, 490, 40), hub, betRaised);
    }

    public bool isShowLockHint => _lock.IsLocked;

    /// <summary>Where the coins go in, in the world.</summary>
    public Vector2 Mouth => _view.Start.WorldPosition;

    public void FollowBet() => _lock.Follow();

    public void SetMoneyBankGameBtnEnable(bool enabled) => _map.Interactable = _lock.Button.Interactable = enabled;

    public void UpdateCurrentCoinCount(int coins, bool isAtOnce)
    {
        int max = _hub.gameData.Coins.Max;
        SetBarPosition(coins, max, isAtOnce, false);
        _count.Text = string.Create(CultureInfo.InvariantCulture, $"{coins}/{max}");
    }

    public void TakeCoins(int count)
    {
        UpdateCurrentCoinCount(count, false);
        _hit.Play();
        _hub.soundSys.Play(Sound.FlyCoinHitBar);
        var bank = _view.Goal.Node;
        World.Tweens.Kill(bank);
        bank.Stretch = new Vector2(1.12f, .9f);
        World.Tweens.Stretch(bank, Vector2.One, .5f).Eased(Ease.OutElastic);
    }

    private void ShowBanks()
    {
        if (!_hub.barBottomGame.m_bIsAutoSpin)
        {
            _hub.collectionGameUICtrl.OpenMoneyBanksUI(false);
        }
    }
}
