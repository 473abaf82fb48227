using Kavora.Client;

namespace Kavora.Tests.Play;

/// <summary>The program as a player starts it, with its servers and the baked content, without a window.</summary>
public class TourTests
{
    private static readonly string Tours = Path.Combine(AppContext.BaseDirectory, "tours");

    public static TheoryData<string> Whole => [.. Directory.GetFiles(Tours, "*.tour").Select(file => Path.GetFileNameWithoutExtension(file)).Except(["drops", "soak"])];

    [Theory]
    [MemberData(nameof(Whole))]
    public Task Every_step_of_the_tour_holds(string tour) => Play(Path.Combine(Tours, tour + ".tour"));

    [Theory]
    [InlineData("force fere", "the forced draw fere was never taken")]
    [InlineData("force level abc", "the draw level takes whole numbers, not 'abc'")]
    [InlineData("fault down /gmae", "no request has met the fault down /gmae")]
    public async Task A_tour_that_has_not_played_what_it_names_fails(string step, string told)
    {
        var run = await ProgramRun.Tour($"sign-in\nenter G001\n{step}\nspin");
        Assert.Equal(1, run.ExitCode);
        Assert.Contains(told, run.Output, StringComparison.Ordinal);
    }

    /// <summary>The large bonus pays 200,000 coins every three hours.</summary>
    [Theory]
    [InlineData("skip 170 minutes", 30_200_000)]
    [InlineData("skip 3 hours", 30_400_000)]
    [InlineData("day saturday 1:00", 30_400_000)]
    public async Task A_cool_down_is_played_in_seconds(string step, int coins)
    {
        const string Collect = "press RichButton\nwait 4\nbalance";
        var run = await ProgramRun.Tour($"day friday 21:59\nsign-in\n{Collect}\nenter G001\n{step}\nleave\n{Collect}");
        Assert.Equal((0, coins), (run.ExitCode, run.Coins));
    }

    /// <summary>The games with balls and wheels are played to their end; gifts and notices want an answer; a pack has its own tour.</summary>
    [Fact]
    public async Task The_return_key_closes_whatever_can_be_closed()
    {
        UIControl[] others =
        [
            UIControl.NONE, UIControl.JACKPOT_BALL_LOADING, UIControl.JACKPOT_BALL, UIControl.TRINOMEN, UIControl.FREE_COIN_COLLECT_PANEL,
            UIControl.FACEBOOK_BIND_REWARD, UIControl.NOTICE_APP_FORCE_UPDATE, UIControl.NOTICE_APP_SUGGEST_UPDATE, UIControl.STAMP_GET,
        ];
        var screens = Enum.GetValues<UIControl>().Except(others).Select(screen => $"open {screen}\nback {screen}");
        var run = await ProgramRun.Tour("sign-in\n" + string.Join('\n', screens));
        Assert.True(run.ExitCode == 0, run.Output + run.Errors);
    }

    /// <summary>The same chances, once with the client cut off in each round and once without.</summary>
    [Fact]
    public async Task Rounds_that_were_cut_off_pay_what_whole_ones_pay()
    {
        string drops = Path.Combine(Tours, "drops.tour");
        string whole = Path.GetTempFileName();
        File.WriteAllText(whole, File.ReadAllText(drops).Replace("drop ", "spin "));
        Assert.Equal(await Play(whole), await Play(drops));
        File.Delete(whole);
    }

    /// <summary>The coins at the end.</summary>
    private static async Task<decimal> Play(string tour)
    {
        var run = await ProgramRun.Of("--headless", "--seed", "7", "--tour", tour);
        Assert.True(run.ExitCode == 0, run.Output + run.Errors);
        return run.Coins;
    }
}
