using System.Numerics;

namespace Kavora.Games.G027;

/// <summary>An egg that swells on its cell and flies into the meter.</summary>
public sealed class G027_EggCollectAni(Node node, G027_GameManager hub) : FlyingCoin(node, "g027/egg-teal")
{
    private const float Swells = .2f;
    private const float Flies = .3f;

    private static readonly Vector3 Big = new(1.2f);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        esCoinAni.vecObjEasing = [new EasingVector3(), new EasingVector3()];
        esCoinAni.SetInformation(0, Swells, Vector3.One, Big, bAutoStart: false, bLoop: false);
        esCoinAni.SetInformation(1, Flies, Big, Vector3.Zero, bAutoStart: true, bLoop: false);
        Fly(new Vector3(hub.collectBar.Start.WorldPosition, 0), Swells, Flies, EaseType.Linear, EaseType.Linear);
    }

    protected override void Arrive()
    {
        if (bShowBarMove)
        {
            hub.collectBar.Advance();
        }
    }
}
