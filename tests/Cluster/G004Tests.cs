/*
 * Opens the nine banks of the first page of machine 4 in order, and checks that the ninth leads to
 * the next page. Every turn forces the draws for one paid spin, tries two picks that must be
 * refused, makes the valid one, and lets the visitor finish the round before the next bank.
 */
namespace Kavora.Tests.Cluster;

public class G004Tests
{
    private const int Machine = 4;

    [Fact]
    public async Task Each_bank_opens_once_and_the_last_one_holds_the_key_to_the_next_page()
    {
        await using var servers = new TestServers();
        using var player = await TestPlayer.SignIn(servers.Now);
        var visitor = new SlotVisitor(Machine);
        await visitor.Enter(player);
        for (int bank = 0; bank < 9; bank++)
        {
            servers.Now.Draws.Force("screen", "7,7,7/8,8,8");
            servers.Now.Draws.Force("meter");
            servers.Now.Draws.Force("key", "0");
            await player.Spin(Machine, bet: visitor.BetLevel);
            // The bank before this one must be refused, which for bank 0 means place -1; so must
            // the right place on page 1, while page 0 is being played.
            await Assert.ThrowsAnyAsync<Exception>(() => Open(0, bank - 1));
            await Assert.ThrowsAnyAsync<Exception>(() => Open(1, bank));
            Assert.Equal(bank == 8, (await Open(0, bank)).TessivarExtraInfo.BankgameInfo.NextPickgameBool);
            await visitor.Enter(player);
            await visitor.PlayRound();
        }

        var record = (await player.Enter(Machine)).ReconnectInfo.TessivarExtraInfo;
        // After places 0 to 8 the map stands at step 1 and the meter is empty.
        Assert.Equal((1, 0), (record.BankmapInfo.MapStep, record.ProgressCoins.Current));

        // Picks a bank by sending a spin request that carries the page and place, both counted
        // from zero.
        Task<Gs.APISpinResponse> Open(int page, int place)
        {
            var request = TestPlayer.SpinRequest(Machine);
            request.TessivarInput = new Gs.TessivarInput { MapStep = page, Pos = place };
            return player.Ask<Gs.APISpinResponse>("/game/spin", request);
        }
    }
}
