namespace Kavora.Games.G005;

/// <summary>A building: the way to the super free game.</summary>
public sealed class G005_MapPoint_Building(Node node) : IMapPointBase(node)
{
    [Scene] public AnimatorCtrl anicShow = null!;

    public override void SetInit()
    {
    }

    public override void SetFinish()
    {
    }

    public override void ShowAnimation() => anicShow.Play("show", 0, 0);
}
