/*
 * Plays forced rounds of slot machine 14 against servers that leave out, blank or shift parts of
 * their replies. The theory and the test of the classic machine leave the whole round to CutRound
 * and compare coins, while the test of the big train steps through a free spin itself and looks at
 * the reel's faces. The altered replies are built first and given to the client on entering, so
 * they hold from its first spin on. A reply speaks both of the game just played (CurrGame) and of
 * the next one (NextGame), and the changes pick the right tables by these two.
 */
using Kavora.Games.G014;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G014Tests
{
    private const int Machine = 14;

    /// <summary>New trains tell their values in the score table alone, and the odds come only within the super game.</summary>
    private static OtherServer Barest => OtherServer.Barest(besides: "screen_hit_list")
        .Omits<Gs.G014ExtraInfo>("jp_base_each_prize jp_rand_each_prize rerivev_collect_coins classic_game")
        .Omits<Gs.G014Map>("map_avg_bet_coins")
        .Omits<Gs.CommonFreeGameInfo>("reel_screen_table")
        .Omits<Gs.ReConnectInfo>("bg_reel_screen_table", round => round.CurrReelScreenTable is { Screens.Count: > 0 })
        .Changes<Gs.APISpinResponse>(reply =>
        {
            var record = reply.G014ExtraInfo;
            record.SgScatterOdds = reply.CurrGame == Gs.EnumGameType.GameSuper ? record.SgScatterOdds : 0;
            // A record without added coins counts as an empty list, so such replies pass
            // unchanged.
            foreach (var point in record.VoltarisAddCoins?.Points ?? [])
            {
                // X picks the screen and Y the symbol in it. Just the places named by the added
                // coins lose their text; other symbols keep theirs.
                reply.CurrReelScreenTable.Screens[point.X].Symbols[point.Y].ExtraInfo = "";
            }
        });

    /// <summary>The big reel of this server also stops between two symbols.</summary>
    private static OtherServer Careless => OtherServer
        .Careless<Gs.G014ExtraInfo>(besides: "jp_rand_each_prize rerivev_collect_coins", except: "fg_common_info voltaris_add_coins")
        .Changes<Gs.APISpinResponse>(reply =>
        {
            // Screens 1 to 3 are moved, and in free games alone; for other games the list is empty
            // and the loop does nothing.
            foreach (var screen in reply.CurrGame == Gs.EnumGameType.GameFree ? reply.CurrReelScreenTable.Screens.Skip(1).Take(3) : [])
            {
                // The new symbol goes in front and the old last one drops out, so the length stays
                // the same and the rest moves by one place: a, b, c becomes 15, a, b. All three
                // screens shift alike, which keeps them in step.
                screen.Symbols.Insert(0, new Gs.ReelSymbol { Id = 15 });
                screen.Symbols.RemoveAt(screen.Symbols.Count - 1);
            }
        });

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData("respin=1 coin=1 land=1 land=0 land=0 land=0", Server.Others)]
    [InlineData("free=1 free=1 games=1 games=2 large=2 large=2 land=9 land=9")]
    [InlineData("free=1 games=2 large=2 large=11 land=9", Server.Others)]
    [InlineData("free=1 free=0 games=1 large=2 land=9", Server.Others)]
    [InlineData("respin=1 meter=1 free=1 land=9 classic=0 classic=9 games=1 large=11", Server.Others)]
    [InlineData("respin=1 meter=1 step=19 free=1 land=9 land=9 games=1 large=11", Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against = Server.Ours) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);

    [Fact]
    public async Task A_big_train_of_different_trains_is_seen_while_it_turns_and_when_it_has_landed()
    {
        // The tape for the turning reel comes with the reply that announces free games, and the
        // symbols to land on with the free spin's own reply. Both are mixed, and a free spin
        // followed by another has both changed in one reply.
        var server = new OtherServer().Changes<Gs.APISpinResponse>(reply =>
        {
            if (reply.NextGame == Gs.EnumGameType.GameFree)
            {
                Mix(reply.NextReelTapeTable.Tapes[1].Symbols);
            }

            if (reply.CurrGame == Gs.EnumGameType.GameFree)
            {
                reply.CurrReelScreenTable.Screens.Skip(1).Take(3).ToList().ForEach(screen => Mix(screen.Symbols));
            }
        });
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, Machine, server);
        servers.Force("free=1 games=1 large=2 land=9");
        run.Spin();
        var reels = G014_GameManager.Instance.reelMgrFree.m_vecReel;
        var reel = reels[FreeReelWins.BigReel];
        // The count is taken from reel 0. Waiting until it exceeds the number of faces on the big
        // reel makes the next check look at a reel in full turn and not at the faces it started
        // with.
        run.PlayUntil(() => reels[0].m_iChangeSymbolCount > reel.m_vecReelFace.Count);
        // One visible face is enough here, because a mixed train may also have faces that show
        // nothing.
        Assert.Contains(reel.m_vecReelFace, face => face.m_spSymbol.Enabled);
        run.PlayUntil(() => reel.m_bReelStop);
        Assert.Contains(FreeReelWins.Hidden + 2, reel.lShowReelFaceID);
        run.PlayToEnd();

        static void Mix(IList<Gs.ReelSymbol> symbols)
        {
            for (int i = 0; i < symbols.Count; i++)
            {
                // The ids run 2, 3, 4, 2, 3 and so on, so no two neighbours are alike and the big
                // reel never gets the same symbol throughout.
                symbols[i].Id = 2 + i % 3;
            }
        }
    }

    /// <summary>It stands for any of three others.</summary>
    [Fact]
    public Task The_classic_machine_plays_with_the_symbol_that_has_no_picture() => CutRound.EndsWithTheSameCoins(
        Machine,
        "respin=0 free=0 meter=1 classic=0 classic=9",
        new OtherServer()
            .Changes<Gs.G014ExtraInfo>(record => record.ClassicGame?.PayTable.Add(["1", "-", ""]))
            .Changes<Gs.APISpinResponse>(reply =>
            {
                if (reply.NextGame == Gs.EnumGameType.GameClassic)
                {
                    // The symbol is put on the first place of each tape before the classic game
                    // starts, so it is already there while the reels turn; a reply without tapes
                    // is passed over.
                    reply.NextReelTapeTable?.Tapes.ToList().ForEach(tape => tape.Symbols[0].Id = 20);
                }

                if (reply.CurrGame == Gs.EnumGameType.GameClassic)
                {
                    // The classic spin itself gets the symbol at index 1 of its first screen, so
                    // it also has to be shown on a reel that has stopped.
                    reply.CurrReelScreenTable.Screens[0].Symbols[1].Id = 20;
                }
            }));
}
