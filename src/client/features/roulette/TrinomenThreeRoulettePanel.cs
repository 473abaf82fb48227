using System.Numerics;

namespace Kavora.Client;

/// <summary>The three wheels. They count in units of the world, so the panel's own scale shows them in pixels.</summary>
public sealed class TrinomenThreeRoulettePanel : Component
{
    private static readonly (float Size, Vector2 Wide, Vector2 Upright)[] Places =
    [
        (290, new Vector2(-414, -56), new Vector2(-200, 356)),
        (370, new Vector2(-72, -16), new Vector2(150, 316)),
        (470, new Vector2(368, 34), new Vector2(0, -250)),
    ];

    public TrinomenRoulette mSmallRoulette;
    public TrinomenRoulette mMediumRoulette;
    public TrinomenRoulette mBigRoulette;

    public TrinomenThreeRoulettePanel(Node node, SoundSys_Trinomen sounds, Action press)
        : base(node)
    {
        var pixels = new Node(node, "wheels") { Scale = new Vector2(1 / World.PixelsPerUnit) };
        mSmallRoulette = Wheel(0);
        mMediumRoulette = Wheel(1);
        mBigRoulette = Wheel(2);
        mSmallRoulette.m_BtnSpin.Next = mMediumRoulette.m_BtnSpin;
        mMediumRoulette.m_BtnSpin.Next = mBigRoulette.m_BtnSpin;

        TrinomenRoulette Wheel(int number)
        {
            var (size, wide, upright) = Places[number];
            var place = new Node(pixels, FormattableString.Invariant($"wheel-{number + 1}"));
            place.OnForm(isUpright => place.Position = isUpright ? upright : wide);
            return new TrinomenRoulette(place, size, number, sounds, press);
        }
    }

    public void Init(bool bIsPurchase)
    {
        Node.Scale = new Vector2(World.PixelsPerUnit);
        Each(wheel => wheel.Init(bIsPurchase));
    }

    public void Open() => Node.Active = true;

    public void Close() => Node.Active = false;

    public void UnlockButton(RouletteType roulette) => Of(roulette)?.Unlock();

    public void LockButton(RouletteType roulette) => Of(roulette)?.Lock();

    public void DisableSpinButton(RouletteType roulette) => Of(roulette)?.DisableBtnSpin();

    public void Set3RouletteColorPoint() => Each(static wheel => wheel.Upgrade());

    public void Spin(RouletteType roulette, int hitCellIndex, Action? OnComplete, bool hasKey) => Of(roulette)?.Spin(hitCellIndex, OnComplete, hasKey);

    /// <summary>From a spin until its wheel stands.</summary>
    public float SecondsOf(RouletteType roulette) => Of(roulette)?.m_RotateTime ?? 0;

    public void DOScale(float target, float time, Action? OnComplete) =>
        World.Tweens.Scale(Node, target, time).Eased(Ease.Linear).OnComplete(OnComplete);

    /// <summary>The slices as the server has them.</summary>
    public void Show(Ts.RoundWheel round)
    {
        for (int i = 0; i < round.Wheels.Count; i++)
        {
            Of((RouletteType)i)?.Show(round.Wheels[i]);
        }
    }

    private TrinomenRoulette? Of(RouletteType roulette) => roulette switch
    {
        RouletteType.SMALL => mSmallRoulette,
        RouletteType.MEDIUM => mMediumRoulette,
        RouletteType.BIG => mBigRoulette,
        _ => null,
    };

    private void Each(Action<TrinomenRoulette> act)
    {
        act(mSmallRoulette);
        act(mMediumRoulette);
        act(mBigRoulette);
    }
}
