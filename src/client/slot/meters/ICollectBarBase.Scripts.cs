using System.Numerics;

namespace Kavora.Client;

/// <summary>For scripts: which count came last, and a marker that is placed by its parent's pivot.</summary>
public partial class ICollectBarBase
{
    /// <summary>The count that came last.</summary>
    public int iCollectNum_Queue_Current;

    /// <summary>A count has come.</summary>
    public bool bUseQueueCurrent;

    /// <summary>Moves the marker to a count. Places are counted from the parent's pivot.</summary>
    public void SetBarPosition_Transform(int iCurrent, int iMax, bool bImmediately)
    {
        if (!SetTarget(iCurrent, iMax))
        {
            return;
        }

        if (bImmediately)
        {
            tfMoveObj.LocalPosition = new Vector2(v3Temp.X, v3Temp.Y);
        }
        else
        {
            Move(tfMoveObj.LocalPosition);
        }
    }
}
