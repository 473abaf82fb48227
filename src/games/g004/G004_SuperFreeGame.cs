using static Kavora.Games.G004.G004_MainUICtrl;
using static Pb.GsProtocol.EnumGameType;
using Music = Kavora.Games.G004.G004_SoundSystem.Music;
using Sound = Kavora.Games.G004.G004_SoundSystem.Sound;

namespace Kavora.Games.G004;

/// <summary>A visit to the banks: one is opened and holds coins, or the key that wins picks and a multiplier.</summary>
public sealed class G004_SuperFreeGame
{
    private const float BankRattles = .5f;
    private const float ResultStays = 1;

    private readonly G004_MultiplierChoice _pickGameMultiplierUI;

    /// <summary>The server has told what the chosen bank holds.</summary>
    private bool _dataBack;

    public G004_SuperFreeGame(G004_GameManager hub, G004_MultiplierChoice choice)
    {
        (Hub, _pickGameMultiplierUI) = (hub, choice);
        hub.gameNetwork.SpinSelectBankReceiveAction += () => _dataBack = true;
    }

    private G004_GameManager Hub { get; }

    private G004_GameData Data => Hub.gameData;

    private G004_SoundSystem Sounds => Hub.soundSys;

    private G004_CollectionGameUICtrl Banks => Hub.collectionGameUICtrl;

    /// <summary>Shows the house where the visit stands.</summary>
    public void InitGame()
    {
        if (Data.HasPicks)
        {
            ShowPickGame();
            return;
        }

        Hub.mainUICtrl.SwiftBG(GameState.MoneyBank);
        Banks.OpenMoneyBanksUI(true);
        if (Data.IsBankOpen)
        {
            Banks.OpenResultMoneyBank(Data.extraInfo.BankgameInfo);
        }
    }

    /// <summary>Ends when there is nothing left but to collect.</summary>
    public IEnumerator<Wait> Play()
    {
        Sounds.KeepPlaying(Data.HasPicks ? Music.PickGame : Music.MoneyBank);
        if (!Data.IsBankOpen)
        {
            yield return Wait.For(SelectBank());
        }

        // The multiplier counts as one more pick. It may stay the next game until the collect, and so may the leaves.
        if (Data.nextGameType is not (GamePick or GameMoneybag) || Data.Picks.NowPickgameTimes > Data.pickGameTotalTimes)
        {
            yield break;
        }

        if (Data.nextGameType == GamePick)
        {
            yield return Wait.For(Hub.pickGame.Play());
        }

        yield return Wait.For(ChooseMultiple());
    }

    private IEnumerator<Wait> SelectBank()
    {
        yield return Wait.Until(() => Banks.Selected is not null);
        _dataBack = false;
        Hub.gameNetwork.SendSpinRequest_MoneyBank(Data.moneyBankHistory.MapStep, Banks.Selected!.Value);
        yield return Wait.Until(() => _dataBack && Data.extraInfo.BankgameInfo is not null);
        yield return BankRattles;
        Banks.OpenResultMoneyBank(Data.extraInfo.BankgameInfo);
        yield return ResultStays;
        if (Data.extraInfo.BankgameInfo.NextPickgameBool)
        {
            Banks.GiveWay();
            yield return Wait.For(Hub.mainUICtrl.PassageOfPicks(Sound.FlyCoinHitBar).Play(ShowPickGame));
            Sounds.Stop(Music.MoneyBank);
        }
    }

    private void ShowPickGame()
    {
        Banks.CloseMoneyBankUI();
        Hub.mainUICtrl.SwiftBG(GameState.PickGame);
    }

    /// <summary>Whichever is chosen holds the multiplier that the server has drawn.</summary>
    private IEnumerator<Wait> ChooseMultiple()
    {
        yield return Wait.For(_pickGameMultiplierUI.Ask(Data.hitPickMultiple, Data.otherPickMultiple));
        Sounds.Play(Sound.ChooseMultipleSound);
        Hub.gameNetwork.SendStep();
        yield return ResultStays;
        yield return Hub.gameNetwork.Reply();
        _pickGameMultiplierUI.Hide();
    }
}
