using System.Globalization;
using System.Text.RegularExpressions;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Games;

/// <summary>
/// Holds what a machine shows against what the server has said. A round that is only compared with itself may show the same wrong thing twice.
/// </summary>
/// <param name="hub">The machine's hub.</param>
/// <param name="isOurs">The machine's server is ours, which tells all that it pays.</param>
internal sealed partial class PromiseWatch(ISlotGameManager hub, bool isOurs)
{
    private const int FramesBetweenLooks = 30;

    private readonly List<Label> _sums = [.. hub.Stage.Screen.FindAll<NumberAnimation_UGUI>().Where(sum => sum.Node.Parent?.Name == "win-sign").Select(sum => sum.m_txtNum)];
    private readonly List<Button> _locks = hub.Stage.Screen.FindAll<Button>().FindAll(button => button.Node.Name == "unlock");

    /// <summary>The most that the sign over a respin has told since it came.</summary>
    private decimal _counted;

    /// <summary>What the last spin or step was played for.</summary>
    private decimal? _played;

    public HashSet<string> Faults { get; } = [];

    /// <summary>What stands below the pointer of a wheel that has come to rest. A sector with a picture has no words; its neighbours' lie aside.</summary>
    private string? LitSector
    {
        get
        {
            var light = hub.Stage.Screen.FindAll<SectorDisc>(false).Find(disc => disc.Node is { Name: "light", IsSeen: true })?.Node;
            var words = light?.Parent?.Child("turns")?.FindAll<Label>().MaxBy(label => label.Node.WorldPosition.Y);
            var away = words?.Node.WorldPosition - light?.WorldPosition;
            return away is { } place && Math.Abs(place.X) < .3f * place.Y ? words!.Text : null;
        }
    }

    /// <summary>
    /// Jackpots count for the bet for which the feature is played, once or several times, and no other bet stands over the count of free games. Some
    /// machines show jackpots for the player's own bet throughout.
    /// </summary>
    public void Compare(Gs.APISpinResponse? reply)
    {
        _played = reply is null ? _played : decimal.Floor(ServerNumber.Decimal(reply.CurrentBetCoins));
        bool isBegun = reply is null or { CurrGame: Gs.EnumGameType.GameBase } || hub.Stage is { Feature: not null, IsOnTheWay: false };
        if (!isOurs || !isBegun || _played is not { } played || played == 0)
        {
            return;
        }

        string place = hub.Stage.Feature ?? "the base game";
        var bet = reply?.CurrGame == Gs.EnumGameType.GameBase ? hub.barBottomGame.m_txtTotalBetNormal : hub.barBottomGame.m_txtTotalBetFreeGame;
        if (bet.Node.IsShown && !Numbers(bet.Text).Contains(played))
        {
            Faults.Add($"{place} is played for {played}, and the bar says {bet.Text}");
        }

        var jackpots = (hub.gameJpManager?.list_JpNumAni ?? []).Concat(hub.featureJpManager?.list_JpNumAni ?? []);
        if ((hub.JackpotAverage is not null || played == hub.RoundBet) && jackpots.FirstOrDefault(jackpot => jackpot.Node.IsSeen && jackpot.decCurrentBet % played != 0) is { } bar)
        {
            Faults.Add($"{place} is played for {played}, and the jackpots count for {bar.decCurrentBet}");
        }
    }

    /// <summary>A board whose press collects tells what is paid for it, or what the round has won with it. Words below the sum may add to it.</summary>
    public void Compare(Gs.APICollectResponse collected)
    {
        decimal[] paid = [.. new[] { collected.CurrentWin, collected.CollectWin, collected.TotalWin }.Select(ServerNumber.Decimal)];
        foreach (var board in hub.Boards.Node.FindAll<AskingBoard>().Where(board => board.IsOpen).Select(board => board.Board))
        {
            decimal shown = Numbers(board.Number.Text).Sum();
            if (!paid.Contains(shown) && !paid.Contains(shown + Numbers(board.Caption.Text).Sum()))
            {
                Faults.Add($"{board.Node.Name} shows {board.Number.Text}, and the server pays {string.Join(" or ", paid)}");
            }
        }

        // A collect may pay for several turns. Where the turns are told, the wheel is held against them instead.
        if (hub.slotGameData.wheelGameList is not { Count: > 0 } && LitSector is { } lit && ShortCoins().IsMatch(lit)
            && !paid.Any(sum => lit == GameTool.ShortCoins(sum) || lit == GameTool.CheckNumberShow(sum, 10, "", 0, true)))
        {
            Faults.Add($"the wheel rests on {lit}, and the server pays {string.Join(" or ", paid)}");
        }

        if (isOurs && _counted > paid.Max())
        {
            Faults.Add($"the respin counts {_counted}, and the server pays {string.Join(" or ", paid)}");
        }
    }

    public void Look()
    {
        _counted = _sums.Find(sum => sum.Node.IsShown) is { } sum ? Math.Max(_counted, Numbers(sum.Text).FirstOrDefault()) : 0;

        foreach (var sign in _locks.Where(sign => sign is { CanClick: true, Node.Touchable: true } && !hub.bIsRecover))
        {
            string words = ButtonKit.TextOf(sign).Text;
            if (Numbers(words).Any(bet => bet <= hub.RoundBet))
            {
                Faults.Add($"at {hub.RoundBet} a sign still says {words}");
            }
        }

        if (hub.Stage.Screen.World.FrameCount % FramesBetweenLooks != 0)
        {
            return;
        }

        if (LitSector is { } lit)
        {
            LookAtWheel(lit);
        }

        foreach (var symbols in hub.Stage.Screen.World.Root.FindAll<SlotWinSymbols>(false).Where(symbols => symbols is { Enabled: true, Node.IsSeen: true }))
        {
            if (symbols.showWinFace is { } win)
            {
                LookAtCells(symbols, win);
            }
        }
    }

    /// <summary>A lit cell holds a symbol that has won there, or had landed there before a wild came over it.</summary>
    private void LookAtCells(SlotWinSymbols symbols, Gs.WinScreenTable win)
    {
        foreach (var (reel, row) in symbols.Cells.Where(cell => symbols.IsLit(cell.Reel, cell.Row)))
        {
            int lit = symbols.SymbolAt(reel, row);
            if (!win.Points.Any(point => point.X == reel && (point.Symbol is not { } won || won.Id == lit || Landed(point)?.Id == lit)))
            {
                Faults.Add($"{symbols.Node.Path}: symbol {lit} is lit on reel {reel}, and {win.Points} has won");
            }
        }

        Gs.ReelSymbol? Landed(Gs.SymbolPoint point) =>
            hub.slotGameData.currentScreenTable?.Screens.ElementAtOrDefault(point.X) is { } screen ? symbols.Visible(screen).ElementAtOrDefault(point.Y) : null;
    }

    /// <summary>
    /// A wheel rests on what was drawn, in one of the turns that a reply may tell at once. What has no name here may bear any word but that of a
    /// prize.
    /// </summary>
    private void LookAtWheel(string lit)
    {
        bool isPrize = JackpotNames.Named(lit) is not null || ShortCoins().IsMatch(lit);
        var drawn = (hub.slotGameData.wheelGameList ?? []).Where(wheel => wheel.HitGridIndex < wheel.GridList.Count)
            .Select(wheel => wheel.HitPrizes().Select(NameOf).OfType<string>().ToList()).ToList();
        if (drawn.Count > 0 && !drawn.Exists(names => names.Count == 0 ? !isPrize : names.Exists(lit.Contains)))
        {
            Faults.Add($"the wheel rests on {lit}, and {string.Join(" or ", drawn.SelectMany(names => names))} was drawn");
        }

        static string? NameOf(Gs.Prize prize) => prize switch
        {
            { Jp: { } jackpot } => jackpot.JP,
            { MaxRound: { } games } => games.Value.ToString(CultureInfo.InvariantCulture),
            { Coins: { } coins } when ServerNumber.Decimal(coins.Coin) is > 0 and var sum => GameTool.ShortCoins(sum),
            _ => null,
        };
    }

    private static IEnumerable<decimal> Numbers(string text) =>
        Number().Matches(text).Select(number => decimal.Parse(number.Value, NumberStyles.Number, CultureInfo.InvariantCulture));

    [GeneratedRegex(@"\d[\d,]*")]
    private static partial Regex Number();

    [GeneratedRegex(@"^[\d.]+[KMBTQ]$")]
    private static partial Regex ShortCoins();
}
