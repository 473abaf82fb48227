namespace Kavora.Client;

/// <summary>Base of every banner in the lobby's strip.</summary>
public class BannerUI(Node node) : Component(node)
{
    public UICountDown? vCountDown;

    /// <summary>Shown once the time is up.</summary>
    public Node? vExpired;

    /// <summary>A tap may open the popup behind the banner.</summary>
    public bool CanPopup { get; set; } = true;

    public virtual void InitUI()
    {
    }

    /// <summary>An end such as "2030-01-31T12:00:00Z"; without one there is no count.</summary>
    public void SetEndTime(string endTime)
    {
        if (vCountDown.Exists())
        {
            long? ends = NetworkManager.SecondsIn(endTime);
            vCountDown.Enabled = ends is not null;
            vCountDown.SetEndTime(ends ?? 0);
            vCountDown.OnTimesUp = OnTimesUp;
        }
    }

    public void OnTimesUp()
    {
        if (vCountDown.Exists())
        {
            vCountDown.Enabled = false;
            vCountDown.SetTimesUpText();
        }

        if (vExpired.Exists())
        {
            vExpired.Active = true;
        }

        CanPopup = false;
    }
}
