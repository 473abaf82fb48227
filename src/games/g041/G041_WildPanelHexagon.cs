namespace Kavora.Games.G041;

/// <summary>The blue panel. Its wilds are thrown in the base game.</summary>
public sealed class G041_WildPanelHexagon(Node node, G041_GameManager hub) : G041_WildPanelBase(node, hub, G041_GameManager.SYMBOL_ID_C1)
{
    protected override float TXT_EXPAND_VALUE => 2.5f;
}
