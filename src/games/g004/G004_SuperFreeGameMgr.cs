/*
 * Frames a visit to the banks as a feature, while G004_SuperFreeGame plays the visit itself. Intro
 * or Restore shows the scene, Play runs the visit, and Collect pays either the coins of the bank
 * or the picks. After picks the map opens once more on the way home. Data and Banks are read
 * through the hub, so each step sees what the last reply has brought.
 */
using static Kavora.Games.G004.G004_MainUICtrl;

namespace Kavora.Games.G004;

/// <summary>Leads to the banks and back: the cut scenes round a visit, its board, and the map after a key.</summary>
public sealed class G004_SuperFreeGameMgr : SlotFeature
{
    /// <summary>From the change of the scene until there is room for the banks between the leaves.</summary>
    private const float GateOpens = .42f;

    private readonly G004_SuperFreeGame _superFreeGame;
    private readonly AskingBoard _collectionUI;
    private readonly AskingBoard _pickGameCollection;
    private readonly AskingBoard _congratulationRoundContinue;
    private readonly AskingBoard _congratulationRoundEnd;

    public G004_SuperFreeGameMgr(Node node, G004_GameManager hub, G004_SuperFreeGame game)
        : base(node)
    {
        (Hub, _superFreeGame) = (hub, game);
        var boards = hub.Boards;
        var result = hub.soundSys.Entry(G004_SoundSystem.Sound.PickGameRsultBoard);
        _collectionUI = boards.Add("bank-coins", BoardStyle.Win("bank-coins", "g004_in_the_bank") with { RollTime = 0, GoesWithPress = true });
        // The caption is empty because CollectPicks writes it anew from the win and the
        // multiplier.
        _pickGameCollection = boards.Add("bank-picks", BoardStyle.Win("bank-key", "") with
        {
            Sound = result,
            Dress = BoardDress.Super,
            RollTime = 0,
            PressSound = null,
            GoesWithPress = true,
        });
        _congratulationRoundContinue = boards.Add("next-page", new BoardStyle("squirrel", "g004_well_done", "g004_next_page", "slot_ok"));
        _congratulationRoundEnd = boards.Add("last-page", new BoardStyle("stag", "g004_well_done", "g004_last_page", "slot_ok"));
    }

    /// <summary>The average by which a bank pays is told when it opens.</summary>
    public override bool IsAtAverage => true;

    protected override G004_GameManager Hub { get; }

    protected override G004_GameData Data => Hub.gameData;

    private G004_CollectionGameUICtrl Banks => Hub.collectionGameUICtrl;

    /// <summary>The banks lie over the way to them, so they pop up as soon as that has opened on their house.</summary>
    protected override IEnumerator<Wait> Intro()
    {
        var way = Hub.mainUICtrl.PassageTo(GameState.MoneyBank);
        yield return way.Show();
        Hub.mainUICtrl.SwiftBG(GameState.MoneyBank);
        yield return GateOpens;
        Hub.soundSys.KeepPlaying(G004_SoundSystem.Music.MoneyBank);
        // Shows the picks or the banks, whichever the visit has reached, and opens the bank window
        // only after the pause above.
        _superFreeGame.InitGame();
        yield return Wait.For(way.Clears());
    }

    protected override void Restore() => _superFreeGame.InitGame();

    protected override IEnumerator<Wait> Play() => _superFreeGame.Play();

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(Data.HasPicks ? CollectPicks() : CollectCoins());
        // Has to follow the collecting, which still reads the win, the picks and the map step. The
        // meter then starts again from 0.
        Data.EndVisit();
        Hub.collectBar.UpdateCurrentCoinCount(0, true);
    }

    private IEnumerator<Wait> CollectCoins()
    {
        yield return Wait.For(_collectionUI.Collect(G004_GameData.Amount(Data.extraInfo.BankgameInfo.BankgameWinCoins)));
        Hub.soundSys.Stop(G004_SoundSystem.Music.MoneyBank);
        Banks.GiveWay();
        yield return Wait.For(GoHome(Hub.Stage.PassageHome()!));
    }

    private IEnumerator<Wait> CollectPicks()
    {
        // The step after the last page wraps to 0, and that 0 later chooses the last-page board
        // over the next-page one.
        int next = (Data.moneyBankHistory.MapStep + 1) % G004_CollectionGameUICtrl.Pages;
        decimal win = G004_GameData.Amount(Data.Picks.WinCoins);
        // At least 1, so that the division below can't be by zero. A win of 600 with a multiplier
        // of 3 is captioned with 200 and 3, one without a multiplier with the whole win and 1.
        long times = Math.Max(1, Data.hitPickMultiple);
        yield return Wait.For(_pickGameCollection.Caption("g004_times", RuleFacts.Text(decimal.Floor(win / times)), times).Collect(win));
        Hub.soundSys.Stop(G004_SoundSystem.Music.PickGame);
        yield return Wait.For(GoHome(Hub.mainUICtrl.PassageOfPicks(G004_SoundSystem.Sound.MoneyBankCutScene)));
        // The map opens after the way home, over the base game. The board is answered first, then
        // the visit lasts until the map is closed, so the meter isn't emptied before that.
        Banks.OpenMoneyBanksUI(false, closeCarriesOn: true);
        yield return Wait.For((next > 0 ? _congratulationRoundContinue : _congratulationRoundEnd).Ask(Banks.PicksOf(next)));
        yield return Wait.While(() => Banks.moneyBankOpen);
    }

    /// <summary>
    /// The change is handed to the cover as a callback, so that the cover decides when the banks go
    /// and the base game's background comes.
    /// </summary>
    private IEnumerator<Wait> GoHome(SceneCover way) => way.Play(() =>
    {
        Banks.CloseMoneyBankUI();
        Hub.mainUICtrl.SwiftBG(GameState.BaseGame);
    });
}
