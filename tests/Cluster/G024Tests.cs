/*
 * Checks on machine 24 that the free games follow the option which the player chose, with the
 * rounds or wilds added to it. The first spin leads to a choice, a request from Choice answers it,
 * and any extra stage takes one more spin before the games begin.
 */
namespace Kavora.Tests.Cluster;

public class G024Tests
{
    private const int Machine = 24;

    /// <summary>Forced draws, what follows the choice, and the kind of the games.</summary>
    [Theory]
    [InlineData("power=0", Gs.EnumGameType.GameFree, Gs.EnumGameType.GameFree)]
    [InlineData("power=1", Gs.EnumGameType.GameMega, Gs.EnumGameType.GameFree)]
    [InlineData("power=0 meter=9", Gs.EnumGameType.GameSuper, Gs.EnumGameType.GameSuperfree)]
    public async Task The_games_are_those_of_the_chosen_option_with_what_was_added_to_it(string draws, Gs.EnumGameType step, Gs.EnumGameType games)
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        await player.Enter(Machine);
        servers.Force("free=1 jackpot=0 " + draws);
        await player.Spin(Machine);
        // Option 5 is refused, and the refusal leaves the choice open for the next request.
        Assert.Equal(Cs.EnumErrorCode.RequestParamInvalid, await player.AskInVain("/game/spin", Choice(5)));

        var reply = await player.Ask<Gs.APISpinResponse>("/game/spin", Choice(2));
        Assert.Equal(step, reply.NextGame);
        // If the choice leads straight to the games, its reply already describes them; otherwise
        // one more spin plays the stage between.
        reply = step == games ? reply : await player.Spin(Machine);
        // Index 2 is the option chosen above, read from the last wheel entry.
        var mystery = reply.G024ExtraInfo.WheelGameInfo[^1].Cells[2];
        Assert.Equal((games, mystery.MaxRound + mystery.AddRound), (reply.NextGame, (int)reply.G024ExtraInfo.FgCommonInfo.MaxRound));
        // Rounds are added whenever a stage lies between, and wilds only when that stage is
        // GameSuper.
        Assert.Equal((true, step != games, step == Gs.EnumGameType.GameSuper), (mystery.MaxRound > 0, mystery.AddRound > 0, mystery.AddWildNum > 0));
    }

    private static Gs.APISpinRequest Choice(int option)
    {
        var request = TestPlayer.SpinRequest(Machine);
        request.G024Input = new Gs.G024Input { ChooseIdx = option };
        return request;
    }
}
