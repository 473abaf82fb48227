using System.Globalization;

namespace Kavora.Games.G036;

/// <summary>The leaderboard. Until the player is in the final, the rivals' scores are hidden and the rows stay where they are.</summary>
public sealed class G036_RankManager : Component
{
    public const int Places = 5;

    private const float MoveTime = 1.2f;
    private const float ClothTop = 44;
    private const float ClothWidth = 268;
    private const float LongestCloth = 574;
    private const float RowOfCloth = 83;

    private readonly Node _aniRankPanel;

    /// <summary>
    /// The cloth on which the rows hang on the wide screen, so that the land does not show between them. It rolls down as far as they reach.
    /// </summary>
    private readonly Node _cloth;
    private float _clothLength = LongestCloth / 3;
    private StepTask? _moving;
    private int _rankMoveCount;
    private bool _isInNest;

    internal G036_RankManager(Node node, G036_GameManager hub, SlotTheme theme) : base(node)
    {
        Hub = hub;
        _aniRankPanel = new Node(node, "rows").Fill();
        listRankObject = [.. Enumerable.Range(1, Places).Select(slot => new G036_RankObject(_aniRankPanel, hub, theme, slot))];
        _cloth = hub.panelManager.Node.Bar(theme.Own("tapestry"), 0, ClothTop, ClothWidth, _clothLength).Node;
        _cloth.OnForm(_ => ShowCloth());
        _aniRankPanel.Active = _cloth.Active = false;
    }

    private G036_GameManager Hub { get; }

    /// <summary>The player's row comes first.</summary>
    public IReadOnlyList<G036_RankObject> listRankObject { get; }

    /// <summary>The next ordering is the first that the player sees.</summary>
    public bool bFristInFinal { get; set; }

    /// <summary>The player's name: that of an outside account, where there is one.</summary>
    public static string PlayerName => GameManager.Instance?.GetFacebookManager() is { FB_User_Picture_Url.Length: > 0, FB_User_Name: { Length: > 0 } name }
        ? name
        : string.Create(CultureInfo.InvariantCulture, $"Player{PlayerData.Instance.SerialNumber}");

    public IEnumerable<G036_RankObject> Field => listRankObject.Where(row => row.bHaveBot);

    private bool bRankMove => _moving is { Done: false };

    private bool IsFinal => Hub.topMessageBarManager.bIsChangeFinalMessage;

    /// <summary>The row of a player or rival. Rivals move up when one leaves, so it may change.</summary>
    public G036_RankObject? RowOf(string playid) => Field.FirstOrDefault(row => row.PlayID == playid);

    public void SetShown(bool isShown)
    {
        _aniRankPanel.Active = _cloth.Active = isShown;
        _aniRankPanel.Alpha = 0;
        World.Tweens.Fade(_aniRankPanel, 1, .4f);
        _clothLength = LongestCloth / 3;
        RollCloth();
    }

    public void MakeRoom(bool isInNest)
    {
        _isInNest = isInNest;
        ShowCloth();
        foreach (var row in listRankObject)
        {
            row.MakeRoom(isInNest);
        }
    }

    public void EnterPlayer() => listRankObject[0].Player_Enter("", PlayerName, G036_RankObject.Player, 0, true);

    public void SetPlayer_Enter(string URL, string name, string playerid, int startscore)
    {
        if (RowOf(playerid) is not null || listRankObject.FirstOrDefault(one => !one.bHaveBot) is not { } row)
        {
            return;
        }

        row.Player_Enter(URL, name, playerid, startscore, false);
        RollCloth();
        NumberPlaces();
        if (Hub.betManager.bBetSelectOver)
        {
            row.Bump();
            Hub.soundSystem.Play(G036_SoundSystem.Sound.G036_G025_SE_TNTBarCharge);
        }
    }

    /// <param name="self">The score is the player's, whatever the id says.</param>
    public void SetPlayer_Score(string playid, int score, long freespin, int bigwintype, bool self) =>
        (self ? listRankObject[0] : RowOf(playid))?.Player_Score(score, freespin, bigwintype, self);

    /// <summary>The player's score as the last reply has it.</summary>
    /// <param name="isNew">The last spin has scored; a great win of it is called out.</param>
    public void ShowOwnScore(bool isNew = true)
    {
        if (Hub.Battle is { ScoreTotal.Length: > 0 } battle)
        {
            SetPlayer_Score("", int.Parse(battle.ScoreTotal, CultureInfo.InvariantCulture), battle.FreeSpin, isNew ? (int)battle.BigWinType : 0, true);
            UpdateRank();
        }
    }

    /// <summary>A rival leaves, and those below move up. Nobody leaves the final.</summary>
    public void SetPlayer_Exit(string playid)
    {
        if (IsFinal)
        {
            return;
        }

        int row = listRankObject.ToList().FindIndex(one => one.bHaveBot && one.PlayID == playid);
        if (row < 0)
        {
            return;
        }

        for (; row + 1 < Places && listRankObject[row + 1].bHaveBot; row++)
        {
            listRankObject[row].TakeOver(listRankObject[row + 1]);
        }

        listRankObject[row].Player_Clear();
        RollCloth();
        NumberPlaces();
    }

    /// <summary>Gives the rows their places; in the final they follow, one move after the other.</summary>
    public void UpdateRank()
    {
        if (bRankMove)
        {
            _rankMoveCount++;
        }
        else if (!IsFinal)
        {
            NumberPlaces();
        }
        else if (bFristInFinal)
        {
            bFristInFinal = false;
            _rankMoveCount++;
            Field.ToList().ForEach(row => row.Reset_RankMove(row.RankNum, false));
            _moving = Run(WaitRankMove());
        }
        else if (MoveRows())
        {
            _moving = Run(WaitRankMove());
        }
        else
        {
            Hub.topMessageBarManager.UpdateFinalTopMessage();
        }
    }

    /// <param name="inPlace">The rows stand in their places at once.</param>
    public void FinalShowRank(bool inPlace)
    {
        NumberPlaces();
        foreach (var row in Field)
        {
            row.ShowRankImg();
            if (inPlace)
            {
                row.Reset_RankMove(row.RankNum, true);
            }
        }
    }

    /// <summary>Who counts for the gifts of the places: the player, and every rival who has scored.</summary>
    public int GetRankCount() => Field.Count(row => row.Score > 0 || row.PlayID == G036_RankObject.Player);

    public void ClearAllRankObject()
    {
        _moving?.Stop();
        (_moving, _rankMoveCount) = (null, 0);
        for (int i = 0; i < Places; i++)
        {
            listRankObject[i].Player_Clear();
            listRankObject[i].Reset_RankMove(i + 1, true);
        }
    }

    private void RollCloth()
    {
        float length = LongestCloth - (Places - Field.Count()) * RowOfCloth;
        World.Tweens.Kill(_cloth);
        _cloth.Alpha = 1;
        World.Tweens.To(() => _clothLength, value => _cloth.At(0, ClothTop, ClothWidth, _clothLength = value), length, .5f, _cloth).Eased(Ease.OutBack);
    }

    private void ShowCloth() => _cloth.Visible = !_isInNest && !World.Screen.Upright;

    /// <summary>The rows by their scores, the best first; the player wins a tie.</summary>
    private List<G036_RankObject> Standings() => [.. Field.OrderByDescending(row => row.Score)];

    private void NumberPlaces()
    {
        foreach (var (place, row) in Standings().Index())
        {
            row.SetRank(place + 1);
        }
    }

    /// <summary>Tells whether a place has changed.</summary>
    private bool MoveRows()
    {
        var moved = Standings().Select((row, place) => (Row: row, Rank: place + 1)).Where(one => one.Rank != one.Row.RankNum).ToList();
        foreach (var (row, rank) in moved)
        {
            if (rank > row.RankNum)
            {
                row.Player_RankUp(rank);
            }
            else
            {
                row.Player_RankDown(rank);
            }
        }

        return moved.Count > 0;
    }

    private IEnumerator<Wait> WaitRankMove()
    {
        yield return Wait.Seconds(MoveTime);
        _moving = null;
        Hub.topMessageBarManager.UpdateFinalTopMessage();
        if (_rankMoveCount > 0)
        {
            _rankMoveCount = 0;
            UpdateRank();
        }
    }
}
