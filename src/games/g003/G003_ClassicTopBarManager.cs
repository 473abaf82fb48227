namespace Kavora.Games.G003;

/// <summary>Bars that drop over the names of the boards and tell the spins of each classic machine.</summary>
public sealed class G003_ClassicTopBarManager
{
    private readonly G003_ClassicTopBarCtrl[] _listCtrls;

    public G003_ClassicTopBarManager(Node screen)
    {
        var window = screen.Child("jackpot-boards")!.Box("spin-bars", 0, -4, 892, G003_TopJpManager.Height);
        _ = new RectMask(window);
        window.Order = JackpotPlate.TextOrder + 1;
        _listCtrls = [.. G003_TopJpManager.Gems.Select((_, row) => new G003_ClassicTopBarCtrl(window, G003_TopJpManager.LeftOf(row)))];
    }

    /// <summary>The machine waits with so many spins.</summary>
    public void ShowSpinPanel(int row, int spin)
    {
        _listCtrls[row].spinNumCtrl.SetSpins(spin);
        _listCtrls[row].MoveDown();
    }

    public void ShowPlaySpin(int row, int spin, int total) => _listCtrls[row].spinNumCtrl.PlaySpins(spin, total);

    public void EndToMoveUp(int row) => _listCtrls[row].MoveUp();

    public void UpdateMove(int row, Action? callback) => _listCtrls[row].UpdateMove(callback);

    /// <summary>The bars of the machine in play and of those that follow it come down.</summary>
    public void Recover(int currentGame, int curRound, IReadOnlyList<int> total)
    {
        foreach (var (row, spins) in total.Index().Skip(currentGame).Where(machine => machine.Item > 0))
        {
            ShowSpinPanel(row, spins);
        }

        ShowPlaySpin(currentGame, curRound, total[currentGame]);
    }
}
