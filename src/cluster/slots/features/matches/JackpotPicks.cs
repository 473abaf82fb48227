using System.Text.Json.Serialization;

namespace Kavora.Cluster;

/// <summary>Twelve pieces lie face down, three of each jackpot. The jackpot that shows three times first is won.</summary>
internal sealed class JackpotPicks
{
    private const int ToWin = 3;

    /// <summary>What the pieces show in the order in which they are turned, 0 for the smallest jackpot.</summary>
    public List<int> Shown { get; set; } = [];

    /// <summary>The pieces that the player has turned, from 1; 0 for one whose place he has not told.</summary>
    public List<int> Turned { get; set; } = [];

    /// <summary>The player has asked for the cards.</summary>
    public bool IsOpen { get; set; }

    [JsonIgnore]
    public int Won => Shown[Needed - 1];

    [JsonIgnore]
    public bool IsOver => Turned.Count == Needed;

    [JsonIgnore]
    public int Needed => Enumerable.Range(1, Shown.Count).First(count => Shown.Take(count).Count(shown => shown == Shown[count - 1]) == ToWin);

    [JsonIgnore]
    public IEnumerable<int> Closed => Enumerable.Range(1, Shown.Count).Except(Turned);

    [JsonIgnore]
    public IEnumerable<string> ShownNames => Shown.Select(shown => JackpotNames.All[shown]);

    public static JackpotPicks Deal(Draws draws, int won)
    {
        var deck = Enumerable.Range(0, JackpotNames.All.Count * ToWin).Select(piece => piece % JackpotNames.All.Count).ToList();
        var picks = new JackpotPicks { Shown = draws.Take("order", deck, deck.Count) };

        // The jackpot that would be complete first changes places with the one that is won.
        int first = picks.Won;
        picks.Shown = [.. picks.Shown.Select(shown => shown == first ? won : shown == won ? first : shown)];
        return picks;
    }

    /// <summary>Turns the pieces that the player has touched, or the next one when he named none.</summary>
    public void Turn(IReadOnlyList<int> pieces)
    {
        foreach (int piece in pieces.Count > 0 ? pieces : [Closed.First()])
        {
            if (IsOver || !Closed.Contains(piece))
            {
                throw new Refusal(Cs.EnumErrorCode.RequestParamInvalid, $"Piece {piece} cannot be turned.");
            }

            Turned.Add(piece);
        }
    }

    /// <summary>Turns the pieces for a player who names all his picks each time. His first request only opens the board.</summary>
    public void TurnUpTo(IReadOnlyList<int> all)
    {
        if (IsOpen && (all.Count == 0 || all.Count > Turned.Count))
        {
            Turn([.. all.Skip(Turned.Count)]);
        }

        IsOpen = true;
    }

    /// <summary>All cards in the order of the picks, numbered from 1. The first one counts as drawn as soon as the board is open.</summary>
    public Gs.CommonCardScreen ToCards()
    {
        var cards = Shown.Select(shown => new Gs.CommonCardBase { Num = shown + 1 }).ToArray();
        int drawn = Math.Max(Turned.Count, 1);
        var screen = new Gs.CommonCardScreen { NowCard = cards[drawn - 1], CardList = { cards[..drawn] }, KeepCardList = { cards[drawn..] } };
        if (IsOver)
        {
            screen.CardHitList.Add(new Gs.CommonCardHit { JpType = JackpotNames.All[Won], CardTable = new Gs.CommonCardTable { Id = Won + 1, Name = JackpotNames.All[Won] } });
        }

        return screen;
    }
}
