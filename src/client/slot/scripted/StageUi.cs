namespace Kavora.Client;

/// <summary>For scripts: puts up the house of a game. The machine's own features do so with their passages.</summary>
public sealed class StageUi(SlotStage stage)
{
    public void SetGameUI(Gs.EnumGameType eGameType) => stage.GoTo(eGameType);

    public void ShowOrHideJackpotBar(bool bActive) => stage.Screen.Child("jackpots")!.Visible = bActive;
}
