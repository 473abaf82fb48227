using System.Globalization;
using static Kavora.Games.G006.G006_GameManager;

namespace Kavora.Games.G006;

/// <summary>Builds the board from the server's record, at the start and for a player who comes back.</summary>
public sealed partial class G006_RespinGame
{
    protected override void Restore()
    {
        RespinBaseSet();
        SetFinishedCount(FinishedBalls());
        listRespinSpPos.Take(iSpRecoverFinishedCount).ToList().ForEach(SetFaceSpecialEffectRecover);
        uiMgr.Lay(iCurrentFrameHeight);
    }

    /// <summary>The board as the last spin landed it.</summary>
    private void SetReelRecover()
    {
        var screens = Info.ReelScreenInitTable.Screens;
        uiMgr.Init();
        SetLevel(listHalvexId.IndexOf(screens[0].Symbols[0].Id));
        iCurrentFrameHeight = screens[0].Symbols.Count(symbol => CheckHalvexId(symbol.Id));
        foreach (var reel in Reels)
        {
            reel.Node.Visible = true;
            reel.SetReelFaceInit(Column(Empty));
        }

        for (int column = 0; column < Columns; column++)
        {
            foreach (var (row, symbol) in screens[column].Symbols.Index().Where(cell => cell.Item.Id >= 0))
            {
                Restore(column, row, symbol);
            }
        }

        FindBalls();
        ShowRounds(Info.CurrRound, Info.MaxRound + Info.ExtraRound);
    }

    private void Restore(int column, int row, Gs.ReelSymbol symbol)
    {
        var cell = Put(column, row, symbol.Id);
        if (column == 0 && row < Rows)
        {
            cell.HideSymbol();
        }
        else if (symbol.Id == (int)G006_SpecialId.Jp)
        {
            var prize = SymbolInfo.Read(symbol.ExtraInfo);
            cell.ShowJackpot(prize.Text("ReSpinJPSymbol"));
            cell.ShowOdds(prize.Text("ReSpinJPXOdds"));
        }
    }

    /// <summary>Where a spin has wheels the server knows how far the player came; otherwise only this device does.</summary>
    private int FinishedBalls()
    {
        int[] wheels = [.. Enumerable.Range(0, listRespinSpPos.Count).Where(ball => Revealed(listRespinSpPos[ball]).Id == (int)G006_SpecialId.Jp)];
        if (wheels.Length == 0)
        {
            int stored = LocalStorage.GetInt(sLoaclRecoverKey);
            return stored <= listRespinSpPos.Count ? stored : 0;
        }

        int drawn = Data.roundTag.Length == 0 ? 0 : int.Parse(Data.roundTag, CultureInfo.InvariantCulture);
        int collected = g006gm.wheelGame.IsDrawn ? drawn - 1 : drawn;
        return collected < wheels.Length ? wheels[collected] : wheels[^1] + 1;
    }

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
                Enumerable.Range(0, Columns).ToList().ForEach(column => Put(column, iCurrentFrameHeight, Totem));
                iCurrentFrameHeight++;
                break;
        }
    }
}
