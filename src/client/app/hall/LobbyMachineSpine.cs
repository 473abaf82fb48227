/*
 * Switches a tile between its locked and its playable look by running over lists of visuals that
 * its owner fills. MachineTile hands over its pictures and its shine band, and calls SetGray when
 * the player's level is too low. An empty list is simply passed over, so a tile fills only those
 * it has.
 */
namespace Kavora.Client;

/// <summary>The look of a machine's tile: grey where it is locked, white and shining where it can be played.</summary>
public partial class LobbyMachineSpine(Node node) : Component(node)
{
    /// <summary>
    /// GetMachineName cuts this ending off, in exactly this spelling, before it looks up the text:
    /// "G012(Clone)" asks for "G012".
    /// </summary>
    private const string CopyEnding = "(Clone)";
    private static readonly Color Gray = new(.5f, .5f, .5f);

    public List<Figure> skeletonGraphicsList = [];
    public List<Sprite> spriteList = [];
    public List<Image> imageList = [];
    public List<Visual> uiShinyList = [];
    public List<Visual> additiveList = [];

    /// <summary>
    /// Figures keep moving under the grey; only StopAllSpine freezes them.
    /// </summary>
    public void SetGray()
    {
        SetColor(Gray);
        DisableUIShiny();
        DisableAdditive();
    }

    public void SetWhite()
    {
        SetColor(Color.White);
        EnableUIShiny();
        EnableAdditive();
    }

    /// <summary>
    /// Replaces each colour instead of mixing with it, so SetWhite does not bring back a tint that
    /// a visual had before.
    /// </summary>
    public void SetColor(Color color)
    {
        skeletonGraphicsList.ForEach(figure => figure.SetColor(color));
        spriteList.ForEach(sprite => sprite.Color = color);
        imageList.ForEach(image => image.Color = color);
    }

    public void EnableUIShiny() => uiShinyList.ForEach(static shine => shine.Enabled = true);

    public void DisableUIShiny() => uiShinyList.ForEach(static shine => shine.Enabled = false);

    public void EnableAdditive() => additiveList.ForEach(static glow => glow.Enabled = true);

    public void DisableAdditive() => additiveList.ForEach(static glow => glow.Enabled = false);

    public void SetEnable() => Node.Active = true;

    public void SetDisable() => Node.Active = false;

    public void PlayAllSpine() => skeletonGraphicsList.ForEach(static figure => figure.Frozen = false);

    public void StopAllSpine() => skeletonGraphicsList.ForEach(static figure => figure.Frozen = true);

    /// <summary>A tile is named like its machine's text.</summary>
    public string GetMachineName(string objectName) => LanguageManager.GetText(
        objectName.EndsWith(CopyEnding, StringComparison.Ordinal) ? objectName[..^CopyEnding.Length] : objectName);
}
