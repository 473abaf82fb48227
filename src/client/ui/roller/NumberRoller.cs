/*
 * Draws a number that is not negative from a fixed set of digit, comma and unit sprites, and rolls
 * it over time. SetNumber shortens a long number by thousands, lets PlaceUnits find the right edge
 * that centres the whole, has PlaceDigits fill in from right to left and parks spare glyphs out of
 * view. StartRolling runs the phases as a task that calls SetNumber frame by frame; a new start or
 * a stop ends the task before it. Pictures and maxDigitCount must be set before CreateDigit, which
 * sizes the glyph lists by them.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>A whole number drawn with pictures of digits, which rolls through a list of phases.</summary>
public sealed class NumberRoller(Node node) : Component(node)
{
    /// <summary>
    /// Phases are counted in frames, not measured: 2 seconds are 120 steps, however long the frames
    /// really take.
    /// </summary>
    private const int FramesPerSecond = 60;

    /// <summary>
    /// Spare glyphs are moved here and not destroyed, so the lists keep their length for the next
    /// number.
    /// </summary>
    private static readonly Vector2 FarawayPosition = new(10000, 10000);

    private NumberRollingPhase _currentRollingPhase;

    /// <summary>Pictures of 0 to 9.</summary>
    public Picture[] digitSpriteList { get; set; } = [];

    [Scene] public Picture commaSprite = null!;

    /// <summary>Units, smallest first; each stands for a further factor of 1000.</summary>
    public Picture[] unitSpriteList { get; set; } = [];

    public GamePauseSystem.ActType pauseLevel { get; set; }

    /// <summary>The digits from the right.</summary>
    public List<Sprite> digitList { get; } = [];

    public List<Sprite> commaList { get; } = [];

    public List<Sprite> unitList { get; } = [];

    /// <summary>
    /// Counts digits without commas. SetNumber heeds a change at once, the glyph lists only at the
    /// next CreateDigit.
    /// </summary>
    public int maxDigitCount { get; set; } = 12;

    /// <summary>How far neighbours overlap.</summary>
    public float padding { get; set; }

    /// <summary>Width of one digit's cell.</summary>
    public float digitSpacing { get; set; }

    public static List<NumberRollingPhase> CreatePhaseList() => [];

    public NumberRollingTask GetRollingTask(NumberRollingPhase phase) => new(this, phase);

    public void StartRolling(IReadOnlyList<NumberRollingPhase> phases, bool loop)
    {
        // Comes before the check, so an empty list also stops a running roll and leaves the number
        // as it stands.
        StopTasks();
        if (phases.Count > 0)
        {
            Run(RollAll(phases, loop));
        }
    }

    /// <summary>
    /// Jumps to the end of the phase that is running, not of the whole list; before any rolling
    /// this shows 0.
    /// </summary>
    public void SetRollingComplete() => SetNumberAndStopRolling(_currentRollingPhase.EndNumber);

    public void SetNumberAndStopRolling(decimal number)
    {
        StopTasks();
        SetNumber(number);
    }

    public void SetNumber(decimal number)
    {
        if (number < 0)
        {
            World.Log.Error("[JackpotNumberRunner] number is negative!", this);
            return;
        }

        // Counts whole digits only: 0.75 becomes "0" with length 1, so a zero is still drawn.
        int digits = decimal.Truncate(number).ToString(CultureInfo.InvariantCulture).Length;
        int unit = -1;
        // Each turn takes off three digits and moves on to the next unit. With room for 12, the 13
        // digits of 1234567890123 become 1234567890.123, which leaves 10 digits and unit 0.
        for (; digits > maxDigitCount; digits -= 3)
        {
            number /= 1000;
            if (++unit >= unitList.Count)
            {
                World.Log.Error("[JackpotNumberRunner] Unit exceeds runner's capacity!", this);
                // Nothing has been moved yet, so the former number stays in view.
                return;
            }
        }

        // No comma stands before the first digit: 3 digits need none, 4 to 6 need one, 7 need two.
        int commas = (digits - 1) / 3;
        // PlaceUnits runs first, as an argument, since the digits start from the edge that it
        // returns.
        PlaceDigits(number, digits, PlaceUnits(unit, digits, commas));
        Park(digitList, digits);
        Park(commaList, commas);
    }

    /// <summary>Makes the glyphs anew, for the pictures and the digits that are set.</summary>
    public void CreateDigit()
    {
        // Walks a copy, because destroying a child changes the node's own list.
        foreach (var child in Node.Children.ToArray())
        {
            child.DestroyNow();
        }

        digitList.Clear();
        commaList.Clear();
        unitList.Clear();
        if (maxDigitCount == 0 || digitSpriteList.Length == 0)
        {
            return;
        }

        // The widest picture gives the cell for every digit, so the number keeps its width while
        // digits change.
        digitSpacing = digitSpriteList.Max(static picture => picture.Width);
        // 12 digits need 3 commas, 15 glyphs in all; from the right, the indices 3, 7 and 11 are
        // the commas.
        int count = maxDigitCount + (maxDigitCount - 1) / 3;
        for (int i = 0; i < count; i++)
        {
            if (i % 4 == 3)
            {
                commaList.Add(NewGlyph("comma", commaList.Count, commaSprite));
            }
            else
            {
                digitList.Add(NewGlyph("digit", digitList.Count, digitSpriteList[0]));
            }
        }

        foreach (var picture in unitSpriteList)
        {
            unitList.Add(NewGlyph("unit", unitList.Count, picture));
        }

        Park(unitList, 0);
    }

    /// <summary>Shows 1, 2, 3 and so on, three digits more than there is room for, so that the first unit shows.</summary>
    public void TestNumber() =>
        SetNumber(decimal.Parse(string.Concat(Enumerable.Range(1, maxDigitCount + 3).Select(static i => i % 10)), CultureInfo.InvariantCulture));

    protected override void OnCreated()
    {
        // Glyphs from an earlier call of CreateDigit are kept.
        if (digitList.Count == 0)
        {
            CreateDigit();
        }
    }

    private static void Park(List<Sprite> glyphs, int from)
    {
        for (int i = from; i < glyphs.Count; i++)
        {
            glyphs[i].Node.LocalPosition = FarawayPosition;
        }
    }

    private Sprite NewGlyph(string name, int index, Picture picture) =>
        new(new Node(Node, $"{name}{index + 1}") { Scale = new Vector2(World.PixelsPerUnit) }, picture);

    /// <summary>Places the unit of the number and parks the others; gives the right edge of the digits.</summary>
    private float PlaceUnits(int unit, int digits, int commas)
    {
        float width = (commas > 0 ? commaSprite.Width : 0) * commas + digitSpacing * digits;
        // Glyphs in a row have one overlap fewer than their count; a unit adds a glyph, so then
        // nothing is taken off.
        int gaps = digits + commas - (unit < 0 ? 1 : 0);
        Park(unitList, 0);
        if (unit < 0)
        {
            // For 1234 with cells of 20, a comma of 8 and a padding of 2, the width is 88 with 4
            // overlaps, and the right edge is (88 - 8) / 2 = 40.
            return (width - padding * gaps) / 2;
        }

        float half = unitSpriteList[unit].Width / 2;
        // A unit 30 wide behind the same 1234 makes 5 overlaps: the right edge is (88 + 30 - 10) /
        // 2 = 54, the unit's centre 39, and the digits start at 39 - 15 + 2 = 26.
        float center = (width + half * 2 - padding * gaps) / 2 - half;
        unitList[unit].Node.LocalPosition = new Vector2(center, 0);
        return center - half + padding;
    }

    private void PlaceDigits(decimal number, int digits, float x)
    {
        decimal rest = decimal.Truncate(number);
        for (int i = 1; i <= digits; i++)
        {
            // Can happen when maxDigitCount was raised after the glyphs were made.
            if (i > digitList.Count)
            {
                World.Log.Error("[JackpotNumberRunner] Number of digits exceeds runner's capacity!", this);
                return;
            }

            // The remainder is the rightmost digit left and serves as the index, so the pictures
            // must lie in order from 0 to 9.
            digitList[i - 1].Picture = digitSpriteList[(int)(rest % 10)];
            x = Put(digitList[i - 1], digitSpacing, x);
            rest = decimal.Truncate(rest / 10);
            // A comma follows each third digit unless that digit is the leftmost: 123456 gets one,
            // left of the 4.
            if (i % 3 != 0 || i == digits)
            {
                continue;
            }

            if (i / 3 > commaList.Count)
            {
                World.Log.Error("[JackpotNumberRunner] Number of commas exceeds runner's capacity!", this);
                return;
            }

            x = Put(commaList[i / 3 - 1], commaSprite.Width, x);
        }
    }

    /// <summary>Puts a glyph left of an edge and gives the next edge.</summary>
    private float Put(Sprite glyph, float width, float edge)
    {
        // A glyph is placed by its centre, hence half the width; adding the padding moves the next
        // edge back to the right, which makes the overlap.
        glyph.Node.LocalPosition = new Vector2(edge - width / 2, 0);
        return edge - width + padding;
    }

    private IEnumerator<Wait> RollAll(IReadOnlyList<NumberRollingPhase> phases, bool loop)
    {
        do
        {
            // By number: phases may be added while it rolls.
            for (int i = 0; i < phases.Count; i++)
            {
                // Kept for SetRollingComplete, which needs this phase's end.
                _currentRollingPhase = phases[i];
                yield return Wait.For(RollPhase(_currentRollingPhase));
            }
        }
        while (loop);
    }

    private IEnumerator<Wait> RollPhase(NumberRollingPhase phase)
    {
        if (phase.RollingTime == 0)
        {
            World.Log.Error("[SlotJackpotRunner] rollingPhase.RollingTime is zero!", this);
            yield break;
        }

        // Cut to whole frames: .5 seconds give 30 steps. Less than one frame shows the end
        // directly, which also keeps zero out of the division below.
        int frames = (int)(phase.RollingTime * FramesPerSecond);
        if (frames < 1 || phase.StartNumber == phase.EndNumber)
        {
            SetNumber(phase.EndNumber);
            yield return Wait.EndOfFrame;
            yield break;
        }

        // From 100 to 160 in 1 second the step is 1 for each of 60 frames.
        decimal step = (phase.EndNumber - phase.StartNumber) / frames;
        decimal number = phase.StartNumber;
        SetNumber(number);
        while (true)
        {
            yield return Wait.EndOfFrame;
            if (!GamePauseSystem.CheckActTypeCanRun(pauseLevel))
            {
                yield return Wait.Frame;
            }

            number += step;
            if (number > phase.EndNumber)
            {
                // Sets the exact end once a step has gone past it, so what was lost in dividing
                // the step doesn't stay in the number.
                SetNumber(phase.EndNumber);
                yield break;
            }

            SetNumber(number);
        }
    }
}
