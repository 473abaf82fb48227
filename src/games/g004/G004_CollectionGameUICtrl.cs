using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G004.G004_SoundSystem.Sound;

namespace Kavora.Games.G004;

/// <summary>The four pages of banks, to look at between rounds or to choose from during a visit.</summary>
public sealed partial class G004_CollectionGameUICtrl : Component
{
    private const float HintStays = 1;

    private readonly G004_GameManager _hub;
    private readonly Node _moneyBanksUI;
    private readonly Button _closeBtn;
    private readonly Image[] _moneyBankProgressDot;
    private readonly Label _enabledPickCount;
    private readonly Label _keyHint;
    private readonly Image _bigMoneyBank;
    private readonly Node _bigLock;
    private readonly OneShot _bigLockAnima;
    private readonly OneShot _bigLockParticle;
    private readonly G004_Bank[] _banks;
    private readonly Node _outGameHint;

    /// <summary>What the keys win, by the page.</summary>
    private readonly int[] _picksOnPage;

    /// <summary>What only the panel needs.</summary>
    private readonly Node[] _panel;

    /// <summary>How far all else lies from its place on the panel when it lies in the hollow.</summary>
    private readonly InHollow[] _inHollow;

    /// <summary>The map was opened for a visit.</summary>
    private bool _hasGameRecord;
    private bool _isInHollow;
    private int _playerUsePage;

    public bool moneyBankOpen => _moneyBanksUI.Active;

    /// <summary>The bank that was chosen in this visit.</summary>
    public int? Selected { get; private set; }

    private Gs.TessivarBankMap Map => _hub.gameData.moneyBankHistory;

    /// <summary>A bank of the page that is shown may be chosen.</summary>
    private bool hasGame => IsPlayed && Selected is null;

    /// <summary>The page of the visit is shown.</summary>
    private bool IsPlayed => _hasGameRecord && _playerUsePage == Map.MapStep;

    /// <summary>What the key of a page wins.</summary>
    public int PicksOf(int page) => _picksOnPage[page is >= 0 and < Pages ? page : 0];

    /// <param name="closeCarriesOn">A round waits until the map is closed.</param>
    public void OpenMoneyBanksUI(bool inGame, bool closeCarriesOn = false)
    {
        Selected = null;
        _hasGameRecord = inGame;
        LayOut();
        _moneyBanksUI.Active = true;
        _closeBtn.Node.Active = !inGame;
        _closeBtn.CarriesOn = closeCarriesOn;
        _closeBtn.Node.Calm();
        if (closeCarriesOn)
        {
            _closeBtn.Node.Pulse(1.2f, .9f);
        }

        ShowPage(Map.MapStep);
        Array.ForEach(_banks, bank => bank.PopUp());
        _hub.soundSys.Play(Sound.MoneyBankUIOpen);
    }

    /// <summary>Banks that lie in the hollow are left with it. A panel goes before that.</summary>
    public void GiveWay()
    {
        if (_isInHollow)
        {
            _moneyBanksUI.MoveTo(_hub.Stage.HouseOf(G004_MainUICtrl.Bank).Before);
        }
        else
        {
            CloseMoneyBankUI();
        }
    }

    public void CloseMoneyBankUI()
    {
        if (moneyBankOpen)
        {
            _moneyBanksUI.Active = false;
            _moneyBanksUI.MoveTo(Node);
            _hub.soundSys.Play(Sound.MoneyBankUIClose);
        }
    }

    public void OpenResultMoneyBank(Gs.TessivarBankGame bank)
    {
        Selected = bank.BankgameStep;
        ShowPage(Map.MapStep);
        bool hasKey = bank.NextPickgameBool;
        _banks[bank.BankgameStep].Open(hasKey, hasKey ? "" : GameTool.ShortCoins(G004_GameData.Amount(bank.BankgameWinCoins)), isWon: true);
        if (hasKey)
        {
            ShowBigBank(isOpen: true);
            _bigLockAnima.Play();
            _bigLockParticle.Play();
            _hub.soundSys.Play(Sound.MoneyBankUnlock);
        }
    }

    public void GoToNextBank() => TurnPage(1);

    public void GoToPreBank() => TurnPage(Pages - 1);

    public void SelectMoneyBank(int no)
    {
        bool isClosed = Opened(no) is null;
        bool isAhead = !IsPlayed && _playerUsePage >= Map.MapStep;
        if (isAhead && !isClosed)
        {
            return;
        }

        _hub.soundSys.Play(Sound.SelectMoneyBankSound);
        if (hasGame && isClosed)
        {
            Selected = no;
            _banks[no].Rattle();
        }
        else if (isAhead && !_hasGameRecord)
        {
            StopTasks();
            _outGameHint.Active = true;
            _outGameHint.WorldPosition = _banks[no].Place.WorldPosition;
            Delay(HintStays, () => _outGameHint.Active = false);
        }
    }

    private void TurnPage(int forward)
    {
        _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
        ShowPage((_playerUsePage + forward) % Pages);
        Array.ForEach(_banks, bank => bank.PopUp());
    }

    private Gs.TessivarBankGameHistory? Opened(int place) => Map.HistoryBank.FirstOrDefault(bank => bank.MapStep == _playerUsePage && bank.MapPos == place);

    private void ShowBigBank(bool isOpen)
    {
        _bigLock.Active = !isOpen;
        _bigMoneyBank.Color = isOpen ? Color.White : G004_Bank.moneyBankGray;
    }

    private void ShowPage(int page)
    {
        _playerUsePage = page;
        _outGameHint.Active = false;
        _enabledPickCount.Set(PicksOf(page));
        ShowBigBank(isOpen: false);
        _keyHint.Says(Map.HistoryBank.Any(bank => bank.MapStep == page && bank.MapPickBool) ? "g004_key_found" : "g004_find_key");
        foreach (var (i, dot) in _moneyBankProgressDot.Index())
        {
            dot.Color = i == page ? Color.White : Color.Hex(0x50306A);
        }

        foreach (var (place, bank) in _banks.Index())
        {
            if (Opened(place) is { } opened)
            {
                bank.ShowOpened(opened.MapPickBool, isBright: Selected is null);
            }
            else
            {
                bank.ShowClosed(hasGame, isLocked: page > Map.MapStep);
            }
        }
    }
}
