/*
 * Keeps the meter's bar, the printed count and the map button in step with the game data. Open,
 * and RoundEnds after a feature, write the stored count at once, while TakeCoins lets the bar move
 * and adds flashes and a sound. A change of the lock decides whether the reels show their coins.
 * SpinBegins turns the map and intro buttons off, and RoundEnds turns them on again.
 */
using System.Numerics;
using Sound = Kavora.Games.G004.G004_SoundSystem.Sound;

namespace Kavora.Games.G004;

/// <summary>The coin meter with its count and the button that shows the banks.</summary>
public sealed class G004_CollectBar : BetLockedMeter
{
    private static readonly Clip Glow = new("glow", .9f, false, new Track("", Moves.Alpha, (0, 0), (.15f, .85f), (.9f, 0)));

    private readonly G004_GameManager _hub;
    private readonly Label _count;
    private readonly Button _map;
    private readonly OneShot _coinHitEfx;
    private readonly OneShot _coinBarEfx;
    private readonly OneShot _unlockParticleEfx;

    public G004_CollectBar(Node on, SlotStage stage, G004_GameManager hub)
        : base(on, stage, hub, "bank-closed", new LockStyle())
    {
        _hub = hub;
        _coinHitEfx = OneShotKit.Flash(Start, 23, 23, 160, .5f);
        _coinBarEfx = new OneShot(new Image(new Node(Fill.Child("meter-fill")!, "glow").Fill(), World.Art.White) { Color = Color.Hex(0xFFF3B0) }.Node, Glow);
        _unlockParticleEfx = OneShotKit.Sweep(Fill, 0, 7, 560);
        (_map, _count) = StageKit.Map(Node, stage.Theme, stage.Rows);
        // With false the map opens only to be looked at: no bank can be chosen outside a visit.
        _map.AddClick(() => _hub.collectionGameUICtrl.OpenMoneyBanksUI(false));
        Lock.Changed += _ => CheckEnableToCollectCoin();
    }

    public bool isShowLockHint => bCoinHintIsShow;

    /// <summary>The coins that the meter shows.</summary>
    public int Count { get; private set; }

    /// <summary>Where the coins go in, in the world.</summary>
    public Vector2 Mouth => Start.WorldPosition;

    public override void Open(bool hasReturned)
    {
        UpdateCurrentCoinCount(_hub.gameData.Coins, true);
        // After a return the buttons stay off until RoundEnds enables them.
        SetMoneyBankGameBtnEnable(!hasReturned);
    }

    public override void SpinBegins() => SetMoneyBankGameBtnEnable(false);

    /// <summary>The last coins may still fly, but after a feature the count is the server's again.</summary>
    public override void RoundEnds()
    {
        if (_hub.gameData.currentGameType != Gs.EnumGameType.GameBase)
        {
            UpdateCurrentCoinCount(_hub.gameData.Coins, true);
        }

        SetMoneyBankGameBtnEnable(true);
    }

    /// <summary>
    /// Takes the new total, not the coins added. Count and the text change at once, even when the
    /// bar still has to move.
    /// </summary>
    public void UpdateCurrentCoinCount(int coins, bool isAtOnce)
    {
        // The maximum starts at 1 and is replaced only by numbers above 0, so the bar is never
        // measured against zero.
        int max = _hub.gameData.coinProgressMax;
        SetBarPosition(coins, max, isAtOnce, false);
        Count = coins;
        _count.Text = FormattableString.Invariant($"{coins}");
    }

    /// <summary>
    /// Expects the total after the coins have landed: with 12 shown and 3 more arriving, the caller
    /// passes 15.
    /// </summary>
    public void TakeCoins(int count)
    {
        UpdateCurrentCoinCount(count, false);
        _coinHitEfx.Play();
        _coinBarEfx.Play();
        _hub.soundSys.Play(Sound.FlyCoinHitBar);
        imgMapSymbol.Node.Bump(1.12f, .5f);
    }

    protected override void HideCoinHint(bool bImmediately)
    {
        base.HideCoinHint(bImmediately);
        // The sweep over the bar belongs to an unlocking that is seen; a hint hidden at once goes
        // without it.
        if (!bImmediately)
        {
            _unlockParticleEfx.Play();
        }
    }

    /// <summary>Coins come with a bet that fills the meter, and with no other.</summary>
    private void CheckEnableToCollectCoin() => _hub.reelMgr.m_vecReel.ForEach(reel => reel.showSubObj = !isShowLockHint);

    private void SetMoneyBankGameBtnEnable(bool enabled) => _map.Interactable = btnCoinIntro.Interactable = enabled;
}
