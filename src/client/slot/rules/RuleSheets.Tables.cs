/*
 * Draws rule pages from numbers, with sizes worked out from the space at hand rather than fixed
 * for one machine. Each page method takes its heading and rules from a text that RuleFacts has
 * filled, then divides the room that is left into equal fields, cells or bars. Prizes instead
 * draws on a ground that it is given. Tables that run from the smallest up are shown the other way
 * round, so row and index are converted where both are needed.
 */
namespace Kavora.Client;

/// <summary>The pages that are drawn from the machine's table: pays, lines, ways and jackpots.</summary>
public sealed partial class RuleSheets
{
    /// <summary>How many winning symbols each reel shows in the picture of ways.</summary>
    private static readonly int[] Winners = [2, 1, 2];

    public void Pays(string key, (int Symbol, decimal[] Odds)[] pays)
    {
        var (sheet, below) = Table(facts.Lines(key));
        var symbols = theme.Symbols(200);
        // Sorted by the pay for the longest run, the last of the odds, so each symbol needs at
        // least one entry.
        foreach (var (index, (symbol, odds)) in pays.OrderByDescending(pay => pay.Odds[^1]).Index())
        {
            // On a wide screen 9 symbols stand 3 by 3 and up to 6 also take 3 columns; other
            // counts take 4.
            var field = Field(below, index, pays.Length, IsUpright ? 2 : pays.Length is 9 or <= 6 ? 3 : 4, 8);
            var card = Dark(sheet, field);
            float picture = Math.Min(field.Height - 8, field.Width * .42f);
            _ = new FittedImage(card.Box("symbol", 6, (field.Height - picture) / 2, picture, picture), symbols[symbol]);
            // Index 0 is a run of one symbol, and runs that pay nothing are left out. Odds of 0,
            // 0, 5, 20, 100 give the rows 5: 100, 4: 20, 3: 5.
            var rows = odds.Index().Where(pay => pay.Item > 0).Reverse().ToArray();
            // Rows shrink when the card is low: at height 100, three rows get (100 - 16) / 3 = 28
            // each instead of 42.
            float step = Math.Min(42, (field.Height - 16) / rows.Length);
            foreach (var (row, (place, pay)) in rows.Index())
            {
                float y = (field.Height - rows.Length * step) / 2 + row * step;
                Line(card, RuleFacts.Text(place + 1), new Place(picture + 8, y, 24, step), new TextLook(26));
                Line(card, facts.ShortCoins(pay), new Place(picture + 38, y, field.Width - picture - 52, step), new TextLook(28, Face.Gold), Align.Right);
            }
        }
    }

    private void Lines(string key, IReadOnlyList<int[]> lines)
    {
        const float Gap = 20;
        var (sheet, below) = Table(facts.Lines(key, lines.Count));
        // Rows count from 0, so a deepest row of 2 means 3 rows. The list must not be empty.
        int rows = lines.Max(line => line.Max()) + 1;
        // Tries each number of columns and keeps the one with the largest cells; on a tie the
        // fewest columns win.
        int columns = Enumerable.Range(1, lines.Count).MaxBy(count => CellOf(Field(below, 0, lines.Count, count, Gap)));
        var cells = theme.Colour("enamelDark", 0x2A1063);
        foreach (var (index, line) in lines.Index())
        {
            var field = Field(below, index, lines.Count, columns, Gap);
            float cell = CellOf(field);
            // LinePicture works out its cell from the width alone, so the box must have exactly
            // the proportions of the cells.
            var (width, height) = (cell * line.Length, cell * rows);
            _ = new LinePicture(sheet.Box("line", field.X + (field.Width - width) / 2, field.Y + (field.Height - height) / 2, width, height), line, rows, cells);
        }

        // A cell is square and must fit both ways: 5 reels and 3 rows in 200 x 90 give min(40, 30)
        // = 30. Assumes that the lines are all as long as the first.
        float CellOf(Place field) => Math.Min(field.Width / lines[0].Length, field.Height / rows);
    }

    /// <param name="paying">Symbols by id, the best first.</param>
    private void Ways(int reels, int rows, int[] paying)
    {
        int ways = Winners.Aggregate((all, count) => all * count);
        // The text's arguments are all ways of the machine, the reels that win and the ways in the
        // picture: for 5 reels of 3 rows 243, 3 and 4.
        string[] text = facts.Lines("rule_ways", (decimal)Math.Pow(rows, reels), Winners.Length, ways);
        var sheet = Sheet(text[0]);
        var ground = Ground(sheet);
        var symbols = theme.Symbols(200);
        const float Sum = 64;
        float width = (Gallery.Width - 2 * Margin) / reels;
        float height = Math.Min(width * 1.15f, (Gallery.Height - 2 * Margin - Sum) / rows);
        float top = (Gallery.Height - Sum - rows * height) / 2;
        for (int reel = 0; reel < reels; reel++)
        {
            float x = Margin + reel * width;
            ground.Picture(theme.Piece("slot-kit/reel-strip"), x + 2, top, width - 4, rows * height);
            for (int row = 0; row < rows; row++)
            {
                // One winner stands in the middle row; any other count lights row reel / 2 and the
                // last. With 3 rows that is 0 and 2, then 1, then 1 and 2. Fewer than 3 rows would
                // not give two places on the third reel.
                bool wins = reel < Winners.Length && (Winners[reel] == 1 ? row == rows / 2 : row == reel / 2 || row == rows - 1);
                var cell = ground.Box("cell", x + 2, top + row * height, width - 4, height);
                if (wins)
                {
                    _ = new Image(cell, cell.World.Art.White) { Color = Color.Hex(0xFFD84A, .75f) };
                }

                // The others come from the five lowest symbols, so paying needs at least five.
                // Reel 3, row 2 gives 8 % 5 = 3, the fourth from the end.
                int symbol = wins ? paying[0] : paying[^(1 + (2 * reel + row) % 5)];
                _ = new FittedImage(new Node(cell, "symbol").Fill(), symbols[symbol]) { Color = wins ? Color.White : Color.White.Fade(.35f) };
            }

            // Under five reels this reads "2", "× 1", "× 2", "= 4" and nothing.
            string term = reel < Winners.Length ? $"{(reel > 0 ? "× " : "")}{RuleFacts.Text(Winners[reel])}" : "";
            var place = new Place(x, top + rows * height + 10, width, Sum - 10);
            Line(ground, reel == Winners.Length ? $"= {RuleFacts.Text(ways)}" : term, place, new TextLook(40, reel < Winners.Length ? Face.White : Face.Gold));
        }

        Rules(sheet, text[1..]);
    }

    /// <summary>Lists the jackpots, the greatest first, each with the bet that unlocks it.</summary>
    private void Prizes(Node ground, PrizeList prizes)
    {
        var odds = facts.Numbers(prizes.Odds);
        var levels = facts.Table.Numbers("facts.jackpotBets");
        float note = levels.Count > 0 ? 26 : 0;
        float step = Math.Min(76 + note, (Gallery.Height - 2 * Margin) / odds.Count);
        // With notes a step is at most 102 and leaves 74 for the bar, which is held to 66.
        float height = Math.Min(66, step - note - 2);
        float top = (Gallery.Height - odds.Count * step) / 2;
        Place[] places = [.. odds.Select((_, row) => new Place((Gallery.Width - 384) / 2, top + row * step + 2, 384, height))];
        (Place, Place)[] bars = [.. places.Select(place => (place, place))];
        // Whichever way they are made, the labels must come in the order of the places, greatest
        // first, because the loop below fills them by row.
        var amounts = prizes.Name is { } name ? [.. places.Select((place, row) => Rung(ground, place, name(facts, odds.Count - 1 - row)))]
            : odds.Count > 4 ? JackpotKit.Five(ground, bars, prizes.Fifth)
            : JackpotKit.At(ground, bars);
        foreach (var (row, place) in places.Index())
        {
            int jackpot = odds.Count - 1 - row;
            amounts[row].Text = facts.Coins(odds[jackpot]);
            if (note > 0)
            {
                // The table counts bets from 1. Bets holds only those open to the player, so a
                // level beyond its end is announced as opening later.
                int bet = (int)levels[jackpot] - 1;
                string opens = bet < facts.Bets.Count ? facts.Lines("rule_opens_at", facts.Bets[bet])[0] : Wording.Of("rule_opens_later");
                Line(ground, opens, place with { Y = place.Y + height, Height = note - 4 }, Looks.Small with { Size = 22 });
            }
        }
    }

    private static Label Rung(Node on, Place place, string name)
    {
        var field = BarKit.Field(on, place.X, place.Y, place.Width, place.Height);
        Line(field, name, new Place(16, 0, 160, place.Height), new TextLook(26), Align.Left);
        // Returned empty; Prizes writes the amount into it.
        return Line(field, "", new Place(180, 0, place.Width - 196, place.Height), new TextLook(28, Face.Gold), Align.Right);
    }
}
