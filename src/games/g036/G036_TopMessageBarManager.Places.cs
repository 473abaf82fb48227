/*
 * Sets where the bar, its clock, the red sign and the calls stand, by the form of the screen and
 * by whether the player is in the nest. Arrange does the moving; MakeRoom, Show and the form
 * callback all lead to it, so it sets sizes and places afresh each time. Sign and calls lie inside
 * the bar, while the clock is its sibling, so their places on the screen must first pass through
 * On.
 */
namespace Kavora.Games.G036;

/// <summary>
/// Where bar, clock and calls stand. In the nest of the free games the way to the final is one line with the clock beside it. The time is told
/// once: by the clock, or there by the red sign in its place.
/// </summary>
public sealed partial class G036_TopMessageBarManager
{
    private const float ToFinal = 206;

    /// <summary>The size of the bar as a single line.</summary>
    private const float LineScale = 52 / Height;

    private readonly Node _clockIcon;
    private readonly Label _endsIn;
    private readonly Node _calls;
    private readonly Label _hurryUp;
    private bool _isInNest;

    public void MakeRoom(bool isInNest)
    {
        _isInNest = isInNest;
        Arrange(World.Screen.Upright);
    }

    /// <summary>
    /// Visible is switched here because Show and HideTopMessage already own the clock's Active.
    /// </summary>
    protected override void OnFrame() => _clock.Visible = !(_isInNest && go_rankTimer.IsShown);

    /// <summary>
    /// The width is divided by the scale that will shrink it again: 534 / (52 / 88) is about 904 of
    /// the bar's own units, which show as 534.
    /// </summary>
    private static Place LineOf(bool isUpright) =>
        isUpright ? new Place(6, 430, 534 / LineScale, Height, LineScale) : new Place(354, 84, 398 / LineScale, Height, LineScale);

    private void Arrange(bool isUpright)
    {
        // Reads which part is on, so Show has to switch the parts before it calls this method.
        bool isLine = _isInNest && _bgTopBar.Active;
        _endsIn.Node.Active = !_isInNest;
        text_rankTimer.Node.Active = _isInNest;
        _hurryUp.Look = _hurryUp.Look with { Size = _isInNest ? 24 : 31 };
        _hurryUp.MoveTo(93, _isInNest ? 22 : 38);
        _toFinal.Look = _toFinal.Look with { Size = isLine ? 44 : 32 };
        if (isLine)
        {
            var line = LineOf(isUpright);
            _bar.Put(line);
            _toFinal.FitWidth = line.Width - ToFinal - 24;
            PlaceClock(isUpright ? new Place(542, 430, 284, 86, 52 / 86f) : new Place(754, 84, 284, 86, 52 / 86f), (24, 15, 56), 176, 43, 58);
            // Upright, the sign's X becomes (554 - 6) * 88 / 52, about 927, and its scale .8 * 88
            // / 52, about 1.35, which undoes the shrinking of the bar.
            go_rankTimer.Put(On(line, isUpright ? new Place(554, 424, 186, 80, .8f) : new Place(766, 78, 186, 80, .8f)));
            _calls.Put(On(line, isUpright ? new Place(360, 456, 0, 0, .95f) : new Place(640, 110, 0, 0, .77f)));
            return;
        }

        // Takes back the width, sign and calls that the single line may have left.
        _toFinal.FitWidth = 330;
        go_rankTimer.Put(new Place(548, 4, 186, 80));
        _calls.Put(new Place(Width / 2, Height / 2, 0, 0));
        if (_isInNest)
        {
            _bar.Put(isUpright ? new Place(6, 408, Width, Height, .772f) : new Place(268, 62, Width, Height, .82f));
            PlaceClock(isUpright ? new Place(582, 408, 153, 86, 74 / 86f) : new Place(880, 62, 153, 86, 74 / 86f), (58, 4, 37), 76.5f, 60, 42);
        }
        else
        {
            _bar.Put(isUpright ? new Place(62, 412, Width, Height, .8f) : new Place(268, 60, Width, Height));
            var slot = G036_RankObject.SlotOf(0, isUpright);
            if (isUpright)
            {
                PlaceClock(slot, (8, 5, 40), 192, slot.Height / 2, 34);
            }
            else
            {
                PlaceClock(slot, (16, 15, 56), 160, 55, 38);
            }

            _endsIn.FitWidth = isUpright ? 84 : 150;
            _endsIn.MoveTo(isUpright ? 96 : 160, isUpright ? slot.Height / 2 : 23);
        }
    }

    private void PlaceClock(Place place, (float X, float Y, float Width) icon, float middle, float height, float size)
    {
        _clock.Put(place);
        // The height follows from the icon's present ratio, so only a width is passed in.
        _clockIcon.At(icon.X, icon.Y, icon.Width, icon.Width * _clockIcon.SizeDelta.Y / _clockIcon.SizeDelta.X);
        text_topMessageTimer.Look = text_topMessageTimer.Look with { Size = size };
        text_topMessageTimer.MoveTo(middle, height);
    }

    /// <summary>A place on the screen as the bar has it.</summary>
    private static Place On(Place bar, Place place) =>
        place with { X = (place.X - bar.X) / bar.Scale, Y = (place.Y - bar.Y) / bar.Scale, Scale = place.Scale / bar.Scale };
}
