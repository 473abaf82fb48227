namespace Kavora.Games.G027;

/// <summary>Tells how many rounds are left, and in the end counts what the frames have won.</summary>
public sealed class RoundCounter
{
    private const float RollTime = .3f;

    private readonly Label _caption;
    private readonly Label fg_CountText;
    private readonly NumberAnimation_UGUI freeGameWinTotal_TextNA;

    public RoundCounter(Node screen)
    {
        Node = BarKit.Field(screen, 0, 0, 164, 124).Stands(new Place(1110, 410, 164, 124), new Place(404, 390, 164, 124));
        Node.Active = false;
        _caption = Node.Text("", 82, 32, new TextLook(26, Edge: 4.5f), fit: 138);
        fg_CountText = Node.Text("", 82, 80, new TextLook(56, Face.Gold, 8), fit: 142);
        fg_CountText.LeastScale = .3f;
        freeGameWinTotal_TextNA = new NumberAnimation_UGUI(fg_CountText.Node);
    }

    public Node Node { get; }

    public void UpdateFreeGameCount(uint now, uint most) => Show(now == most ? "slot_last_spin" : "slot_spins_left", now == most ? null : most - now);

    public void ShowCompleted() => Show("slot_completed", null);

    public void ShowWinner()
    {
        Show("slot_you_win", 0);
        Node.Bump(1.5f);
    }

    public void Add(decimal win) => freeGameWinTotal_TextNA.SetNumberAdd(win, RollTime, true, null, false);

    private void Show(string caption, decimal? number)
    {
        _caption.Says(caption).MoveTo(82, number is null ? 62 : 32);
        fg_CountText.Enabled = number is not null;
        freeGameWinTotal_TextNA.SetNumberImmediately(number ?? 0, false);
    }
}
