using System.Globalization;
using static Kavora.Games.G004.G004_MainUICtrl;
using Music = Kavora.Games.G004.G004_SoundSystem.Music;
using Sound = Kavora.Games.G004.G004_SoundSystem.Sound;

namespace Kavora.Games.G004;

/// <summary>A visit to the banks: one is opened and holds coins, or the key that wins picks and a multiplier.</summary>
public sealed class G004_SuperFreeGame : SlotFeature
{
    private readonly G004_GameManager _hub;
    private readonly G004_MultiplierChoice _choice;
    private readonly SceneCover _cut;
    private readonly SceneCover _keyCut;
    private readonly AskingBoard collectionUI;
    private readonly AskingBoard pickGameCollection;
    private readonly AskingBoard congrationRoundContinue;
    private readonly AskingBoard congrationRoundEnd;

    public G004_SuperFreeGame(Node node, G004_SlotMainGame game, G004_MultiplierChoice choice, SceneCover cut, SceneCover keyCut)
        : base(node)
    {
        _hub = game.g004_GM;
        _choice = choice;
        (_cut, _keyCut) = (cut, keyCut);
        var boards = _hub.Boards;
        collectionUI = boards.Add("bank-coins", BoardStyle.Win("bank-coins", "g004_in_the_bank"));
        pickGameCollection = boards.Add("bank-picks", BoardStyle.Win("bank-key", ""));
        congrationRoundContinue = boards.Add("next-page", new BoardStyle("squirrel", "g004_well_done", "g004_next_page", "slot_ok"));
        congrationRoundEnd = boards.Add("last-page", new BoardStyle("stag", "g004_well_done", "g004_last_page", "slot_ok"));
    }

    protected override G004_GameData Data => _hub.gameData;

    private G004_SoundSystem Sounds => _hub.soundSys;

    private G004_CollectionGameUICtrl Banks => _hub.collectionGameUICtrl;

    private Gs.TessivarPickGameMap Picks => Data.extraInfo.PickgameInfo;

    protected override IEnumerator<Wait> Intro() => _cut.Play(() => Banks.OpenMoneyBanksUI(true));

    protected override void Restore()
    {
        if (Data.IsBankPick)
        {
            ShowPickGame();
        }
        else
        {
            Banks.OpenMoneyBanksUI(true);
        }
    }

    protected override IEnumerator<Wait> Play() => Data.IsBankPick ? GameWait.Nothing() : OpenBank();

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(Data.IsBankPick ? PlayKey() : CollectCoins());
        _hub.collectBar.UpdateCurrentCoinCount(Data.Coins.Current, true);
    }

    private IEnumerator<Wait> OpenBank()
    {
        Sounds.Keep(Music.MoneyBank);
        if (Data.extraInfo.BankgameInfo is null)
        {
            yield return Wait.Until(() => Banks.Selected is not null);
            _hub.gameNetwork.SendSpinRequest_MoneyBank(Data.moneyBankHistory.MapStep, Banks.Selected!.Value);
            yield return Reply();
            yield return Seconds(.5f);
        }

        Banks.OpenResultMoneyBank(Data.extraInfo.BankgameInfo!);
        yield return Seconds(1);
        if (Data.IsBankPick)
        {
            yield return Wait.For(_keyCut.Play(ShowPickGame));
        }

        Sounds.Stop(Music.MoneyBank);
    }

    private void ShowPickGame()
    {
        Banks.CloseMoneyBankUI();
        _hub.mainUICtrl.SwiftBG(GameState.PickGame);
    }

    private IEnumerator<Wait> CollectCoins()
    {
        Sounds.Play(Sound.WheelCoinsResultBoard);
        yield return Wait.For(collectionUI.Collect(ServerNumber.Decimal(Data.extraInfo.BankgameInfo.BankgameWinCoins)));
        Banks.CloseMoneyBankUI();
    }

    private IEnumerator<Wait> PlayKey()
    {
        int page = Data.moneyBankHistory.MapStep;
        yield return Wait.For(_hub.pickGame.Play());
        if (Data.nextGameType == Gs.EnumGameType.GameMoneybag)
        {
            yield return Wait.For(ChooseMultiple());
        }

        decimal win = ServerNumber.Decimal(Picks.WinCoins);
        pickGameCollection.Caption("g004_times", (win / Picks.PickgameHitPay).ToString("N0", CultureInfo.InvariantCulture), Picks.PickgameHitPay);
        Sounds.Stop(Music.PickGame);
        Sounds.Play(Sound.PickGameRsultBoard);
        yield return Wait.For(pickGameCollection.Collect(win));
        yield return Wait.For(_cut.Play(ShowNextPage));
        var board = Data.moneyBankHistory.MapStep > page ? congrationRoundContinue : congrationRoundEnd;
        yield return Wait.For(board.Ask(Banks.PicksOf(Data.moneyBankHistory.MapStep)));
        yield return Wait.While(() => Banks.moneyBankOpen);
    }

    /// <summary>Whichever is chosen holds the multiplier that the server has drawn.</summary>
    private IEnumerator<Wait> ChooseMultiple()
    {
        yield return Wait.For(_choice.Ask(Picks.PickgameHitPay, Picks.PickgameOtherPay));
        Sounds.Play(Sound.ChooseMultipleSound);
        Link.SendStep();
        yield return Seconds(1.5f);
        yield return Reply();
        _choice.Hide();
    }

    private void ShowNextPage()
    {
        _hub.mainUICtrl.SwiftBG(GameState.BaseGame);
        Banks.OpenMoneyBanksUI(false, closeCarriesOn: true);
    }
}
