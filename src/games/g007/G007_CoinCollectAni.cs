using System.Numerics;
using static Kavora.Games.G007.G007_SoundSystem;

namespace Kavora.Games.G007;

/// <summary>A coin that flies to its target each time it is switched on, and is gone.</summary>
public sealed class G007_CoinCollectAni : Component
{
    private const float Waits = .5f;
    private const float Hovers = .15f;
    private const float Flies = .5f;
    private const float Size = 72;

    public Vector3 v3PosOri;
    public Vector3 v3PosTarget;
    public bool bInVoltaris;
    public Node tfCoin;
    public EasingMove emCoinAni;
    public EasingScale esCoinAni;

    public G007_CoinCollectAni(Node node)
        : base(node)
    {
        tfCoin = node;
        emCoinAni = new EasingMove(node) { bUseWorldPosition = true };
        esCoinAni = new EasingScale(node);
        node.Picture("kit/coin", -Size / 2, -Size / 2, Size);
        node.Active = false;
    }

    /// <summary>A coin of the respin flies to the win, any other one to the meter.</summary>
    public void SetTargetAndMode(Vector3 target, bool inVTX)
    {
        v3PosTarget = target;
        bInVoltaris = inVTX;
    }

    protected override void OnEnabled()
    {
        v3PosOri = new Vector3(tfCoin.WorldPosition, 0);
        Run(Fly());
    }

    protected override void OnDisabled()
    {
        if (!G007_GameManager.IsOpen)
        {
            return;
        }

        tfCoin.LocalPosition = Vector2.Zero;
        var hub = G007_GameManager.Instance;
        if (bInVoltaris)
        {
            hub.soundSystem.Play(SE.G007_SE_RespinResultFlyIn);
            return;
        }

        hub.coinMeterBar.goFxGift.Active = true;
        hub.soundSystem.Play(SE.G007_SE_SPSymbolFlyIn);
        hub.coinMeterBar.GiftWaitForSecondsDisable();
        World.Log.Info("<color=red>CoinFly Finish</color>", this);
    }

    private IEnumerator<Wait> Fly()
    {
        yield return Waits;
        tfCoin.Angle = 0;
        emCoinAni.vecObjEasing = [new EasingVector3(), new EasingVector3(), new EasingVector3()];
        emCoinAni.SetInformation(0, Hovers, v3PosOri, v3PosOri, false, false);
        emCoinAni.SetInformation(1, Hovers, v3PosOri, v3PosOri, false, false);
        emCoinAni.SetInformationWithCallback(2, Flies, v3PosOri, v3PosTarget, true, false, () => Run(Land()), EaseType.EaseInCubic, EaseType.EaseInCubic);
    }

    private IEnumerator<Wait> Land()
    {
        yield return Wait.EndOfFrame;
        Node.Active = false;
    }
}
