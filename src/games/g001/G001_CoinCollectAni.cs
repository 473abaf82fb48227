/*
 * Animates a collected coin from the moment it is enabled, and moves the meter on when it is
 * disabled.
 */
namespace Kavora.Games.G001;

/// <summary>A coin that leaps from its pig, turns over once and flies into the meter.</summary>
public sealed class G001_CoinCollectAni : FlyingCoin
{
    private const float Leap = .15f;
    private const float Swell = .25f;
    private const float Flight = .5f;

    public EasingRotate erCoinAni;

    private readonly G001_GameManager _hub;

    public G001_CoinCollectAni(Node node, G001_GameManager hub)
        : base(node) => (erCoinAni, _hub) = (new EasingRotate(node), hub);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        tfCoin.Angle = 0;
        // The four steps last .15 + .15 + .25 + .25 = .8 seconds, just as long as the wait of .3
        // and the flight of .5 below.
        esCoinAni.From(1).To(1.1f, Leap).To(1, Leap).To(1.2f, Swell, EaseType.EaseInCubic).To(.45f, Swell, EaseType.EaseInCubic);
        erCoinAni.From(0).Stay(2 * Leap).To(-360, Flight);
        Fly(_hub.winSymbolAniSystem.tfCoinCollectTarget.WorldPosition, 2 * Leap, Flight, EaseType.EaseInCubic);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // The flag is cleared before the meter advances, so one coin counts once, and a coin
        // without it leaves the meter alone.
        if (bShowBarMove && G001_GameManager.IsOpen)
        {
            bShowBarMove = false;
            _hub.coinCollectBar.Advance();
        }
    }
}
