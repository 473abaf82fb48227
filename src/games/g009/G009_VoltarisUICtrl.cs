using System.Numerics;

namespace Kavora.Games.G009;

/// <summary>The message over the respin's board: the spins that are left, then the award that the ingots fly into.</summary>
public sealed class G009_VoltarisUICtrl
{
    public const float FlightTime = .3f;

    private readonly G009_GameManager _hub;
    private readonly SpinsLeftSign _sign;
    private readonly WinSign _award;
    private readonly Picture _ingot;
    private readonly Particles _remainingNumberParticle;
    private readonly Particles _boardHitEfx;
    private readonly Particles _cellSparks;
    private readonly OneShot _jackpotShine;
    private readonly Flights _flights;

    /// <param name="onBoard">Where the signs stand: a passage lies over it.</param>
    public G009_VoltarisUICtrl(Node screen, Node onBoard, SlotTheme theme, G009_GameManager hub)
    {
        _hub = hub;
        _sign = SpinsLeftSign.Build(onBoard);
        _remainingNumberParticle = Crackle(Behind(_sign.Many, 262, 20), theme);
        _ingot = screen.World.Art[theme.Own("ingot")];
        _award = WinSign.Build(onBoard, _ingot.Name);
        _boardHitEfx = Crackle(Behind(_award.Node, 330, 29), theme);
        _cellSparks = Crackle(new Node(screen, "cell-sparks"), theme);
        _jackpotShine = OneShotKit.Flash(screen, 0, 0, 320);
        Crackle(new Node(_jackpotShine.Node, "sparks"), theme).PlaysAtOnce = true;
        _flights = Flights.Over(screen);
    }

    public void SetRemainTimes(int times)
    {
        _sign.Node.Active = true;
        _sign.Show(times);
    }

    /// <summary>All spins have come back.</summary>
    public void PlayRespinParticle()
    {
        _remainingNumberParticle.Play();
        _sign.Number.Node.Bump(1.8f);
    }

    public void ShowCompleted() => _sign.ShowCompleted();

    public void SetAward(decimal value)
    {
        (_sign.Node.Active, _award.Node.Active) = (false, true);
        _award.Amount.SetNumberImmediately(value, false);
    }

    public void Hide() => _sign.Node.Active = _award.Node.Active = false;

    /// <summary>The bar of a jackpot, 0 the smallest, shines; the answer is its place.</summary>
    public Node PlayJPRerivev(int jackpot)
    {
        var bar = _hub.gameJpManager!.list_JpNumAni[jackpot].Node;
        _jackpotShine.Node.WorldPosition = bar.WorldPosition;
        _jackpotShine.Play();
        return bar;
    }

    public void PlayReelFaceRerivev(Node cell, decimal sum)
    {
        _cellSparks.Node.WorldPosition = cell.WorldPosition;
        _cellSparks.Play();
        Send(_ingot, cell, sum);
    }

    /// <summary>The award grows to this sum when the picture has reached it.</summary>
    public void Send(Picture picture, Node from, decimal sum) => _flights.Send(picture, from, _award.Amount.Node, FlightTime, arrived: () =>
    {
        SetAward(sum);
        _boardHitEfx.Play();
        _award.Amount.Node.Bump();
    });

    /// <summary>Adds a place on the plate of a sign, below all that is written there.</summary>
    private static Node Behind(Node sign, float x, float y)
    {
        var place = sign.Box("sparks", x, y, 0, 0);
        place.SiblingIndex = 1;
        return place;
    }

    /// <summary>A firecracker goes off.</summary>
    private static Particles Crackle(Node at, SlotTheme theme) => new(at, new ParticleLook
    {
        Picture = theme.Own("ember"),
        Burst = 26,
        PerSecond = 0,
        Life = .55f,
        Size = new Vector2(26, 60),
        Speed = new Vector2(140, 340),
        Gravity = new Vector2(0, -260),
        Spin = 8,
    }, playsAtOnce: false);
}
