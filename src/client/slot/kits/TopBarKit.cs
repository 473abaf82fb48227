/*
 * Builds a machine's top bar for both screen forms and hands its live pieces to the caller as a
 * TopBarView. Most pieces get a wide and an upright place at once; what a place cannot carry, such
 * as pictures and text sizes, is switched in OnForm callbacks.
 */
namespace Kavora.Client;

public static class TopBarKit
{
    public static TopBarView TopBar(Node screen, SlotTheme theme, string title)
    {
        var bar = screen.Box("top-bar", 0, 0, 1280, 54).Stands(new Place(0, 0, 1280, 54), new Place(0, 0, 720, 112));
        bar.Window = WindowFit.Top;
        var ground = new Image(new Node(bar, "ground").Fill(), theme.World.Art[theme.Piece("slot-kit/top-bar")]) { Hit = true, Painter = new Onward(bar.World) };
        bar.OnForm(upright => ground.Picture = theme.World.Art[theme.Piece(upright ? "upright-kit/top-bar-up" : "slot-kit/top-bar")]);

        var home = BarKit.Round(bar, theme.Piece("kit/home"), 14, 1, 44, 8, 2, 52);
        var coinField = BarKit.Field(bar, 84, 5, 250, 36);
        coinField.Stands(new Place(84, 5, 250, 36), new Place(92, 8, 262, 40));
        var coins = new Label(coinField.Band(36, .5f), new TextLook(26, Face.Plain, 3)) { FitWidth = -1 };
        // The fifth value scales the upright coin: 42 wide times 48 / 42 shows it 48 wide.
        var coin = coinField.Picture("kit/coin", 0, 0, 42).Node.Stands(new Place(-12, -3, 42, 43), new Place(-22, -4, 42, 43, 48 / 42f));
        var buy = BarKit.Round(bar, "kit/plus", 308, 3, 40, 322, 4, 48);

        // Pieces left of the wide title get -1, those right of it 1. The coin hangs on its field
        // and needs no mark of its own.
        home.Node.Aside = coinField.Aside = buy.Node.Aside = -1;

        var name = bar.Text(title, 630, 24, new TextLook(31, Face.Gold, 6.2f), fit: 260, spacing: 2);
        // The wide values repeat those given at creation, so change both together. Upright, the
        // title moves to 360, the middle of 720, and below the fields, which end at 48.
        bar.OnForm(upright =>
        {
            coins.Node.Position = new(upright ? -5 : 3, 0);
            coins.Look = coins.Look with { Size = upright ? 29 : 26 };
            name.Look = name.Look with { Size = upright ? 33 : 31 };
            name.FitWidth = upright ? 290 : 260;
            name.MoveTo(upright ? 360 : 630, upright ? 79 : 24);
        });

        var levelField = BarKit.Field(bar, 974, 5, 226, 36).Stands(new Place(974, 5, 226, 36), new Place(414, 8, 236, 40));
        // Stretches with its field, less a margin: 226 by 36 leaves 212 by 21 in the wide form.
        var track = new Node(levelField, "experience") { AnchorMin = new(0, 0), AnchorMax = new(1, 1), SizeDelta = new(-14, -15) };
        var fill = track.Bar(theme.Piece("slot-kit/level-fill"), 0, 0, 100, 21);
        var experience = new ProgressView(track, fill, levelField.TextInside("", new TextLook(20, Edge: 4), 40));
        experience.Text.Node.Position = new(7, 0);
        var star = bar.Picture("kit/star", 0, 0, 60).Node.Stands(new Place(946, -6, 60, 60), new Place(382, -3, 60, 60, 62 / 60f));
        var level = star.Text("", 30, 33, new TextLook(21, Edge: 5), fit: 44);
        var menu = BarKit.Round(bar, theme.Piece("kit/menu"), 1222, 1, 44, 660, 2, 52);
        levelField.Aside = star.Aside = menu.Node.Aside = 1;
        // Several neighbours share a type, so swapped labels or buttons would still compile.
        return new TopBarView(bar, name, coins, coin, level, experience, home, buy, menu);
    }
}
