namespace Kavora.Client;

/// <summary>What one event of a button sends and does.</summary>
public sealed class PressEventField
{
    public SendField? SendEvent { get; set; }

    public UIActionField? ActionEvent { get; set; }

    public void Exe(Component caller, object?[] values)
    {
        SendEvent?.Exe(caller, values);
        ActionEvent?.Exe(caller, values);
    }

    /// <summary>Relative slides count from where their targets stand now.</summary>
    public void SetupOriginalPos()
    {
        foreach (var offset in ActionEvent?.Offset ?? [])
        {
            if (offset.Target.Exists())
            {
                offset.OriginalPos = offset.Target.LocalPosition;
            }
        }
    }

    public void Clear()
    {
        SendEvent?.Clear();
        ActionEvent?.Clear();
    }
}
