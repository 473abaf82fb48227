using Kavora.Host;

namespace Kavora.Play;

/// <summary>What is done at a machine, and the check of the books.</summary>
internal sealed partial class TourVerbs
{
    private const float PressForChoice = 1.2f;
    private const float QuietCoins = .5f;

    /// <summary>Coins of a level-up set out a while after the round.</summary>
    private const float MostCoinFlight = 10;
    private const int LatestDrop = 400;
    private const int RoundsToLast = 50;

    public void EndRound() => _player.Until("the round ends", () => _player.View.IsAtRest);

    public void BeginRound()
    {
        _player.Until("a spin can begin", () => _player.CanSpin);
        _player.Press("the spin button", () => _player.View.Spin);
        _player.Until("the spin begins", () => !_player.View.IsAtRest);
    }

    /// <summary>Lowers the bet until the coins last for a while.</summary>
    public void LowerBet()
    {
        while (_player.View.Bet * RoundsToLast > _player.View.Coins && _player.Find("minus") is { } less && less.IsInReach)
        {
            decimal before = _player.View.Bet;
            _player.Press("minus");
            if (_player.View.Bet >= before)
            {
                // Below the lowest bet comes the highest.
                _player.Press("plus");
                return;
            }
        }
    }

    public void Spin(int rounds)
    {
        for (int round = 0; round < rounds; round++)
        {
            BeginRound();
            EndRound();
        }
    }

    /// <summary>A long press offers the numbers of automatic spins.</summary>
    private void SpinBySelf(string rounds)
    {
        _player.Until("a spin can begin", () => _player.CanSpin);
        _player.Hold(_player.View.Spin!, PressForChoice);
        if (rounds.Length == 0)
        {
            return;
        }

        // The player's level above may be the same number.
        _player.Press(rounds, () => _player.InReach().Find(button => button.Node.Parent?.Name == "auto-choices" && button.Node.Find<Label>()?.Text == rounds));
        _player.Until("the spins begin", () => !_player.View.IsAtRest);
        _player.Until("the last round ends", () => _player.View.IsAtRest);
    }

    /// <summary>Each round is cut off at a chance moment, taken up again, played to its end, and must leave the right coins.</summary>
    public void DropInRounds(int rounds)
    {
        for (int round = 0; round < rounds; round++)
        {
            BeginRound();
            _player.Wait(_random.Next(LatestDrop) * World.Step);
            Drop();
            Enter(_machine);
            _player.Until("the round ends", () => _player.View.IsAtRest);
            CompareCoins();
        }
    }

    public void CompareCoins()
    {
        var view = _player.View;
        if (string.IsNullOrEmpty(view.Player))
        {
            throw new TourException("nobody is signed in");
        }

        decimal Kept() => _game.Servers?.Balance(view.Player) ?? view.Coins;
        for (float waited = 0; view.ShownCoins != Kept() || view.Coins != Kept(); waited += QuietCoins)
        {
            if (waited > MostCoinFlight)
            {
                throw new TourException(
                    FormattableString.Invariant($"the screen shows {view.ShownCoins} coins, the client keeps {view.Coins}, the server {Kept()}"));
            }

            _player.Wait(QuietCoins);
        }

        if (_game.Servers?.MachineWithOpenRound(view.Player) is { } open)
        {
            throw new TourException($"a round of {open} is still open at the server");
        }
    }
}
