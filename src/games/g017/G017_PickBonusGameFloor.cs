namespace Kavora.Games.G017;

/// <summary>A floor of a building: a row of coins, of which one is picked.</summary>
public sealed class G017_PickBonusGameFloor
{
    private const float Height = 90;
    private const float Pitch = 90;

    private readonly G017_PickBonusGameButton[] _money;

    /// <summary>The light behind the floor while it is played.</summary>
    private readonly Node _bgBar;

    /// <summary>Points at the floor below.</summary>
    private readonly Node _pickOneImage;

    /// <param name="floors">All of them stand on it.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="cold">A coin that is not forged yet.</param>
    /// <param name="floor">From the lowest.</param>
    /// <param name="coins">How many there are to pick from.</param>
    public G017_PickBonusGameFloor(Node floors, SlotTheme theme, Picture cold, int floor, int coins)
    {
        float width = coins * Pitch + 50;
        var row = floors.Box("floor", (680 - width) / 2, 540 - (floor + 1) * Height, width, Height);
        _ = new Image(row, theme.World.Art[theme.Own("tower-storey")]);
        _bgBar = new Image(row.Box("bar", 4, -10, width - 8, Height + 14), theme.World.Art["slot-kit/focus-frame"]) { CutScale = .7f }.Node;
        _money = [.. Enumerable.Range(0, coins).Select(coin => new G017_PickBonusGameButton(row, cold, 25 + (coin + .5f) * Pitch, 41, () => iMoneyPos = coin + 1))];
        _pickOneImage = BarKit.Field(row, width / 2 - 110, 22, 220, 52);
        _pickOneImage.TextInside("", new TextLook(30, Face.Gold, 4), 16).Says("g017_pick_one");
    }

    /// <summary>The coin that was pressed last, counted from 1.</summary>
    public int iMoneyPos { get; private set; }

    public void StandbyFloorMoney()
    {
        iMoneyPos = 0;
        _bgBar.Active = false;
        _pickOneImage.Alpha = 0;
        Array.ForEach(_money, coin => coin.Money_Standby());
    }

    public void ShowPickOneImage(bool isShow)
    {
        _pickOneImage.World.Tweens.Kill(_pickOneImage);
        _pickOneImage.World.Tweens.Fade(_pickOneImage, isShow ? 1 : 0, isShow ? .5f : .4f);
    }

    public IEnumerator<Wait> WaitForPick()
    {
        _bgBar.Active = true;
        yield return .5f;
        Array.ForEach(_money, coin => coin.OpenMoneyButton());
        yield return Wait.Until(() => iMoneyPos > 0);
    }

    public void Lock() => Array.ForEach(_money, coin => coin.Lock());

    /// <summary>The first prize is that of the picked coin, wherever it lies.</summary>
    public G017_PickBonusGameButton ShowPicked(Gs.G017MapSuperGameInfo record, int pos)
    {
        _money[pos - 1].SetWinPrizeMoney(record.Prizes.FirstOrDefault() ?? new(), counts: true);
        return _money[pos - 1];
    }

    public List<G017_PickBonusGameButton> ShowOthers(Gs.G017MapSuperGameInfo record, int pos)
    {
        var others = _money.Where((_, place) => place != pos - 1).ToList();
        foreach (var (coin, prize) in others.Zip(record.Prizes.Skip(1)))
        {
            coin.SetWinPrizeMoney(prize, record.IsWinAll && prize.PrizeType is (G017_PickBonusGameButton.Coins or G017_PickBonusGameButton.XOdds));
        }

        return others;
    }

    public void Leave() => _bgBar.Active = false;

    /// <summary>Whether a prize of this kind counts.</summary>
    public bool Won(string kind) => Array.Exists(_money, coin => coin.WonKind == kind);
}
