using System.Numerics;

namespace Kavora.Games.G011;

/// <summary>The fox on the map: it hops from stone to stone and walks over bridges.</summary>
public sealed class G011_MapFox : Component
{
    public int iFoxCurrPosNum;
    public float fFoxMoveTime = .3f;
    public float fAddHeight = 45;

    private const float Width = 167;
    private const float Foot = 25;

    private readonly List<G011_MapPoint> _points;

    internal G011_MapFox(Node node, string picture, List<G011_MapPoint> points)
        : base(node)
    {
        _points = points;
        var art = World.Art[picture];
        _ = new Mascot(node.Figure(picture, -Width / 2, Foot - Width * art.Height / art.Width, Width), art, null);
    }

    /// <summary>The fox is on its way to another stone, for so many seconds.</summary>
    internal event Action<float>? Moves;

    public void SetFoxPos(int iMapPoint)
    {
        Node.Position = _points[iFoxCurrPosNum = iMapPoint].Node.Position;
        Moves?.Invoke(0);
    }

    public void FoxMovePoint(int iMapPoint)
    {
        FoxMove(iMapPoint, fFoxMoveTime);
        World.Tweens.Shift(Node, new Vector2(0, fAddHeight), fFoxMoveTime / 2).Loops(2, true);
    }

    public void FoxMove(int iMapPoint, float seconds)
    {
        World.Tweens.Move(Node, _points[iFoxCurrPosNum = iMapPoint].Node.Position, seconds).Eased(Ease.Linear);
        Moves?.Invoke(seconds);
    }
}
