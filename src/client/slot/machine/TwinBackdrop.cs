namespace Kavora.Client;

/// <summary>For what stands higher or lower than the reels: as long as it is shown, the upright scenery reaches down to the bar.</summary>
public sealed class TwinBackdrop : Component
{
    private readonly SlotStage _stage;
    private readonly Image _sky;

    public TwinBackdrop(Node node, SlotStage stage)
        : base(node)
    {
        _stage = stage;
        var scenery = new Node(node, "scenery").Fill();
        _sky = scenery.Picture(stage.Theme.Own("sky"), -504, 0, 1728);
        scenery.Picture(stage.Theme.Own("far"), -50, 520, 820);
        scenery.Picture(stage.Theme.Own("near"), -50, 520, 820);
        scenery.OnForm(upright => scenery.Active = upright);
    }

    protected override void OnLate() => (_sky.Picture, _sky.Color) = (_stage.Sky.Picture, _stage.Sky.Color);
}
