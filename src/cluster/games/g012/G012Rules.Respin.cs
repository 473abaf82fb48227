/*
 * Plays a board of locked chillis from the landing rounds to the collect. Respin lands chillis
 * until the board is over and then draws a prize for each block; OpenChilli runs once per block
 * and offers the sum after the last. Board, Opened and Prizes in G012State carry this from request
 * to request, and TellBoard puts the same blocks into the reply.
 */
namespace Kavora.Cluster.G012;

/// <summary>The respin on the small reels.</summary>
internal sealed partial class G012Rules
{
    private static CoinBoard Board(IEnumerable<bool> cells, int rounds) =>
        new() { Cells = [.. cells.Select(isFilled => isFilled ? NewChilli : null)], RoundsLeft = rounds };

    private static LockedCoin NewChilli => new(Chilli, 0);

    private void Respin(Round round, G012State own)
    {
        // A board that a spin has won is shown first, and this request lands nothing. A chosen
        // respin comes with the flag set and skips this.
        if (!own.IsBoardOpen)
        {
            own.IsBoardOpen = true;
            return;
        }

        var board = own.Board!;
        board.Land(round.Draws, _table.Respin with { Rounds = own.Respins }, () => NewChilli);
        if (board.IsOver)
        {
            own.Opened = 0;
            // Prizes holds places in PrizesOf(block), in the order of BlocksOf. Both lists are
            // worked out anew later, so a change to the order of either gives the stored numbers
            // another meaning.
            own.Prizes = [.. BlocksOf(board).Select(block => round.Draws.Weighted("prize", [.. PrizesOf(block).Select(prize => prize.Weight)]))];
            round.Lead(Gs.EnumGameType.GameWheel);
        }
    }

    private void OpenChilli(Round round, G012State own)
    {
        own.Opened++;
        if (own.Opened < own.Prizes.Count)
        {
            return;
        }

        round.Lead(own.Free is { IsOver: false } ? Gs.EnumGameType.GameFree : Gs.EnumGameType.GameBase);
        var won = BlocksOf(own.Board!).Select((block, i) => (Block: block, Prize: PrizesOf(block)[own.Prizes[i]])).ToList();
        round.Offer(Gs.EnumCollectGameType.CollectG012Wheel, won.Sum(chilli => Worth(round, chilli.Block, chilli.Prize)), paidApart: false);
        round.HitJackpot(won.Where(chilli => chilli.Prize.Jackpot is not null).Sum(chilli => Worth(round, chilli.Block, chilli.Prize)));
    }

    private void TellBoard(Round round, G012State own, CoinBoard board, Gs.G012ExtraInfo info)
    {
        var screens = new Gs.ReelScreenTable();
        foreach (var column in board.Cells.Chunk(Rows))
        {
            var screen = new Gs.ReelScreen();
            screen.Symbols.Add(column.Select(chilli => new Gs.ReelSymbol { Id = chilli?.Symbol ?? Nothing }));
            screens.Screens.Add(screen);
        }

        round.Reply.CurrReelScreenTable = round.Reply.CurrReelScreenInitTable = screens;
        var blocks = BlocksOf(board);
        info.TitanexRemainRound = board.RoundsLeft;
        info.TitanexAllWinTable.Add(blocks.Select(block => block.ToMessage(Chilli)));
        round.Reply.WinTables.Clear();
        round.Reply.WinTables.Add(info.TitanexAllWinTable);
        if (!board.IsOver)
        {
            return;
        }

        info.WheelsGames = new Gs.G012WheelGames();
        info.WheelsGames.WheelGame.Add(blocks.Take(own.Opened).Select((block, i) => ToMessage(round, block, [PrizesOf(block)[own.Prizes[i]]], 0)));
        info.IsJpGrand = blocks.Where((block, i) => PrizesOf(block)[own.Prizes[i]].Jackpot == Grand).Any();
        if (own.Opened < blocks.Count)
        {
            // The next chilli is told with all prizes that it can have and the place of its stop.
            // Opened ones carry just the prize won, hence their stop of 0.
            info.WheelGame = ToMessage(round, blocks[own.Opened], PrizesOf(blocks[own.Opened]), own.Prizes[own.Opened]);
        }
    }
}
