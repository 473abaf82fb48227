/*
 * Moves the client between its start, the lobby and the machines, pressing buttons and then
 * waiting until the new place is reached. Enter looks for a tile of the lobby, so Leave comes
 * before it when a machine is open. _machine keeps the last machine entered, to which DropInRounds
 * returns after a restart, and _begun keeps SignIn from beginning the game twice.
 */
using Kavora.Host;

namespace Kavora.Play;

/// <summary>The ways through the program: in, to a machine, back, and out without a word.</summary>
internal sealed partial class TourVerbs
{
    private string _machine = "";
    private bool _begun;

    public void Buy(string price)
    {
        foreach (string button in (string[])["lobby_shop", price, "Button_Go"])
        {
            _player.Press(button);
            _player.Wait(1);
        }

        ComeToRest();
    }

    private bool IsInLobby() => _player.View.Place == ClientPlace.Lobby;

    private void Begin()
    {
        _begun = true;
        // The judge listens before the game begins, so that errors during the start are heard too.
        _runner.Log.Warned += _judge.Hear;
        _game.Begin();
    }

    private void SignIn()
    {
        if (!_begun)
        {
            Begin();
        }

        _player.Until("the lobby is open", IsInLobby);
    }

    public void Enter(string machine)
    {
        _machine = machine;
        // The condition acts as well as looks: while the tile is out of reach it clicks an arrow
        // and waits a second. A missing tile also ends the wait, so that the check below can
        // report it by name.
        _player.Until($"the tile of {machine} is in reach", () =>
        {
            if (_player.Find(machine) is not { } tile || tile.IsInReach)
            {
                return true;
            }

            // A tile left of the screen's middle was scrolled past: with its centre at 100 on a
            // width of 1280, 100 < 640 chooses the left arrow.
            bool isPassed = _runner.World.Order.OnScreen(tile.Node).CenterX < _runner.World.Screen.Size.X / 2;
            if (_player.Find(isPassed ? "arrow-left" : "arrow-right") is { } next && next.IsInReach)
            {
                _runner.World.Input.Click(next.Node);
                _player.Wait(1);
            }

            return false;
        });
        if (_player.Find(machine) is null)
        {
            throw new TourException($"the lobby has no machine {machine}");
        }

        if (_player.View.LockOf(machine) is { } level)
        {
            throw new TourException($"{machine} opens at level {level}");
        }

        _player.Press(machine);
        _player.Until($"{machine} is open", () => _player.View.Place == ClientPlace.Machine);
    }

    /// <summary>A round that was left or broken off is played on at its machine.</summary>
    public void PlayOpenRounds()
    {
        // Asked anew after each visit, so several open rounds are finished in turn; without
        // servers the loop does not run.
        while (_game.Servers?.MachineWithOpenRound(_player.View.Player) is { } open)
        {
            Leave();
            Enter(open);
            ComeToRest();
        }
    }

    /// <summary>Whoever is in the lobby already, as after a drop, stays there.</summary>
    public void Leave()
    {
        if (!IsInLobby())
        {
            _player.Press("the way home", () => _player.View.Home);
            _player.Until("the lobby is open", IsInLobby);
        }
    }

    private void Drop()
    {
        StartAgain();
        SignIn();
    }

    private void StartAgain()
    {
        // SignIn skips Begin once _begun is set, so Begin is called here after each restart.
        _runner.Restart();
        Begin();
    }
}
