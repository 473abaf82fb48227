/*
 * Checks how amounts are written, rolled and drawn. The formatting test puts one amount through
 * several formatters and a number display under three cultures, and expects the same texts from
 * each. The others advance a ClientRun and read the text, the callbacks told and the glyphs in
 * sight. CurrentCulture outlives a test object, so it is kept at construction and put back in
 * Dispose.
 */
using System.Globalization;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class UiNumberTests : IDisposable
{
    private readonly ClientRun _run = new();
    private readonly CultureInfo _before = CultureInfo.CurrentCulture;

    public void Dispose()
    {
        CultureInfo.CurrentCulture = _before;
        _run.Dispose();
    }

    /// <summary>Each column is one way to write an amount, in a country that writes 9.000,00 and in one that writes 9,000.00.</summary>
    [Theory]
    [InlineData("0", "0", "0", "0", "0", "0", "0")]
    [InlineData("999", "999", "999", "999", "999", "999", "999")]
    [InlineData("9000", "9K", "9K", "9,000", "9,000", "9K", "9,000")]
    [InlineData("1250.50", "1.2K", "1K", "1,250.5", "1.25K", "1K", "1,251")]
    [InlineData("1234567", "1.2M", "1M", "1,234,567", "1.23M", "1M", "1,234K")]
    [InlineData("2500000000000000", "2.5Q", "2Q", "2,500,000,000,000,000", "2.50Q", "2Q", "2,500T")]
    [InlineData("1234567890123456789012345", "1,234,567,890.1Q", "1,234,567,890Q", "1,234,567,890,123,456,789,012,345", "1,234,567,890.12Q", "1,234,567,890Q", "1,234,567,890Q")]
    public void Amounts_read_the_same_everywhere(string amount, string unit, string limited, string money, string cut, string whole, string shown)
    {
        foreach (var (group, point) in ((string, string)[])[(".", ","), (",", "."), ("\u00A0", ",")])
        {
            // InvariantCulture is read-only, so a clone takes the separators.
            var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
            culture.NumberFormat.NumberGroupSeparator = group;
            culture.NumberFormat.NumberDecimalSeparator = point;
            CultureInfo.CurrentCulture = culture;

            // The test data is written with a point, so it is parsed without regard to the culture
            // just set.
            decimal number = decimal.Parse(amount, CultureInfo.InvariantCulture);
            Assert.Equal(unit, GameTool.CheckNumberShow(number, 1, "N1", 1, true));
            Assert.Equal(limited, Method.GetLimitMoneyFormat((object)number, 3));
            Assert.Equal(money, Method.GetMoneyFormat(amount, 2, false));
            // Surplus decimals are cut: 1234567 becomes 1.23M. Q is the largest unit, so beyond it
            // the number in front keeps growing, up to 1,234,567,890.12Q.
            Assert.Equal(cut, NumberTool.FormatNumber(amount, 5, 2));
            Assert.Equal(whole, NumberTool.FormatNumber(amount, 4, 0));
            var display = new NumberAnimation_UGUI(_run.NewNode()) { LengthLimit = 6 };
            display.SetNumberImmediately(number, false);
            // Without a unit the display rounds a half up, 1250.50 to 1,251. With one it cuts,
            // 1234567 to 1,234K.
            Assert.Equal(shown, display.m_txtNum.Text);
        }
    }

    [Fact]
    public void A_number_rolls_to_its_end_tells_once_and_stands_while_it_is_paused()
    {
        int told = 0;
        var number = new NumberAnimation_UGUI(_run.NewNode());
        number.SetNumber(0, 1000, 1, true, () => told++, false);
        _run.Frames(30);
        decimal half = number.m_decNowNum;
        GamePauseSystem.SetActType("test", GamePauseSystem.ActType.HighLevel, true);
        // Sixty frames would have finished the roll, so an unchanged number proves that the pause
        // holds it.
        _run.Frames(60);
        Assert.Equal(half, number.m_decNowNum);
        GamePauseSystem.PopActType();
        // Adds to the target of the unfinished roll, not to the number on show: 1000 + 500 gives
        // 1,500, where about 500 + 500 would give 1,000. The replaced roll never calls its own
        // callback, so told is 1.
        number.SetNumberAdd(500, .5f, true, () => told++, false);
        _run.Seconds(1);
        Assert.Equal(("1,500", 1, false), (number.m_txtNum.Text, told, number.Enabled));

        // The callback starts the next roll while the first is just ending. That ending must not
        // switch off what the callback began, or 20 would never be reached.
        number.SetNumber(0, 10, .1f, true, () => number.SetNumber(10, 20, .1f, true, () => told++, false), false);
        _run.Seconds(.5f);
        Assert.Equal(("20", 2, false), (number.m_txtNum.Text, told, number.Enabled));
    }

    [Fact]
    public void Amounts_beyond_the_text_stop_at_its_ends_and_jackpots_follow_the_bet()
    {
        var whole = new NumberAnimation_TMP(_run.NewNode());
        // Above the range of an unsigned 64-bit integer the text stays at its maximum, and below
        // zero it stays at 0.
        whole.SetNumberImmediately(1e25m, false);
        Assert.Equal("18,446,744,073,709,551,615", whole.m_txtNum.Text);
        whole.SetNumberImmediately(-5, false);
        Assert.Equal("0", whole.m_txtNum.Text);

        var jackpot = new NumberAnimation_GameJp_UGUI(_run.NewNode()) { decCurrentBet = 100 };
        jackpot.SetNumber(50, 60, .1f, true, null, false);
        _run.Frames(1);
        for (int i = 0; i < 8; i++)
        {
            jackpot.GameJp_Update();
        }

        // The jackpot's end is multiplied by the bet: 60 times 100.
        Assert.Equal("6,000", jackpot.m_txtNum.Text);
    }

    [Fact]
    public void A_roller_draws_groups_units_and_phases_that_have_no_way_to_go()
    {
        var art = _run.World.Art;
        var roller = new NumberRoller(_run.NewNode()) { digitSpriteList = [.. Enumerable.Repeat(art.White, 10)], commaSprite = art.White, unitSpriteList = [art.White] };
        _run.Frames(1);
        Assert.Equal((1, 0, 0), Drawn(0));
        Assert.Equal((4, 1, 0), Drawn(1000));
        // Thirteen digits are too many for this roller, so the last three give way to the unit:
        // 1,234,567,890 and one unit sprite, which makes 10 digits and 3 commas.
        Assert.Equal((10, 3, 1), Drawn(1_234_567_890_123));

        // The first phase has no distance and the second is shorter than a frame. Looped together,
        // and with a phase added while they run, they must not raise an error.
        var rolling = roller.GetRollingTask(new NumberRollingPhase(5, 5, 1)).AddRollingPhase(new NumberRollingPhase(7, 9, .001f)).SetLoop();
        rolling.Start();
        rolling.AddRollingPhase(new NumberRollingPhase(9, 9, 1));
        _run.Seconds(1);
        Assert.Empty(_run.Errors);

        (int Digits, int Commas, int Units) Drawn(decimal number)
        {
            roller.SetNumber(number);
            return (Near(roller.digitList), Near(roller.commaList), Near(roller.unitList));
        }

        // Spare glyphs stay in the lists but are parked far to the right, so only those left of
        // 9000 count as drawn.
        static int Near(List<Sprite> glyphs) => glyphs.Count(glyph => glyph.Node.LocalPosition.X < 9000);
    }
}
