using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The choice of one of five bets that begins a tournament, and the wait for rivals after it.</summary>
public sealed class G036_BetManager : Component
{
    public const int Bets = 5;

    private const int EarlyRival = 9;
    private const int LikeSounds = 5;

    private readonly G036_GameManager _hub;
    private readonly Node spDarkBG;
    private readonly Node PlayerObject;
    private readonly Node Loading_aniCtrl;
    private readonly G036_BetObject[] listBetObject;

    /// <summary>The machine has just been entered; what it finds makes no sound.</summary>
    private bool bIsFristInGame = true;

    internal G036_BetManager(Node node, G036_GameManager hub, SlotTheme theme) : base(node)
    {
        _hub = hub;
        spDarkBG = PanelKit.Dim(node, .8f).Node;
        PlayerObject = AddPlayer(node, theme);
        listBetObject = [.. Enumerable.Range(0, Bets).Select(index => new G036_BetObject(node, theme, index, Btn_SelectBet))];
        Loading_aniCtrl = RowKit.Dark(node, 0, 0, 520, 250).Stands(new Place(380, 250, 520, 250), new Place(100, 600, 520, 250));
        EffectKit.Rays(Loading_aniCtrl, 260, 96, 420, .8f);
        Loading_aniCtrl.Picture(theme.Own("crossed-axes"), 185, 20, 150).Node.Pulse(1.12f, .8f);
        Loading_aniCtrl.Text("", 260, 200, new TextLook(42, Face.Gold, 7), fit: 470).Says("g036_pairing");
        spDarkBG.Active = PlayerObject.Active = Loading_aniCtrl.Active = false;
    }

    /// <summary>A tournament has its bet and can be played.</summary>
    public bool bBetSelectOver { get; private set; }

    public decimal Bet => ServerNumber.Decimal(_hub.Battle.CurrentBetCoins);

    private BarBottomGame Bar => _hub.barBottomGame;

    /// <summary>Opens the choice.</summary>
    public void GameEnterSetBet()
    {
        var bets = _hub.gameData.extraInfo.FeatureBet;
        bBetSelectOver = false;
        _hub.jackpotLockManager.CheckJackpotBarState(0, bIsFristInGame);
        if (bets.Count != Bets)
        {
            World.Log.Error(FormattableString.Invariant($"[G036_BetManager]extraInfo的FeatureBet數量和5BET不同，FeatureBet數量為：{bets.Count}"));
            return;
        }

        for (int i = 0; i < Bets; i++)
        {
            decimal bet = ServerNumber.Decimal(bets[i]);
            listBetObject[i].SetBetNum(bet, !Bar.m_vecBetRange.Contains(bet));
        }

        _hub.tournamentPanels.BetEnterSetUI();
        _hub.winSymbolAniSystem.WinSymbolInit();
        _hub.wilds.ReelWildInit();
        _hub.reelMgr.SetReelFace(_hub.gameData.bgScreenTable);
        Run(WaitBetPanelIn());
    }

    /// <summary>Takes a running tournament up again.</summary>
    public void SetRecover()
    {
        TakeTournament();
        ShowTournament();
        (bIsFristInGame, bBetSelectOver) = (false, true);
    }

    private static Node AddPlayer(Node panel, SlotTheme theme)
    {
        var player = Entrant.Player();
        var frame = panel.Box("PLAYER_GROUP", 0, 0, 400, 330).Stands(new Place(40, 150, 400, 330, 1.05f), new Place(160, 124, 400, 330));
        EffectKit.Rays(frame, 200, 120, 520, .7f);
        RowKit.Avatar(frame, "kit/owl", 125, 44, 150).Picture = player.Photo;
        frame.Picture(theme.Own("wyrm-crown"), 155, -16, 90);
        frame.Text(player.Name, 200, 220, Looks.Name, fit: 380);
        frame.Text("", 200, 268, new TextLook(44, Face.Gold, 8), fit: 400).Says("g036_choose");
        frame.Text("", 200, 310, new TextLook(22, Edge: 4), fit: 400).Says("g036_choose_text");
        return frame;
    }

    private void Btn_SelectBet(int BetIndex)
    {
        Array.ForEach(listBetObject, bet => bet.Button.Interactable = false);
        _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
        Run(WaitSelectBet(BetIndex));
    }

    private IEnumerator<Wait> WaitBetPanelIn()
    {
        spDarkBG.Active = true;
        spDarkBG.Alpha = 0;
        World.Tweens.Fade(spDarkBG, 1, .3f);
        SetInScene(PlayerObject);
        foreach (var bet in listBetObject.Reverse())
        {
            SetInScene(bet.Node);
            yield return GameWait.Seconds(.15f);
        }

        yield return GameWait.Seconds(.15f);
        Array.ForEach(listBetObject, bet => bet.Button.Interactable = !bet.IsLocked);
    }

    private IEnumerator<Wait> WaitSelectBet(int index)
    {
        yield return _hub.gameNetwork.SendSelectBetRequest(index);
        TakeTournament();
        World.Tweens.Fade(spDarkBG, 0, .3f).OnComplete(() => spDarkBG.Active = false);
        SetOutScene(PlayerObject);
        foreach (var other in listBetObject.Where((_, i) => i != index).Reverse())
        {
            SetOutScene(other.Node);
            yield return GameWait.Seconds(.25f);
        }

        yield return GameWait.Seconds(.15f);
        SetOutScene(listBetObject[index].Node);
        yield return GameWait.Seconds(.2f);
        yield return Wait.For(WaitBot());
        bIsFristInGame = false;
        ShowTournament();
        yield return GameWait.Seconds(.5f);
        bBetSelectOver = true;
        Bar.SetBtnState(SpinBtnState.WaitSpin);
    }

    /// <summary>Every other time it is short; otherwise it lasts until the first rival is there, or some seconds when he is late.</summary>
    private IEnumerator<Wait> WaitBot()
    {
        Loading_aniCtrl.PopIn();
        _hub.soundSystem.Play(Sound.G036_LSE_Pairing_Intro);
        bool isShort = World.Random.Range(0, 2) == 1;
        bool waitsForRival = !isShort && _hub.battleEventManager.HasRivalBefore(EarlyRival);
        yield return GameWait.Seconds(isShort || waitsForRival ? 1.5f : World.Random.Range(6f, 7f));
        for (int second = 0; waitsForRival && second < EarlyRival && _hub.RankManager.Count < 2; second++)
        {
            yield return GameWait.Seconds(1);
        }

        _hub.soundSystem.Entry(Sound.G036_LSE_Pairing_Intro).FadeStop(.5f, false);
        Leave(Loading_aniCtrl);
        yield return GameWait.Seconds(.18f);
    }

    private void TakeTournament()
    {
        Bar.SetTotalBet(Bet);
        Bar.CheckUserMoneyShine();
        _hub.gameJpManager!.SetJpBase(Bet);
        _hub.reelMgr.SetReelTape(_hub.gameData.nextReelTapeTable);
        _hub.superFreeGame.SaveSfgTapeTable();
        _hub.topMessageBarManager.SetrankGift();
        _hub.battleEventManager.StartTimerCountDown();
    }

    private void ShowTournament()
    {
        int CurrBetIndex = _hub.Battle.BetRank - 1;
        _hub.tournamentPanels.BetExitSetUI(CurrBetIndex);
        _hub.jackpotLockManager.CheckJackpotBarState(CurrBetIndex, bIsFristInGame);
    }

    private void SetInScene(Node piece)
    {
        piece.PopIn();
        if (!bIsFristInGame)
        {
            _hub.soundSystem.PlayOneOf(Sound.G036_G004_SE_MapUiClose, LikeSounds);
        }
    }

    private void SetOutScene(Node piece)
    {
        Leave(piece);
        _hub.soundSystem.PlayOneOf(Sound.G036_G004_SE_MapUiClose, LikeSounds);
    }

    private void Leave(Node piece) => World.Tweens.Stretch(piece, Vector2.Zero, .2f).Eased(Ease.InBack).OnComplete(() => piece.Active = false);
}
