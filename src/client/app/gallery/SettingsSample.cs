/*
 * Lays out a settings panel with fixed values: the player on top, sound beside notifications and
 * language, and two buttons at the foot. In an upright window the plates stand in one column, each
 * 624 wide. Plates and controls move by their pairs of places, while labels move in form
 * callbacks, so a change to one often needs a change to the other.
 */
namespace Kavora.Client;

/// <summary>The look's settings panel standing still: sliders, a switch and a choice.</summary>
public sealed class SettingsSample : Component
{
    public SettingsSample(Node node)
        : base(node)
    {
        PanelKit.Night(node);
        var panel = PanelKit.Framed(node, "SETTINGS", 980, 614, new(696, 978));
        PanelKit.Close(panel);

        var player = RowKit.Plate(panel, 0, 0, 908, 150).Stands(new Place(36, 76, 908, 150), new Place(36, 82, 624, 176));
        // Avatar returns the inner image; the piece that has to move is two parents up.
        RowKit.Avatar(player, "kit/owl", 20, 12, 118).Node.Parent!.Parent!.Stands(new Place(20, 12, 118, 123), new Place(22, 12, 118, 123, 1.2f));
        var name = player.Text("Fern Fox", 160, 44, Looks.Name with { Face = Face.Gold, Size = 36 }, Align.Left);
        var id = player.Text("ID 4821 7730", 160, 98, Looks.Row with { Size = 30 }, Align.Left);
        var copy = ButtonKit.Long(player, Tone.Purple, "COPY", 728, 34, 156, 74);
        copy.Node.Stands(new Place(728, 34, 156, 74), new Place(444, 46, 156, 74));
        // Upright, the avatar is 118 * 1.2 = 142 wide and ends at about 164, so labels left at 160
        // would touch it.
        player.OnForm(upright =>
        {
            name.MoveTo(upright ? 184 : 160, upright ? 58 : 44);
            id.MoveTo(upright ? 184 : 160, upright ? 112 : 98);
        });

        var sound = RowKit.Plate(panel, 0, 0, 448, 206).Stands(new Place(36, 238, 448, 206), new Place(36, 272, 624, 220));
        AddSlider(sound, "Music", 55, .73f);
        AddSlider(sound, "Sounds", 143, .44f);

        // Two plates of 97 with a gap of 12 make 206, the height of the sound plate, so both sides
        // end at 444.
        var notes = RowKit.Plate(panel, 0, 0, 448, 97).Stands(new Place(496, 238, 448, 97), new Place(36, 506, 624, 128));
        var notesName = notes.Text("Notifications", 28, 47, Looks.Row with { Size = 33 }, Align.Left);
        notes.OnForm(upright => notesName.MoveTo(28, upright ? 61 : 47));
        var on = GaugeKit.Switch(notes, 312, 16, 114);
        on.Value = true;
        on.Node.Stands(new Place(312, 16, 114, 63), new Place(470, 28, 114, 63, 1.16f));

        var language = RowKit.Plate(panel, 0, 0, 448, 97).Stands(new Place(496, 347, 448, 97), new Place(36, 648, 624, 128));
        var languageName = language.Text("Language", 28, 47, Looks.Row with { Size = 30 }, Align.Left);
        language.OnForm(upright => languageName.MoveTo(28, upright ? 61 : 47));
        // Scaled by 1.3 the choice is 338 wide and ends at 606, inside the upright plate of 624.
        GaugeKit.Choice(language, 174, 10, 260, 70, "English", "中文").Node.Stands(new Place(174, 10, 260, 70), new Place(268, 18, 260, 70, 1.3f));

        // Upright, the two buttons share the column: 304 + 16 + 304 = 624.
        ButtonKit.LongWithIcon(panel, Tone.Purple, "kit/mail", "SUPPORT", 36, 458, 448, 100)
            .Node.Stands(new Place(36, 458, 448, 100), new Place(36, 796, 304, 104));
        ButtonKit.LongWithIcon(panel, Tone.Purple, "kit/vip-6-amethyst", "ACCOUNT", 496, 458, 448, 100)
            .Node.Stands(new Place(496, 458, 448, 100), new Place(356, 796, 304, 104));
    }

    /// <summary>
    /// The y is the middle line of the row. A wide slider runs from y - 20 for 40, so its middle is
    /// y; upright it runs from y - 16 for 42, with its middle at y + 5, which is why the label
    /// moves down by 5 as well. The value is a part of 1.
    /// </summary>
    private static void AddSlider(Node row, string name, float y, float value)
    {
        var label = row.Text(name, 28, y, Looks.Row with { Size = 33 }, Align.Left);
        var slider = GaugeKit.Slider(row, 160, y - 20, 258);
        slider.Value = value;
        slider.Node.Stands(new Place(160, y - 20, 258, 40), new Place(202, y - 16, 380, 42));
        row.OnForm(upright => label.MoveTo(28, upright ? y + 5 : y));
    }
}
