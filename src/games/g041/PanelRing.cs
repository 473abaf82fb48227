namespace Kavora.Games.G041;

/// <summary>The three coloured panels on their hooks. One of them can take the front hook, or come forward in place of all.</summary>
internal sealed class PanelRing
{
    private static readonly (Place Wide, Place Upright) Forward = (new(114, 320, 0, 0, 1.5f), new(360, 300, 0, 0, 1.36f));

    /// <summary>The places of the hooks, that in front first.</summary>
    private static readonly (Place Wide, Place Upright)[] Hooks =
    [
        (new(152, 290, 0, 0, .92f), new(388, 330, 0, 0, .74f)),
        (new(84, 410, 0, 0, .92f), new(512, 330, 0, 0, .74f)),
        (new(152, 530, 0, 0, .92f), new(636, 330, 0, 0, .74f)),
    ];

    private readonly G041_WildPanelPentagon[] _panels;
    private readonly G041_WildPanelPentagon _gold;
    private bool _isForward;

    /// <param name="gold">Hangs where the one in front does.</param>
    public PanelRing(Node node, G041_WildPanelPentagon[] panels, G041_WildPanelPentagon gold)
    {
        (_panels, _gold) = (panels, gold);
        node.OnForm(_ => Arrange());
    }

    /// <summary>The panel that is in front.</summary>
    public int Chosen { get; private set; }

    /// <summary>Hangs each panel on its own hook.</summary>
    public void Reset() => Hang(0, isForward: false);

    public void TurnTo(int panel) => Hang(panel, _isForward);

    public void PutForward(int panel) => Hang(panel, isForward: true);

    private void Hang(int chosen, bool isForward)
    {
        (Chosen, _isForward) = (chosen, isForward);
        Arrange();
    }

    private void Arrange()
    {
        foreach (var (place, panel) in _panels.Index())
        {
            var (wide, upright) = _isForward ? Forward : Hooks[(place - Chosen + Hooks.Length) % Hooks.Length];
            var stand = _gold.Node.World.Screen.Upright ? upright : wide;
            panel.Node.Put(stand);
            panel.Node.Fade = _isForward && place != Chosen ? 0 : 1;
            if (place == Chosen)
            {
                _gold.Node.Put(stand);
            }
        }
    }
}
