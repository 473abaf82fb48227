namespace Kavora.Client;

/// <summary>How a popup leaves the screen.</summary>
public enum ClosePopupMethodType
{
    Destroy = 0,
    SetInactive = 1,
    MoveFaraway = 2,
}
