namespace Kavora.Games.G031;

/// <summary>The storm god gathers lightning in his hand and hurls it at a cell, where it burns on.</summary>
public sealed class G031_VoltarisDrawLightningFx : Component
{
    private const float GatherTime = .65f;

    private readonly Mascot _god;
    private readonly Node _hand;
    private readonly LightningBolt _bolt;
    private readonly Node _gathering;
    private readonly Node goFrameLightning;
    private StepTask? _strike;

    /// <param name="node">Over all grids.</param>
    /// <param name="hand">From where it flies.</param>
    public G031_VoltarisDrawLightningFx(Node node, SlotTheme theme, Mascot god, Node hand)
        : base(node)
    {
        (_god, _hand) = (god, hand);
        _gathering = StormKit.Surge(hand.Box("gathering", -45, -45, 90, 90), theme);
        _bolt = new LightningBolt(node, theme);
        goFrameLightning = StormKit.Surge(new Node(node, "target"), theme);
    }

    public void Open(Node cell)
    {
        Close();
        _strike = Run(Strike(cell));
    }

    public void Close()
    {
        _strike?.Stop();
        _bolt.Hide();
        _gathering.Active = goFrameLightning.Active = false;
    }

    private IEnumerator<Wait> Strike(Node cell)
    {
        _gathering.Active = true;
        _god.Play(Mascot.Throw);
        yield return GatherTime;
        _bolt.Strike(_hand, cell);
        yield return LightningBolt.ShootTime;
        var target = goFrameLightning.Parent!;
        (target.WorldPosition, target.SizeDelta) = (cell.WorldPosition, cell.Size);
        goFrameLightning.Active = true;
    }
}
