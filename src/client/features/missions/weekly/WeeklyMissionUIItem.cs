/*
 * Shows the box that fits a weekly reward's status. DataInit and StatusCheck lead to StatusChange,
 * which compares the status with the state of each box; a status that matches none of the four
 * leaves them all off.
 */
using Status = Pb.TsProtocol.EnumMissionStatus;

namespace Kavora.Client;

/// <summary>A reward of the week.</summary>
public sealed class WeeklyMissionUIItem(Node node) : Component(node)
{
    public Node? m_LockBoxObject;
    public Node? m_MissionBoxObject;
    public Node? m_CollectBoxObject;
    public Node? m_CompleteBoxObject;

    public void DataInit(int status, long id) => StatusCheck(status);

    public void StatusCheck(int status) => StatusChange(status);

    public void StatusChange(int status)
    {
        Show(m_LockBoxObject, Status.MissionLock);
        Show(m_MissionBoxObject, Status.MissionActive);
        Show(m_CollectBoxObject, Status.MissionCollect);
        Show(m_CompleteBoxObject, Status.MissionComplete);

        void Show(Node? box, Status state)
        {
            // An item may lack some of the boxes.
            if (box.Exists())
            {
                box.Active = status == (int)state;
            }
        }
    }
}
