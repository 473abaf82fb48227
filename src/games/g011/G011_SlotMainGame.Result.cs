/*
 * Lands a base game reply on the cells and chooses the sound of each landing.
 * SetBaseResponseResult hands the screen to the cells and works out beforehand which columns ring
 * for a die; ReelWaitStopCB then comes cell by cell and uses those marks once a column is
 * complete. SetReelCB connects these handlers and has to be called again after the respin, which
 * puts its own in their place.
 */
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G011.G011_SoundSystem.Sound;

namespace Kavora.Games.G011;

/// <summary>What the landing and landed cells mean, and what stands on their coins.</summary>
public sealed partial class G011_SlotMainGame
{
    private const int DiceForMap = 3;

    private CellColumns Cells => Hub.Columns;

    public void SetReelCB() => Cells.Listen(ReelWaitStopCB, ReelStopOverCB, ReelFaceExtraInfoCheck);

    public void SetReelFace() => Cells.Show(Data.bgScreenTable);

    public void SetBaseResponseResult(Gs.APISpinResponse reply)
    {
        Cells.Land(reply.CurrReelScreenTable);
        Hub.footMarkMgr.Expect(reply.G011ExtraInfo.HouseEarnPointList);
        Hub.iScatterSoundCount = 0;
        for (int column = 0; column < CellColumns.Columns; column++)
        {
            bool hasDie = CellColumns.Of(column).Any(cell => CellColumns.SymbolOf(reply.CurrReelScreenTable, cell).Id == Scatter);
            // A die rings only if the ringing columns so far and the columns left, this one
            // included, can still make three. With none so far, a die in the third column from the
            // end rings (0 + 3), but in the last but one it stays silent (0 + 2).
            bool rings = Hub.listScatterSound[column] = hasDie && Hub.iScatterSoundCount + CellColumns.Columns - column >= DiceForMap;
            // The last column can ring, but it is not added to the count.
            Hub.iScatterSoundCount += rings && column < CellColumns.Columns - 1 ? 1 : 0;
        }
    }

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        // The respin tints these same faces, so the colour has to be reset.
        face.m_spSymbol.Color = Color.White;
        Hub.Labels.Write(face, symbol);
    }

    protected override void ReelStopOverCB(int cell) => Hub.footMarkMgr.ShowFootMark(cell);

    protected override int FocusBegins(int reel)
    {
        _suspense.Begin(reel);
        return reel + 1;
    }

    /// <summary>Columns that the player stops land with one sound.</summary>
    protected override void ReelWaitStopCB(int reel)
    {
        if (HasCoin(reel) || Cells.FaceOf(reel).m_iReelFaceSymbol == Scatter)
        {
            Hub.winSymbolAniSystem.Land(reel);
        }

        int column = reel / CellColumns.Rows;
        // Cells are numbered column by column, so only the last cell of a column completes it.
        if (reel % CellColumns.Rows < CellColumns.Rows - 1)
        {
            return;
        }

        _suspense.End(column);
        if (!bStopClicked)
        {
            PlayLanding(column, column, true);
        }
        else if (column == CellColumns.Columns - 1)
        {
            PlayLanding(Reels.iStopFinishReel, column, Hub.iScatterSoundCount >= DiceForMap);
        }
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        Hub.footMarkMgr.MoveFootMarks();
        yield return Wait.For(base.WaitShowResult());
    }

    private bool HasCoin(int cell) => Hub.IsCoin(Cells.FaceOf(cell).m_iReelFaceSymbol);

    /// <summary>
    /// Dice go before coins and coins before the plain stop; one sound is played per call.
    /// </summary>
    private void PlayLanding(int first, int last, bool diceCount)
    {
        var columns = Enumerable.Range(first, last - first + 1);
        if (diceCount && columns.Any(column => Hub.listScatterSound[column]))
        {
            Sounds.Play(Sound.G011_SE_ScatterStop);
        }
        else if (columns.SelectMany(CellColumns.Of).Any(HasCoin))
        {
            Sounds.Play(Sound.G011_SE_FeatureC2);
        }
        else
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }
}
