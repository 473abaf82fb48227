namespace Kavora.Games.G026;

/// <summary>
/// The wolf beside the reels, or before the house of the free games. He howls before a great win, and is away while he stands on the reels.
/// </summary>
public sealed class G026_WolfControl : Component
{
    private const string In = "in";
    private const string Out = "out";
    private const string Howing = "howl";
    private const float OutTime = .7f;
    private const float Away = -560;

    private static readonly Clip[] Moves =
    [
        new(Out, OutTime, false,
            new Track("", Host.Moves.ScaleY, (0, 1), (.16f, .78f), (.3f, 1.14f), (OutTime, 1)),
            new Track("", Host.Moves.Angle, (.16f, 0), (.3f, -14), (OutTime, -14)),
            new Track("", Host.Moves.X, (.16f, 0), (OutTime, Away, Ease.In)),
            new Track("", Host.Moves.Y, (.16f, 0), (.4f, 90, Ease.Out), (OutTime, 0, Ease.In))),
        new(In, 1, false,
            new Track("", Host.Moves.X, (0, Away), (.5f, 0, Ease.Out)),
            new Track("", Host.Moves.Y, (0, 0), (.25f, 90, Ease.Out), (.5f, 0, Ease.In)),
            new Track("", Host.Moves.ScaleY, (.46f, 1), (.6f, .74f), (.8f, 1.1f), (1, 1)),
            new Track("head", Host.Moves.Angle, (.5f, 0), (.65f, -12), (.8f, 12), (1, 0))),
        new(Howing, 2, false,
            new Track("head", Host.Moves.Angle, (0, 0), (.35f, 10), (.6f, -28, Ease.OutBack), (1.6f, -24), (2, 0)),
            new Track("head", Host.Moves.ScaleY, (.35f, 1), (.6f, 1.1f), (.8f, 1.03f), (1, 1.1f), (1.2f, 1.03f), (1.4f, 1.1f), (1.7f, 1)),
            new Track("", Host.Moves.ScaleY, (0, 1), (.35f, .84f), (.6f, 1.16f), (1.6f, 1.12f), (2, 1))),
    ];

    private readonly House _house;
    private readonly Mascot _host;
    private readonly Mascot _home;

    /// <param name="mascot">Has a place of its own beside the reels.</param>
    public G026_WolfControl(Node node, SlotStage stage, Mascot mascot)
        : base(node)
    {
        (_house, _home) = (stage.HouseOf(SlotStage.FreeGames), mascot);
        _host = _house.Hosts.First();
        _home.Teach([.. Moves, .. G026_WolfBreath.Clips]);
        _ = new G026_WolfBreath(node, mascot);
        _host.Teach(Moves);
    }

    private Mascot animWolf => _house.Stands ? _host : _home;

    public void WolfIn(bool bImmediately)
    {
        WolfBreath();
        if (!bImmediately)
        {
            animWolf.Play(In);
        }
    }

    public void WolfOut(bool bImmediately)
    {
        if (bImmediately)
        {
            Show(false);
        }
        else
        {
            Run(Leave());
        }
    }

    /// <summary>The wolf walks off; ends when he has gone.</summary>
    public IEnumerator<Wait> Leave()
    {
        animWolf.Play(Out);
        yield return OutTime;
        Show(false);
    }

    public void WolfBreath() => Show(true);

    public void WolfHowing() => animWolf.Play(Howing);

    /// <summary>Shows or hides the wolf before the house, and beside the reels unless the house stands; so he is right when the place changes.</summary>
    private void Show(bool isThere)
    {
        _host.Place.Visible = isThere;
        if (!_house.Stands)
        {
            _home.Place.Visible = isThere;
        }
    }
}
