namespace Kavora.Client;

/// <summary>What scripts use of a main game: the faces of its visible rows, and whether the next free spin may be offered.</summary>
public abstract partial class FeatureMainGame
{
    public int iReelWinFacePos_0 = 2;
    public int iReelWinFacePos_1 = 3;
    public int iReelWinFacePos_2 = 4;
    public int iReelWinFacePos_3 = 5;

    public bool bPassWaitFreeStart => FreeGamesBegun?.PassWaitSpecialStartCB() == true;

    /// <summary>The face on which a visible row stands, counted from 0.</summary>
    public int GetWinFacePosByNum(int iNum)
    {
        int[] faces = [iReelWinFacePos_0, iReelWinFacePos_1, iReelWinFacePos_2, iReelWinFacePos_3];
        if (iNum >= 0 && iNum < Math.Min(faces.Length, Hub.Stage.Rows))
        {
            return faces[iNum];
        }

        World.Log.Error("GetWinFacePosByNum 傳入參數錯誤，將回傳0", this);
        return 0;
    }
}
