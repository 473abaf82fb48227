/*
 * Checks that interrupted rounds of machine 35 end with the same coins. Three named screens are
 * joined with further draws into rows that chain free games, respin and wheel, and each row is
 * handed to CutRound with the servers it is to be compared against. Barest and Careless change
 * replies and reconnect records so that the client must do without them.
 */
namespace Kavora.Tests.Games;

[Collection("client")]
public sealed class G035Tests
{
    private const int Machine = 35;
    /// <summary>
    /// Symbol 1 stands in the middle of the first three reels, and there is no 2.
    /// </summary>
    private const string Lamps = "screen=11,1,12/13,1,14/15,1,7/8,9,10/8,9,10";
    /// <summary>
    /// Symbol 2 stands twice on each of the first three reels, six in all.
    /// </summary>
    private const string Purses = "screen=2,2,7/2,2,7/2,2,7/8,9,10/8,9,10";
    /// <summary>
    /// Holds neither 1 nor 2, and no symbol is shared by the first three reels.
    /// </summary>
    private const string Nothing = "screen=7,8,9/10,11,12/13,14,15/7,8,9/7,8,9";

    /// <summary>
    /// The empty prize goes to the grid after the one that was hit, and the remainder wraps it
    /// round: with 8 grids, a hit at 7 marks 0. A wheel's reply has no extra record and no last
    /// hits, and an entry into a wheel lacks the respin's record. The score table is left out of a
    /// saved round once its last hits include the respin.
    /// </summary>
    private static OtherServer Barest => OtherServer.Barest()
        .Omits<Gs.CommonFreeGameInfo>("curr_game")
        .Keeps<Gs.G035Symbol>("point")
        .Keeps<Gs.Wheel>("GridList HitGridIndex SumPrize")
        .Changes<Gs.Wheel>(wheel => wheel.GridList[(wheel.HitGridIndex + 1) % wheel.GridList.Count].PrizeList[0].Null = new())
        .Changes<Gs.APISpinResponse>(reply =>
        {
            if (reply.CurrGame == Gs.EnumGameType.GameWheel)
            {
                reply.LastHitGameRec.Clear();
                reply.G035ExtraInfo = null;
            }
        })
        .Changes<Gs.APIEntryResponse>(entry =>
        {
            if (entry.CurrGame == Gs.EnumGameType.GameWheel)
            {
                entry.ReconnectInfo.G035ExtraInfo.Titanex = null;
            }

            // A respin was collected in the last of the free games.
            if (entry is { CurrGame: Gs.EnumGameType.GameTitanex, NextGame: Gs.EnumGameType.GameBase, ReconnectInfo.CollectGame: Gs.EnumCollectGameType.CollectNone })
            {
                entry.NextGame = Gs.EnumGameType.GameFree;
            }
        })
        .Omits<Gs.ReConnectInfo>("curr_reel_screen_score_table", when: saved => saved.LastHitGameRec.ContainsKey((int)Gs.EnumGameType.GameTitanex));

    private static OtherServer Careless => OtherServer.Careless<Gs.G035ExtraInfo>(besides: "jp_base_each_prize jp_rand_each_prize", except: "fg_common_info")
        .LeavesStanding<Gs.APISpinResponse>("wheel_game_list");

    /// <summary>Each row is one paid spin with everything that follows it.</summary>
    [Theory]
    [InlineData($"{Lamps} games=1 {Lamps} games=2 {Purses} rounds=1 land=1 {Nothing}", Server.Others)]
    [InlineData($"{Lamps} games=1 {Purses} rounds=1 land=9 wheel=4", Server.Ours | Server.Barest)]
    [InlineData($"{Purses} coin=2 coin=2 rounds=2 land=8 land=1 wheel=3", Server.Others)]
    public Task A_round_ends_with_the_same_coins_wherever_the_player_was_cut_off(string draws, Server against) =>
        CutRound.EndsWithTheSameCoins(Machine, draws, against, Barest, Careless);
}
