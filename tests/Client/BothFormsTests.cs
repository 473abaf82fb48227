/*
 * Builds the screens of four modules in both orientations and collects faults: buttons that exist
 * in the wide form but not in the upright one, and foreign words while the language is Chinese.
 * The keys are grouped by their name without the form, and Look builds one screen, reads its
 * labels and buttons and removes it again. All faults are gathered before the assertion, so one
 * run reports every screen.
 */
using Kavora.Client;
using Kavora.Host;
using Kavora.Play;

namespace Kavora.Tests.Client;

/// <summary>The screens around the machines.</summary>
[Collection("client")]
public sealed class BothFormsTests
{
    /// <summary>The album turns the screen.</summary>
    private const string AlwaysWide = "Stamp_Panel";

    /// <summary>The test machine's title is the same in all languages.</summary>
    private const string Plain = "TEST";

    [Fact]
    public void A_screen_has_all_its_buttons_upright_and_no_English_word_in_Chinese()
    {
        using var run = new NetRun();
        var world = run.Client.World;
        // Taken before the modules register, so that only the screens they add are examined.
        string[] others = [.. world.Scenes.Keys, AlwaysWide];
        foreach (var module in (IClientModule[])[new LobbyScreens(), new FeatureScreens(), new MissionScreens(), new OfferScreens()])
        {
            module.Register(world);
        }

        BakedContent.Load(world, Path.Combine(SourceTree.Root, "out", "content"), "LobbyScene");
        LanguageManager.ResetLanguageInEditor();
        LanguageManager.CurrentLanguage = Language.TW;
        run.SignIn();
        run.Network.OnLoginToLobby();
        run.Client.FramesUntil(() => Purchases.Coins.Count > 0);
        var faults = new List<string>();
        // NameOf brings the two forms of a screen together. It strips "_Portrait" before
        // "Portrait", as the other order would leave an underscore and split the pair. A screen
        // with a single key is first and last at once and is built in both orientations.
        foreach (var forms in world.Scenes.Keys.Except(others).ToLookup(NameOf))
        {
            var wide = Look(forms.First(), Orientation.LandscapeLeft);
            faults.AddRange(wide.Except(Look(forms.Last(), Orientation.Portrait)).Select(button => $"{forms.Key} has no {button} upright"));
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));

        List<string> Look(string key, Orientation form)
        {
            world.Screen.Turn(form);
            run.Client.Frames(5);
            var canvas = world.NewCanvas("seen").Attach();
            world.Scenes.Make(key, canvas);
            run.Client.Seconds(2);
            faults.AddRange(ForeignWords.In(canvas, label => label.Text != Plain).Select(word => $"{key} says {word}"));
            List<string> buttons = [.. canvas.FindAll<Button>(false).Where(button => button.IsInReach).Select(button => button.Name)];
            canvas.Destroy();
            // Lets the removal finish before the next screen is built.
            run.Client.Frames(5);
            return buttons;
        }
    }

    /// <summary>Some screens have a key for each form, the wide one first.</summary>
    private static string NameOf(string key) =>
        new[] { "_Landscape", "_Portrait", "Portrait", "_Straight" }.Aggregate(key, static (name, form) => name.Replace(form, ""));
}
