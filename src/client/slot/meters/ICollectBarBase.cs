using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// A meter whose marker goes from an empty to a full place. Counts of the server wait in a queue until the symbols that were collected
/// have flown into the bar.
/// </summary>
public partial class ICollectBarBase(Node node) : Component(node)
{
    [Scene] public Node tfMoveObj = null!;

    public Vector3 v3PosOri;
    public Vector3 v3PosMax;

    /// <summary>The count that is shown.</summary>
    public int iCollectNum_Current;

    public int iCollectNum_Max;

    public float fObjMoveTime = .5f;

    [Scene] public EasingMove easingMove = null!;

    public readonly Queue<int> qCurrent = new();

    public Vector3 v3Temp;

    public int GetQueueCount() => qCurrent.Count;

    public void SetCurrentQueue(int iCurrent)
    {
        qCurrent.Enqueue(iCurrent);
        iCollectNum_Queue_Current = iCurrent;
        bUseQueueCurrent = true;
    }

    public void SetBarByQueue(int iMax, bool bImmediately, bool bTransform)
    {
        if (qCurrent.TryDequeue(out int current))
        {
            SetBarPosition(current, iMax, bImmediately, bTransform);
        }
        else
        {
            World.Log.Error("錯誤，Queue無內容，Queue.Count == 0", this);
        }
    }

    public void SetBarPosition(int iCurrent, int iMax, bool bImmediately, bool bTransform)
    {
        if (bTransform)
        {
            SetBarPosition_Transform(iCurrent, iMax, bImmediately);
        }
        else
        {
            SetBarPosition_RectTransform(iCurrent, iMax, bImmediately);
        }
    }

    /// <summary>Moves the marker to a count. Places are counted from the anchors.</summary>
    public void SetBarPosition_RectTransform(int iCurrent, int iMax, bool bImmediately)
    {
        if (!SetTarget(iCurrent, iMax))
        {
            return;
        }

        if (bImmediately)
        {
            tfMoveObj.Position = new Vector2(v3Temp.X, v3Temp.Y);
        }
        else
        {
            Move(tfMoveObj.Position);
        }
    }

    protected override void OnCreated()
    {
        easingMove.Enabled = false;
        bUseQueueCurrent = false;
    }

    private bool SetTarget(int current, int max)
    {
        if (max == 0)
        {
            World.Log.Error("收集數量最大值不可為0", this);
            return false;
        }

        iCollectNum_Current = Math.Min(current, max);
        iCollectNum_Max = max;
        v3Temp = v3PosOri + (v3PosMax - v3PosOri) * ((float)iCollectNum_Current / max);
        return true;
    }

    private void Move(Vector2 from) => easingMove.From(from).To(v3Temp.AsVector2(), fObjMoveTime);
}
