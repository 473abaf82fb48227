/*
 * Runs the pick game in a building: the player picks one coin on each floor, from the lowest up,
 * and the prizes feed a sum and a multiplier. ShowPickBonusGameBG must come first, as it clears
 * the floors and rebuilds those already picked; Play then takes the rest, with ClickMoneyed
 * sending a pick and WaitMoneyOpen showing its prizes, and ShowTotal multiplies at the end. The
 * server's record, one entry per floor in the same order as _pickFloor, decides all prizes and
 * sums. _isWaiting and the network's flag keep a pick from being sent before the previous one is
 * answered.
 */
using System.Numerics;
using Sound = Kavora.Games.G017.G017_SoundSystem.Sound;

namespace Kavora.Games.G017;

/// <summary>The floors of a building, one pick on each, with the sum and the multiplier that they have brought.</summary>
public sealed class G017_PickBonusGameManager
{
    /// <summary>
    /// Also sets the number of coins: the lowest floor has 7 and each one above has one fewer, down
    /// to 2 on the top floor.
    /// </summary>
    public const int Floors = 6;

    private const float WinRollingTime = 2;
    private const float WaitSendNextTime = .2f;

    /// <summary>The fields stand near the edge of the screen.</summary>
    private const float Swollen = 1.1f;

    private readonly G017_GameManager _hub;
    private readonly SlotTheme _theme;

    /// <summary>The pictures of the building in its place, and round the gate that leads there.</summary>
    private readonly List<Image> _buildings = [];
    private readonly List<Image> _banners = [];
    private readonly G017_PickBonusGameFloor[] _pickFloor;
    private readonly NumberAnimation_UGUI _naniSumWin;
    private readonly Label _multipleWin;
    private readonly OneShot _ftPrizeParticle;
    private readonly OneShot _ftMultipleParticle;
    private readonly G017_FlyStar _flyStar;
    /// <summary>
    /// The sum the field shows or is rolling to. ShowTotal multiplies this and not the number on
    /// screen, which may still be rolling.
    /// </summary>
    private decimal _sumCoin;

    /// <summary>A pick has been sent from this board.</summary>
    private bool _isWaiting;

    public G017_PickBonusGameManager(SlotStage slot, G017_GameManager hub)
    {
        var theme = _theme = slot.Theme;
        _hub = hub;
        var place = slot.PlaceOf(SlotStage.Pick);
        var stage = place.Before;
        EffectKit.WinBeams(new Node(place.GroupAt("building", place.Middle), "light") { SizeDelta = Vector2.Zero }, 0, 0, 520);
        AddBuilding(place, place.Middle, stage);
        // Adds another set of pictures to the lists, then repaints them all, because AddBuilding
        // starts with the first building whichever has been reached.
        place.Furnish = on =>
        {
            AddBuilding(place, on, on);
            ShowBuilding();
        };
        var floors = place.GroupAt("floors");
        var cold = theme.World.Art[place.List["cold"]!.Value.GetString()!];
        _pickFloor = [.. Enumerable.Range(0, Floors).Select(floor => new G017_PickBonusGameFloor(floors, theme, cold, floor, coins: Floors + 1 - floor))];
        var look = new TextLook(42, Face.Gold, 6);
        _naniSumWin = new NumberAnimation_UGUI(BarKit.Value(stage, "g017_sum", new Place(1004, 360, 256, 92), new Place(82, 134, 320, 88), look, 42).Node);
        _multipleWin = BarKit.Value(stage, "g017_multiplier", new Place(1004, 466, 256, 92), new Place(418, 134, 220, 88), look, 42);
        _ = JackpotKit.Above(SumField);
        _ = JackpotKit.Above(MultipleField);
        _ftPrizeParticle = OneShotKit.Payout(new Node(SumField, "light") { SizeDelta = Vector2.Zero }, 0, 0, 320, 1.8f);
        _ftMultipleParticle = OneShotKit.Flash(new Node(MultipleField, "light") { SizeDelta = Vector2.Zero }, 0, 0, 320, 1.8f);
        // The light was added to the field after the number, so the number is moved to the last
        // place to be drawn over it.
        _naniSumWin.Node.SiblingIndex = SumField.Children.Count - 1;
        _multipleWin.Node.SiblingIndex = MultipleField.Children.Count - 1;
        _flyStar = new G017_FlyStar(stage, SumField, MultipleField, hub.soundSystem);
    }

    private IList<Gs.G017MapSuperGameInfo> Record => _hub.gameData.extraInfo.SuperGameInfos;

    private Node SumField => _naniSumWin.Node.Parent!;

    private Node MultipleField => _multipleWin.Node.Parent!;

    /// <summary>
    /// True while nothing has been sent. From the first pick on _isWaiting stays set until the
    /// board is shown afresh, and the network's flag alone decides.
    /// </summary>
    private bool HasReply => !_isWaiting || _hub.gameNetwork.bReceiveSpinResponse;

    /// <summary>Which building is played, from 0.</summary>
    private int CharacterNumber => Math.Max(0, _hub.gameData.Plan.BuildingAt(_hub.gameData.MapStep));

    /// <summary>How many floors are done.</summary>
    private int ClickMoneyCountNum => Record.Count(floor => floor.ChooseLocate > 0);

    /// <summary>Shows the building that has been reached, before the gate leads there.</summary>
    public void ShowBuilding()
    {
        var building = _hub.World.Art[_theme.Own(_hub.gameData.Plan.PictureOf(_hub.gameData.MapStep))];
        // The pictures count from 1 and CharacterNumber from 0. A step without a building, below
        // zero, is taken as 0 and gives banner-1.
        var banner = _hub.World.Art[_theme.Own(FormattableString.Invariant($"banner-{CharacterNumber + 1}"))];
        _buildings.ForEach(image => image.Picture = building);
        _banners.ForEach(image => image.Picture = banner);
    }

    /// <summary>Goes to the building, with the floors that were picked before a break.</summary>
    public void ShowPickBonusGameBG()
    {
        _hub.Stage.GoTo(SlotStage.Pick);
        _isWaiting = false;
        ShowBuilding();
        // Clears what the last building left, including the pressed positions; a position left
        // above 0 would count as a pick at once.
        Array.ForEach(_pickFloor, floor => floor.StandbyFloorMoney());
        var coins = new List<G017_PickBonusGameButton>();
        // Takes the picked floors to be the lowest ones without a gap, since their count serves as
        // the index.
        for (int floor = 0; floor < ClickMoneyCountNum; floor++)
        {
            coins.Add(_pickFloor[floor].ShowPicked(Record[floor], Record[floor].ChooseLocate));
            coins.AddRange(_pickFloor[floor].ShowOthers(Record[floor], Record[floor].ChooseLocate));
        }

        _hub.Delay(1, () => _flyStar.MoveFlyStar(coins));

        var last = Record.LastOrDefault(floor => floor.ChooseLocate > 0);
        bool isOver = ClickMoneyCountNum == Record.Count;
        // The record's sum is not multiplied yet. With SumCoin 500 and SumMpl 3 a finished
        // building shows 1500 and no multiplier, while one with floors left shows 500 and 3x. A
        // multiplier of 0 means none, hence the least factor of 1.
        _sumCoin = last is null ? 0 : ServerNumber.Decimal(last.SumCoin) * (isOver ? Math.Max(1, last.SumMpl) : 1);
        _naniSumWin.SetNumberImmediately(_sumCoin, false);
        SumField.Active = last is not null;
        ShowMultiplier(isOver ? 0 : last?.SumMpl ?? 0);
    }

    /// <summary>Plays the floors that are left, and multiplies their sum.</summary>
    public IEnumerator<Wait> Play()
    {
        // With all floors picked, the board has already shown the multiplied sum, and running on
        // would multiply it again. An empty record also ends here, before Record[^1] could fail.
        if (ClickMoneyCountNum == Record.Count)
        {
            yield break;
        }

        // The count is read once at the start, so replies that change the record meanwhile do not
        // make the loop skip a floor.
        for (int floor = ClickMoneyCountNum; floor < Record.Count; floor++)
        {
            yield return Wait.For(ClickMoneyed(floor));
            yield return Wait.For(WaitMoneyOpen(floor));
        }

        yield return Wait.For(ShowTotal(Record[^1].SumMpl));
        // The last pick may still be unanswered, and the collecting that follows needs the game
        // data of a finished round.
        yield return Wait.Until(() => HasReply);
    }

    /// <summary>A pick waits while that of the floor below is on its way; another coin may take its place meanwhile.</summary>
    private IEnumerator<Wait> ClickMoneyed(int number)
    {
        var floor = _pickFloor[number];
        _hub.soundSystem.Play(Sound.G017_SE_PickBonus_NextOpen);
        // The sign hangs on the row above the one being played; the top floor has no row above it
        // and goes without.
        _pickFloor.ElementAtOrDefault(number + 1)?.ShowPickOneImage(true);
        yield return Wait.For(floor.WaitForPick());
        if (!HasReply)
        {
            yield return Wait.Until(() => HasReply);
            yield return WaitSendNextTime;
        }

        // Locking comes before the position is read, so the coin that is sent is also the one
        // WaitMoneyOpen reveals.
        floor.Lock();
        _isWaiting = true;
        _hub.soundSystem.Play(Sound.G017_SE_PickBonus_Pick);
        _hub.gameNetwork.SendSpinRequestForPickBonusGame(floor.iMoneyPos);
    }

    /// <summary>The record holds a floor's prizes before it is picked, so nothing waits for the reply.</summary>
    private IEnumerator<Wait> WaitMoneyOpen(int number)
    {
        yield return .1f;
        var (floor, record) = (_pickFloor[number], Record[number]);
        var picked = floor.ShowPicked(record, floor.iMoneyPos);
        _pickFloor.ElementAtOrDefault(number + 1)?.ShowPickOneImage(false);
        yield return .5f;
        var others = floor.ShowOthers(record, floor.iMoneyPos);
        yield return .5f;
        _flyStar.MoveFlyStar([picked]);
        yield return .5f;
        _flyStar.MoveFlyStar(others);
        // Asks the whole floor and not just the picked coin, because when everything is won the
        // other coins count as well.
        if (floor.Won(G017_PickBonusGameButton.Coins))
        {
            _hub.soundSystem.Play(Sound.G017_SE_PickBonus_PrizeUI);
            // SumCoin is the running sum up to this floor, so it replaces the old sum and is not
            // added to it.
            RollTo(ServerNumber.Decimal(record.SumCoin));
        }

        if (floor.Won(G017_PickBonusGameButton.XOdds))
        {
            _hub.soundSystem.Play(Sound.G017_SE_PickBonus_MultipleUI);
            ShowMultiplier(record.SumMpl);
            MultipleField.Bump(Swollen);
            _ftMultipleParticle.Play();
        }

        // Slightly shorter than the roll of 2 seconds; a roll that follows starts from the number
        // then shown, so it does not jump.
        yield return 1.8f;
        floor.Leave();
    }

    /// <summary>The multiplier, if there is one, moves into the sum.</summary>
    private IEnumerator<Wait> ShowTotal(int times)
    {
        const float MoveTime = .2f;
        if (times > 0)
        {
            // The field is hidden and put back here after its flight, so that the next building
            // finds it in its place.
            var home = MultipleField.Position;
            _hub.World.Tweens.MoveWorld(MultipleField, SumField.WorldPosition, MoveTime).Eased(Ease.In).OnComplete(() =>
            {
                (MultipleField.Active, MultipleField.Position) = (false, home);
                // A sum of 500 with a multiplier of 3 rolls on to 1500.
                RollTo(_sumCoin * times);
            });
        }

        // Covers the flight and the roll, 2.2 seconds in all, and is waited out even without a
        // multiplier.
        yield return MoveTime + WinRollingTime;
    }

    private void RollTo(decimal sum)
    {
        SumField.Active = sum > 0;
        SumField.Bump(Swollen);
        _ftPrizeParticle.Play();
        // Starts from the number on screen and stores the new target in _sumCoin in the same step.
        _naniSumWin.SetNumber(_naniSumWin.m_decNowNum, _sumCoin = sum, WinRollingTime, bEnabled: true, callback: null, loop: false);
    }

    /// <summary>Shows the multiplier. It is not seen until one is found.</summary>
    private void ShowMultiplier(int times)
    {
        MultipleField.Active = times > 0;
        _multipleWin.Text = FormattableString.Invariant($"{times}x");
    }

    private void AddBuilding(House place, Node behind, Node before)
    {
        var art = _hub.World.Art;
        // Reads the plan of the game data at once, so the data must be on the hub before this
        // manager is built.
        _buildings.Add(new FittedImage(place.GroupAt("building", behind), art[_theme.Own(_hub.gameData.Plan.Buildings[0].Picture)]));
        var banner = art[_theme.Own("banner-1")];
        _banners.AddRange([new FittedImage(place.GroupAt("left banner", before), banner), new FittedImage(place.GroupAt("right banner", before), banner)]);
    }
}
