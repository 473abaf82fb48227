/*
 * Draws one stamp from the album's data: frame, picture or mark, rank, badges and name. DataInit
 * is the way in; it hands a known stamp to Show, which asks BackgroundCheck, GetSprite and
 * RankCheck for the parts. ShowRecord goes through DataInit as well and then corrects the badges
 * for a single copy. Set IsHistroy before DataInit, as the button is only switched off there.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>One stamp wherever it is drawn: in the album, in the history, on a card of a pack.</summary>
public sealed partial class StampItem
{
    /// <summary>
    /// Highest amount still counted exactly; beyond it the label stays at "+ 99".
    /// </summary>
    private const int MostCounted = 100;

    public Image m_Background;

    /// <summary>The picture of an owned stamp, and the mark in the place of a missing one.</summary>
    public Image m_Icon_N;
    public Image m_Icon_G;
    public Node[] m_Rank_N;
    public Node[] m_Rank_G;
    public Node? m_NewIcon;
    public Node? m_NumIcon;
    public Label? m_Amount;
    public Label m_StampName;
    public Button? m_Button;
    public int m_ThisStampNumber;
    public string m_StampBookName = "StampBook";
    public string m_StampABName = "Stamp_";
    public string m_StampMarkName = "Mark_";

    private static StampSystem Album => GameManager.Instance!.GetStampSystem();

    /// <summary>The stamp is only to be looked at.</summary>
    public bool IsHistroy { get; set; }

    /// <summary>
    /// Name "Stamp_" with year 1, season 2 and set 3 gives "Stamp_1_2_3". The invariant format
    /// keeps the player's culture out of the key.
    /// </summary>
    public static string GetKeyName(string objName, int year, int season, int set) => FormattableString.Invariant($"{objName}{year}_{season}_{set}");

    /// <summary>
    /// A null stamp changes nothing that is drawn; only the number and the button are handled.
    /// </summary>
    public void DataInit(Ts.Stamp? stamp, int num)
    {
        m_ThisStampNumber = num;
        if (stamp is not null)
        {
            Show(stamp);
        }

        if (IsHistroy && m_Button.Exists())
        {
            m_Button.Interactable = false;
            m_Button.Node.Active = false;
        }
    }

    /// <summary>On a card, only the copy itself counts: is it the first one?</summary>
    public void ShowRecord(Ts.StampRecord record)
    {
        // Must come first: Show sets the badges from the album's total, and the lines below
        // overwrite them.
        DataInit(Album.GetStamp(record.StampId), 0);
        Switch(m_NewIcon, record.New);
        Switch(m_NumIcon, false);
        Switch(m_Amount?.Node, false);
    }

    /// <summary>
    /// An owned rare stamp gets "Stamp_Red_Frame_Get", a missing one "Stamp_Red_Frame". Any other
    /// quality leaves the frame as it is.
    /// </summary>
    public void BackgroundCheck(bool owned, Ts.StampQuality type)
    {
        string? colour = type switch
        {
            Ts.StampQuality.Common => "White",
            Ts.StampQuality.Rare => "Red",
            Ts.StampQuality.Lucky => "Gold",
            _ => null,
        };
        if (colour is not null)
        {
            GetSprite(m_StampBookName, $"Stamp_{colour}_Frame{(owned ? "_Get" : "")}", m_Background);
        }
    }

    /// <summary>
    /// Lights at most one node: rank 3 with amount 0 shows only m_Rank_G[2]. A rank below 1 or
    /// above the array's length hides them all. m_Rank_G must be at least as long as m_Rank_N.
    /// </summary>
    public void RankCheck(int amount, int rank)
    {
        for (int i = 0; i < m_Rank_N.Length; i++)
        {
            m_Rank_N[i].Active = amount > 0 && i == rank - 1;
            m_Rank_G[i].Active = amount == 0 && i == rank - 1;
        }
    }

    public void GetSprite(string key, string vaule, Image outSprite) => AddressableSystem.Instance!.LoadSpriteFromAtlas(key, vaule, outSprite, false);

    public void OnClick()
    {
        if (StampPrefabManager.OpenAlbum is { Destroyed: false } album)
        {
            album.OnStampClick(m_ThisStampNumber);
        }
    }

    private static void Switch(Node? badge, bool isOn)
    {
        if (badge.Exists())
        {
            badge.Active = isOn;
        }
    }

    private void Show(Ts.Stamp stamp)
    {
        bool isOwned = stamp.Amount > 0;
        BackgroundCheck(isOwned, stamp.Quality);
        GetSprite(GetKeyName(m_StampABName, stamp.Year, stamp.Season, stamp.Set), stamp.Id, m_Icon_N);
        // Lucky stamps share one mark; for the others the album must know the set.
        string mark = stamp.Quality == Ts.StampQuality.Lucky ? "luckyStamp_mark" : Album.GetStampSet(stamp.Year, stamp.Season, stamp.Set)!.Watermark;
        GetSprite(FormattableString.Invariant($"{m_StampMarkName}{stamp.Year}_{stamp.Season}"), mark, m_Icon_G);
        m_Icon_N.Node.Active = isOwned;
        m_Icon_G.Node.Active = _shade.Active = !isOwned;
        RankCheck(stamp.Amount, stamp.Rank);

        // A new stamp shows its own badge instead of the count, and a single copy has no spares to
        // count. Amount 5 reads "+ 4".
        bool isCounted = !stamp.New && stamp.Amount > 1;
        Switch(m_NewIcon, stamp.New);
        Switch(m_NumIcon, isCounted);
        Switch(m_Amount?.Node, isCounted);
        if (isCounted && m_Amount.Exists())
        {
            m_Amount.Text = "+ " + (stamp.Amount <= MostCounted ? stamp.Amount - 1 : MostCounted - 1).ToString(CultureInfo.InvariantCulture);
        }

        m_StampName.Text = LanguageManager.GetText(stamp.Name);
    }
}
