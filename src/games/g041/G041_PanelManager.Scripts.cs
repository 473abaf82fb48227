namespace Kavora.Games.G041;

/// <summary>For scripts: whether a board is open, and what else than a press answers and closes it.</summary>
public partial class G041_PanelManager
{
    /// <summary>No board is open.</summary>
    public bool isPanelFinish => !(_panelStart.Board.IsOpen || _panelCollect.IsOpen || _panelJackpotCollect.IsOpen);

    public void HideFreeGameStart() => _panelStart.Board.Accept();

    public void HideSuperFreeGameStart() => HideFreeGameStart();

    /// <summary>The win stands whole and waits for the reply to its collect.</summary>
    public void HideFreeGameCollectApply() => _panelCollect.Accept();

    /// <summary>The reply is here.</summary>
    public void HideFreeGameCollectConfirm() => _panelCollect.Close();

    public void HideSuperFreeGameCollectApply() => HideFreeGameCollectApply();

    public void HideSuperFreeGameCollectConfirm() => HideFreeGameCollectConfirm();

    public void HideJackpotCollectApply() => _panelJackpotCollect.Accept();

    public void HideJackpotCollectConfirm() => _panelJackpotCollect.Close();
}
