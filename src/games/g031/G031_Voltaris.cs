/*
 * Runs the respin round through the steps it overrides from SpinCycle. Intro or Restore leads in,
 * and both use PutUp to fill the grids; each spin then lowers the counter, and ShowResult raises
 * it again if cells were taken. PayOut pays full grids before single coins, and Collect clears up
 * behind the transition. The hub's bInSurgecoin is true from the way in until that last
 * transition.
 */
using Music = Kavora.Games.G031.G031_SoundSystem.Music;
using Sound = Kavora.Games.G031.G031_SoundSystem.Sound;

namespace Kavora.Games.G031;

/// <summary>The Surgecoin respin: coins stay on five grids, each full grid wins its jackpot, and in the end every coin pays.</summary>
public sealed partial class G031_Voltaris(Node node, G031_GameManager g031gm, SurgeGrid[] grids, G031_VoltarisRemaining voltarisRemaining) : SpinCycle(node)
{
    /// <summary>The place of the main reels' top row in their screens.</summary>
    private const int TopRow = 2;

    /// <summary>Where the first cell begins on the tape: in the first respin, and then in any of them.</summary>
    private static readonly int[] TapeStarts = [68, 60, 50, 40, 35];

    /// <summary>
    /// Cells taken when the spin began; ShowResult compares it with the count after the spin.
    /// </summary>
    private int _takenBefore;
    /// <summary>
    /// Coins paid in this round, counted for Progress alone and set back by PutUp.
    /// </summary>
    private int _paid;

    internal string Progress => g031gm.bInSurgecoin ? FormattableString.Invariant($", {Taken} coins, {voltarisRemaining.nowRound} left, {_paid} paid") : "";

    protected override Gs.EnumGameType GameType => Gs.EnumGameType.GameVoltaris;

    protected override float SpinsItselfAfter => 1.2f;

    protected override bool IsSpinPressHeard => false;

    private G031_PanelManager Panels => g031gm.panelManager;

    private G031_SoundSystem Sounds => g031gm.soundSystem;

    private int Taken => grids.Sum(grid => grid.Taken);

    private IEnumerable<Tier> Won => grids.Where(grid => grid.IsFull).Select(grid => grid.Tier);

    /// <summary>
    /// Tier 0 reads the reply's own screen and tier 3, for instance, the child at index 2. When
    /// that child is missing, CoinGrid.Of is given null.
    /// </summary>
    public void SetResponseResult(Gs.APISpinResponse response) =>
        Array.ForEach(grids, grid => grid.SetResults(Respun(grid.Tier, response.CurrReelScreenTable, response.ScreenChildList)));

    protected override IStopTiming MakeStopTiming() => new SurgeStopTiming(this, g031gm, grids, Bar.OfferStop);

    protected override IEnumerator<Wait> Intro()
    {
        yield return Wait.For(Panels.goVoltaris_Start.Ask(untilGone: false));
        // This must be set before PutUp runs: WinSymbolInit reads it, and would otherwise leave
        // the power reels of the Surgecoins standing.
        g031gm.bInSurgecoin = true;
        yield return Wait.For(Panels.ShowVoltarisTrans(() =>
        {
            PutUp();
            Array.ForEach(grids, grid => grid.Lower());
            // The strip stands at 0 without a sound during the transition, so that it can roll up
            // to 3 once the grids rise.
            voltarisRemaining.OpenRemaining(0);
        }));
        Sounds.KeepPlaying(Music.G031_BGM_Surgecoin);
        Array.ForEach(grids, grid => grid.Rise());
        voltarisRemaining.SetRemaining(G031_VoltarisRemaining.Most);
        yield return 2;
    }

    protected override void Restore()
    {
        g031gm.bInSurgecoin = true;
        PutUp();
        int left = g031gm.gameData.extraInfo.VoltarisRemainRound;
        // A 0 counts as a real end only if the current game is already the respin. Before the
        // first respin it means that nothing has been counted yet, and the counter opens at 3.
        voltarisRemaining.OpenRemaining(left > 0 || Data.currentGameType == GameType ? left : G031_VoltarisRemaining.Most);
        Sounds.KeepPlaying(Music.G031_BGM_Surgecoin);
    }

    protected override void SpinBegins() => _takenBefore = Taken;

    protected override void ReelsTurn()
    {
        voltarisRemaining.SetRemaining(voltarisRemaining.nowRound - 1);
        Sounds.Play(Sound.G031_SE_Surgecoin_Spin);
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        // The result is not settled until the last power reel in the grids has stopped; the loop
        // sound belongs to all of them and ends only then.
        yield return Wait.While(() => Array.Exists(grids, static grid => grid.HasTurningPowerReel));
        Sounds.Stop(Sound.G031_LSE_PowerReel_SpinLoop);
        foreach (var grid in grids)
        {
            grid.SetReelSize(false);
            grid.ShowFrames();
        }

        // New places are dealt while nothing turns, ready for the next respin.
        DealTapes(World.Random.Pick(TapeStarts));
        // One new coin or several have the same effect: with 7 taken before and 9 now, the counter
        // goes back to 3, not up by 2. It stays as it is when the round is over.
        if (Taken > _takenBefore && GoesOn)
        {
            yield return .2f;
            voltarisRemaining.SetRemaining(G031_VoltarisRemaining.Most);
            // Waits for the strip to finish its roll, which takes just as long.
            yield return G031_VoltarisRemaining.iReelTime;
        }

        yield return .5f;
    }

    protected override IEnumerator<Wait> PayOut()
    {
        yield return 1;
        if (Won.Any())
        {
            yield return Wait.For(PayJackpots());
        }

        yield return 1;
        // The list is complete before the first coin pays, so nothing that Pay does to a coin can
        // change which ones follow. Cells without a coin, and coins not locked or worth nothing,
        // drop out.
        var paying = grids.SelectMany(grid => grid.PowerReels).Select(power => power.Coin).Where(coin => coin is { IsLocked: true, Worth: > 0 }).ToList();
        foreach (var coin in paying)
        {
            yield return Wait.For(Pay(coin));
        }

        yield return 1;
    }

    protected override IEnumerator<Wait> Collect()
    {
        Sounds.Stop(Music.G031_BGM_Surgecoin);
        yield return Wait.For(Panels.goVoltaris_Collect.Collect(Data.decCollectGameWin));
        yield return Wait.For(Panels.ShowVoltarisTrans(() =>
        {
            // PutUp froze the jackpots; here they run again. Won is worked out from the grids, so
            // they must still be full at this point.
            g031gm.RestartJackpots(Won.Select(tier => tier.Index));
            foreach (var grid in grids)
            {
                grid.HideFrames();
                grid.HoldBar(false);
            }

            g031gm.bInSurgecoin = false;
            Panels.ResetBaseViewFromVoltaris();
        }));
    }

    /// <summary>MINI is the reply's own screen, the others are its children.</summary>
    private static CellSource Respun(Tier tier, Gs.ReelScreenTable? screen, Gs.CommonScreenChildList? children) =>
        CoinGrid.Of(tier.Index == 0 ? screen : children?.List.ElementAtOrDefault(tier.Index - 1)?.CurrReelScreenTable);

    /// <summary>The reels' top row becomes MAXI and their other rows GRAND; the small grids begin empty.</summary>
    private CellSource Triggering(Tier tier) => tier.Storey > 0 ? (_, _) => CellScreens.Nothing : CoinGrid.Of(Data.bgScreenTable, TopRow - tier.Storey);

    private void PutUp()
    {
        _paid = 0;
        g031gm.winSymbolAniSystem.WinSymbolInit();
        g031gm.FreezeJackpots();
        Panels.ChangeVoltarisView();
        foreach (var grid in grids)
        {
            grid.HoldBar(true);
            // A round taken up again shows its saved screens. A new one starts from the main
            // reels: storey 0 reads from row 2, storey -1 would read from row 3, and storeys above
            // 0 start empty.
            grid.Show(Data.currentGameType == GameType ? Respun(grid.Tier, Data.currentScreenTable, Data.screenChildList) : Triggering(grid.Tier));
            grid.Manager.SetTape(Data.nextReelTapeTable);
        }

        DealTapes(TapeStarts[0]);
    }

    /// <summary>Each cell runs on the tape from one place before the last one's.</summary>
    private void DealTapes(int place)
    {
        // The count runs on from grid to grid: from 68 the first cell gets 68, the next 67. The
        // lowest start, 35, reaches 0 at the 36th cell.
        foreach (var cell in grids.SelectMany(grid => grid.Manager.Cells()))
        {
            cell.m_iReelGridleNum = place--;
        }
    }

    /// <summary>
    /// Turns the music down to .3 while the jackpots are shown and back to 1 afterwards. A full
    /// grid whose prize is not above 0 is passed over.
    /// </summary>
    private IEnumerator<Wait> PayJackpots()
    {
        var music = Sounds.Entry(Music.G031_BGM_Surgecoin);
        Sounds.FadeTo(music, .3f);
        foreach (var tier in Won)
        {
            if (g031gm.gameData.PrizeOf(tier.Index) is > 0 and var prize)
            {
                yield return Wait.For(Panels.ShowJackPotCollect(tier, prize));
            }
        }

        Sounds.FadeTo(music, 1);
    }

    /// <summary>
    /// Takes half a second for each coin: .3 from firing until its worth goes to the bar, and .2
    /// more until it is spent.
    /// </summary>
    private IEnumerator<Wait> Pay(GridCoin coin)
    {
        Panels.SendToBar(coin.Node.Parent!);
        coin.Fire();
        yield return .3f;
        g031gm.AddToBar(coin.Worth, .35f);
        yield return .2f;
        coin.Spend();
        _paid++;
    }
}
