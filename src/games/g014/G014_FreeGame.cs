using static Kavora.Games.G014.G014_GameManager;
using Sound = Kavora.Games.G014.G014_SoundSystem.Sound;

namespace Kavora.Games.G014;

/// <summary>The free games: the three middle reels are one. Coins on the outer reels win further games, a large gold train the respin.</summary>
public sealed class G014_FreeGame : SeparateFreeGame
{
    /// <summary>The largest train can stand on the reels before they turn.</summary>
    private const int FirstChance = 5;

    /// <summary>How many faces a reel of the base game has, the hidden ones included.</summary>
    private const int BaseFaces = Rows + 2 * (FreeReelWins.Hidden - 1);

    private readonly G014_GameManager _hub;
    private readonly G014_SlotMainGame _game;
    private readonly FreeReelWins _wins;
    private readonly G014_ToSmallTrainSymbol[] _toSmallTrainSymbol;
    private bool _isBackFromRespin;

    internal G014_FreeGame(Node node, SlotStage stage, G014_GameManager hub, G014_SlotMainGame game)
        : base(node)
    {
        (_hub, _game) = (hub, game);
        _wins = new FreeReelWins(new Node(node, "wins"), stage, hub);
        hub.reelMgrFree = _wins.Reels;
        hub.reelMgrFree.m_vecReel.ForEach(reel => reel.m_actWaitStopOver = ReelWaitStopCB);
        var small = stage.View.NewLayer("small-trains");
        _toSmallTrainSymbol =
            [.. Enumerable.Range(Rows, Rows * Rows).Select(cell => new G014_ToSmallTrainSymbol(stage.View.OnCell(small, cell / Rows, cell % Rows), stage))];
    }

    public override AudioSourceCtrl Music => _hub.soundSystem.Entry(G014_SoundSystem.Music.G014_BGM_FreeGames);

    protected override SlotWinSymbols OwnWins => _wins;

    private IReelRow Reels => _hub.reelMgrFree;

    protected override G014_SlotMainGame Game => _game;

    protected override AskingBoard StartBoard => _hub.panelManager.FreeGameStart;

    protected override AskingBoard MoreBoard => _hub.panelManager.FreeGameExtra;

    protected override AskingBoard TotalBoard => _hub.panelManager.FreeGameCollect;

    public void Show(bool isSeen)
    {
        _wins.Layer.Active = isSeen;
        _hub.reelMgrFree.m_vecReel[FreeReelWins.BigReel].m_vecReelFace.ForEach(face => face.Node.Visible = true);
        Array.ForEach(_toSmallTrainSymbol, train => train.InitTrain());
        _wins.WinSymbolInit();
    }

    public void SetResponseResult(Gs.APISpinResponse reply) => Reels.SetResults(Fit(reply.CurrReelScreenTable));

    /// <summary>The respin's win is on its way to the bar; then comes whatever else its game has won.</summary>
    public void VoltarisToFreeGame()
    {
        SetReelTape();
        _isBackFromRespin = true;
        _hub.Sounds.KeepPlaying(Music, 0);
        Game.HandOver(this, Phase.Play);
    }

    protected override IEnumerator<Wait> Play()
    {
        if (_isBackFromRespin)
        {
            _isBackFromRespin = false;
            Loop.TakeButtons();
            yield return Wait.For(EndSpin());
        }

        yield return Wait.For(base.Play());
    }

    protected override IStopTiming MakeStopTiming() =>
        Loop.StopTimingOf(Reels, moreWraps: reel => reel > FreeReelWins.BigReel ? _wins.Reels.m_vecReel[FreeReelWins.BigReel].iSetReelCountNum : 0);

    protected override IEnumerator<Wait> ShowResult()
    {
        ShowWinSymbols();
        yield break;
    }

    protected override IEnumerator<Wait> PayOut() => Data.nextGameType == Gs.EnumGameType.GameVoltaris ? LeaveForRespin() : base.PayOut();

    protected override IEnumerator<Wait> Pass(bool isIn, Action change) => _hub.coinTransition.Play(() =>
    {
        change();
        if (isIn)
        {
            _hub.Sounds.KeepPlaying(Music, 0);
        }
    });

    protected override void EnterStage()
    {
        base.EnterStage();
        _hub.uiManager.SetGameUI(GameType);
        SetReelTape();
        Reels.SetFaces(FreeCount is { CurrRound: > 0, ReelScreenTable: { Screens.Count: > 0 } last } ? Fit(last) : Opening(Data.bgScreenTable ?? Data.currentScreenTable));
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        _hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
    }

    /// <summary>The server tells five reels, of which the three middle ones are alike.</summary>
    private static Gs.ReelScreenTable Fit(Gs.ReelScreenTable table) => new() { Screens = { table.Screens[0], table.Screens[2], table.Screens[4] } };

    /// <summary>The outer reels stand as the base game has left them, with three different big symbols between them.</summary>
    private Gs.ReelScreenTable Opening(Gs.ReelScreenTable? table)
    {
        var fillers = Enumerable.Range(FirstChance, AfterFiller - FirstChance).OrderBy(_ => World.Random.Range(0f, 1f)).ToList();
        var big = new Gs.ReelScreen { Symbols = { fillers.Take(Rows).SelectMany(id => Enumerable.Repeat(new Gs.ReelSymbol { Id = id }, Rows)) } };
        return new() { Screens = { Outer(table?.Screens.FirstOrDefault()), big, Outer(table?.Screens.LastOrDefault()) } };

        // Where the base game's screen is not told, the last one may be the respin's board.
        Gs.ReelScreen Outer(Gs.ReelScreen? screen) => new()
        {
            Symbols = { Filler(), screen?.Symbols is { Count: BaseFaces } told ? told : Enumerable.Repeat(0, BaseFaces).Select(_ => Filler()), Filler() },
        };

        Gs.ReelSymbol Filler() => new() { Id = World.Random.Range(FirstChance, AfterFiller) };
    }

    private void SetReelTape() => Reels.SetTapes(GoesOn ? Data.nextReelTapeTable : null);

    private void ReelWaitStopCB(int reel) => _hub.winSymbolAniSystem.PlayLanding(_wins.Land(reel, symbol => symbol < FirstFiller));

    /// <summary>Each cell that a big train covers gets a small one.</summary>
    private IEnumerator<Wait> LeaveForRespin()
    {
        _hub.Sounds.FadeOut(Music, .5f);
        yield return .5f;
        _wins.WinSymbolInit();
        foreach (var (cell, train) in _toSmallTrainSymbol.Index())
        {
            var screen = Data.currentScreenTable?.Screens.ElementAtOrDefault(1 + cell / Rows);
            if (screen?.Symbols[FreeReelWins.Hidden + cell % Rows] is { } symbol && HasPrize(symbol.Id))
            {
                train.ShowTrain(symbol.Id);
            }
        }

        _hub.soundSystem.Play(Sound.G014_SE_BigC2);
        yield return .2f;
        foreach (var face in _wins.SeenOn(FreeReelWins.BigReel))
        {
            face.Node.Visible = !HasPrize(face.m_iReelFaceSymbol);
        }

        yield return 1.3f;
        Game.SoundAlarm();
        yield return 2.5f;
        _hub.voltaris.Begin();
    }
}
