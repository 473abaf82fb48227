/*
 * Creates, shows and closes popups and masks on two canvases of its own in the lasting scene.
 * Install hands its methods to GameTool, through which other code reaches them. NewPopup copies a
 * template into the layer of its label and records the handle in Open, which the questions about
 * what is showing are answered from; masks are not recorded there but found as children of their
 * canvas.
 */
using System.Numerics;
using System.Text;

namespace Kavora.Client;

/// <summary>
/// Where popups and masks live: above every scene, and before the scripts are there, so that an error can always be shown. The label of a
/// popup names its layer.
/// </summary>
public static class PopupLayers
{
    /// <summary>
    /// Masks get the higher order, so that they also cover popups.
    /// </summary>
    private const int PopupOrder = 500;
    private const int MaskOrder = 600;
    private static readonly Vector2 Faraway = new(100_000, 0);

    /// <summary>
    /// In the order of creation. Nodes can be destroyed without their entry being removed, so each
    /// reader checks that the node still exists.
    /// </summary>
    private static readonly List<PopupInfo> Open = [];
    private static Node? _popups;
    /// <summary>
    /// IsClearBut reads this field and not Masks, so that merely asking does not create the canvas.
    /// </summary>
    private static Node? _masks;

    /// <summary>The popups that show, the lowest first.</summary>
    public static IEnumerable<PopupInfo> Shown => Open.Where(static popup => popup.SceneObject.Exists() && popup.SceneObject.IsShown);

    /// <summary>The topmost popup that shows.</summary>
    public static PopupInfo? Last => Shown.LastOrDefault();

    /// <summary>Neither a popup nor a mask lies over the screen.</summary>
    public static bool IsClear => IsClearBut(null);

    /// <summary>
    /// Created at first use, and again should the canvas be gone.
    /// </summary>
    private static Node Popups => _popups.Exists() ? _popups : _popups = NewCanvas("PopupCanvas", PopupOrder);

    private static Node Masks => _masks.Exists() ? _masks : _masks = NewCanvas("MaskCanvas", MaskOrder);

    /// <summary>
    /// Has to run before GameTool is asked to turn the screen or make a popup: the first would
    /// throw, the second give null.
    /// </summary>
    public static void Install()
    {
        GameTool.NewPopupTs = NewPopup;
        GameTool.OpenPopupTs = OpenPopup;
        GameTool.ClosePopupTs = ClosePopup;
        GameTool.NewMaskTs = NewMask;
        GameTool.DestroyMaskTs = DestroyMask;
        GameTool.FindMainCanvasTs = () => App.World.Scenes.FindByTag("MainCanvas");
        GameTool.FindPopupCanvasTs = () => Popups;
        GameTool.FindPortraitExpandCanvasTs = () => Popups;
        GameTool.IsPortraitFuncTs = () => App.World.Screen.Upright;
        GameTool.IsTsSlotFuncTs = () => false;
        GameTool.SetScreenInitialOrientationTs = Turn;
        GameTool.SetScreenOrientationTs = Turn;
        RetryUiManager.LastPopupInfoTs = () => Last;
    }

    /// <summary>Nothing lies over the screen, or only this popup.</summary>
    public static bool IsClearBut(Node? known) =>
        Shown.All(popup => popup.SceneObject.Is(known)) && (!_masks.Exists() || !_masks.Children.Any(static mask => mask.Active));

    /// <summary>Closes the panels of a kind that no manager closes, such as the shop and an offer that was opened from its banner.</summary>
    public static void Close(Func<Node, bool> isOfKind)
    {
        // Only the nodes are destroyed. Removing entries here would change the list while it is
        // being walked; NewPopup clears them out later.
        foreach (var popup in Open.Where(popup => popup.SceneObject.Exists() && isOfKind(popup.SceneObject)))
        {
            popup.SceneObject!.Destroy();
        }
    }

    /// <summary>For testers: what is open, the last one last.</summary>
    public static string Describe()
    {
        var text = new StringBuilder();
        foreach (var popup in Open.Where(popup => popup.SceneObject.Exists()))
        {
            text.Append(popup.SystemLabel).Append(": ").Append(ObjectFinder.GetSceneObjectPath(popup.SceneObject)).Append('\n');
        }

        return text.ToString();
    }

    private static PopupInfo? NewPopup(string systemLabel, string callerName, object? template)
    {
        // The caller gets null and an error in the log; nothing has been created or changed by
        // then.
        if (template is not Template<Component> screen)
        {
            App.World.Log.Error($"{callerName} asks for a popup in {systemLabel} without a template");
            return null;
        }

        Open.RemoveAll(popup => !popup.SceneObject.Exists());
        // There is one layer for each label, used again by later popups. It is moved behind its
        // siblings each time, so the newest popup's layer comes last, along with older popups in
        // it.
        var layer = Popups.Child(systemLabel) ?? Node.Dormant(Popups, systemLabel).Fill().Attach();
        layer.SiblingIndex = Popups.Children.Count;
        var popup = new PopupInfo
        {
            SystemLabel = systemLabel,
            CallerName = callerName,
            ParentSceneObject = layer,
            SceneObject = screen.Copy(layer).Node,
            Orientation = App.World.Screen.Orientation,
        };
        // Kept because MoveFaraway shifts the node: a popup at 40 goes to 100,040, and OpenPopup
        // puts it back at 40.
        popup.OriginalPosition = new Vector3(popup.SceneObject.Position, 0);
        Open.Add(popup);
        return popup;
    }

    /// <summary>
    /// Undoes both SetInactive and MoveFaraway, whichever closed the popup; a destroyed one stays
    /// closed.
    /// </summary>
    private static void OpenPopup(PopupInfo popup)
    {
        if (popup.SceneObject.Exists())
        {
            popup.SceneObject.Position = new Vector2(popup.OriginalPosition.X, popup.OriginalPosition.Y);
            popup.SceneObject.Active = true;
        }
    }

    private static void ClosePopup(PopupInfo popup, ClosePopupMethodType method)
    {
        if (!popup.SceneObject.Exists())
        {
            return;
        }

        switch (method)
        {
            case ClosePopupMethodType.SetInactive:
                popup.SceneObject.Active = false;
                break;
            case ClosePopupMethodType.MoveFaraway:
                popup.SceneObject.Position += Faraway;
                break;
            // Destroy and unknown values end here. Only this way gives up the entry in Open; after
            // the other two the same handle can be opened again.
            default:
                Open.Remove(popup);
                popup.SceneObject.Destroy();
                break;
        }
    }

    private static PopupInfo NewMask(string callerName, bool isHollow)
    {
        // Built dormant and attached only when its parts are in place, so that no half-made mask
        // comes to life.
        var node = Node.Dormant(Masks, "mask").Fill();
        var background = new Image(node, App.World.Art.White) { Hit = true };
        var icon = new Node(node, "icon") { SizeDelta = new Vector2(280, 190) };
        var sign = new Label(icon.Box("sign", 60, 0, 220, 60), Looks.MainButton) { Align = Align.Left };
        _ = new LoadingRun(sign.Node) { text = sign };
        var mask = new MaskUIManager(node) { background = background, icon = icon, fillScreen = new FillScreen(node) };
        // Set after the mask is made, because the button calls a method of the mask. It starts
        // switched off.
        mask.wayBack = ButtonKit.Long(icon, Tone.Purple, Wording.Of("loading_stop"), 0, 96, 280, 76, mask.Btn_Back, 26);
        mask.wayBack.Node.Name = AndroidReturnKeyManager.Back;
        mask.wayBack.Node.Active = false;
        node.Attach();
        mask.SetHollow(isHollow);
        return new PopupInfo { SystemLabel = "Mask", CallerName = callerName, ParentSceneObject = Masks, SceneObject = node };
    }

    /// <summary>Takes a mask out of the way at once, not only at the end of the frame.</summary>
    private static void DestroyMask(PopupInfo mask)
    {
        if (mask.SceneObject.Exists())
        {
            // IsClearBut counts active masks, so switching this one off frees the screen for it
            // even before the node is gone.
            mask.SceneObject.Active = false;
            mask.SceneObject.Destroy();
        }
    }

    /// <summary>
    /// Serves both orientation delegates; the turn runs on as a coroutine after this returns.
    /// </summary>
    private static void Turn(Orientation orientation, Action? onComplete) => CoroutineRunner.Run(GameTool.TurnScreen(orientation), onComplete);

    private static Node NewCanvas(string name, int order)
    {
        // Made in the lasting scene, so that it does not go with the scene that happens to be
        // running.
        var canvas = App.World.NewCanvas(name, App.World.Scenes.Lasting);
        canvas.Order = order;
        return canvas.Attach();
    }
}
