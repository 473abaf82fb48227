/*
 * Plays the respin one round a call on the board in own.Board. Each round lands coins through a
 * mint made for the board's present state; when the rounds are over, the board's worth goes into
 * own.Banked. Without a paw coin the banked sum is offered and play returns to the base game. With
 * one, the finished board stays until the next call puts an empty one in its place.
 */
namespace Kavora.Cluster.G011;

/// <summary>The respin, which goes on until its coins are worth the bet. A board with a paw coin is followed by an empty one, and both are collected together.</summary>
internal sealed partial class G011Rules
{
    private const int Grand = 3;

    private void StartRespin(Round round, G011State own, IEnumerable<LockedCoin?> cells)
    {
        own.Board = new CoinBoard { Cells = [.. cells], RoundsLeft = _table.Respin.Rounds };
        round.Lead(Gs.EnumGameType.GameVoltaris);
    }

    private void Respin(Round round, G011State own)
    {
        // A finished board is met here only if it held a paw coin, as play has otherwise gone back
        // to the base game. IsReplay keeps that coin out of the new board's draws, so a replay
        // does not lead to another.
        if (own.Board!.IsOver)
        {
            own.IsReplay = true;
            StartRespin(round, own, new LockedCoin?[Reels * Rows]);
        }

        var board = own.Board;
        // In the last round a total below the bet makes at least one coin land. With a bet of 10,
        // coins worth 8 and nothing banked do so; 12 banked from the first board do not, even if
        // the second is empty.
        bool isPoor = board.RoundsLeft == 1 && own.Banked + board.Cells.Sum(coin => coin?.Coins ?? 0) < round.Bet;
        MintFor(own).Land(round, board, least: isPoor ? 1 : 0);
        round.Reply.CurrReelScreenTable = CoinMint.Picture(board.Cells, Rows);
        if (!board.IsOver)
        {
            return;
        }

        decimal grand = board.IsFull ? round.Jackpot(Grand) : 0;
        // Adds to what the first board left, so that a replay offers both in one sum. The grand is
        // added here because no coin on the board carries it.
        own.Banked += board.Cells.Sum(coin => coin?.Coins ?? 0) + grand;
        round.HitJackpot(board.Cells.OfType<LockedCoin>().Where(_coins.IsJackpot).Sum(coin => coin.Coins) + grand);
        if (!HasAgainCoin(board))
        {
            round.Lead(Gs.EnumGameType.GameBase);
            round.Offer(Gs.EnumCollectGameType.CollectG011Voltaris, own.Banked, paidApart: false);
        }
    }

    /// <summary>An empty board fills faster, so that no respin ends with nothing to show.</summary>
    private CoinMint MintFor(G011State own) => new(_table with
    {
        Coins = own.IsReplay || HasAgainCoin(own.Board!) ? _table.Coins : [.. _table.Coins, _table.AgainCoin],
        Respin = own.Board!.Empty.Count == Reels * Rows ? _table.Respin with { LandsOneIn = _table.EmptyBoardLandsOneIn } : _table.Respin,
    });

    private bool HasAgainCoin(CoinBoard board) => board.Cells.Any(coin => coin?.Symbol == _table.AgainCoin.Id);

    private void TellRespin(Round round, G011State own, Gs.G011ExtraInfo info)
    {
        if (own.Board is not { } board)
        {
            return;
        }

        info.VoltarisRemainRound = board.RoundsLeft;
        info.IsJpGrand = board.IsFull;
        // A paw coin is told only once the board is over, when it takes effect.
        info.IsRerivevAgain = board.IsOver && HasAgainCoin(board);
        info.IsRerivevFromHouse = own.IsFromHouse;
        info.RerivevCollectCoins = Coins.Text(own.Banked);
        info.JpBaseEachPrize.Add(Coins.Texts(round.Bet, Facts.Jackpots));
        info.JpRandEachPrize.Add(Coins.Texts(round.Bet, round.Jackpots));
    }
}
