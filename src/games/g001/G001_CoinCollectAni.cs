using System.Numerics;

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
        esCoinAni.vecObjEasing = [new EasingVector3(), new EasingVector3(), new EasingVector3(), new EasingVector3()];
        Scale(0, Leap, 1, 1.1f, EaseType.Linear);
        Scale(1, Leap, 1.1f, 1, EaseType.Linear);
        Scale(2, Swell, 1, 1.2f, EaseType.EaseInCubic);
        Scale(3, Swell, 1.2f, .45f, EaseType.EaseInCubic);
        erCoinAni.vecObjEasing = [new EasingVector3(), new EasingVector3()];
        erCoinAni.SetInformation(0, 2 * Leap, Vector3.Zero, Vector3.Zero, bAutoStart: true, bLoop: false);
        erCoinAni.SetInformation(1, Flight, Vector3.Zero, new Vector3(0, 0, -360), bAutoStart: true, bLoop: false);
        var goal = new Vector3(_hub.winSymbolAniSystem.tfCoinCollectTarget.WorldPosition, 0);
        Fly(goal, 2 * Leap, Flight, EaseType.EaseInCubic, EaseType.EaseInCubic);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (bShowBarMove && G001_GameManager.IsOpen)
        {
            bShowBarMove = false;
            _hub.coinCollectBar.Advance();
        }
    }

    private void Scale(int segment, float seconds, float from, float to, EaseType ease) =>
        esCoinAni.SetInformation(segment, seconds, new Vector3(from), new Vector3(to), bAutoStart: true, bLoop: false, ease, ease);
}
