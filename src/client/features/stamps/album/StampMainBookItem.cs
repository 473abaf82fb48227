using System.Numerics;

namespace Kavora.Client;

/// <summary>One book of the album: the stamps of a set.</summary>
public sealed partial class StampMainBookItem
{
    public Image m_Icon;
    public Image m_Background;

    /// <summary>How many stamps of the book the player has.</summary>
    public Label m_Text;
    public Node m_CompletedObj;
    public Button m_OnBookClick;
    public readonly List<Ts.Stamp> m_StampList = [];
    public string m_ID = "";

    /// <summary>How much smaller and lower a book is beside the middle.</summary>
    public float m_SizeRange;
    public float m_MainBookPosYRnage;
    public float m_CenterPosX;

    /// <summary>So near the middle, a book counts as standing there.</summary>
    public float m_PosRange = 5;
    public string m_Reward = "0";
    public string m_IconName = "";
    public int m_Year;
    public int m_Seasion;

    public void DataInit(float centerPosX, float sizeRange, float PosXRange, Ts.StampSet stampSet, string bookYearSeason, string backgroundYearSeason)
    {
        m_SizeRange = Math.Abs(sizeRange);
        m_MainBookPosYRnage = Math.Abs(PosXRange);
        m_CenterPosX = centerPosX;
        m_Text.Text = FormattableString.Invariant($"{stampSet.OwnStamps}/{stampSet.TotalStamps}");
        m_IconName = stampSet.Logo;
        GetSprite(bookYearSeason, m_IconName);
        GetBackgroundSprite(backgroundYearSeason, "Stamp_Album_Complete_2020Blue");
        m_CompletedObj.Active = stampSet.OwnStamps >= stampSet.TotalStamps;
        m_ID = stampSet.Id;
        m_Year = stampSet.Year;
        m_Seasion = stampSet.Season;
        m_Reward = stampSet.Reward;
        m_StampList.AddRange(stampSet.Stamps);
    }

    public List<Ts.Stamp> OutStampListInfo() => m_StampList;

    public void OnClick()
    {
        if (StampPrefabManager.OpenAlbum is { Destroyed: false } album)
        {
            album.OnStampPageClick(m_ID);
        }
    }

    /// <param name="posX">The place in the middle of the screen.</param>
    /// <param name="range">The way from one book to the next.</param>
    public void MoveCheck(float posX, float range)
    {
        float away = Math.Abs(posX - m_CenterPosX);
        float t = away <= m_PosRange ? 0 : Math.Min(1, away / range);
        Node.LocalPosition = new Vector2(Node.LocalPosition.X, -t * m_MainBookPosYRnage);
        Node.Scale = new Vector2(1 - t * m_SizeRange);
    }

    public void GetSprite(string key, string vaule) => StampManager.GetAutoNativeSizeSprite(key, vaule, m_Icon);

    public void GetBackgroundSprite(string key, string vaule) => StampManager.GetSprite(key, vaule, m_Background);
}
