/*
 * Tests how texts are looked up by key, language and shown wording, and how a change of language
 * spreads through the client. Each test starts from the small Table, which the constructor loads
 * into the static LanguageManager, and some replace it. Instant and Slow are listeners that write
 * into _heard, so the order of the calls can be compared.
 */
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class L10nTests : IDisposable
{
    /// <summary>
    /// Columns are parted by tabs: key, a column that is not read as text, Chinese, English. The
    /// rows hold the edge cases: a repeated key, an empty Chinese text, a Chinese text used twice,
    /// an empty key and a row without columns.
    /// </summary>
    private const string Table = """
        hello	column	你好 {0}	Hello {0}
        lines	c2	上↓下	Up↓Down {5} {1}
        twice	c3	你好 {0}	Again
        hello	c4		Hi {0}{1}
        	c5	無	none
        lone
        """;

    private readonly ClientRun _run = new();
    private readonly List<string> _heard = [];

    public L10nTests() => LanguageManager.ResetLanguage(Table);

    public void Dispose() => _run.Dispose();

    [Fact]
    public void Texts_are_found_filled_and_found_back()
    {
        // The later row of "hello" wins in English, and placeholders without an argument are
        // removed.
        Assert.Equal("Hi ", LanguageManager.GetText("hello"));
        Assert.Equal("Hi Ann", LanguageManager.GetText("hello", "Ann"));
        // Arguments go in one after the other: {0} becomes {1}, which makes "Hi {1}{1}", and then
        // both become "b".
        Assert.Equal("Hi bb", LanguageManager.GetText("hello", "{1}", "b"));
        Assert.Equal("Hi {0}{1}", LanguageManager.GetTextFormat("hello"));
        // The arrow stands for a line break. {1} is removed as unfilled, but {5} is left as it is.
        Assert.Equal("Up\nDown {5} ", LanguageManager.GetText("lines"));
        // The empty Chinese text in the later row has not wiped out the earlier one.
        Assert.Equal("你好 ", LanguageManager.GetLanguageText(Language.TW, "hello", true, null));
        // "hello" and "twice" share this Chinese text, and the first of them is found.
        Assert.Equal("hello", LanguageManager.GetKey("你好 {0}"));
        Assert.Equal("lines", LanguageManager.GetKey("上\n下"));
        Assert.Empty(_run.Errors);

        Assert.Equal("", LanguageManager.GetText("missing"));
        Assert.Equal("", LanguageManager.GetKey("nobody says this"));
        // Each of the two failed searches gives an empty text and reports one error.
        Assert.Equal(2, _run.Errors.Count());
        Assert.True(LanguageManager.ContainKey("twice") && !LanguageManager.ContainKey("") && !LanguageManager.ContainKey("lone"));
    }

    [Fact]
    public void Every_text_of_the_game_is_there_in_both_languages() => Assert.All(
        File.ReadLines(Path.Combine(SourceTree.Root, "texts", "Language.txt")),
        static row => Assert.True(row.Split('\t') is [_, _, { Length: > 0 }, { Length: > 0 }], row));

    [Fact]
    public void A_switch_reaches_everybody_and_tells_listeners_last()
    {
        bool masked = false;
        GameTool.NewMaskTs = (_, _) =>
        {
            masked = true;
            return new PopupInfo();
        };
        GameTool.DestroyMaskTs = _ => masked = false;
        // This listener throws, and the one added after it still has to be called.
        LanguageManager.AddListenerOnLanguageChanged(() => throw new InvalidOperationException("listener"));
        LanguageManager.AddListenerOnLanguageChanged(() => _heard.Add("listener"));
        LanguageManager.AddInstantLocalizedObject(new Instant(_heard));
        LanguageManager.ChangeLanguage(Language.TW, true);
        _run.Frames(5);
        // Five frames after the first switch only the instant object has been told.
        Assert.Equal(["instant TW"], _heard);

        var gone = new Slow(_run.NewNode(), _heard, 1);
        foreach (var slow in new[] { gone, new Slow(_run.NewNode(), _heard, 20), new Slow(_run.NewNode(), _heard, 5) })
        {
            LanguageManager.AddLocalizedObject(slow);
        }

        // Destroyed after it was added, so its "1 EN" must not turn up below.
        gone.Node.DestroyNow();
        LanguageManager.ChangeLanguage(Language.EN, true);
        _run.Frames(10);
        // The mask stays up while the slow objects are working: the longest takes 20 frames, so it
        // stands after 10 and is gone after 30.
        Assert.True(masked);
        _run.Frames(20);
        Assert.False(masked);
        // The object with 5 frames finishes before the one with 20 that was added earlier, so they
        // work side by side. The listener comes after both.
        Assert.Equal(["instant TW", "instant EN", "5 EN", "20 EN", "listener"], _heard);
        Assert.Equal((int)Language.EN, LocalStorage.GetInt(LocalConfig.LANGUAGE_TYPE));
    }

    [Fact]
    public void A_language_that_only_the_downloaded_table_knows_stays_chosen()
    {
        LocalStorage.SetInt(LocalConfig.APP_IN_FIRST_TIME, 2);
        LocalStorage.SetInt(LocalConfig.LANGUAGE_TYPE, (int)Language.KO);
        GodSceneCreator.InitializeLanguageManager();
        // The table has no Korean yet, so English is shown in its place.
        Assert.Equal("Hi ", LanguageManager.GetText("hello"));
        LobbyBundleState.AssignMultiLanguageSystem("hello\t\t你好\tHi\t안녕");
        Assert.Equal("안녕", LanguageManager.GetText("hello"));
        // A table without the fifth column falls back to English again, but the stored choice
        // remains Korean.
        LobbyBundleState.AssignMultiLanguageSystem("hello\t\t你好\tHi");
        Assert.Equal("Hi", LanguageManager.GetText("hello"));
        Assert.Equal((int)Language.KO, LocalStorage.GetInt(LocalConfig.LANGUAGE_TYPE));
    }

    /// <summary>Only the shown text tells which text of the table it is.</summary>
    [Theory]
    [InlineData("Win 1,500 coins", "贏得 1,500 金幣")]
    [InlineData("Win 20M coins", "贏得 20M 金幣")]
    [InlineData("3 DAYS", "3 天", "timer")]
    [InlineData("03:20:15", "03:20:15", "timer")]
    [InlineData("Only $1.99 now", "現在只要 $1.99", "price")]
    [InlineData("Spin 30 times", "旋轉 30 次", "mission")]
    public void A_text_with_a_changing_number_follows_the_language_and_back(string english, string chinese, string kind = "")
    {
        LanguageManager.ResetLanguage("""
            win	c1	贏得 {0} 金幣	Win {0} coins
            days	c2	{0} 天	{0} DAYS
            price	c3	現在只要 ${0}	Only ${0} now
            spin	c4	旋轉 {0} 次	Spin {0} times
            """);
        var label = new Label(_run.NewNode(), new TextLook(20)) { Text = english };
        // The number has to be taken out of the shown text and put into the other language: "Win
        // 1,500 coins" fits "Win {0} coins", so 1,500 goes into the Chinese row. A bare time fits
        // no row and stays as it is.
        _ = new LocalizedText(label.Node)
        {
            text = label,
            bReplace = kind is "" or "price",
            bReplaceTimer = kind == "timer",
            bReplacePrice = kind == "price",
            bIsMission = kind == "mission",
        };
        _run.Frames(2);
        // The way back starts from the translated text, so the Chinese wording has to be
        // recognised as well.
        foreach (var (language, text) in new[] { (Language.TW, chinese), (Language.EN, english) })
        {
            LanguageManager.ChangeLanguage(language, true);
            _run.Frames(5);
            Assert.Equal(text, label.Text);
        }

        Assert.Empty(_run.Errors);
    }

    private sealed class Instant(List<string> heard) : IInstantLocalizedObject
    {
        public void ChangeLanguage(Language language) => heard.Add("instant " + language);
    }

    /// <summary>
    /// Takes a set number of frames over its change and reports only at the end, so the entries in
    /// heard show who finished when.
    /// </summary>
    private sealed class Slow(Node node, List<string> heard, int frames) : Component(node), ILocalizedObject
    {
        public IEnumerator<Wait> WaitChangeLanguage(Language language)
        {
            for (int i = 0; i < frames; i++)
            {
                yield return Wait.Frame;
            }

            heard.Add($"{frames} {language}");
        }
    }
}
