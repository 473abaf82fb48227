using static Kavora.Games.G006.G006_GameManager;
using Sound = Kavora.Games.G006.G006_SoundSystem.Sound;

namespace Kavora.Games.G006;

/// <summary>Magic balls, and what they turn into.</summary>
public sealed partial class G006_RespinGame
{
    public const string sLoaclRecoverKey = "G006_RespinGameRecover";

    private const float CaptionTime = 2;
    private const float CycleStep = .3f;
    private const int CycleSteps = 21;
    private const int SoundingSteps = 12;
    private const int TotemWakesAt = 8;
    private const int ThunderAt = 13;

    /// <summary>Balls of the last spin that have had their effect; it outlives the program.</summary>
    public int iSpRecoverFinishedCount;

    private readonly List<RespinSpPos> listRespinSpPos = [];
    private readonly OneShot sacSpecialTxtEft_Expand;
    private readonly OneShot sacSpecialTxtEft_ExtraRow;
    private readonly OneShot sacSpecialTxtEft_Increase;
    private readonly OneShot _lightning;

    private static IEnumerable<RespinSpPos> TurningCells =>
        from column in Enumerable.Range(1, Columns - 1) from row in Enumerable.Range(0, Rows) select new RespinSpPos(column, row);

    private void FindBalls()
    {
        listRespinSpPos.Clear();
        listRespinSpPos.AddRange(TurningCells.Where(cell => uiMgr[cell.X, cell.Y].Symbol == Ball));
    }

    private void SetFinishedCount(int count) => LocalStorage.SetInt(sLoaclRecoverKey, iSpRecoverFinishedCount = count);

    private Gs.ReelSymbol Revealed(RespinSpPos ball) => Info.ReelScreenTable.Screens[ball.X].Symbols[ball.Y];

    private List<RespinSpPos> BombTargets(RespinSpPos bomb) =>
        [.. TurningCells.Where(cell => Math.Abs(cell.X - bomb.X) <= 1 && Math.Abs(cell.Y - bomb.Y) <= 1 && uiMgr[cell.X, cell.Y].IsEmpty)];

    private IEnumerator<Wait> OpenBall(RespinSpPos ball)
    {
        int special = Revealed(ball).Id;
        yield return Wait.For(WaitShowSpSet(uiMgr[ball.X, ball.Y], special));
        yield return Wait.For((G006_SpecialId)special switch
        {
            G006_SpecialId.Jp => WaitShowWheel(uiMgr[ball.X, ball.Y]),
            G006_SpecialId.LevelUp => WaitShowLevelUp(),
            G006_SpecialId.AddRow => WaitShowAddRow(),
            _ => WaitShowBomb(ball),
        });
        uiMgr[ball.X, ball.Y].Show(special);
        SetFinishedCount(iSpRecoverFinishedCount + 1);
    }

    /// <summary>The four specials take turns on the cell until the totem strikes it.</summary>
    private IEnumerator<Wait> WaitShowSpSet(G006_RespinWinSymCtrl cell, int special)
    {
        const int Kinds = G006_SpecialId.AddRow - G006_SpecialId.Bomb + 1;
        var pole = uiMgr[0, 0].Pole.Node;
        World.Tweens.Scale(cell.Node, 1.5f, .4f);
        yield return Seconds(.4f);
        for (int step = 0; step < CycleSteps; step++)
        {
            cell.Show((int)G006_SpecialId.Bomb + step % Kinds);
            if (step < SoundingSteps || step == ThunderAt)
            {
                Sounds.Play(step == ThunderAt ? Sound.G006_SE_SPSymbolSelectB : Sound.G006_SE_SPSymbolSelectA);
            }

            if (step == TotemWakesAt)
            {
                pole.Pulse(1.07f, CycleStep);
            }

            yield return Seconds(CycleStep);
        }

        pole.Calm();
        _lightning.Play();
        uiMgr.Strike(cell);
        Sounds.Play(Sound.G006_SE_FeatureSymbolChange);
        yield return Seconds(.1f);
        cell.Show(special, SymbolMotions.Win);
        Sounds.Play(Sound.G006_SE_SPSymbolSelectC);
        yield return Seconds(1);
        World.Tweens.Scale(cell.Node, 1, .3f);
    }

    private IEnumerator<Wait> WaitShowBomb(RespinSpPos bomb)
    {
        sacSpecialTxtEft_Expand.Play();
        yield return Seconds(CaptionTime);
        uiMgr.Strike(uiMgr[bomb.X, bomb.Y]);
        Sounds.Play(Sound.G006_SE_CreatSymbol);
        foreach (var target in BombTargets(bomb))
        {
            Put(target.X, target.Y, Totem).FlyFrom(uiMgr[bomb.X, bomb.Y].Node, .5f).OnComplete(() =>
            {
                Put(target.X, target.Y, Totem);
                Sounds.Play(Sound.G006_SE_FeatureStop);
            });
        }

        yield return Seconds(2);
    }

    private IEnumerator<Wait> WaitShowLevelUp()
    {
        sacSpecialTxtEft_Increase.Play();
        yield return Seconds(CaptionTime);
        ShowLevelUp();
        Sounds.Play(Sound.G006_SE_SymbolRankUP);
        yield return Seconds(1);
    }

    private void ShowLevelUp()
    {
        if (iHalvexLevel + 1 >= listHalvexId.Count)
        {
            World.Log.Error("iHalvexLevel >= g006gm.listHalvexId.Count，Halvex等級超過上限，請檢查", this);
            return;
        }

        SetLevel(iHalvexLevel + 1);
        uiMgr.listRespinWinSymCtrl.FindAll(cell => cell.IsShown && CheckHalvexId(cell.Symbol)).ForEach(cell => cell.Show(Totem));
    }

    private void SetLevel(int level)
    {
        iHalvexLevel = level;
        _panel.ShowLevel(level);
        uiMgr[0, 0].Pole.Show(level, Rows);
    }

    private IEnumerator<Wait> WaitShowAddRow()
    {
        sacSpecialTxtEft_ExtraRow.Play();
        yield return Seconds(CaptionTime);
        if (iCurrentFrameHeight == G006_RespinUiMgr.MostRows)
        {
            World.Log.Error("正常流程表演增加Row時發生 rowFacePos = null 的情況，請檢查", this);
            yield break;
        }

        var growth = uiMgr.Grow(++iCurrentFrameHeight, .5f);
        Sounds.Play(Sound.G006_SE_TableGrow);
        yield return Wait.While(() => growth.IsActive);
        for (int column = 0; column < Columns; column++)
        {
            Put(column, iCurrentFrameHeight - 1, Totem).Grow(CycleStep);
            Sounds.Play(Sound.G006_SE_AddSymbol);
            yield return Seconds(CycleStep);
        }

        yield return Seconds(1);
    }

    private IEnumerator<Wait> WaitShowWheel(G006_RespinWinSymCtrl cell)
    {
        var (wheels, jackpots) = (g006gm.wheelGame, g006gm.gameJpManager!);
        yield return Seconds(1);
        jackpots.StandAt(wheels.IsDrawn ? Data.vecRespinJpCurrPrize : Data.vecRespinJpNextPrize);
        wheels.EnterWheelGame();
        yield return Wait.Until(() => wheels.bOddsOver);
        Game.PlayMusic();
        yield return SendCollect();
        jackpots.Enabled = true;
        jackpots.SetJpNumByType(wheels.iWinJpNum);
        cell.ShowJackpot(wheels.JackpotName);
        Sounds.Play(Sound.G006_SE_SPSymbolSelectA);
        yield return Seconds(.8f);
        cell.ShowOdds(wheels.Odds.ToString(System.Globalization.CultureInfo.InvariantCulture));
        Sounds.Play(Sound.G006_SE_SPSymbolSelectA);
        yield return Seconds(1.3f);
    }

    private readonly record struct RespinSpPos(int X, int Y);
}
