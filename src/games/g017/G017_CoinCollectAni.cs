using System.Numerics;

namespace Kavora.Games.G017;

/// <summary>A coin that rises out of its cell and flies into the meter.</summary>
public sealed class G017_CoinCollectAni(Node node, G017_GameManager hub) : FlyingCoin(node)
{
    private const float Waits = .3f;
    private const float Swells = .25f;
    private const float Flies = .6f;

    private static readonly Vector3 Large = new(1.2f);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        esCoinAni.vecObjEasing = [new EasingVector3(), new EasingVector3(), new EasingVector3()];
        esCoinAni.SetInformation(0, Waits, Vector3.One, Vector3.One, bAutoStart: false, bLoop: false);
        esCoinAni.SetInformation(1, Swells, Vector3.One, Large, bAutoStart: false, bLoop: false, EaseType.EaseInCubic, EaseType.EaseInCubic);
        esCoinAni.SetInformation(2, Swells, Large, new Vector3(.45f), bAutoStart: true, bLoop: false, EaseType.EaseInCubic, EaseType.EaseInCubic);
        Fly(new Vector3(hub.collectBar.Start.WorldPosition, 0), Waits, Flies, EaseType.Linear, EaseType.Linear);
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
