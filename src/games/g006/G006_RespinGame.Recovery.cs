/*
 * Rebuilds an interrupted respin without playing its animations. Restore lays the board as the
 * last spin landed it, works out how many of its balls had already been opened, and applies the
 * effects of those at once. The balls left over stay closed, and Play opens them in the usual way.
 * The steps build on each other: the balls must be found before they can be counted, and the count
 * must be known before effects are applied.
 */
using System.Globalization;
using static Kavora.Games.G006.G006_GameManager;

namespace Kavora.Games.G006;

/// <summary>Builds the board from the server's record, for a player who comes back.</summary>
public sealed partial class G006_RespinGame
{
    protected override void Restore()
    {
        RespinBaseSet();
        // No respin spin has been played yet, so the board is that of a new respin.
        if (Data.currentGameType is Gs.EnumGameType.GameBase or Gs.EnumGameType.GameFree)
        {
            SetFirstInReelFace();
            return;
        }

        SetReelRecover();
        SetFinishedCount(FinishedBalls());
        // In the order of opening, since a bomb fills the cells that are empty at its turn and a
        // level-up changes the totem that later effects lay.
        _listRespinSpPos.Take(iSpRecoverFinishedCount).ToList().ForEach(SetFaceSpecialEffectRecover);
        // Comes after the effects because extra rows among them raise the height.
        _uiMgr.Lay(iCurrentFrameHeight);
        ShowWays();
    }

    /// <summary>The board as the last spin landed it.</summary>
    private void SetReelRecover()
    {
        var screens = Info.ReelScreenInitTable.Screens;
        // The first column holds totems, so its first symbol tells the level; if it is no totem,
        // IndexOf gives -1 and the present level stays.
        int level = listHalvexId.IndexOf(screens[0].Symbols[0].Id);
        // The height is read from the totems of the first column: eight of them mean eight rows,
        // and fewer than six still give six.
        ClearBoard(level < 0 ? iHalvexLevel : level, Math.Max(Rows, screens[0].Symbols.Count(symbol => CheckHalvexId(symbol.Id))));
        for (int column = 0; column < Columns; column++)
        {
            foreach (var (row, symbol) in screens[column].Symbols.Index().Where(cell => CheckHalvexId(cell.Item.Id) || CheckSpecialId(cell.Item.Id)))
            {
                Restore(column, row, symbol);
            }
        }

        FindBalls();
        ShowRounds(Info.CurrRound, Info.MaxRound);

        // A spin that has landed nothing has earned none.
        if (Info.ExtraRound > 0 || _listRespinSpPos.Count > 0 || (Info.CurrRound == Info.MaxRound && Data.nextGameType == Gs.EnumGameType.GameRespin))
        {
            // Round 3 of 3 with another respin to follow proves that a spin was earned, even with
            // no ball on the board; the panel then shows 4.
            CheckAddMaxRound();
        }
    }

    private void Restore(int column, int row, Gs.ReelSymbol symbol)
    {
        var cell = Put(column, row, symbol.Id);
        // The pole stands for the first six rows of this column; totems in added rows are shown
        // singly.
        if (column == 0 && row < Rows)
        {
            cell.HideSymbol();
        }
        else if (symbol.Id == (int)G006_SpecialId.Jp)
        {
            RestorePrize(cell, Revealed(new RespinSpPos(column, row)));
        }
    }

    /// <summary>
    /// Tier and odds are checked apart, so a bad value is logged and leaves out just its own half
    /// of the prize.
    /// </summary>
    private void RestorePrize(G006_RespinWinSymCtrl cell, Gs.ReelSymbol symbol)
    {
        var prize = SymbolInfo.Read(symbol.ExtraInfo);
        var (name, odds) = (prize.Text("ReSpinJPSymbol"), prize.Text("ReSpinJPXOdds"));
        if (Array.IndexOf(JackpotTiers.Names, name) is >= 0 and var tier)
        {
            cell.ShowJackpot(tier);
        }
        else
        {
            World.Log.Error(name switch
            {
                "" => "判斷是 JP 卻沒有 ReSpinJPSymbol 資料，請檢查!!!!!!!!!",
                "NullJP" => "要設定 JP 卻發現字串是 NullJP",
                _ => $"發現未設定JP字串：{name}",
            }, this);
        }

        if (uint.TryParse(odds, CultureInfo.InvariantCulture, out uint times) && JackpotTiers.Odds.Contains(times))
        {
            cell.winSymFace_Jp.ShowOdds(times);
        }
        else
        {
            World.Log.Error(odds.Length == 0 ? "判斷是 JP 卻沒有 ReSpinJPXOdds 資料，請檢查!!!!!!!!!" : $"發現未設定 JP Odds：{odds}", this);
        }
    }

    /// <summary>
    /// Where a spin has wheels the server knows how far the player came; otherwise only this device does. A server that counts the wheels of
    /// earlier spins too has the balls opened from the first.
    /// </summary>
    private int FinishedBalls()
    {
        // Indexes into the list of balls, not positions on the board.
        int[] wheels = [.. Enumerable.Range(0, _listRespinSpPos.Count).Where(ball => Revealed(_listRespinSpPos[ball]).Id == (int)G006_SpecialId.Jp)];
        if (wheels.Length == 0)
        {
            int stored = LocalStorage.GetInt(sLoaclRecoverKey);
            // A count larger than the list cannot belong to this spin, so the balls start again
            // from the first.
            return stored <= _listRespinSpPos.Count ? stored : 0;
        }

        if (!Hub.wheelGame.IsDrawn && Data.nextGameType != Gs.EnumGameType.GameWheel)
        {
            // No wheel is pending, so the last one is done: with wheels at balls 1 and 3 the
            // result is 4.
            return wheels[^1] + 1;
        }

        // A tag that is not a number leaves 0 here.
        _ = int.TryParse(Data.roundTag, CultureInfo.InvariantCulture, out int drawn);
        // A wheel that is drawn but not yet collected has to be opened again. With wheels at balls
        // 1 and 3, a tag of 2 and a drawn wheel, one is collected and the result is 3, so balls 0
        // to 2 count as finished.
        int collected = Hub.wheelGame.IsDrawn ? Math.Max(0, drawn - 1) : drawn;
        return collected < wheels.Length ? wheels[collected] : 0;
    }

    /// <summary>
    /// Leaves the board as the animated effect would have left it.
    /// </summary>
    private void SetFaceSpecialEffectRecover(RespinSpPos ball)
    {
        Restore(ball.X, ball.Y, Revealed(ball));
        switch ((G006_SpecialId)Revealed(ball).Id)
        {
            case G006_SpecialId.Bomb:
                BombTargets(ball).ForEach(target => Put(target.X, target.Y, Totem));
                break;
            case G006_SpecialId.LevelUp:
                ShowLevelUp();
                break;
            case G006_SpecialId.AddRow:
                // Rows count from 0, so the present height is the index of the new row: at height
                // 6 row 6 is filled, then the height becomes 7.
                Enumerable.Range(0, Columns).ToList().ForEach(column => Put(column, iCurrentFrameHeight, Totem));
                iCurrentFrameHeight++;
                break;
        }
    }
}
