/*
 * Shows, bursts and hides a coin of the respin. Cover leads to ShowCoin, which sets picture and
 * text, pops the coin and lights it half a second later; EndCoin bursts it and hides it after the
 * same delay. Both delays run on etWait.
 */
namespace Kavora.Games.G005;

/// <summary>A coin of the respin. Jackpot coins bear their names and no amount; what they pay is known when they are collected.</summary>
public sealed partial class G005_VoltarisCoin : RespinCoin
{
    private const float BurstsAfter = .5f;

    [Scene] public Sprite spCoin = null!;
    [Scene] public Node goOpenEft = null!;
    [Scene] public Node goWhirlEft = null!;
    [Scene] public EasingTimer etWait = null!;
    [Scene] public EasingScale esCoin = null!;

    private G005_GameManager Hub { get; }

    public override void Cover(int symbol, bool hasReturned) => ShowCoin(symbol, hasReturned);

    public void ShowCoin(int id, bool bRecover)
    {
        spCoin.Picture = Hub.spriteStore.listSymbol[id];
        Face.PlaceValue(id);
        // A coin with a name takes no worth here, while a plain one draws it through TakeWorth.
        if (Labels.NameOn(id) is { } name)
        {
            txtCoin.Text = name;
        }
        else
        {
            Hub.spriteStore.DressWorth(txtCoin, id);
            txtCoin.Text = G005_SlotMainGame.CheckCoinNumShow(TakeWorth(id));
        }

        goCoin.Active = true;
        iCoinId = id;
        // A coin that was there before is lit at once instead of after the pop.
        if (bRecover)
        {
            ShowLight();
        }

        // The two steps take .35 and .15 seconds, together BurstsAfter, so the burst comes just as
        // the pop ends.
        esCoin.From(1).To(1.2f, .35f, EaseType.EaseOutQuad).To(1, .15f, EaseType.EaseOutQuad);
        etWait.After(BurstsAfter, () =>
        {
            ShowLight();
            Hub.soundSystem.Play(G005_SoundSystem.Sound.G005_SE_CoinBurst);
        });
    }

    public override void EndCoin() => BoomAndHideCoin();

    public override void HideCoin()
    {
        base.HideCoin();
        goOpenEft.Active = goWhirlEft.Active = false;
    }

    /// <summary>The coin has given its worth away.</summary>
    public void BoomAndHideCoin()
    {
        // Already on since ShowLight, so it is switched off and on to play its clip from the
        // beginning.
        goOpenEft.Active = false;
        goOpenEft.Active = true;
        etWait.After(BurstsAfter, HideCoin);
    }

    private void ShowLight() => goOpenEft.Active = goWhirlEft.Active = true;
}
