/*
 * Leads from the choice of a bet into a running tournament. GameEnterSetBet fills the five steps
 * from the bets that SetFeatureBet stored and raises them. A press then goes through Btn_SelectBet
 * to WaitSelectBet, which asks the server, starts the clock, shows the pairing board and hands
 * over to the reels. SetRecover reaches the same end for a tournament that already runs, without
 * choice or pairing. Both ways finish by setting bBetSelectOver, which the tournament's clock
 * reads before it ends a tournament whose time is up.
 */
using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The choice of one of five bets that begins a tournament, and the wait for rivals after it.</summary>
public sealed class G036_BetManager : Component
{
    public const int Bets = 5;

    /// <summary>
    /// Serves twice in WaitBot: as the second before which the first rival must join to be waited
    /// for, and as the limit of that wait.
    /// </summary>
    private const int EarlyRival = 9;

    private readonly Node _dark;
    private readonly Node _board;
    private readonly G036_BetObject[] _listBetObject;
    private readonly Node _loadingAniCtrl;
    private List<string> _featureBet = [];
    /// <summary>
    /// How many bet levels the server listed. SetLowLevelLockBet compares it with the number of
    /// bets open to the player.
    /// </summary>
    private int _levels;

    internal G036_BetManager(Node node, G036_GameManager hub, SlotTheme theme) : base(node)
    {
        Hub = hub;
        _dark = PanelKit.Dim(node, .6f).Node;
        _board = AddBoard(node, theme);
        _listBetObject = [.. Enumerable.Range(0, Bets).Select(index => new G036_BetObject(_board, hub, theme, index, Btn_SelectBet))];
        _loadingAniCtrl = AddPairing(node, theme);
        _dark.Active = _board.Active = _loadingAniCtrl.Active = false;
    }

    private G036_GameManager Hub { get; }

    /// <summary>The chosen bet, counted from 0.</summary>
    public int CurrBetIndex { get; private set; }

    /// <summary>A tournament has its bet and can be played.</summary>
    public bool bBetSelectOver { get; private set; }

    /// <summary>What every spin of the tournament costs.</summary>
    public decimal Bet { get; private set; }

    private BarBottomGame Bar => Hub.barBottomGame;

    /// <summary>No tournament runs.</summary>
    public bool CheckShowBet() => Hub.Battle.BetRank < 1;

    public void SetFeatureBet() => SetFeatureBet(Hub.gameData.extraInfo);

    /// <summary>Bets that a reply leaves out stay as they were.</summary>
    public void SetFeatureBet(Gs.G036ExtraInfo? told)
    {
        // Both lists must hold something, and both values are replaced together, so the bets and
        // the number of levels come from the same reply.
        if (told is { FeatureBet.Count: > 0, FeatureBetLv.Count: > 0 } info)
        {
            (_featureBet, _levels) = ([.. info.FeatureBet], info.FeatureBetLv.Count);
        }
    }

    /// <summary>Opens the choice.</summary>
    public void GameEnterSetBet()
    {
        // While this is false, the clock's OnFrame leaves a tournament whose time has run out
        // alone.
        bBetSelectOver = false;
        SetLowLevelLockBet();
        // Place 0 lies below the lowest opening bet, 1, so all three jackpots are locked until a
        // bet is chosen.
        Hub.jackpotLockManager.CheckJackpotBarState(0);
        // Zip stops at the shorter list, so with fewer bets some steps would keep an old number.
        // Any count but five is logged and the choice stays closed.
        if (_featureBet.Count != Bets)
        {
            World.Log.Error(FormattableString.Invariant($"[G036_BetManager]extraInfo的FeatureBet數量和5BET不同，FeatureBet數量為：{_featureBet.Count}"));
            return;
        }

        foreach (var (choice, bet) in _listBetObject.Zip(_featureBet))
        {
            choice.SetBetNum(ServerNumber.Decimal(bet));
        }

        Hub.panelManager.BetEnterSetUI();
        Hub.topMessageBarManager.bIsChangeFinalMessage = false;
        Hub.winSymbolAniSystem.WinSymbolInit();
        Hub.winSymbolAniSystem.ReelWildInit();
        Hub.cells.SetReelFace(Hub.gameData.bgScreenTable);
        Run(WaitBetPanelIn());
    }

    /// <summary>Takes a running tournament up again.</summary>
    public void SetRecover()
    {
        // The reconnect record comes first. If it is empty or "0", the tournament's own bet is
        // used, and if that is empty too, 0 goes on to TakeBet, which puts the lowest bet in place
        // of an amount outside the range.
        string known = Hub.gameData.reConnectInfo?.PlayerBetCoins ?? "";
        string bet = known is "" or "0" ? Hub.Battle.CurrentBetCoins : known;
        // The rank counts from 1 because 0 means no tournament: rank 3 is index 2.
        CurrBetIndex = Hub.Battle.BetRank - 1;
        SetBarBottomBet(bet.Length > 0 ? ServerNumber.Decimal(bet) : 0);
        Hub.topMessageBarManager.SetrankGift();
        // The order matters. The clock starts one second behind, so that UpdateTimeInfo(true) sees
        // a new second and notes it without playing it, and RecoverEnents then builds the
        // leaderboard up to that second. Coming back at second 12, the clock starts on 11, notes
        // 12, and every event up to 12 counts.
        Hub.battleEventManager.SetEvents();
        Hub.battleEventManager.StartTimerCountDown();
        Hub.battleEventManager.UpdateTimeInfo(true);
        ShowTournament();
        Hub.battleEventManager.RecoverEnents();
        if (Hub.Battle.PreSpin == 0)
        {
            Hub.topMessageBarManager.SetFinalTopMessage(true);
        }

        // Rivals who are there already have come in without a sound.
        bBetSelectOver = true;
    }

    /// <summary>The tournament has this bet, and the jackpots begin with it.</summary>
    public void SetBarBottomBet(decimal decBet)
    {
        // TakeBet may replace the amount, so the jackpots are based on Bet and not on the
        // argument.
        TakeBet(decBet);
        Hub.gameJpManager!.SetJpBase(Bet);
        Bar.CheckUserMoneyShine();
    }

    /// <summary>The lowest bet stands for one that the player cannot choose.</summary>
    public void TakeBet(decimal decBet)
    {
        if (!Bar.m_vecBetRange.Contains(decBet))
        {
            decBet = Bar.m_vecBetRange[0];
        }

        Bet = decBet;
        KeepBet();
    }

    /// <summary>Offers round the machine may have selected another bet.</summary>
    public void KeepBet() => Bar.SetTotalBet(Bet);

    /// <summary>The player looks out of the fan; a dragon flies over the lowest step.</summary>
    private static Node AddBoard(Node on, SlotTheme theme)
    {
        var board = on.Box("bets", 0, 0, 0, 0).Stands(new Place(30, 164, 1032, 440, .94f), new Place(15, 396, 690, 552));
        var notice = new NoticeBoard(board, theme, null, "g036_choose");
        var seat = notice.Symbol.Node;
        RowKit.Avatar(seat, Avatars.Plain, 85, 42, 130).Picture = Avatars.Current;
        seat.Picture(theme.Own("wyrm-crown"), 108, -18, 84);
        var name = new NameMarquee(board, 0, 0, 190, Looks.Name, Align.Middle);
        name.Show(G036_RankManager.PlayerName);
        var text = board.Text("", 0, 0, new TextLook(26, Edge: 5)).Says("g036_choose_text");
        var aim = board.Paragraph("", 0, 0, 500, 64, new TextLook(26, Face.Gold, 5), Align.Middle).Says("g036_aim");
        var dragon = board.Box("dragon", 0, 0, 0, 0);
        dragon.Scale = new Vector2(-1, 1);
        FlyingDragon.Add(dragon, theme, 190);
        // What sits differently on a wide and an upright screen is placed here in one go, so a new
        // element needs values for both forms.
        return board.OnForm(upright =>
        {
            notice.Seat(upright ? 0 : -424, upright ? 330 : 214, 176, upright ? 36 : -84);
            notice.Ribbon!.Position = notice.Ribbon.Position with { X = upright ? 0 : 96 };
            name.Put(upright ? new Place(250, 40, 190, 56) : new Place(-3, 84, 190, 56));
            text.FitWidth = upright ? 480 : 560;
            text.MoveTo(upright ? 345 : 430, upright ? 112 : 84);
            aim.Node.At(upright ? 105 : 190, upright ? 130 : 102, 480, 64);
            dragon.At(upright ? 84 : 118, upright ? 350 : 238, 0, 0);
        });
    }

    private static Node AddPairing(Node on, SlotTheme theme)
    {
        var board = on.Box("pairing", 0, 0, 0, 0).Stands(new Place(345, 320, 590, 200), new Place(65, 500, 590, 200));
        var notice = new NoticeBoard(board, theme, theme.Guest("wyrm-crown"), "g036_pairing");
        RowKit.Avatar(board, Avatars.Plain, 94, 56, 112).Picture = Avatars.Current;
        board.Picture(theme.Own("crossed-axes"), 235, 54, 120).Node.Pulse(1.12f, .8f);
        _ = new RivalFaces(board, theme, 384, 56, 112);
        FlyingDragon.Add(new Node(notice.Stand(-90), "dragon") { Scale = new Vector2(-1, 1) }, theme, 260);
        return board;
    }

    /// <summary>
    /// The board is switched off only when the shrinking has ended. WaitSelectBet pauses for the
    /// same .18 seconds after the pairing board leaves, so a change here belongs there too.
    /// </summary>
    private void Leave(Node board) => World.Tweens.Stretch(board, Vector2.Zero, .18f).Eased(Ease.InBack).OnComplete(() => board.Active = false);

    private void Btn_SelectBet(int BetIndex)
    {
        // All five buttons go off first, so that a second press cannot start another request while
        // this one runs.
        Array.ForEach(_listBetObject, bet => bet.Button.Interactable = false);
        // The bar shows the told bet at once. WaitSelectBet corrects it when the server's reply
        // names another.
        SetBarBottomBet(ServerNumber.Decimal(_featureBet[BetIndex]));
        CurrBetIndex = BetIndex;
        Run(WaitSelectBet());
        Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
    }

    private void SetLowLevelLockBet()
    {
        int open = GameData.Instance.GetGameSlotDataManager().GetCurrentBetLength();
        // Locks apply only when both counts are known and the player has fewer bets than there are
        // levels. With 3 open of 5, indices 3 and 4 are locked; with 0 or 5 open, none is.
        bool isKnown = _featureBet.Count > 0 && open > 0 && open < _levels;
        foreach (var (index, choice) in _listBetObject.Index())
        {
            choice.CheckLowLevelBtn(isKnown && index >= open);
        }
    }

    private IEnumerator<Wait> WaitBetPanelIn()
    {
        _dark.Active = true;
        _dark.Alpha = 0;
        World.Tweens.Fade(_dark, 1, .3f);
        // Leave shrank the board to nothing when it last went, so it is calmed before it is shown
        // again.
        _board.Calm();
        _board.Active = true;
        if (!Hub.mainGame.bIsFristInGame)
        {
            G036_BetObject.PlayPanelSound(Hub);
        }

        // The highest step comes first. Five steps at .15 seconds and the pause after them make .9
        // seconds, and only then does Offer enable the buttons.
        foreach (var bet in _listBetObject.Reverse())
        {
            bet.SetInScene();
            yield return .15f;
        }

        yield return .15f;
        Array.ForEach(_listBetObject, bet => bet.Offer());
    }

    private IEnumerator<Wait> WaitSelectBet()
    {
        // Hub.Battle is read only after this wait, when the reply has had its chance to fill it.
        yield return Hub.gameNetwork.SendSelectBetRequest(CurrBetIndex);
        if (ServerNumber.DecimalIn(Hub.Battle.CurrentBetCoins) is > 0 and var bet)
        {
            // A level that was gained since the bets were told may have brought another.
            SetBarBottomBet(bet);
        }

        // The clock plays rivals onto the leaderboard from its next frame on, so the events and
        // the player's own entry must be in place before it starts.
        Hub.battleEventManager.SetEvents();
        Hub.topMessageBarManager.SetrankGift();
        Hub.RankManager.EnterPlayer();
        Hub.battleEventManager.StartTimerCountDown();
        World.Tweens.Fade(_dark, 0, .3f).OnComplete(() => _dark.Active = false);
        G036_BetObject.PlayPanelSound(Hub);
        // The other four leave from the highest down, a quarter of a second apart, and the chosen
        // step stays until last.
        foreach (var other in _listBetObject.Where((_, i) => i != CurrBetIndex).Reverse())
        {
            other.SetOutScene();
            yield return .25f;
        }

        yield return .15f;
        _listBetObject[CurrBetIndex].SetOutScene();
        Leave(_board);
        yield return .2f;
        _loadingAniCtrl.Calm();
        _loadingAniCtrl.Active = true;
        Hub.soundSystem.Play(Sound.G036_LSE_Pairing_Intro);
        yield return WaitBot();
        Leave(_loadingAniCtrl);
        yield return .18f;
        // Cleared before ShowTournament, because CheckJackpotBarState is silent while it is set;
        // this way the jackpots that the first bet opens are heard.
        Hub.mainGame.bIsFristInGame = false;
        ShowTournament();
        yield return .5f;
        // The clock's End sets bIsFinalEnd, so the flag is cleared before bBetSelectOver lets an
        // expired tournament end. The other way round, that result could be wiped out.
        Hub.mainGame.bIsShowMissPanel = Hub.mainGame.bIsFinalEnd = false;
        bBetSelectOver = true;
        Bar.SetBtnState(SpinBtnState.WaitSpin);
    }

    /// <summary>
    /// The wait for rivals. Every other time it is short; otherwise it lasts until the first one is there, or some seconds when he is late.
    /// </summary>
    private Wait WaitBot()
    {
        if (World.Random.Range(0, 2) == 1)
        {
            return 1.5f;
        }

        // Only the first event is looked at: a rival who joins at second 8 is waited for, one at
        // second 9 is not. The clock is already running and seats him, which fulfils the
        // condition.
        return Hub.battleEventManager.HasRivalBefore(EarlyRival)
            ? GameWait.Until(() => Hub.RankManager.listRankObject[1].bHaveBot, EarlyRival)
            : Wait.Seconds(World.Random.Range(6f, 7f));
    }

    /// <summary>
    /// Both ways into a tournament end here, and CurrBetIndex must be set by then: index 3 opens
    /// MINOR and MAJOR and leaves GRAND locked.
    /// </summary>
    private void ShowTournament()
    {
        Hub.topMessageBarManager.SetBgRound(Hub.Battle.PreSpin);
        Hub.superFreeGame.SaveSfgTapeTable();
        Hub.panelManager.BetExitSetUI();
        Hub.jackpotLockManager.CheckJackpotBarState(CurrBetIndex);
    }
}
