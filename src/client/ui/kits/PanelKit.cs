using System.Numerics;

namespace Kavora.Client;

/// <summary>Framed panels over a dimmed screen, and how they open and close.</summary>
public static class PanelKit
{
    /// <summary>How long buttons stay locked while a panel opens.</summary>
    public const float OpenSeconds = .66f;

    /// <summary>From the trigger "Close" until the panel may go.</summary>
    public const float CloseSeconds = .53f;

    /// <summary>How far a panel swells before it settles. More, and the largest ones would leave the window.</summary>
    public const float OpenPeak = 1.05f;

    private const string Opening = "Open";
    private const string Hiding = "Hide";
    private const float LeftSize = .6f;

    /// <summary>A closing panel has gone by then. What it has darkened comes back after it, so that no two panels are seen through each other.</summary>
    private const float BareSeconds = .4f;
    private const float UprightWidth = 696;
    private const float UprightHeight = 1042;
    private const float RibbonHeight = 120;
    private const float RibbonAbove = 58;
    private const float OwlAbove = 206;

    /// <summary>The night that falls over what steps back.</summary>
    public static readonly Color Dark = Color.Hex(0x12062E);

    internal static readonly ClipSet Motion = new(
        "panel",
        new Clip(
            Opening,
            OpenSeconds,
            false,
            new Track("panel", Moves.Scale, (0, LeftSize), (.42f, OpenPeak), (OpenSeconds, 1)),
            new Track("panel", Moves.Alpha, (0, 0), (.12f, 1)),
            new Track("night", Moves.Alpha, (0, 0), (.25f, 1)),
            new Track("light", Moves.Alpha, (0, 0), (.25f, 1)),
            new Track("dim", Moves.Alpha, (0, 0), (.25f, 1))),
        new Clip(
            "Close",
            CloseSeconds,
            false,
            new Track("panel", Moves.Scale, (0, 1), (.12f, 1.04f), (CloseSeconds, LeftSize, Ease.In)),
            new Track("panel", Moves.Alpha, (0, 1), (.2f, 1), (BareSeconds, 0)),
            new Track("night", Moves.Alpha, (0, 1), (BareSeconds - .05f, 1), (CloseSeconds, 0)),
            new Track("light", Moves.Alpha, (0, 1), (CloseSeconds / 2, 0)),
            new Track("dim", Moves.Alpha, (0, 1), (BareSeconds - .05f, 1), (CloseSeconds, 0))),
        Quickly("Fx_Share_Menu_Zoom-out"),
        Quickly(Hiding));

    /// <summary>
    /// A panel with a ribbon over the dimmed screen; what comes on it counts from its top left corner. A panel that lays itself out for
    /// the upright screen gives its size there; any other keeps its inside and is scaled to the width.
    /// </summary>
    public static Node Framed(Node screen, string title, float width, float height, Vector2? upright = null, bool owl = true)
    {
        Dim(screen);
        var panel = new Node(screen, "panel").Stands(Wide(width, height), Upright(width, height, upright, owl ? OwlAbove : RibbonAbove));
        if (owl)
        {
            var figure = panel.Owl(26, -91, 158).Node;
            if (upright is { } form)
            {
                figure.Stands(new Place(26, -91, 158, 163), new Place(form.X / 2 - 120, -214, 240, 247));
            }
        }

        var frame = panel.Bar("kit/panel-nineslice", 0, 0, width, height);
        frame.Node.Fill();
        frame.Hit = true;
        Ribbon(panel, title, width / 2 - 320, -RibbonAbove, 640, upright is { } size ? new Place(size.X / 2 - 264, -56, 528, RibbonHeight) : null);
        return panel;
    }

    /// <summary>The night fair behind everything.</summary>
    public static Node Night(Node screen)
    {
        screen.Fill();
        var night = new Node(screen, "night").Fill();
        _ = new Image(night, screen.World.Art.White) { Color = Color.Hex(0x1B1040) };
        var backdrop = night.Picture("kit/backdrop", 0, 0).Node;
        backdrop.Window = WindowFit.Covers;
        backdrop.Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 1280, 720, 1280 / 720f));
        return night;
    }

    /// <summary>Darkens what lies below and keeps the pointer from it. The screen's object takes the whole screen.</summary>
    public static Image Dim(Node screen, float alpha = .62f)
    {
        screen.Fill();
        return new Image(new Node(screen, "dim").Fill(), screen.World.Art.White) { Color = Dark.Fade(alpha), Hit = true };
    }

    /// <summary>Dims a screen further that lies over another panel, whose words must not show through.</summary>
    public static void Deepen(Node screen) => screen.Child("dim")!.Get<Image>()!.Color = Dark.Fade(.92f);

    /// <summary>The title ribbon; its upright form has short tails.</summary>
    public static Label Ribbon(Node on, string title, float x, float y, float width, Place? upright = null)
    {
        const float Tails = 125;
        const float ShortTails = 76;
        var ribbon = on.Bar("kit/ribbon", x, y, width, RibbonHeight);
        ribbon.Node.Name = "ribbon";
        var label = ribbon.Node.TextInside(title, Looks.PanelTitle, Tails, 50f / 112);
        if (upright is { } place)
        {
            ribbon.Node.OnForm(isUpright =>
            {
                ribbon.Picture = on.World.Art[isUpright ? "upright-kit/ribbon-up" : "kit/ribbon"];
                ribbon.Node.Put(isUpright ? place : new Place(x, y, width, RibbonHeight));
                ribbon.CutScale = ribbon.Node.SizeDelta.Y / ribbon.Picture.Height;
                label.Node.SizeDelta = new Vector2(-2 * (isUpright ? ShortTails * ribbon.CutScale : Tails), 0);
            });
        }

        return label;
    }

    /// <summary>What stands on a framed panel's ribbon.</summary>
    public static Label TitleOf(Node panel) => panel.Child("ribbon")!.Find<Label>()!;

    /// <summary>The red button on the panel's upper right corner.</summary>
    /// <param name="upright">Its middle, from that corner, where an upright panel ends at the screen's edge.</param>
    public static Button Close(Node panel, Action? click = null, Vector2? upright = null)
    {
        var button = ButtonKit.Round(panel, "kit/close", 0, 0, 76, click);
        button.Node.AnchorMin = button.Node.AnchorMax = Vector2.One;
        button.Node.OnForm(isUpright => button.Node.Position = isUpright ? upright ?? new Vector2(-36, -20) : new Vector2(-18, -20));
        button.Node.Name = "Button_Close";
        return button;
    }

    /// <summary>Opens the screen when it is shown; the trigger "Close" lets panel and dimming go.</summary>
    public static Animator Zoom(Node screen)
    {
        var zoom = new Animator(screen, Motion, Opening).On("Close", "Close");
        zoom.Ended += state => screen.Active &= state != Hiding;
        return zoom;
    }

    /// <summary>Opens a panel that its screen keeps, also one that is just going.</summary>
    public static void Show(Node screen)
    {
        if (!screen.Touchable)
        {
            screen.Touchable = true;
            screen.Get<Animator>()!.Play(Opening, 0);
        }

        screen.Active = true;
    }

    /// <summary>Closes a panel that its screen keeps: from now on it takes no press, and once it has gone it is off.</summary>
    public static void Hide(Node screen)
    {
        if (screen is { Active: true, Touchable: true })
        {
            screen.Touchable = false;
            screen.Get<Animator>()!.Play(Hiding, 0);
        }
    }

    /// <summary>Closes a panel whose screen has times of its own: it goes as all others do, and takes no press meanwhile.</summary>
    public static void Leaves(Node panel, float seconds)
    {
        var tweens = panel.World.Tweens;
        tweens.Kill(panel);
        panel.Touchable = false;
        tweens.Stretch(panel, new Vector2(LeftSize), seconds).Eased(Ease.In);
        tweens.To(() => panel.Fade, fade => panel.Fade = fade, 0, seconds, panel).Eased(Ease.InCubic);
    }

    /// <summary>Brings a panel back that is wanted again, perhaps before it has gone.</summary>
    public static void ComesBack(Node panel)
    {
        panel.World.Tweens.Kill(panel);
        panel.Touchable = true;
        panel.Rest();
    }

    private static Clip Quickly(string name) => new(
        name,
        .31f,
        false,
        new Track("panel", Moves.Scale, (0, 1), (.31f, LeftSize, Ease.In)),
        new Track("panel", Moves.Alpha, (0, 1), (.1f, 1), (.24f, 0)),
        new Track("light", Moves.Alpha, (0, 1), (.2f, 0)),
        new Track("night", Moves.Alpha, (0, 1), (.2f, 1), (.31f, 0)),
        new Track("dim", Moves.Alpha, (0, 1), (.2f, 1), (.31f, 0)));

    private static Place Wide(float width, float height) =>
        new((1280 - width) / 2, (720 - height - RibbonAbove) / 2 + RibbonAbove + 12, width, height);

    /// <param name="above">How far what stands on its edge rises over it.</param>
    private static Place Upright(float width, float height, Vector2? size, float above)
    {
        if (size is { } own)
        {
            return new Place((720 - own.X) / 2, (1280 - own.Y + above) / 2, own.X, own.Y);
        }

        float scale = Math.Min(1, Math.Min(UprightWidth / width, UprightHeight / height));
        return new Place((720 - width * scale) / 2, (1280 - height * scale) / 2, width, height, scale);
    }
}
