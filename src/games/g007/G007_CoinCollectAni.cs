/*
 * Flies one pearl to a target when its node is enabled, and plays the sounds and effects of its
 * landing when the node is disabled. SetTargetAndMode should come before enabling, since the
 * flight reads the target half a second later and the landing reads the mode.
 */
using System.Numerics;
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>The pearl of a shell: in the respin it flies to the win, otherwise to the meter.</summary>
public sealed class G007_CoinCollectAni(Node node, G007_GameManager hub) : FlyingCoin(node, Pearl)
{
    internal const string Pearl = "g007/pearl";

    private const float Waits = .5f;
    private const float Hovers = .3f;
    private const float Flies = .5f;

    public Vector3 v3PosTarget;
    public bool bInVoltaris;

    public void SetTargetAndMode(Vector3 target, bool inVTX)
    {
        v3PosTarget = target;
        bInVoltaris = inVTX;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Run(Fly());
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // The node can also be disabled after the manager has gone, and then there is no meter or
        // sound to play.
        if (!G007_GameManager.IsOpen)
        {
            return;
        }

        if (bInVoltaris)
        {
            hub.soundSystem.Play(SE.G007_SE_RespinResultFlyIn);
            return;
        }

        hub.coinMeterBar.goFxGift.Play();
        hub.soundSystem.Play(SE.G007_SE_SPSymbolFlyIn);
    }

    private IEnumerator<Wait> Fly()
    {
        yield return Waits;
        tfCoin.Angle = 0;
        // This calls the inherited flight with its arguments, not this routine again.
        Fly(v3PosTarget.AsVector2(), Hovers, Flies, EaseType.EaseInCubic);
    }
}
