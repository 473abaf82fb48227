using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G042;

/// <summary>The boosters of a building below their count: open, won or missed.</summary>
public sealed class BoosterRow
{
    private static readonly string[] Pictures = ["booster-0-free-spin", "booster-1-wild-x2", "booster-2-add-reel", "booster-3-add-row", "booster-4-many-wilds"];
    private static readonly Color Missed = Color.Hex(0x70607A);

    private readonly Label text_BoosterTitle;
    private readonly (Image Icon, Node Tick, Node Cross)[] list_Booster;
    private readonly float _size;

    /// <param name="on">The middle of the title.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="size">The width of a booster.</param>
    internal BoosterRow(Node on, SlotTheme theme, float size)
    {
        _size = size;
        text_BoosterTitle = on.Text("", 0, 0, new TextLook(size * .38f, Face.Gold));
        list_Booster = [.. Pictures.Select(picture =>
        {
            var icon = on.Picture(theme.Own(picture), 0, 0, size);
            float corner = size * .52f;
            return (icon, icon.Node.Picture("kit/check", corner, corner, corner).Node, icon.Node.Picture("kit/cross", corner, corner, corner).Node);
        })];
    }

    public int Slots { get; set; }

    public static string PictureOf(Booster booster) => Pictures[(int)booster];

    /// <summary>So many of the slots are decided, as the round's data say.</summary>
    public void Show(G042_GameData? data, int decided) => Show(decided, slot => data!.Has((Booster)slot));

    /// <summary>A wheel has just decided the last of them.</summary>
    public void SetNewBooster(G042_GameData data, int decided, bool rIsOpen)
    {
        Show(decided, slot => slot == decided - 1 ? rIsOpen : data.Has((Booster)slot));
        list_Booster[decided - 1].Icon.Node.Bump(2.2f);
    }

    private void Show(int decided, Func<int, bool> isWon)
    {
        int won = 0;
        foreach (var (slot, (icon, tick, cross)) in list_Booster.Index())
        {
            icon.Node.Active = slot < Slots;
            icon.Node.Position = new Vector2((slot - (Slots - 1) / 2f) * _size * 1.07f, -_size * .84f);
            tick.Active = slot < decided && isWon(slot);
            cross.Active = slot < decided && !tick.Active;
            icon.Color = cross.Active ? Missed : Color.White;
            won += tick.Active ? 1 : 0;
        }

        text_BoosterTitle.Says("slot_boosters", won.ToString(CultureInfo.InvariantCulture), Slots.ToString(CultureInfo.InvariantCulture));
    }
}
