using System.Numerics;

namespace Kavora.Games.G004;

/// <summary>For scripts: the place of the raised top bar, and what they keep here.</summary>
public partial class G004_GameManager
{
    public Vector3 m_v3BarTopPosJp;
    public bool bInSpecialGame;
    public GamePauseSystem.ActType actType = GamePauseSystem.ActType.LowLevel;
}
