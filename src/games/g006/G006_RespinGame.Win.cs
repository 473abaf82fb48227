/*
 * Ends the respin: it shows the winning totems, collects the win, counts it on the bottom bar and
 * returns to the reels. Collect runs WaitShowWin and then WaitRespinFinish. The bar is brought
 * back before the win is counted on it, and the board is cleared inside the callback of the
 * passage.
 */
using System.Numerics;
using Music = Kavora.Games.G006.G006_SoundSystem.Music;

namespace Kavora.Games.G006;

/// <summary>What the board has won, and the way out.</summary>
public sealed partial class G006_RespinGame
{
    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(WaitShowWin());
        yield return Wait.For(WaitRespinFinish());
    }

    /// <summary>Runs of totems that have won become single figures, and the bar comes back to count their win.</summary>
    private IEnumerator<Wait> WaitShowWin()
    {
        MergeWinners();
        yield return 1;
        if (Data.collectGameType == Gs.EnumCollectGameType.CollectG006Respin)
        {
            yield return SendCollect();
        }
        else
        {
            // A wrong collect type is logged and nothing is sent, but the win display and the way
            // out still run.
            World.Log.Error("進入 Respin 顯示贏分階段但是發現 收集Type 不是 CollectG006Respin，請檢查", this);
        }

        var bar = Hub.barBottomGame;
        bar.Node.Visible = true;
        // Starts one bar height away and slides home; the panel gives way once the bar has
        // arrived.
        bar.Node.Shift = new Vector2(0, -bar.Node.Size.Y);
        World.Tweens.Shift(bar.Node, Vector2.Zero, .3f).OnComplete(_panel.GiveWay);
        yield return 1.3f;

        // Passes what the bar does not show yet: a total of 50 with 20 on the bar adds 30.
        Game.ShowWin(Data.decTotalWinNum - bar.GetBotBarCurrentMoney(), adds: true);
        yield return Hub.WinIsShown();
        yield return 1;
    }

    private void MergeWinners()
    {
        // Specials that have had their effect end as totems, whether they win or not.
        _uiMgr.listRespinWinSymCtrl.FindAll(cell => cell.Pays && G006_GameManager.CheckSpecialId(cell.Symbol)).ForEach(cell => cell.Show(Totem));
        // No winning positions means no merged runs and no fast lights.
        var winners = Data.winAllFacePos?.Points ?? [];
        _uiMgr.Lights.Fast = Hub.Stage.View.Lights.Fast = winners.Count > 0;
        foreach (int column in winners.Select(point => point.X).Distinct())
        {
            foreach (var (top, rows) in CellRuns.Of(iCurrentFrameHeight, row => _uiMgr[column, row].Pays))
            {
                // One winning point within a run merges all of it: a run with top 2 and 3 rows
                // covers rows 2 to 4.
                if (!winners.Any(point => point.X == column && point.Y >= top && point.Y < top + rows))
                {
                    continue;
                }

                // The single symbols are hidden so that they do not stand with the tall figure
                // shown from the top cell.
                Enumerable.Range(top, rows).ToList().ForEach(row => _uiMgr[column, row].HideSymbol());
                _uiMgr[column, top].Pole.Show(iHalvexLevel, rows);
                _uiMgr[column, top].Pole.Node.Pulse(1.05f, 1);
            }
        }
    }

    private IEnumerator<Wait> WaitRespinFinish()
    {
        yield return 1;
        yield return Wait.For(Hub.RespinPassage.Play(() =>
        {
            Sounds.Stop(Music.G006_BGM_FeatureGames);
            _uiMgr.Init();
            _uiMgr.Lights.Fast = Hub.Stage.View.Lights.Fast = false;
            // Clears the respin flag, by which the hub picks the music; PlayMusic therefore waits
            // until after the passage.
            Show(false);
            Game.SetReelFaceFromRespin();
        }));
        Game.PlayMusic();
    }
}
