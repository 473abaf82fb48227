using System.Numerics;

namespace Kavora.Client;

/// <summary>A strip that moves to the right without end. Its pieces stand side by side in their order.</summary>
public sealed class WeeklyMissionMoveBar(Node node) : Component(node)
{
    public Image[] m_MoveList = [];

    /// <summary>Beyond this place a piece goes back to the left end.</summary>
    public int m_EndPos = 391;

    /// <summary>How far the strip moves in a second.</summary>
    public int m_Speed = 100;

    protected override void OnFrame()
    {
        for (int i = 0; i < m_MoveList.Length; i++)
        {
            var piece = m_MoveList[i].Node;
            piece.LocalPosition = new Vector2(piece.LocalPosition.X + World.Delta * m_Speed, 0);
            if (piece.LocalPosition.X > m_EndPos)
            {
                var next = m_MoveList[(i + 1) % m_MoveList.Length].Node;
                piece.LocalPosition = new Vector2(next.LocalPosition.X - piece.Size.X, 0);
            }
        }
    }
}
