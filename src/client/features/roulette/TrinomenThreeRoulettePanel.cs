using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// The three wheels. The one that plays stands before the others, which wait or rest in the dark beside it. They count in units of the
/// world, so the panel's own scale shows them in pixels.
/// </summary>
public sealed class TrinomenThreeRoulettePanel : Component
{
    private const float Size = 500;
    private const float StepSeconds = .6f;

    /// <summary>Places on the wide screen: of the wheel that plays, and of those at its left and its right.</summary>
    private static readonly (Vector2 Place, float Scale)[] Wide = [(new Vector2(0, 18), 1), (new Vector2(-400, -50), .58f), (new Vector2(400, -50), .58f)];
    private static readonly (Vector2 Place, float Scale)[] Upright = [(new Vector2(0, -170), 1.22f), (new Vector2(-180, 320), .58f), (new Vector2(180, 320), .58f)];

    public TrinomenRoulette mSmallRoulette;
    public TrinomenRoulette mMediumRoulette;
    public TrinomenRoulette mBigRoulette;

    private readonly Node[] _places = new Node[3];

    /// <summary>The light behind all wheels, which falls on none of those that wait.</summary>
    private readonly Node _light;

    /// <summary>The shade between the wheel that plays and all else.</summary>
    private readonly Node _night;
    private int _playing;

    public TrinomenThreeRoulettePanel(Node node, SoundSys_Trinomen sounds, Action press)
        : base(node)
    {
        var pixels = new Node(node, "wheels") { Scale = new Vector2(1 / World.PixelsPerUnit) };
        _light = new Node(pixels, "light");
        EffectKit.WinLight(_light, 0, 0, 1000, 1000);
        EffectKit.WinBeams(_light, 0, 0, 1000, 1);
        _night = new Node(pixels, "night") { SizeDelta = new Vector2(4000) };
        _ = new Image(_night, World.Art.White) { Color = PanelKit.Dark.Fade(.5f) };
        mSmallRoulette = Wheel(0);
        mMediumRoulette = Wheel(1);
        mBigRoulette = Wheel(2);
        mSmallRoulette.m_BtnSpin.Next = mMediumRoulette.m_BtnSpin;
        mMediumRoulette.m_BtnSpin.Next = mBigRoulette.m_BtnSpin;
        node.OnForm(_ => Arrange(0));

        TrinomenRoulette Wheel(int number)
        {
            _places[number] = new Node(pixels, FormattableString.Invariant($"wheel-{number + 1}"));
            return new TrinomenRoulette(_places[number], Size, number, sounds, press);
        }
    }

    public void Init(bool bIsPurchase)
    {
        Node.Scale = new Vector2(World.PixelsPerUnit);
        Each(wheel => wheel.Init(bIsPurchase));
        _playing = 0;
        Arrange(0);
    }

    public void Open() => Node.Active = true;

    public void Close() => Node.Active = false;

    /// <summary>Unlocks a wheel's button; the wheel comes forward.</summary>
    public void UnlockButton(RouletteType roulette)
    {
        Of(roulette)?.Unlock();
        if (_playing != (int)roulette)
        {
            _playing = (int)roulette;
            Arrange(StepSeconds);
        }
    }

    public void LockButton(RouletteType roulette) => Of(roulette)?.Lock();

    public void DisableSpinButton(RouletteType roulette) => Of(roulette)?.DisableBtnSpin();

    public void Set3RouletteColorPoint() => Each(static wheel => wheel.Upgrade());

    public void Spin(RouletteType roulette, int hitCellIndex, Action? OnComplete, bool hasKey) => Of(roulette)?.Spin(hitCellIndex, OnComplete, hasKey);

    /// <summary>Seconds from a spin until its wheel stands.</summary>
    public float SecondsOf(RouletteType roulette) => Of(roulette)?.m_RotateTime ?? 0;

    public void DOScale(float target, float time, Action? OnComplete)
    {
        // Smaller than the screen, the night would show its edges.
        World.Tweens.Fade(_night, 0, time / 2);
        World.Tweens.Scale(Node, target, time).Eased(Ease.Linear).OnComplete(OnComplete);
    }

    /// <summary>The slices as the server has them.</summary>
    public void Show(Ts.RoundWheel round)
    {
        for (int i = 0; i < round.Wheels.Count; i++)
        {
            Of((RouletteType)i)?.Show(round.Wheels[i]);
        }
    }

    private void Arrange(float seconds)
    {
        var seats = World.Screen.Upright ? Upright : Wide;
        int aside = 1;
        for (int i = 0; i < _places.Length; i++)
        {
            var (place, scale) = seats[i == _playing ? 0 : aside++];
            World.Tweens.Kill(_places[i]);
            if (seconds > 0)
            {
                World.Tweens.Move(_places[i], place, seconds).Eased(Ease.InOut);
                World.Tweens.Scale(_places[i], scale, seconds).Eased(Ease.InOut);
            }
            else
            {
                _places[i].Position = place;
                _places[i].Scale = new Vector2(scale);
            }
        }

        _light.Position = seats[0].Place;
        _light.Scale = new Vector2(seats[0].Scale);
        _night.SiblingIndex = _places.Length + 1;
        _places[_playing].SiblingIndex = _places.Length + 1;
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
