/*
 * Creates one popup canvas on the world's lasting node and, once Serve has run, answers the popup
 * calls of GameTool. NewPopup and NewMask both go through Place, which finds or makes the layer
 * for a label, raises it, builds the content inside and returns a PopupInfo. OpenPopup and
 * ClosePopup later work from that record, so the caller has to keep it.
 */
namespace Kavora.Client;

/// <summary>
/// Where popups and masks stand: one canvas above all scenes with a layer for each label. It serves the popup calls of
/// <see cref="GameTool"/>, which the scripts hand over.
/// </summary>
public sealed class PopupLayers
{
    private const float Faraway = 100_000;

    private readonly Node _canvas;

    public PopupLayers(World world)
    {
        _canvas = world.NewCanvas("PopupCanvas", world.Scenes.Lasting);
        _canvas.Layer = SortingLayer.Popup;
        _canvas.Attach();
    }

    /// <summary>Makes these layers the ones that all popups go to.</summary>
    public void Serve()
    {
        GameTool.NewPopupTs = NewPopup;
        GameTool.OpenPopupTs = OpenPopup;
        GameTool.ClosePopupTs = ClosePopup;
        GameTool.NewMaskTs = NewMask;
        GameTool.DestroyMaskTs = DestroyMask;
        GameTool.FindPopupCanvasTs = FindPopupCanvas;
    }

    public Node FindPopupCanvas() => _canvas;

    public PopupInfo? NewPopup(string systemLabel, string callerName, object? template)
    {
        if (template is not Template<Component> screen)
        {
            App.World.Log.Error($"{callerName} wants a popup of what is no template");
            return null;
        }

        return Place(systemLabel, callerName, layer => screen.Copy(layer).Node);
    }

    /// <summary>Above every popup that is open now.</summary>
    public PopupInfo NewMask(string callerName, bool isHollow) => Place("Mask", callerName, layer =>
    {
        var node = Node.Dormant(layer, "mask").Fill();
        var image = new Image(node, node.World.Art.White) { Hit = true };
        new MaskUIManager(node) { background = image }.SetHollow(isHollow);
        return node.Attach();
    });

    public void DestroyMask(PopupInfo mask) => ClosePopup(mask, ClosePopupMethodType.Destroy);

    public void OpenPopup(PopupInfo popup)
    {
        // ClosePopup may have switched the node off or moved it away, so both are restored. The
        // sibling index raises it only within its own layer, which is not moved here.
        if (popup.SceneObject is { Destroyed: false } node)
        {
            node.Active = true;
            node.LocalPosition = new(popup.OriginalPosition.X, popup.OriginalPosition.Y);
            node.SiblingIndex = int.MaxValue;
        }
    }

    public void ClosePopup(PopupInfo popup, ClosePopupMethodType method)
    {
        // A missing or destroyed node is passed over, so a second close after Destroy changes
        // nothing.
        if (popup.SceneObject is not { Destroyed: false } node)
        {
            return;
        }

        switch (method)
        {
            case ClosePopupMethodType.Destroy:
                node.Destroy();
                break;
            case ClosePopupMethodType.SetInactive:
                node.Active = false;
                break;
            default:
                // The node stays active and is only moved far off; OpenPopup brings it back by
                // OriginalPosition, which Place recorded when the popup was built.
                node.LocalPosition = new(Faraway, Faraway);
                break;
        }
    }

    /// <summary>The layer of what opens comes to the front.</summary>
    private PopupInfo Place(string label, string callerName, Func<Node, Node> build)
    {
        // Popups with the same label share one layer: the first call creates it under that name,
        // and later calls find it again.
        var layer = _canvas.Children.FirstOrDefault(child => child.Name == label) ?? new Node(_canvas, label).Fill().Attach();
        layer.SiblingIndex = int.MaxValue;
        var made = build(layer);
        return new PopupInfo
        {
            SystemLabel = label,
            CallerName = callerName,
            ParentSceneObject = layer,
            SceneObject = made,
            Orientation = App.World.Screen.Orientation,
            OriginalPosition = new(made.LocalPosition, 0),
        };
    }
}
