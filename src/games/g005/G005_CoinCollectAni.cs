/*
 * Runs one coin's flight from the moment its node is enabled: OnEnabled starts the swelling and
 * the flight together, Arrive plays the sound, and OnDisabled may move the meter on.
 */
namespace Kavora.Games.G005;

/// <summary>A coin that swells, spins and flies to the meter.</summary>
public sealed class G005_CoinCollectAni : FlyingCoin
{
    internal const string Coin = "g005/flying-coin";

    private const string Wins = "win";
    private const float Waits = .3f;
    private const float Swells = .25f;
    private const float Flies = .5f;

    private static readonly ClipSet Spins = new("spins", new Clip(Wins, .4f, true, new Track("", Moves.ScaleX, (0, 1), (.2f, .15f), (.4f, 1))));

    private readonly G005_GameManager _hub;

    public G005_CoinCollectAni(Node node, G005_GameManager hub)
        : base(node, Coin)
    {
        _hub = hub;
        _ = new Animator(Face, Spins, Wins);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Both run for .8 seconds: .3 + .25 + .25 for the size, .3 + .5 for the flight.
        esCoinAni.From(1).Stay(Waits).To(1.2f, Swells, EaseType.EaseInCubic).To(.45f, Swells, EaseType.EaseInCubic);
        Fly(_hub.winSymbolAniSystem.tfCoinCollectTarget.WorldPosition, Waits, Flies, EaseType.EaseOutQuad, EaseType.EaseInQuad);
    }

    protected override void Arrive() => _hub.soundSystem.Play(G005_SoundSystem.Sound.G005_SE_MapFeaturePoint);

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // The flag is cleared before the meter moves, so one request advances it once. IsOpen
        // keeps a coin that is disabled after the hub has gone from reaching for the meter.
        if (bShowBarMove && G005_GameManager.IsOpen)
        {
            bShowBarMove = false;
            _hub.collectBar.Advance();
        }
    }
}
