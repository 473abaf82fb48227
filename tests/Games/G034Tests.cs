/*
 * Checks how often two animated characters roar, without a server. A small script stands in for
 * the game's controller and notes the roars; an animator is sent into its idle state again and
 * again, and the integer Against tells which clip was chosen at each entry.
 */
using Kavora.Client;
using Kavora.Games.G034;
using Kavora.Host;
using Kavora.Tests.Client;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G034Tests
{
    private const string Controller = "Controller_G034_Main";

    [Theory]
    [InlineData("gorilla")]
    [InlineData("kaiju")]
    public void A_character_roars_now_and_then_and_never_twice_in_a_row(string character)
    {
        using var run = new ClientRun();
        // The script is added before Init. Its take() empties the list as it reads it, so each
        // call returns the roars since the last one.
        HotfixManager.AddJs(Controller + ".js", "games/" + Controller + ".js", """
            const heard = [];
            exports.Controller_G034_Main = { GorillaRoarForCSharp: () => heard.push('gorilla'), KaijuRoarForCSharp: () => heard.push('kaiju') };
            exports.take = () => heard.splice(0).join();
            """);
        HotfixManager.Init();
        var animator = new Animator(run.NewNode(), new ClipSet("character"));
        CharacterAgainst _ = character == "gorilla" ? new G034_CharacterGorillaAgainst(animator, "idle") : new G034_CharacterKaijuAgaint(animator, "idle");

        string chosen = "";
        for (int entry = 0; entry < 400; entry++)
        {
            // Walk follows idle so that the next round enters idle afresh. Each entry adds one
            // digit to chosen, and a 1 must come with exactly one roar of this character, any
            // other digit with none.
            animator.Play("idle", 0);
            animator.Play("walk", 0);
            chosen += animator.GetInteger("Against");
            Assert.Equal(chosen[^1] == '1' ? character : "", HotfixManager.Get<string>(Controller, "take()"));
        }

        // The 400 entries may hold no two 1s side by side, and between 30 and 70 of them in all.
        Assert.DoesNotContain("11", chosen, StringComparison.Ordinal);
        Assert.InRange(chosen.Count(clip => clip == '1'), 30, 70);
    }
}
