using static Kavora.Games.G027.G027_GameData;
using Sound = Kavora.Games.G027.G027_SoundSystem.Sound;

namespace Kavora.Games.G027;

/// <summary>What happens on the visible cells: wins, eggs that land and fly to the meter, and the frames of the lock-up game.</summary>
public sealed class G027_WinSymbolSystem : CoinWinSymbols<G027_EggCollectAni>
{
    private const float ChangeWinTime = 2;

    private readonly ReelsView _view;

    /// <summary>The frames, one for each cell.</summary>
    private readonly G027_LockFrameLevelUpAni[] _lockFrames;

    public G027_WinSymbolSystem(Node node, ReelsView view, SlotTheme theme, G027_GameManager hub)
        : base(node, view, hub, hub.soundSystem.Entry(Sound.G027_SE_ReadyHand), ChangeWinTime)
    {
        (Hub, _view) = (hub, view);
        LeftOut = [SYMBOLC1_ID];
        var (frames, prizes) = (view.NewLayer("lock-frames"), view.NewLayer("lock-prizes"));
        frames.SiblingIndex = view.WinFrames[0][0].Parent!.SiblingIndex;
        var grounds = Cells.Select(at => new Node(frames, "cell").Stands(view.Wide.Cell(at.Reel, at.Row), view.Upright.Cell(at.Reel, at.Row))).ToList();
        _lockFrames =
        [
            .. Cells.Zip(grounds, (at, ground) =>
                new G027_LockFrameLevelUpAni(ground, view.OnCell(prizes, at.Reel, at.Row), view, view.FaceAt(at.Reel, at.Row), theme)),
        ];
    }

    private G027_GameManager Hub { get; }

    public void AddEggs(Node screen) => AddCoins(screen, _view, Hub.collectBar.Start, egg => new G027_EggCollectAni(egg, Hub));

    public void ShowFocusFrame(int rFocusReelID) => Suspense.Begin(rFocusReelID);

    public void CloseFocusFrame(int rFocusReelID) => Suspense.End(rFocusReelID);

    /// <summary>Every visible egg flies to the meter; tells whether there is one.</summary>
    public bool ShowCollectAni() => SendCoins(FacesOf(symbol => symbol == SYMBOLC1_ID));

    public bool CheckHaveC1Symbol() => CellsOf(SYMBOLC1_ID).Count > 0;

    public void InitLockFrameAni() => Array.ForEach(_lockFrames, static frame => frame.InitLockFrame());

    /// <summary>
    /// Puts the frames up without motion, for a player who comes back. Frames that stand already, as they do after a feature, are further on.
    /// </summary>
    public void LockFrameLevelRecover()
    {
        if (Array.Exists(_lockFrames, static frame => frame.NowLevel > 0))
        {
            return;
        }

        var saved = Hub.gameData.SavedFrames.ToList();
        saved.ForEach(cell => FrameAt(cell.Point).FrameLevelRecover(cell.Base.Count));
        if (saved.Count == 0)
        {
            Hub.gameData.TriggerCells.ToList().ForEach(cell => FrameAt(cell).FrameLevelRecover(1));
        }
    }

    /// <summary>The eggs that have won the game put up its first frames.</summary>
    public IEnumerator<Wait> ShowFirstFrames()
    {
        var cells = Hub.gameData.TriggerCells.ToList();
        cells = cells.Count > 0 ? cells : CellsOf(SYMBOLC1_ID).ConvertAll(cell => new Gs.SymbolPoint { X = cell.Reel, Y = cell.Row });
        return LevelUp(cells.ConvertAll(FrameAt), 1);
    }

    /// <summary>Frames that have risen show it, level after level.</summary>
    public IEnumerator<Wait> ShowLockFrameLevelUpAni()
    {
        for (int level = 1; level <= G027_GameManager.LOCKFRAMEC_LEVEL; level++)
        {
            var reached = Hub.gameData.Frames.Where(cell => cell.Base.Count == level).Select(cell => FrameAt(cell.Point));
            var risen = reached.Where(frame => frame.NowLevel != level).ToList();
            if (risen.Count > 0)
            {
                yield return Wait.For(LevelUp(risen, level));
            }
        }
    }

    /// <summary>Eggs that have landed in golden frames pay, one after another.</summary>
    public IEnumerator<Wait> ShowGoldFrameCoinAni()
    {
        var prizes = Hub.gameData.GoldPrizes;
        foreach (var prize in prizes)
        {
            Hub.soundSystem.Play(Sound.G027_SE_C_Trigger);
            Dance(prize.Point.X, prize.Point.Y);
            yield return Wait.For(FrameAt(prize.Point).GoldFrameShowCoinText(WorthOf(prize)));
            AddToBar(WorthOf(prize));
        }

        yield return 2;
        prizes.ForEach(prize => FrameAt(prize.Point).ResetGoldFrameShowCoinText());
    }

    /// <summary>Every frame becomes an egg, and the eggs open one after another, the plainest frames first. A jackpot is celebrated before it counts.</summary>
    /// <param name="total">Counts them up.</param>
    public IEnumerator<Wait> ShowLockFrameResultAni(NumberAnimation_UGUI total)
    {
        var prizes = Hub.gameData.FinalPrizes.OrderBy(prize => FrameAt(prize.Point).NowLevel).ThenBy(prize => (prize.Point.X, prize.Point.Y)).ToList();
        Hub.soundSystem.Play(Sound.G027_SE_C_Result);
        _view.Shade.Node.Active = _view.Lights.Fast = true;
        prizes.ForEach(prize => FrameAt(prize.Point).ShowEgg(prize.SymbolId));
        yield return 2.5f;
        foreach (var prize in prizes)
        {
            var frame = FrameAt(prize.Point);
            Hub.soundSystem.Play(Sound.G027_SE_C_Trigger);
            yield return Wait.For(frame.ResultShow(prize));
            bool isJackpot = IsJackpot(prize);
            if (isJackpot)
            {
                yield return .8f;
                yield return Wait.For(Hub.panelManager.ShowJackpotBoard(WorthOf(prize), prize.JpType));
            }

            total.SetNumberAdd(WorthOf(prize), .3f, bEnabled: true, callback: null, loop: false);
            AddToBar(WorthOf(prize));
            yield return isJackpot ? Hub.panelManager.JackpotHasGone : .6f;
            frame.Rest();
        }
    }

    private G027_LockFrameLevelUpAni FrameAt(Gs.SymbolPoint cell) => _lockFrames[cell.X * WindowRows + cell.Y];

    private IEnumerator<Wait> LevelUp(List<G027_LockFrameLevelUpAni> frames, int level)
    {
        Hub.soundSystem.Play(Sound.G027_SE_LockFrameA + level - 1);
        frames.ForEach(frame => frame.FrameLevelUp(level));
        yield return 1;
    }

    private void AddToBar(decimal worth)
    {
        var (data, bar) = (Hub.gameData, Hub.barBottomGame);
        data.AddFramesWin(worth);
        bar.ShowWin(data.decTotalWinNum - bar.GetBotBarCurrentMoney(), bBig: false, bAdd: true, -1, actFinishCb: null, bOpenRollImmediatelyBtn: false);
    }
}
