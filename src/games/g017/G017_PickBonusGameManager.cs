using Sound = Kavora.Games.G017.G017_SoundSystem.Sound;

namespace Kavora.Games.G017;

/// <summary>The floors of a building, one pick on each, with the sum and the multiplier that they have brought.</summary>
public sealed class G017_PickBonusGameManager
{
    public const int Floors = 6;

    private const float fWinRollingTime = 2;
    private const float StarTime = .6f;

    private readonly G017_GameManager _hub;
    private readonly SlotTheme _theme;
    private readonly Node PickBonusGame_BG;
    private readonly Image BG_Character;
    private readonly G017_PickBonusGameFloor[] pickFloor;
    private readonly NumberAnimation_UGUI naniSumWin;
    private readonly Label MultipleWin;
    private decimal decSumCoin;

    public G017_PickBonusGameManager(Node screen, SlotTheme theme, G017_GameManager hub)
    {
        (_hub, _theme) = (hub, theme);
        var stage = PickBonusGame_BG = Backdrop.Add(screen, theme, "pick-game", "sky");
        var picture = stage.Box("building", 0, 0, 1, 1).Stands(new Place(14, 300, 270, 270), new Place(260, 116, 200, 200));
        BG_Character = new FittedImage(picture, theme.World.Art[theme.Own(hub.gameData.Plan.Buildings[0].Picture)]);
        var floors = stage.Box("floors", 0, 0, 680, 540).Stands(new Place(300, 68, 680, 540), new Place(20, 430, 680, 540));
        pickFloor = [.. Enumerable.Range(0, Floors).Select(floor => new G017_PickBonusGameFloor(floors, theme, floor, coins: Floors + 1 - floor))];
        var look = new TextLook(42, Face.Gold, 6);
        naniSumWin = new NumberAnimation_UGUI(BarKit.Value(stage, "g017_sum", new Place(1004, 360, 256, 92), new Place(130, 326, 320, 88), look, 42).Node);
        MultipleWin = BarKit.Value(stage, "g017_multiplier", new Place(1004, 466, 256, 92), new Place(466, 326, 220, 88), look, 42);
    }

    private IList<Gs.G017MapSuperGameInfo> Record => _hub.gameData.extraInfo.SuperGameInfos;

    /// <summary>How many floors are done.</summary>
    private int ClickMoneyCountNum => Record.Count(floor => floor.ChooseLocate > 0);

    /// <summary>With the floors that were picked before a break.</summary>
    public void ShowPickBonusGameBG()
    {
        PickBonusGame_BG.Active = true;
        BG_Character.Picture = _hub.World.Art[_theme.Own(_hub.gameData.Plan.PictureOf(_hub.gameData.MapStep))];
        Array.ForEach(pickFloor, floor => floor.StandbyFloorMoney());
        for (int floor = 0; floor < ClickMoneyCountNum; floor++)
        {
            pickFloor[floor].ShowPicked(Record[floor]);
            pickFloor[floor].ShowOthers(Record[floor]);
        }

        var last = Record.LastOrDefault(floor => floor.ChooseLocate > 0);
        naniSumWin.SetNumberImmediately(decSumCoin = last is null ? 0 : ServerNumber.Decimal(last.SumCoin), false);
        ShowMultiplier(last?.SumMpl ?? 0);
    }

    public void HidePickBonusGameBG() => PickBonusGame_BG.Active = false;

    /// <summary>Plays the floors that are left, and multiplies their sum.</summary>
    public IEnumerator<Wait> Play()
    {
        for (int floor = ClickMoneyCountNum; floor < Record.Count; floor++)
        {
            yield return Wait.For(Pick(floor));
            yield return Wait.For(WaitMoneyOpen(pickFloor[floor], Record[floor]));
        }

        if (Record[^1].SumMpl > 1)
        {
            ThrowStar(MultipleWin.Node, naniSumWin.Node);
            yield return GameWait.Seconds(StarTime);
            RollTo(decSumCoin * Record[^1].SumMpl);
            yield return GameWait.Seconds(fWinRollingTime);
        }
    }

    private IEnumerator<Wait> Pick(int number)
    {
        var (floor, above) = (pickFloor[number], pickFloor.ElementAtOrDefault(number + 1));
        _hub.soundSystem.Play(Sound.G017_SE_PickBonus_NextOpen);
        above?.ShowPickOneImage(true);
        yield return Wait.For(floor.WaitForPick());
        _hub.soundSystem.Play(Sound.G017_SE_PickBonus_Pick);
        _hub.gameNetwork.SendSpinRequestForPickBonusGame(floor.iMoneyPos);
        above?.ShowPickOneImage(false);
        yield return Wait.Until(() => _hub.gameNetwork.bReceiveSpinResponse);
    }

    private IEnumerator<Wait> WaitMoneyOpen(G017_PickBonusGameFloor floor, Gs.G017MapSuperGameInfo record)
    {
        floor.ShowPicked(record);
        yield return GameWait.Seconds(.5f);
        floor.ShowOthers(record);
        yield return GameWait.Seconds(.5f);
        var (coins, multipliers) = (floor.Won(G017_PickBonusGameButton.Coins), floor.Won(G017_PickBonusGameButton.XOdds));
        coins.ForEach(coin => ThrowStar(coin, naniSumWin.Node));
        multipliers.ForEach(coin => ThrowStar(coin, MultipleWin.Node));
        yield return GameWait.Seconds(StarTime);
        if (coins.Count > 0)
        {
            RollTo(ServerNumber.Decimal(record.SumCoin));
        }

        if (multipliers.Count > 0)
        {
            _hub.soundSystem.Play(Sound.G017_SE_PickBonus_MultipleUI);
            ShowMultiplier(record.SumMpl);
            MultipleWin.Node.Parent!.Bump();
        }

        yield return GameWait.Seconds(fWinRollingTime);
    }

    private void RollTo(decimal sum)
    {
        _hub.soundSystem.Play(Sound.G017_SE_PickBonus_PrizeUI);
        naniSumWin.Node.Parent!.Bump();
        naniSumWin.SetNumber(decSumCoin, sum, fWinRollingTime, true, null, false);
        decSumCoin = sum;
    }

    private void ShowMultiplier(int times) => MultipleWin.Text = FormattableString.Invariant($"{Math.Max(1, times)}x");

    private void ThrowStar(Node from, Node to)
    {
        _hub.soundSystem.Play(Sound.G017_SE_PickBonus_EffectLine);
        ThrowKit.Throw(PickBonusGame_BG, "kit/sparkle", 90, from, to, StarTime);
    }
}
