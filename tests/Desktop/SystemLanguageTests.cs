/*
 * Checks which language and region are made from the pair of texts that a system reports, with
 * defaults where the region is missing.
 */
using Kavora.Desktop;

namespace Kavora.Tests.Desktop;

public class SystemLanguageTests
{
    [Theory]
    [InlineData("en", "", "English US")]
    [InlineData("de", "AT", "de AT")]
    [InlineData("zh", "HK", "ChineseTraditional HK")]
    [InlineData("zh", "", "ChineseSimplified CN")]
    [InlineData("zh-Hant", "US", "ChineseTraditional US")]
    [InlineData("zh", "Hant-TW", "ChineseTraditional TW")]
    [InlineData("zh", "Hant", "ChineseTraditional TW")]
    [InlineData("zh-Hans", "HK", "ChineseSimplified HK")]
    public void Chinese_is_known_by_its_script_and_else_by_its_region(string language, string region, string expected)
    {
        // A script may stand in either text and outweighs the region: "zh-Hans" with HK stays
        // simplified, though HK alone means traditional.
        var known = SystemLanguage.Of(language, region);
        Assert.Equal(expected, $"{known.Language} {known.Region}");
    }
}
