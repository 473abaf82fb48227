/*
 * Finds the magic balls that a spin has landed and opens them one by one. FindBalls lists them,
 * and OpenBalls runs OpenBall until iSpRecoverFinishedCount reaches the end of the list. Each
 * opening cycles through the specials, shows the one the server chose and plays its effect: a
 * bomb, a level-up, an extra row or a jackpot wheel. The count is both the index of the next ball
 * and, in local storage, the mark from which an interrupted spin is taken up.
 */
using static Kavora.Games.G006.G006_GameManager;
using Sound = Kavora.Games.G006.G006_SoundSystem.Sound;

namespace Kavora.Games.G006;

/// <summary>Magic balls, and what they turn into.</summary>
public sealed partial class G006_RespinGame
{
    public const string sLoaclRecoverKey = "G006_RespinGameRecover";

    /// <summary>
    /// Serves as the length of the captions and as the wait before the effect, so that the two stay
    /// in step.
    /// </summary>
    private const float CaptionTime = 2;
    private const float CycleStep = .3f;
    /// <summary>
    /// Twelve steps of .3 s sound for about 3.6 s; the cycle itself runs for 6.3 s and ends
    /// silently.
    /// </summary>
    private const int SoundingSteps = 12;

    /// <summary>Balls of the last spin that have had their effect; it outlives the program.</summary>
    public int iSpRecoverFinishedCount;

    /// <summary>
    /// Closed balls as they landed; opening one does not remove it, so indexes stay valid for the
    /// whole spin.
    /// </summary>
    private readonly List<RespinSpPos> _listRespinSpPos = [];
    private readonly OneShot _expandCaption;
    private readonly OneShot _extraRowCaption;
    private readonly OneShot _levelUpCaption;
    private readonly TotemSpirit _spirit;

    /// <summary>
    /// Column by column, rows 0 to 5, without the first column and the added rows. This order is
    /// the order of opening, and the stored count relies on it: another order would make the count
    /// point at other balls after a restart.
    /// </summary>
    private static IEnumerable<RespinSpPos> TurningCells =>
        from column in Enumerable.Range(1, Columns - 1) from row in Enumerable.Range(0, Rows) select new RespinSpPos(column, row);

    private void FindBalls()
    {
        _listRespinSpPos.Clear();
        _listRespinSpPos.AddRange(TurningCells.Where(cell => _uiMgr[cell.X, cell.Y].Symbol == Ball));
    }

    /// <summary>
    /// Memory and storage are written together, so the two cannot drift apart.
    /// </summary>
    private void SetFinishedCount(int count) => LocalStorage.SetInt(sLoaclRecoverKey, iSpRecoverFinishedCount = count);

    /// <summary>
    /// ReelScreenTable holds what the balls turn into, while ReelScreenInitTable holds the screen
    /// as it landed.
    /// </summary>
    private Gs.ReelSymbol Revealed(RespinSpPos ball) => Info.ReelScreenTable.Screens[ball.X].Symbols[ball.Y];

    /// <summary>
    /// The empty cells among the eight neighbours. A bomb at column 1, row 0 reaches three at most,
    /// as the first column is left out. The list is built at once, so filling cells while going
    /// through it does not change it.
    /// </summary>
    private List<RespinSpPos> BombTargets(RespinSpPos bomb) =>
        [.. TurningCells.Where(cell => Math.Abs(cell.X - bomb.X) <= 1 && Math.Abs(cell.Y - bomb.Y) <= 1 && _uiMgr[cell.X, cell.Y].IsEmpty)];

    private IEnumerator<Wait> OpenBalls()
    {
        if (iSpRecoverFinishedCount < _listRespinSpPos.Count)
        {
            yield return .5f;
        }

        // OpenBall raises the count as its last step, which is what ends this loop.
        while (iSpRecoverFinishedCount < _listRespinSpPos.Count)
        {
            yield return Wait.For(OpenBall(_listRespinSpPos[iSpRecoverFinishedCount]));
        }
    }

    private IEnumerator<Wait> OpenBall(RespinSpPos ball)
    {
        var (cell, special) = (_uiMgr[ball.X, ball.Y], Revealed(ball).Id);
        yield return Wait.For(WaitShowSpSet(cell, special));
        yield return Wait.For((G006_SpecialId)special switch
        {
            G006_SpecialId.Bomb => WaitShowBomb(ball),
            G006_SpecialId.Jp => WaitShowWheel(ball),
            G006_SpecialId.LevelUp => WaitShowLevelUp(),
            G006_SpecialId.AddRow => WaitShowAddRow(),
            _ => GameWait.Nothing(),
        });
        if (cell.IsShown)
        {
            cell.Show(special);
        }

        ShowWays();
        // Saved after the effect, so a ball cut off halfway is opened again.
        SetFinishedCount(iSpRecoverFinishedCount + 1);
    }

    /// <summary>The four specials take turns on the cell until the totem strikes it.</summary>
    private IEnumerator<Wait> WaitShowSpSet(G006_RespinWinSymCtrl cell, int special)
    {
        var pole = _uiMgr[0, 0].Pole.Node;
        World.Tweens.Scale(cell.Node, 1.5f, .4f);
        yield return .4f;
        // Runs beside this routine and has no end of its own; it must be stopped before the chosen
        // special is shown, or the next step would cover it.
        var turns = Run(WaitSingleWinCtrlChangeSP(cell));
        yield return 2.5f;
        pole.Pulse(1.07f, CycleStep);
        _spirit.Wake();
        yield return 1.5f;
        Sounds.Play(Sound.G006_SE_SPSymbolSelectB);
        yield return 2.3f;
        turns.Stop();
        pole.Calm();
        _spirit.Play(Mascot.Throw);
        _uiMgr.Strike(cell);
        Sounds.Play(Sound.G006_SE_FeatureSymbolChange);
        yield return .1f;
        cell.Show(special, SymbolMotions.Win);
        Sounds.Play(Sound.G006_SE_SPSymbolSelectC);
        yield return 1;
        World.Tweens.Scale(cell.Node, 1, .3f);
    }

    private IEnumerator<Wait> WaitSingleWinCtrlChangeSP(G006_RespinWinSymCtrl cell)
    {
        for (int step = 0; ; step++)
        {
            // Steps 0, 1, 2, 3 show symbols 3, 4, 5, 6, and step 4 begins again.
            cell.Show(listSpecialIdNo18[step % listSpecialIdNo18.Count]);
            if (step < SoundingSteps)
            {
                Sounds.Play(Sound.G006_SE_SPSymbolSelectA);
            }

            yield return CycleStep;
        }
    }

    private IEnumerator<Wait> WaitShowBomb(RespinSpPos bomb)
    {
        _expandCaption.Play();
        yield return CaptionTime;
        _uiMgr.Blast(_uiMgr[bomb.X, bomb.Y]);
        _spirit.Play(Mascot.Startle);
        foreach (var target in BombTargets(bomb))
        {
            Sounds.Play(Sound.G006_SE_CreatSymbol);
            // The totem is put down before it flies, so the cell counts as taken from the start;
            // the second Put on arrival brings the landing motion.
            Put(target.X, target.Y, Totem).FlyFrom(_uiMgr[bomb.X, bomb.Y].Node, .5f).OnComplete(() =>
            {
                Put(target.X, target.Y, Totem).goHalvexStopEft.Play();
                ShowWays();
                Sounds.Play(Sound.G006_SE_FeatureStop);
            });
        }

        // Outlasts the flights of .5 s, so the next ball finds the totems landed.
        yield return 2;
    }

    private IEnumerator<Wait> WaitShowLevelUp()
    {
        _levelUpCaption.Play();
        yield return CaptionTime;
        ShowLevelUp();
        ShowWays();
        _uiMgr.listRespinWinSymCtrl.FindAll(cell => CheckHalvexId(cell.Symbol)).ForEach(cell => cell.goHalvexStopEft.Play());
        Sounds.Play(Sound.G006_SE_SymbolRankUP);
        yield return 1;
    }

    /// <summary>
    /// Also used when a board is restored, hence without caption or sound. At level 3, the last of
    /// the four, it logs and changes nothing.
    /// </summary>
    private void ShowLevelUp()
    {
        if (iHalvexLevel + 1 >= listHalvexId.Count)
        {
            World.Log.Error("iHalvexLevel >= g006gm.listHalvexId.Count，Halvex等級超過上限，請檢查", this);
            return;
        }

        // Must come before the redraw, because Totem is looked up by this level: going from 0 to 1
        // turns symbol 2 into symbol 1.
        SetLevel(iHalvexLevel + 1);
        _uiMgr.listRespinWinSymCtrl.FindAll(cell => cell.IsShown && CheckHalvexId(cell.Symbol)).ForEach(cell => cell.Show(Totem));
    }

    /// <summary>
    /// Keeps field, panel and pole at one level. Totems already lying on the board are not redrawn
    /// here.
    /// </summary>
    private void SetLevel(int level)
    {
        iHalvexLevel = level;
        _panel.ShowLevel(level);
        _uiMgr[0, 0].Pole.Show(level, Rows);
    }

    private IEnumerator<Wait> WaitShowAddRow()
    {
        _extraRowCaption.Play();
        yield return CaptionTime;
        // No row is left to add; the ball still counts as opened, so the respin goes on.
        if (iCurrentFrameHeight == G006_RespinUiMgr.MostRows)
        {
            World.Log.Error("正常流程表演增加Row時發生 rowFacePos = null 的情況，請檢查", this);
            yield return 1;
            yield break;
        }

        // The height is raised first, so the new row has the index height - 1 below.
        var growth = _uiMgr.Grow(++iCurrentFrameHeight, .5f);
        Sounds.Play(Sound.G006_SE_TableGrow);
        yield return Wait.While(() => growth.IsActive);
        for (int column = 0; column < Columns; column++)
        {
            Put(column, iCurrentFrameHeight - 1, Totem).Grow(CycleStep);
            _uiMgr.Blast(_uiMgr[column, iCurrentFrameHeight - 1]);
            // Counted anew after each column, so the ways climb as the row fills.
            ShowWays();
            Sounds.Play(Sound.G006_SE_AddSymbol);
            yield return CycleStep;
        }

        yield return 1;
    }

    /// <summary>
    /// Plays the jackpot wheel and then the odds wheel, waiting on the flags of the wheel game, and
    /// collects the win before showing it on the cell.
    /// </summary>
    private IEnumerator<Wait> WaitShowWheel(RespinSpPos ball)
    {
        var (cell, wheels, jackpots) = (_uiMgr[ball.X, ball.Y], Hub.wheelGame, Hub.gameJpManager!);
        yield return 1;
        if (!wheels.IsDrawn && Data.nextGameType != Gs.EnumGameType.GameWheel)
        {
            // They were collected before the player was cut off, and the server has not told how far he came.
            RestorePrize(cell, Revealed(ball));
            yield break;
        }

        // A wheel already drawn pays the current prizes; one still to be drawn pays the next ones.
        jackpots.Freeze(wheels.IsDrawn ? Data.vecRespinJpCurrPrize : Data.vecRespinJpNextPrize);
        wheels.EnterWheelGame();
        yield return Wait.Until(() => wheels.bJpSpin);
        yield return Wait.Until(() => wheels.bJpOver);
        wheels.EnterOddsWheel();
        yield return Wait.Until(() => wheels.bOddsSpin);
        yield return Wait.Until(() => wheels.bOddsOver);
        Sounds.Stop(Sound.G006_LSE_JPWheel);
        Game.PlayMusic();
        yield return SendCollect();
        jackpots.Enabled = true;
        jackpots.SetJpNumByType(wheels.iWinJpNum);
        cell.ShowJackpot(wheels.iWinJpNum);
        Sounds.Play(Sound.G006_SE_SPSymbolSelectA);
        yield return .8f;
        // The wheel gives an index into the odds, not the multiplier itself.
        cell.winSymFace_Jp.ShowOdds(JackpotTiers.Odds[wheels.iWinJpOdds]);
        _panel.ShowWon(Data.decTotalWinNum);
        Sounds.Play(Sound.G006_SE_SPSymbolSelectA);
        yield return 1.3f;
    }

    private readonly record struct RespinSpPos(int X, int Y);
}
