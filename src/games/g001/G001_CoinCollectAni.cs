using System.Numerics;

namespace Kavora.Games.G001;

/// <summary>A coin that leaps from its pig into the meter each time it is switched on. Scales count in units of the world.</summary>
public sealed class G001_CoinCollectAni(Node node) : Component(node)
{
    private const float Leap = .15f;
    private const float Swell = .25f;
    private const float Flight = .5f;

    public Vector3 v3PosOri;

    [Scene]
    public EasingMove emCoinAni = null!;

    [Scene]
    public EasingScale esCoinAni = null!;

    [Scene]
    public EasingRotate erCoinAni = null!;

    /// <summary>Moves the meter when it arrives.</summary>
    public bool bShowBarMove;

    public Node tfCoin = node;

    protected override void OnEnabled()
    {
        v3PosOri = new Vector3(tfCoin.LocalPosition, 0);
        tfCoin.Angle = 0;
        esCoinAni.vecObjEasing = Segments(4);
        Scale(0, Leap, 100, 110, EaseType.Linear);
        Scale(1, Leap, 110, 100, EaseType.Linear);
        Scale(2, Swell, 100, 120, EaseType.EaseInCubic);
        Scale(3, Swell, 120, 45, EaseType.EaseInCubic);
        var goal = new Vector3(G001_GameManager.Instance.winSymbolAniSystem.tfCoinCollectTarget.LocalPosition, 0);
        erCoinAni.vecObjEasing = Segments(3);
        emCoinAni.vecObjEasing = Segments(3);
        for (int i = 0; i < 2; i++)
        {
            erCoinAni.SetInformation(i, Leap, Vector3.Zero, Vector3.Zero, true, false);
            emCoinAni.SetInformation(i, Leap, v3PosOri, v3PosOri, true, false);
        }

        erCoinAni.SetInformation(2, Flight, Vector3.Zero, new Vector3(0, 0, -360), true, false);
        emCoinAni.SetInformationWithCallback(2, Flight, v3PosOri, goal, true, false, () => Run(Land()), EaseType.EaseInCubic, EaseType.EaseInCubic);
    }

    protected override void OnDisabled()
    {
        if (!G001_GameManager.IsOpen)
        {
            return;
        }

        tfCoin.LocalPosition = new Vector2(v3PosOri.X, v3PosOri.Y);
        if (bShowBarMove)
        {
            bShowBarMove = false;
            G001_GameManager.Instance.coinCollectBar.TakeCoins();
        }
    }

    private static List<EasingVector3> Segments(int count) => [.. Enumerable.Range(0, count).Select(_ => new EasingVector3())];

    private void Scale(int segment, float seconds, float from, float to, EaseType ease) =>
        esCoinAni.SetInformation(segment, seconds, new Vector3(from), new Vector3(to), true, false, ease, ease);

    private IEnumerator<Wait> Land()
    {
        yield return Wait.EndOfFrame;
        Node.Active = false;
    }
}
