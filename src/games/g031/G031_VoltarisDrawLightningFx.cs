/*
 * Plays one strike at a time as a timed task. Open clears what the last strike left and starts
 * Strike, which lights the brow, waits, shoots the bolt and then sets the target alight. Close can
 * break this off at any moment.
 */
namespace Kavora.Games.G031;

/// <summary>Lightning gathers on the brow of the storm god, who towers behind the grids, and strikes a cell, where it burns on.</summary>
public sealed class G031_VoltarisDrawLightningFx : Component
{
    private const float GatherTime = .65f;

    private readonly SlotStage _stage;
    private readonly Node _brow;
    private readonly LightningBolt _bolt;
    private readonly Node _gathering;
    private readonly Node _goFrameLightning;
    private StepTask? _strike;

    /// <param name="node">Over all grids.</param>
    public G031_VoltarisDrawLightningFx(Node node, SlotStage stage)
        : base(node)
    {
        _stage = stage;
        _brow = new Node(node, "brow").Stands(new Place(721, 127, 0, 0), new Place(627, 177, 0, 0, .9f));
        _gathering = StormKit.Surge(_brow.Box("gathering", -32, -34, 64, 68), stage.Theme);
        _bolt = new LightningBolt(node, stage.Theme);
        _goFrameLightning = StormKit.Surge(new Node(node, "target"), stage.Theme);
    }

    public void Open(Node cell)
    {
        Close();
        _strike = Run(Strike(cell));
    }

    public void Close()
    {
        // The task is stopped before the effects are hidden; if it ran on, it could light them
        // again.
        _strike?.Stop();
        _bolt.Hide();
        _gathering.Active = _goFrameLightning.Active = false;
    }

    private IEnumerator<Wait> Strike(Node cell)
    {
        _gathering.Active = true;
        _stage.Hosts.ToList().ForEach(god => god.Play(Mascot.Hint));
        yield return GatherTime;
        _bolt.Strike(_brow, cell);
        yield return LightningBolt.ShootTime;
        // The surge is a child of the target node, so the parent is moved and sized to the cell.
        var target = _goFrameLightning.Parent!;
        (target.WorldPosition, target.SizeDelta) = (cell.WorldPosition, cell.Size);
        // Nothing ends this by itself: the target and the gathering on the brow both stay lit
        // until Close.
        _goFrameLightning.Active = true;
    }
}
