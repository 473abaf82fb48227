namespace Kavora.Games.G041;

/// <summary>The three coloured panels on their hooks. They turn until one is in front; it comes forward, and the other two go.</summary>
internal sealed class PanelRing : Component
{
    private const float ForwardTime = .5f;

    private static readonly (Place Wide, Place Upright) Front = (new(114, 320, 0, 0, 1.5f), new(360, 300, 0, 0, 1.36f));

    /// <summary>That in front first.</summary>
    private static readonly (Place Wide, Place Upright)[] Hooks =
    [
        (new(152, 290, 0, 0, .92f), new(388, 330, 0, 0, .74f)),
        (new(84, 410, 0, 0, .92f), new(512, 330, 0, 0, .74f)),
        (new(152, 530, 0, 0, .92f), new(636, 330, 0, 0, .74f)),
    ];

    /// <summary>Where the other two go meanwhile, until they are gone.</summary>
    private static readonly (Place Wide, Place Upright)[] Back =
        [(new(66, 516, 0, 0, .5f), new(566, 392, 0, 0, .5f)), (new(160, 516, 0, 0, .5f), new(646, 392, 0, 0, .5f))];

    private readonly G041_WildPanelPentagon[] _panels;
    private readonly G041_WildPanelPentagon _gold;

    /// <summary>One step brings the next hook's panel to the front.</summary>
    private float _turn;

    /// <summary>How far the chosen one has come forward.</summary>
    private float _forward;

    /// <param name="gold">Hangs where the chosen one does.</param>
    public PanelRing(Node node, G041_WildPanelPentagon[] panels, G041_WildPanelPentagon gold)
        : base(node)
    {
        (_panels, _gold) = (panels, gold);
        node.OnForm(_ => Arrange());
    }

    /// <summary>The one that is in front, or turns there next.</summary>
    public int Chosen { get; set; }

    /// <summary>Each hangs on its own hook.</summary>
    public void Reset()
    {
        (_turn, _forward) = (0, 0);
        Arrange();
    }

    public void TurnTo(int panel)
    {
        Chosen = panel;
        _turn = TurnOf(panel);
        Arrange();
    }

    public void PutForward(int panel)
    {
        _forward = 1;
        TurnTo(panel);
    }

    /// <param name="isHome">Back to their own hooks, and not to where the chosen one is in front.</param>
    public Wait Turn(bool isHome, float seconds) => Move(() => _turn, value => _turn = value, isHome ? 0 : TurnOf(Chosen), seconds);

    public Wait ComeForward(bool isIn) => Move(() => _forward, value => _forward = value, isIn ? 1 : 0, ForwardTime);

    /// <summary>Purple comes to the front from one side and green from the other; red is there.</summary>
    private static float TurnOf(int panel) => panel == 2 ? -1 : panel;

    private static Place Between(Place from, Place to, float part) =>
        new(float.Lerp(from.X, to.X, part), float.Lerp(from.Y, to.Y, part), 0, 0, float.Lerp(from.Scale, to.Scale, part));

    private Wait Move(Func<float> get, Action<float> set, float end, float seconds)
    {
        var move = World.Tweens.To(get, value =>
        {
            set(value);
            Arrange();
        }, end, seconds, this).Eased(Ease.InOut);
        return Wait.While(() => move.IsActive);
    }

    private void Arrange()
    {
        foreach (var (place, panel) in _panels.Index())
        {
            float hook = (place - _turn + Hooks.Length) % Hooks.Length;
            var (from, to) = (Hooks[(int)hook], Hooks[((int)hook + 1) % Hooks.Length]);
            var goal = place == Chosen ? Front : Back[(place - Chosen + Hooks.Length) % Hooks.Length - 1];
            var stand = World.Screen.Upright ? PlaceOf(from.Upright, to.Upright, goal.Upright) : PlaceOf(from.Wide, to.Wide, goal.Wide);
            panel.Node.Put(stand);
            panel.Node.Fade = place == Chosen ? 1 : 1 - _forward;
            if (place == Chosen)
            {
                _gold.Node.Put(stand);
            }

            Place PlaceOf(Place here, Place next, Place front) => Between(Between(here, next, hook % 1), front, _forward);
        }
    }
}
