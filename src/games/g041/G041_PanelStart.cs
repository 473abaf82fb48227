namespace Kavora.Games.G041;

/// <summary>The board before free games: how many there are, and beside it the panel whose wilds are thrown in them.</summary>
public sealed class G041_PanelStart
{
    private const float EmblemSize = 210;

    private readonly G041_GameManager _hub;
    private readonly Image _emblem;
    private readonly Label _txtWildCount;
    private readonly Node _capReached;

    public G041_PanelStart(AskingBoard board, G041_GameManager hub)
    {
        const float Middle = 570;
        const float Height = 244;
        (_hub, Board) = (hub, board);
        board.Board.Number.FitWidth = 250;
        board.Board.Number.MoveTo(268, Height);
        var panel = board.Board.Node;
        EffectKit.WinBeams(panel, Middle, Height, 330, .8f);
        _emblem = panel.Picture(hub.PictureOf("panel", 2), Middle - EmblemSize / 2, Height - EmblemSize / 2, EmblemSize);
        _txtWildCount = panel.Text("", Middle, Height + 7, new TextLook(78, Edge: 11), fit: 108);
        panel.Text("", Middle, Height + 92, new TextLook(34, Face.Gold, 7), fit: 180).Says("slot_wild");
        _capReached = panel.Picture(hub.Stage.Theme.Own("full-seal"), Middle + 44, Height - 148, 118).Node;
        _capReached.Text("", 59, 112, new TextLook(34, Face.Gold, 7), fit: 150).Says("g041_full");
    }

    public AskingBoard Board { get; }

    /// <param name="colour">Of the panel.</param>
    /// <param name="rIsShowWildCapReached">That panel has opened the wheel because it could hold no more.</param>
    public IEnumerator<Wait> Show(long rRounds, int rWildCount, int colour, bool rIsShowWildCapReached)
    {
        _emblem.Picture = _hub.World.Art[_hub.PictureOf("panel", colour)];
        _txtWildCount.Set(rWildCount);
        _capReached.Active = rIsShowWildCapReached;
        return Board.Ask(rRounds);
    }
}
