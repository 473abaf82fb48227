/*
 * Animates one coin from its cell to the meter, which advances when a marked coin arrives.
 */
namespace Kavora.Games.G017;

/// <summary>A coin that rises out of its cell and flies into the meter.</summary>
public sealed class G017_CoinCollectAni(Node node, G017_GameManager hub) : FlyingCoin(node)
{
    private const float Waits = .3f;
    private const float Swells = .25f;
    private const float Flies = .6f;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Resting .3, swelling .25 and shrinking .25 end at .8, shortly before the flight ends at
        // .3 + .6 = .9.
        esCoinAni.From(1).Stay(Waits).To(1.2f, Swells, EaseType.EaseInCubic).To(.45f, Swells, EaseType.EaseInCubic);
        Fly(hub.collectBar.Start.WorldPosition, Waits, Flies);
    }

    protected override void Arrive()
    {
        if (bShowBarMove)
        {
            hub.soundSystem.Stop(G017_SoundSystem.Sound.G017_SE_Mark_CollectLine);
            hub.collectBar.Advance();
        }
    }
}
