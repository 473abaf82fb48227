namespace Kavora.Games.G021;

/// <summary>Switches the screen between the base game and the two frames of the features.</summary>
public sealed class G021_UiManager(Node node, SlotStage stage, G021_GameManager hub) : Component(node)
{
    private static readonly Color Dusk = Color.Hex(0xB9A0FF);
    private static readonly Color Midnight = Color.Hex(0x7F8FE0);

    /// <summary>What stands round the reels of the base game.</summary>
    [Scene] public Node objBaseGameGroup = null!;

    /// <summary>The two frames, which free games and respin share.</summary>
    [Scene] public Node objTwinGroup = null!;

    /// <summary>Confetti of the free games.</summary>
    [Scene] public Node pSysFreeGameEffect = null!;

    public void SetGameUI(Gs.EnumGameType game)
    {
        var (isBase, isRespin) = (game == Gs.EnumGameType.GameBase, game == Gs.EnumGameType.GameUltimate);
        stage.ShowSky(isBase || isRespin ? "sky" : "sky-free");
        stage.Sky.Color = isRespin ? Midnight : game == Gs.EnumGameType.GameSuperfree ? Dusk : Color.White;
        pSysFreeGameEffect.Active = game == Gs.EnumGameType.GameFree;
        stage.View.Node.Visible = objBaseGameGroup.Visible = objBaseGameGroup.Touchable = isBase;
        objTwinGroup.Active = !isBase;
        hub.winSymbolAniSystemFree.Show(!isBase && !isRespin);
        hub.voltaris.Show(isRespin);
    }

    protected override void OnCreated() => SetGameUI(Gs.EnumGameType.GameBase);
}
