namespace Kavora.Client;

/// <summary>Scripts hide and count faces. Rows count from the first visible one; two faces lie above it.</summary>
public partial class Text_ReelMgr
{
    private const int FacesAbove = 2;

    public void ShowAllReel()
    {
        foreach (var reel in m_vecReel)
        {
            foreach (var face in reel.m_vecReelFace)
            {
                face.Show();
            }
        }
    }

    public void ShowReelFace(int reelNo, int reelFaceNo) => m_vecReel[reelNo].m_vecReelFace[reelFaceNo + FacesAbove].Show();

    public void HideReelFace(int reelNo, int reelFaceNo) => m_vecReel[reelNo].m_vecReelFace[reelFaceNo + FacesAbove].Hide();

    /// <summary>Faces that show a symbol now, also those outside the window.</summary>
    public int TotalNumberOfASymbol(int id) => m_vecReel.Sum(reel => reel.m_vecReelFace.Count(face => face.m_iReelFaceSymbol == id));
}
