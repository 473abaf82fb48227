/*
 * Builds a popup with a row for VIP points, followed by games on sale and packages. Open closes
 * the previous popup and stores the new values in static fields before it creates the next,
 * because the constructor receives only its node and reads them from there.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>Lists what comes with a purchase.</summary>
public sealed class BenefitWindow : LobbyPanel
{
    public const string Key = "BenefitWindow";
    private const int MostRows = 4;

    /// <summary>Games that are sold on their own screens. The server names only what comes along.</summary>
    private static readonly (UIControl Screen, string Name)[] Games = [(UIControl.JACKPOT_BALL, "benefit_balls"), (UIControl.TRINOMEN, "benefit_wheels")];

    private static ulong _vipPoints;
    private static IReadOnlyList<string> _packages = [];
    private static PopupInfo? _open;

    public BenefitWindow(Node node)
        : base(node)
    {
        string points = Wording.Of("benefit_vip", _vipPoints.ToString("N0", CultureInfo.InvariantCulture));
        // Without a current UI control system no game is listed.
        var sold = Games.Where(static game => UIControlSystem.Current?.IsCallUI(game.Screen) == true).Select(static game => game.Name);
        // Points come first and the cut comes last, so at most three games and packages fit, and
        // packages are the first to drop out.
        var lines = sold.Concat(_packages).Select(NameOf).Prepend(points).Take(MostRows).ToList();
        // Each row takes 94, 84 for its plate and 10 for the gap: one row gives 248, four give
        // 530, and 68 stay free below the last plate.
        float height = 154 + lines.Count * 94;
        var panel = PanelKit.Framed(node, "", 900, height, owl: false);
        PanelKit.Deepen(node);
        PanelKit.TitleOf(panel).Says("benefit_title");
        PanelKit.Close(panel, Btn_Close);
        panel.OwlOnStage(152, height - 36, 178);
        for (int i = 0; i < lines.Count; i++)
        {
            var row = RowKit.Plate(panel, 282, 96 + i * 94, 578, 84);
            row.Picture(i == 0 ? "kit/vip-3-gold" : "kit/gift", 18, 8, 64);
            row.Text(lines[i], 100, 40, Looks.Row with { Size = 30 }, Align.Left, 456);
        }

        antZoom = PanelKit.Zoom(node);
    }

    public static void Open(string vipPoints, List<string> packages, string layer, int order)
    {
        Dismiss();
        // Needs plain digits: "1200" is shown as 1,200, but "1,200" throws here, after the old
        // popup has been closed.
        _vipPoints = ulong.Parse(vipPoints, CultureInfo.InvariantCulture);
        _packages = packages;
        _open = GameTool.NewPopup(Key, "BenefitWindow, Open()", App.World.Scenes.Template(Key));
        if (_open?.SceneObject is { Destroyed: false } screen)
        {
            screen.Layer = SortingLayer.Of(layer);
            screen.Order = order;
        }
    }

    /// <summary>
    /// Clearing the field keeps a later call from closing the same popup twice.
    /// </summary>
    public static void Dismiss()
    {
        GameTool.ClosePopup(_open, ClosePopupMethodType.Destroy);
        _open = null;
    }

    /// <summary>A package without a text of its own shows its number.</summary>
    private static string NameOf(string package) => LanguageManager.ContainKey(package) ? LanguageManager.GetText(package) : package;
}
