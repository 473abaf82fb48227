using System.Globalization;
using Sound = Kavora.Games.G036.G036_SoundSystem.Sound;

namespace Kavora.Games.G036;

/// <summary>The leaderboard. Until the player is in the final, the rivals' scores are hidden and the rows stay where they are.</summary>
public sealed class G036_RankManager : Component
{
    public const int Places = 5;

    private const float MoveTime = 1.2f;

    private readonly G036_GameManager _hub;
    private readonly G036_RankObject[] listRankObject;
    private readonly Node _board;

    /// <summary>The player first, then the rivals as they have joined.</summary>
    private readonly List<Entrant> _field = [];

    private StepTask? _moving;

    internal G036_RankManager(Node node, G036_GameManager hub, SlotTheme theme) : base(node)
    {
        _hub = hub;
        _board = new Node(node, "rows").Fill();
        var head = RowKit.Dark(_board, 0, 0, 252, 86).Stands(G036_RankObject.SlotOf(0, false), G036_RankObject.SlotOf(0, true));
        head.Picture("kit/clock", 16, 15, 56);
        head.Text("", 160, 23, new TextLook(20, Edge: 4), fit: 150).Says("g036_ends_in");
        text_rankTimer = head.Text("00:00", 160, 55, new TextLook(38, Face.Gold, 6));
        listRankObject = [.. Enumerable.Range(1, Places).Select(slot => new G036_RankObject(_board, theme, slot, slot == 1))];
        _board.Active = false;
    }

    public Label text_rankTimer { get; }

    public int Count => _field.Count;

    /// <summary>The best first; the player wins a tie.</summary>
    public List<Entrant> Standings => [.. _field.OrderByDescending(entrant => entrant.Score)];

    private bool IsFinal => _hub.topMessageBarManager.bIsChangeFinalMessage;

    public void SetShown(bool isShown)
    {
        _board.Active = isShown;
        _board.Alpha = 0;
        World.Tweens.Fade(_board, 1, .4f);
    }

    /// <summary>A tournament begins, with the player alone.</summary>
    public void EnterPlayer()
    {
        _moving?.Stop();
        _moving = null;
        _field.Clear();
        _field.Add(Entrant.Player());
        for (int i = 0; i < Places; i++)
        {
            listRankObject[i].ForgetRank();
            listRankObject[i].Reset_RankMove(i + 1);
        }

        SetOwnScore();
    }

    public void SetPlayer_Enter(string picture, string name, string playerid, int startscore, bool isLive)
    {
        if (Count == Places || IndexOf(playerid) >= 0)
        {
            return;
        }

        _field.Add(Entrant.Rival(World, playerid, name, picture, startscore));
        ShowRows();
        if (isLive && _hub.betManager.bBetSelectOver)
        {
            listRankObject[Count - 1].Pop();
            _hub.soundSystem.Play(Sound.G036_G025_SE_TNTBarCharge);
        }
    }

    /// <summary>Those who came later move up.</summary>
    public void SetPlayer_Exit(string playid)
    {
        _field.RemoveAll(entrant => entrant.PlayID == playid);
        ShowRows();
    }

    public void SetPlayer_Score(string playid, int score, long freespin, int bigwintype)
    {
        if (IndexOf(playid) is >= 0 and int row)
        {
            _field[row] = _field[row] with { Score = score, FreeSpin = freespin };
            ShowRows();
            listRankObject[row].ShowWin(row == 0 || IsFinal ? bigwintype : 0);
        }
    }

    /// <summary>The player's score, as the last reply has it.</summary>
    public void SetOwnScore()
    {
        if (_hub.Battle is { ScoreTotal.Length: > 0 } battle)
        {
            SetPlayer_Score(Entrant.PlayerId, int.Parse(battle.ScoreTotal, CultureInfo.InvariantCulture), battle.FreeSpin, (int)battle.BigWinType);
            UpdateRank();
        }
    }

    /// <summary>In the final the rows follow the scores, one move after the other.</summary>
    public void UpdateRank()
    {
        if (IsFinal && _moving is not { Done: false })
        {
            ShowRows();
            _moving = Run(WaitRankMove());
        }
    }

    private int IndexOf(string playid) => _field.FindIndex(entrant => entrant.PlayID == playid);

    private void ShowRows()
    {
        for (int i = 0; i < Places; i++)
        {
            listRankObject[i].Show(_field.ElementAtOrDefault(i), i == 0 || IsFinal);
        }
    }

    private IEnumerator<Wait> WaitRankMove()
    {
        while (MoveRows())
        {
            yield return Wait.Seconds(MoveTime);
        }

        _hub.topMessageBarManager.UpdateFinalTopMessage();
    }

    /// <summary>Tells whether a place has changed.</summary>
    private bool MoveRows()
    {
        var standings = Standings;
        var moved = listRankObject.Take(Count).Select(row => (Row: row, Rank: standings.IndexOf(row.Holder!) + 1)).Where(one => one.Rank != one.Row.RankNum).ToList();
        moved.ForEach(one => one.Row.MoveTo(one.Rank));
        return moved.Count > 0;
    }
}
