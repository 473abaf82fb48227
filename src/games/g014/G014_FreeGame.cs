using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G014.G014_GameManager;
using Sound = Kavora.Games.G014.G014_SoundSystem.Sound;

namespace Kavora.Games.G014;

/// <summary>The free games: the three middle reels are one. Coins on the outer reels win further games, a large gold train the respin.</summary>
public sealed class G014_FreeGame : OwnReelsFreeGame
{
    private const int LargeFaces = 5;

    /// <summary>The spin ends with the last reel, so that one waits until the slow large reel has landed.</summary>
    private const int LastReelWaits = 12;

    private readonly G014_GameManager _hub;
    private readonly G014_SlotMainGame _game;
    private readonly JoinedReels _reels;
    private readonly JoinedWins _wins;
    private readonly Node _small;
    private readonly GridCoin[] _smallTrains;
    private readonly OneShot _smoke;
    private bool _isBackFromRespin;

    internal G014_FreeGame(Node node, SlotStage stage, G014_GameManager hub, G014_SlotMainGame game)
        : base(node)
    {
        var view = stage.View;
        (_hub, _game) = (hub, game);
        _reels = new JoinedReels(view, stage.Theme);
        _wins = new JoinedWins(new Node(node, "wins"), view, _reels, G014_WinSymbolSystem.StepTime) { slotGameManager = hub };
        _small = view.NewLayer("small-trains");
        _smallTrains = [.. Enumerable.Range(Rows, Rows * Rows).Select(cell => new GridCoin(view.OnCell(_small, cell / Rows, cell % Rows), view.Symbols))];
        _smoke = OneShotKit.Flash(new Node(_small, "middle"), 0, 0, 800);
        foreach (var reel in _reels.Manager.m_vecReel)
        {
            reel.actExtra = game.ReelFaceExtraInfoCheck;
            reel.m_actWaitStopOver = ReelWaitStopCB;
        }
    }

    protected override G014_GameManager Hub => _hub;

    protected override G014_SlotMainGame Game => _game;

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameFree;

    protected override Step FirstStep => _isBackFromRespin ? Step.ShowWin : base.FirstStep;

    protected override AudioSourceCtrl Music => _hub.soundSystem.Entry(G014_SoundSystem.Music.G014_BGM_FreeGames);

    protected override AskingBoard StartDialog => _hub.panelManager.FreeGameStart;

    protected override AskingBoard ExtraDialog => _hub.panelManager.FreeGameExtra;

    protected override AskingBoard CollectDialog => _hub.panelManager.FreeGameCollect;

    public void Show(bool isSeen)
    {
        _reels.Node.Active = isSeen;
        _reels.Strips[JoinedReels.Large].Visible = true;
        Array.ForEach(_smallTrains, train => train.Clear());
        ClearWins();
    }

    public void SetResponseResult(Gs.APISpinResponse reply) => _reels.Manager.SetResults(Fit(reply.CurrReelScreenTable));

    /// <summary>Lies under a respin that is taken up again.</summary>
    public void SetReelFaceRecover()
    {
        Bar.SetFreePanelOpen(Rounds.CurrRound, Rounds.MaxRound, _hub.RoundBet);
        PutUp(hasSpun: true);
    }

    /// <summary>The respin's win is shown as that of a game, and then whatever else that game has won.</summary>
    public void VoltarisToFreeGame()
    {
        SetReelTape();
        _isBackFromRespin = true;
        Game.HandOver(this, Phase.Play);
    }

    protected override IStopTiming MakeLanding() => new ReelStopTiming(_reels.Manager)
    {
        HasResult = HasResult,
        CanStop = OfferStop,
        MoreWraps = reel => reel > JoinedReels.Large ? LastReelWaits : 0,
    };

    protected override IEnumerator<Wait> ShowResult()
    {
        if (Data.vecWinFacePos.Count > 0)
        {
            _wins.ShowWinSymbol();
        }

        yield break;
    }

    protected override IEnumerator<Wait> PayOut()
    {
        _isBackFromRespin = false;
        return Data.nextGameType == Gs.EnumGameType.GameVoltaris ? LeaveForRespin() : base.PayOut();
    }

    protected override IEnumerator<Wait> Cover(Action change) => _hub.panelManager.coinTransition.Play(change);

    protected override void PutUp(bool hasSpun)
    {
        _hub.bInFreeGame = true;
        _hub.uiManager.SetGameUI(Kind);
        SetReelTape();
        _reels.Manager.SetFaces(hasSpun ? Fit(Rounds.ReelScreenTable) : Opening(Data.bgScreenTable!));
    }

    protected override void PutAway()
    {
        _hub.bInFreeGame = false;
        _hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
    }

    protected override void ClearWins() => _wins.WinSymbolInit();

    protected override void CheerScatters() => _wins.Cheer(symbol => symbol == Scatter);

    /// <summary>The server tells five reels of nine symbols; a large symbol is a run of three on the middle ones.</summary>
    private static Gs.ReelScreenTable Fit(Gs.ReelScreenTable table)
    {
        var middle = table.Screens[2].Symbols;
        return new() { Screens = { Outer(0), new Gs.ReelScreen { Symbols = { middle[0], middle[2], middle[4], middle[6], middle[8] } }, Outer(4) } };

        Gs.ReelScreen Outer(int reel) => new() { Symbols = { table.Screens[reel].Symbols.Skip(1).SkipLast(1) } };
    }

    /// <summary>The outer reels stand as the base game has left them.</summary>
    private Gs.ReelScreenTable Opening(Gs.ReelScreenTable table)
    {
        int first = World.Random.Range(FirstFiller, AfterFiller - LargeFaces + 1);
        var large = new Gs.ReelScreen { Symbols = { Enumerable.Range(first, LargeFaces).Select(id => new Gs.ReelSymbol { Id = id }) } };
        return new() { Screens = { table.Screens[0], large, table.Screens[^1] } };
    }

    private void SetReelTape()
    {
        if (Data.nextGameType == Kind && Data.nextReelTapeTable is { Tapes: [var left, var middle, var right] })
        {
            _reels.Manager.SetTapes(new() { Tapes = { left, new Gs.ReelTape { Symbols = { middle.Symbols.Chunk(Rows).Select(run => run[0]) } }, right } });
        }
    }

    protected override void ReelWaitStopCB(int reel) => _hub.winSymbolAniSystem.PlayLanding(_wins.Land(reel, symbol => symbol < FirstFiller));

    /// <summary>The large train bursts into nine small ones.</summary>
    private IEnumerator<Wait> LeaveForRespin()
    {
        _hub.Sounds.FadeOut(Music, .5f);
        ClearWins();
        _smoke.Play();
        _hub.soundSystem.Play(Sound.G014_SE_BigC2);
        yield return Seconds(.2f);
        _reels.Strips[JoinedReels.Large].Visible = false;
        foreach (var train in _smallTrains)
        {
            train.Lock(GoldTrain, 0, _hub.Labels.TextOf(GoldTrain, ""));
            train.Cheer();
        }

        yield return Seconds(1.3f);
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        yield return Seconds(2.5f);
        Music.Stop();
        _hub.voltaris.Begin();
    }
}
