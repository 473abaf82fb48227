using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G042;

/// <summary>The boosters of a building below their count: open, won or missed.</summary>
public sealed class BoosterRow
{
    private static readonly string[] Pictures = ["booster-0-free-spin", "booster-1-wild-x2", "booster-2-add-reel", "booster-3-add-row", "booster-4-many-wilds"];

    private readonly Label _textBoosterTitle;
    private readonly G042_MapPoint_BuildingBooster[] _listBooster;
    private readonly float _size;

    /// <param name="on">The middle of the title.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="size">The width of a booster.</param>
    internal BoosterRow(Node on, SlotTheme theme, float size)
    {
        _size = size;
        _textBoosterTitle = on.Text("", 0, 0, new TextLook(size * .38f, Face.Gold));
        _listBooster = [.. Pictures.Select(picture => new G042_MapPoint_BuildingBooster(on, theme.Own(picture), size))];
    }

    public int Slots { get; set; }

    public static string PictureOf(Booster booster) => Pictures[(int)booster];

    /// <summary>Shows the boosters as the round's data say; so many of the slots are decided.</summary>
    public void Show(G042_GameData? data, int decided) => Show(decided, slot => data!.Has((Booster)slot));

    /// <summary>Shows all boosters decided, as they stand in another row.</summary>
    public void ShowAs(BoosterRow other)
    {
        Slots = other.Slots;
        Show(Slots, slot => other._listBooster[slot].bIsTrigger);
    }

    /// <summary>A wheel has just decided the last of so many boosters.</summary>
    public void SetNewBooster(G042_GameData data, int decided, bool rIsOpen)
    {
        Show(decided, slot => slot == decided - 1 ? rIsOpen : data.Has((Booster)slot));
        _listBooster.ElementAtOrDefault(decided - 1)?.Node.Bump(2.2f);
    }

    private void Show(int decided, Func<int, bool> isWon)
    {
        foreach (var (slot, booster) in _listBooster.Index())
        {
            booster.Node.Active = slot < Slots;
            booster.Node.Position = new Vector2((slot - (Slots - 1) / 2f) * _size * 1.07f, -_size * .84f);
            if (slot < decided)
            {
                booster.SetBooster(isWon(slot));
            }
            else
            {
                booster.BoosterInit();
            }
        }

        int won = _listBooster.Count(booster => booster.bIsTrigger);
        _textBoosterTitle.Says("slot_boosters", won.ToString(CultureInfo.InvariantCulture), Slots.ToString(CultureInfo.InvariantCulture));
    }
}
