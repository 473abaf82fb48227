using static Kavora.Games.G006.G006_GameManager;
using Sound = Kavora.Games.G006.G006_SoundSystem.Sound;

namespace Kavora.Games.G006;

/// <summary>The cells that turn, and what lands on them.</summary>
public sealed partial class G006_RespinGame
{
    private IEnumerable<Reel> Reels => reelMgr.vecReelGroup.SelectMany(group => group.vecReel);

    public void SetResponseResult(Gs.APISpinResponse response)
    {
        foreach (var reel in Reels)
        {
            var (column, row) = PlaceOf(reel.m_iReelNum);
            reel.m_vecReelResultSymbol = Column(response.CurrReelScreenInitTable.Screens[column].Symbols[row].Id);
        }

        // The spin that won the respin may have brought a level, and with it another feature bet than the one that it was played with.
        if (listHalvexId.IndexOf(response.CurrReelScreenInitTable.Screens[0].Symbols[0].Id) is >= 0 and <= 1 and var level && Info.CurrRound == 1)
        {
            _panel.Open(level);
            SetLevel(level);
        }

        ShowRounds(Info.CurrRound, Info.MaxRound);
    }

    /// <summary>The first column does not turn.</summary>
    private static (int Column, int Row) PlaceOf(int reel) => (reel / Rows + 1, reel % Rows);

    private static Google.Protobuf.Collections.RepeatedField<Gs.ReelSymbol> Column(int symbol) =>
        [new Gs.ReelSymbol { Id = Empty }, new Gs.ReelSymbol { Id = symbol < 0 ? Empty : symbol }];

    private void SetReelTape()
    {
        var tape = Data.nextReelTapeTable is { Tapes: [{ Symbols.Count: > 0 } first, ..] } ? first : new Gs.ReelTape { Symbols = { Column(Totem) } };
        foreach (var reel in Reels)
        {
            reel.TakeTape(tape);
        }
    }

    /// <summary>Only totems and balls are seen passing.</summary>
    private void ReelFaceExtraInfoCheck(ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        bool isTotem = CheckHalvexId(symbol.Id);
        face.m_spSymbol.Color = isTotem || symbol.Id == Ball ? Color.White : Color.Clear;
        if (isTotem)
        {
            face.m_spSymbol.Picture = Hub.spriteStore.Symbols.Pictures[Totem];
        }
    }

    /// <summary>What has come to rest on a cell that was empty.</summary>
    private int LandedOn(int reel)
    {
        var (column, row) = PlaceOf(reel);
        int symbol = reelMgr.At(column - 1, row).Faces[1].m_iReelFaceSymbol;
        return _uiMgr[column, row].IsEmpty && (symbol == Ball || CheckHalvexId(symbol)) ? symbol : Empty;
    }

    private void ReelWaitStopCB(int reel)
    {
        if (LandedOn(reel) is not Empty and var symbol)
        {
            Sounds.Play(symbol == Ball ? Sound.G006_SE_MagicBallStop : Sound.G006_SE_FeatureStop);
        }
    }

    private void ReelStopOverCB(int reel)
    {
        if (LandedOn(reel) is not Empty and var symbol)
        {
            var (column, row) = PlaceOf(reel);
            var cell = Put(column, row, symbol);
            if (symbol == Ball)
            {
                cell.Grow(.3f);
            }
            else
            {
                cell.goHalvexStopEft.Play();
            }

            ShowWays();
            CheckAddMaxRound();
        }
    }

    /// <summary>The spin that a landing has earned counts at once, unless the board is full.</summary>
    private void CheckAddMaxRound()
    {
        if (_respinRounds != Info.MaxRound + 1 && TurningCells.Select(Revealed).Any(symbol => !CheckHalvexId(symbol.Id) && !CheckSpecialId(symbol.Id)))
        {
            ShowRounds(_respinRound, Info.MaxRound + 1);
            _panel.BumpRounds();
        }
    }

    /// <summary>Lays a symbol on a cell, which turns no more.</summary>
    private G006_RespinWinSymCtrl Put(int column, int row, int symbol)
    {
        var cell = _uiMgr[column, row];
        cell.Show(symbol, symbol == Ball ? SymbolMotions.Win : SymbolMotions.Land);
        if (column > 0 && row < Rows)
        {
            _uiMgr.Cells.Cells[column - 1][row].Visible = false;
        }

        return cell;
    }
}
